/*
 * Plays a greeting with a host model and a button that counts down, then starts the main task. A
 * click on mask or button, the end of the countdown and MyCloseView all lead to CloseView. What
 * must follow the greeting therefore stands in HandleBeforeCloseView: the delayed task click and
 * the caller's callback. Preload fetches the bundle during map loading if the welcome is going to
 * be shown.
 */
namespace com.game.module.main;

/// <summary>Greets a new hero, and sends it on its first errand when it closes.</summary>
public sealed partial class WelcomeView : BaseView<WelcomeView>
{
    private const string Greeting = "100001";
    private const int Host = 500001, HostPrint = 50000101;
    private const float Seconds = 10;

    [Child("Panel/mask")] private Button mask;
    [Child("Panel/btn_go")] private Button btn_go;
    [Child("Panel/stage")] private ModelStage stage;

    private Action? callBack;

    public override string url => "UI/Main/WelcomeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.LowLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;
    public override bool waiting => false;
    public override bool IsCloseCantrol => false;

    public void OpenView(Action? CloseCallBack)
    {
        // Kept before opening, so that it is there however soon the view closes.
        callBack = CloseCallBack;
        OpenView();
    }

    public void MyCloseView()
    {
        if (IsOpened) CloseView();
    }

    [At(LoadingMap.PreloadWelcome)]
    private void Preload()
    {
        // The callback is empty because only the loading matters here; OpenView shows the view
        // later.
        if (MapControl.Instance.IsShowWelcomeView()) AssetManager.Instance.LoadAsset<SceneObject>(url, static _ => { });
    }

    protected override void Init()
    {
        SoundMgr.Instance.PlaySpeechAudio(Greeting);
        mask.onClick = btn_go.onClick = _ =>
        {
            // Sent on a click only; when the countdown runs out, the view closes without this
            // step.
            StatisLog.SendNewbieStep(StatisLog.S_10040);
            CloseView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        MeVo.instance.showWelcome = true;
        LocalVarManager.SetBool(LocalVarConst.PET_WAKEUP_FLY_FLAG, true);
        btn_go.Object.GetOrAdd<ButtonEffect>().Set(true, new(EffectId.UI_WELCOME_BTN, Name: EffectId.UI_WELCOME_BTN, Width: 1.7f));
        stage.ShowMonster(Host, HostPrint, new(Angle: 160));
        // Runs on the real clock and closes the view after ten seconds if nobody presses.
        WhileOpen.CountDown(btn_go.label!, Deadline.In(Seconds, ClockKind.Real), static left => Word("WelcomeView.Go", left), over: CloseView);
    }

    protected override void HandleBeforeCloseView()
    {
        // Uses Timers and not WhileOpen, since the click is due when the view is already closed.
        Timers.After(0.3f, static () => TaskNavigator.Instance.OnClickTask(TaskType.Main));
        callBack?.Invoke();
    }
}
