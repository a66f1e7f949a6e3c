using System.Collections;
using System.Numerics;

namespace com.game.module.Love;

/// <summary>The scene for a new couple: the game goes dark, and a camera of its own circles the two, far from any map.</summary>
public sealed class LoverSuccEffect : Component
{
    private const float
        CameraDis = 5,
        CameraY = 2,
        RoleY = 1.5f,
        WideView = 70,
        CloseView = 40,
        Apart = 2;
    private const int EndRotation = 165;
    private const string Hearts = "20055", Garden = "20056";

    private static readonly Vector3 FarAway = new(10000, 0, 10000);

    private readonly RoleDisplay[] couple = [new(), new()];
    private Transform? objA, objB;
    private Camera? effectCamera;
    private SceneObject? garden;
    private int turnRotation;

    public Action? EffectFinish;

    /// <summary>Dresses the two; the scene begins when both are there.</summary>
    public void Cast(PMapRole a, PMapRole b, int hands)
    {
        Dress(couple[0], a, model => SetTargetA(model.Transform));
        Dress(couple[1], b, model => SetTargetB(model.Transform));

        void Dress(RoleDisplay actor, PMapRole look, Action<SceneObject> ready) =>
            actor.CreateRole(look.job, look.weapon, look.weaponStar, look.fashion, look.fashionStar, look.wing, look.wingAwakeLevel, ready, hands, needSetAngles: false);
    }

    public void SetTargetA(Transform A)
    {
        objA = A;
        Begin();
    }

    public void SetTargetB(Transform B)
    {
        objB = B;
        Begin();
    }

    public void OnReset() => turnRotation = 0;

    /// <summary>Also when it is cut short.</summary>
    protected override void OnDestroy() => OnRecover();

    private static void ShowGame(bool isShown)
    {
        ViewManager.EnableMainCamera(isShown);
        ViewTree.uiCamera.Enabled = ViewTree.modelCamera.Enabled = isShown;
        Viewport.go.SetActive(isShown);
    }

    private static void Stand(Transform actor, Vector3 place, float facing)
    {
        actor.Object.SetLayer(Layers.Mode);
        actor.LocalPosition = place;
        actor.LocalEuler = new(0, facing, 0);
        actor.LocalScale = Vector3.One;
    }

    private void Begin()
    {
        if (objA == null || objB == null) return;
        ViewManager.CloseAllView(force: false);
        ShowGame(false);
        effectCamera = Object.Add<Camera>();
        effectCamera.Orthographic = false;
        effectCamera.FieldOfView = WideView;
        effectCamera.Depth = ViewTree.uiCamera.Depth;
        effectCamera.Clear = ClearKind.ColorAndDepth;
        effectCamera.ClearColor = Color.Black;
        effectCamera.Mask = Layers.Mask(Layers.Mode);
        Stand(objA, FarAway, 0);
        Stand(objB, FarAway + Apart * Vector3.UnitZ, 180);
        AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetMainEffectUrl(Garden), LayGarden);
        StartRoutine(Play(effectCamera));
    }

    private void LayGarden(SceneObject? template)
    {
        if (template == null || effectCamera is null) return;
        garden = SceneObject.Copy(template);
        Stand(garden.Transform, FarAway + Apart / 2 * Vector3.UnitZ, 0);
    }

    private IEnumerator Play(Camera camera)
    {
        while (turnRotation <= EndRotation)
        {
            yield return null;
            var (sin, cos) = MathF.SinCos(turnRotation / 180f * MathF.PI);
            Transform.Position = FarAway + new Vector3(cos * CameraDis, CameraY, sin * CameraDis);
            Transform.LookAt(FarAway + new Vector3(0, RoleY, 1));
            camera.FieldOfView = WideView + (CloseView - camera.FieldOfView) * turnRotation++ / EndRotation;
        }
        EffectMgr.Instance.CreateMainEffect(Hearts, FarAway + Apart * Vector3.UnitX, createdCallback: static hearts => hearts?.SetLayer(Layers.Mode));
        Tweens.Value(camera, camera.FieldOfView, CloseView, 3, angle => camera.FieldOfView = angle);
        LoverNoticeView.Instance.OpenView();
        yield return Wait.Seconds(3);
        LoverNoticeView.Instance.Hide();
        yield return Wait.Seconds(1.5f);
        OnRecover();
        yield return Wait.Seconds(1);
        EffectFinish?.Invoke();
        Object.Destroy();
    }

    private void OnRecover()
    {
        foreach (var actor in couple) actor.Dispose();
        if (effectCamera is null) return;
        garden?.Destroy();
        effectCamera.Destroy();
        effectCamera = null;
        ShowGame(true);
    }
}
