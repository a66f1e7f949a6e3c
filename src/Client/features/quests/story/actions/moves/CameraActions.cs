using System.Numerics;

namespace com.game.module.Story;

/// <summary>The camera follows an actor from now on; without one it goes to a place.</summary>
public partial class CameraMoveAction : LastingAction
{
    private Vector3 target;
    private bool hasTarget;
    private string? followId;
    private int speed;
    private StoryCameraMove? cameraMove;

    public override bool CanInterrupt => base.CanInterrupt || cameraMove is not { IsDestroyed: false, ExceedBorder: false, Stopped: false };

    public override void ParseNode(XMLNode node)
    {
        target = Tile(node, "target") * TileConstant.TILE_SIZE;
        hasTarget = !string.IsNullOrEmpty(node.Attribute("targetX"));
        followId = node.Attribute("followId");
        speed = node.Value<int>("speed");
        block = node.Flag("block");
    }

    public override void Run()
    {
        var role = string.IsNullOrEmpty(followId) ? null : Actor(followId)?.GoBase; // the story does not wait for who is missing
        if (Camera.Main is not { } camera || role == null && !hasTarget) return; // nor does the camera leave for the map's corner
        cameraMove = camera.Object.GetOrAdd<StoryCameraMove>();
        cameraMove.FollowTarget = role;
        cameraMove.MoveSpeed = speed;
        cameraMove.TargetPos = target;
    }

    public override void Clear() => DeleteCameraMoveComponent();

    public void DeleteCameraMoveComponent()
    {
        if (cameraMove.Exists) cameraMove.Destroy();
    }
}

/// <summary>A value of 2 shows everything twice as large.</summary>
public partial class CameraZoomAction : LastingAction
{
    private float value, duration;

    public override void ParseNode(XMLNode node)
    {
        value = node.Number("value");
        duration = node.Number("duration");
        block = node.Flag("block");
        if (value > 0) value = 1 / value;
    }

    public override void Run()
    {
        MyCamera.Instance?.ZoomCamera(value, duration);
        FinishAfter(duration);
    }
}

public partial class CameraShockAction : LastingAction
{
    private float duration;

    /// <summary>All types shake alike.</summary>
    public int shockType { get; private set; }

    public override void ParseNode(XMLNode node)
    {
        shockType = node.Value<int>("shockType");
        duration = node.Number("duration");
    }

    public override void Run()
    {
        CameraEffectManager.TweenShakeCamera(0, duration);
        FinishAfter(duration);
    }
}
