using System.Numerics;

namespace com.game.module.Story;

/// <summary>Steers the camera during a story: it steps to its target, and eases after it once it has arrived.</summary>
public sealed partial class StoryCameraMove : Component
{
    private bool isLerp;
    private float jumpY;

    /// <summary>Where to look while there is nobody to follow.</summary>
    public Vector3 TargetPos
    {
        get;
        set
        {
            field = value;
            isLerp = false;
            Stopped = false;
        }
    }

    public SceneObject? FollowTarget
    {
        get;
        set
        {
            field = value;
            isLerp = false;
            Stopped = false;
        }
    }

    /// <summary>Scripts name one, but the camera has its own pace.</summary>
    public float MoveSpeed { get; set; } = 5;

    public bool Stopped { get; private set; }

    /// <summary>While set, the camera stands still.</summary>
    public bool ExceedBorder { get; set; }

    /// <summary>Stays where it is when the one whom it follows goes.</summary>
    public void LetGoOf(SceneObject actor)
    {
        if (FollowTarget == actor)
        {
            FollowTarget = null;
            TargetPos = Transform.Position + Transform.Forward * MyCamera.Behind;
        }
    }

    protected override void OnStart()
    {
        if (MoveSpeed <= 0) MoveSpeed = 10;
    }

    protected override void OnStep()
    {
        if (ExceedBorder || Get<MyCamera>() is not { } myCamera) return;
        if (FollowTarget is { IsDestroyed: true } gone) LetGoOf(gone);
        if (FollowTarget != null) jumpY = AppMap.Instance.me?.GoCloth is { IsDestroyed: false } body ? body.Transform.Position.Y : 0;
        Stopped = myCamera.Move(FollowTarget?.Transform.Position ?? TargetPos, isLerp, false, StoryMode.isStoryJump, jumpY);
        isLerp |= Stopped;
    }
}
