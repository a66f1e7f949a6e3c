using System.Numerics;

namespace com.game.manager;

/// <summary>The camera of the effects that are shown over the interface. It is off until the first of them.</summary>
public sealed class EffectCameraMgr : Singleton<EffectCameraMgr>, ISurvivesRelogin
{
    private const string Tag = "EffectCamera";

    private Camera effectCamera => field.Exists ? field : field = World.FindTagged(Tag)?.Get<Camera>() ?? Make();

    public bool CameraEnabled => effectCamera.Enabled;

    public Vector3 CameraPosition => effectCamera.Transform.Position;

    /// <summary>Lines it up with the interface.</summary>
    [At(SignedIn.EffectCamera)]
    public static void Init()
    {
        var (camera, ui) = (Instance.effectCamera, ViewTree.uiCamera);
        camera.Transform.Position = ui.Transform.Position with { Z = camera.Transform.Position.Z };
        camera.Size = ui.Size;
        Instance.CloseCamera();
    }

    private static Camera Make()
    {
        const int inFrontOfAll = 50;
        var camera = new SceneObject("effect camera", ViewTree.go.Parent) { Tag = Tag, Layer = Layers.UIEffect }.Add<Camera>();
        camera.Depth = inFrontOfAll;
        camera.Mask = Layers.Mask(Layers.UIEffect);
        camera.Far = 200;
        camera.Transform.Position = ViewTree.uiCamera.Transform.Position;
        return camera;
    }

    public void OpenCamera() => effectCamera.Enabled = true;

    public void CloseCamera() => effectCamera.Enabled = false;
}
