namespace Lanternvale.Roads;

/// <summary>What the sweeps must know of the panels and controls below all features.</summary>
[Spared(nameof(WaitingView), nameof(TopMaskView), nameof(StartLoadingView), Because = "they are the barriers that the sweeps look for")]
[Spared("BaseLuaView", "FastGUITestView", Because = "frames that scripts and developers fill")]
[Spared("JoystickView", Because = "only the main screen can open it, and is swept with it")]
[Spared("1_2", Because = "it takes a hero into the world, and the sweep's hero is there already")]
[Excused("1_1 refused", Because = "a refused account has no heroes, and the program ends")]
[Excused("left behind ReviveView", Because = "it closes when the hero gets up, and the sweep's hero has not fallen")]
[Excused("unknown ids: 无效的fashionId", "unknown ids: 宠物id错误", Because = "an actor's clothes and pet are made later, and each tells of its own unknown id")]
[Quiet("4_12", "4_15", "11_2")]
public sealed class BaseRoads : Road
{
    [BeforeTheWorld]
    private static void Opens(LoginView view) => view.OpenView();

    [BeforeTheWorld]
    private static void Opens(SelectServerView view) => view.OpenView();

    [BeforeTheWorld]
    private static void Opens(CartoonView view) => view.OpenView();

    private static void Opens(ConfirmQuitView view) => view.OpenView(Word("QuitAlertView.Message"), static () => { });

    private static void Opens(RoleCreateView view)
    {
        // A hero is chosen before there is a scene.
        MainView.Instance.CloseView();
        ViewTree.go.Find("hudview")?.SetActive(false);
        view.OpenView(hasRole: true, null);
    }

    private static void Opens(ReviveView view) => view.OpenView(reviveNum: 0);
}
