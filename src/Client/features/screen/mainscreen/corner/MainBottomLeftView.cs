using System.Numerics;

namespace com.game.module.main;

/// <summary>The joystick in the lower left corner.</summary>
[InMain(MainPart.BottomLeft), InTemplate(MainView.Template, "bottomleft")]
public sealed partial class MainBottomLeftView : BaseView<MainBottomLeftView>
{
    private const string AtRest = "panel_RockerBall_1", Pushed = "panel_RockerBall_2";
    private const float Reach = 80, AwayX = -150;

    [Child] private SceneObject container;
    [Child("container/Joystick/Button")] private Sprite joystickHighLight;

    private PadJoystick joystick = null!;

    /// <summary>For scripts that hold the player still. A new scene and the dungeons' windows clear it.</summary>
    [OfPlayer] public static bool RoleLocked { get; set; }

    protected override void Init()
    {
        joystick = joystickHighLight.Object.GetOrAdd<PadJoystick>();
        joystick.radius = Reach;
    }

    protected override void HandleAfterOpenView()
    {
        joystickHighLight.SpriteName = AtRest;
        joystick.Reset();
    }

    public override void Update()
    {
        if (AppMap.Instance.me?.Controller is not MeControler hero) return;
        var isSteered = PadJoystick.IsPressed && !MeVo.instance.CheckTeamFollowState(false);
        var (last, way) = (hero.MoveDirAngle, isSteered ? joystick.position : Vector2.Zero);
        hero.MoveDirAngle = way;
        joystickHighLight.SpriteName = way != Vector2.Zero ? Pushed : AtRest;
        if (way != Vector2.Zero) hero.TakeOver(begins: last == Vector2.Zero);
    }

    public void SetActive(bool active) => Slide.Across(container, active, 0, AwayX);

    // Places for scripts to hang their own behaviour on.
    public void AfterHitMapPoint() { }

    public void MailOnClick(SceneObject? go)
    {
        ViewManager.CloseAllView(false);
        UIGuideConst.openByUIGuideID2(UIGuideConst.UI_GUIDE_MAIL);
    }

    [At(EnterScene.RoleLock)]
    private static void Unlock() => RoleLocked = false;
}
