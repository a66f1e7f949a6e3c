namespace com.game.module.Party;

/// <summary>What the screen shows at the dance party: the round, its last seconds before the music, and fireworks.</summary>
[InMain(MainPart.Party), InTemplate(MainView.Template, "party")]
public sealed partial class PartyMainUI : BaseView<PartyMainUI>
{
    public const uint PriceOfFireworks = 4510;
    private const uint Firework = 400042;
    private const int SecondsToLeave = 10;

    [Child("topright/btn_fireworks")] private Button btn_fireworks;
    [Child("topright/time")] private Label labTime;
    [Child("changeTime")] private SceneObject goChangeTime;
    [Child("changeTime/time")] private Label labChangeTime;
    [Child("quitTime")] private Label labQuitTime;
    [Child("quitTime/btn_quit")] private Button btn_quit;

    private FireworksButton fireworks = null!;
    private LeaveCountdown leaving = null!;
    private Deadline musicBegins;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static PartyMode Mode => PartyMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, Handle);

    protected override void Init()
    {
        fireworks = new(btn_fireworks, Firework, "MarryMainUI_500", static () => PartyControl.Instance.UseFireworks());
        leaving = new(labQuitTime, 1, static seconds => Word("PartyMainUI_500", seconds));
        btn_quit.onClick = static _ => LeaveCountdown.Leave();
    }

    protected override void HandleAfterOpenView()
    {
        leaving.Reset();
        gameObject!.SetActive(MapParser.Instance.IsPartyMap);
        if (!gameObject.ActiveSelf) return;
        ShowFireworks();
        WhileOpen.Every(1, Tick, first: 0);
    }

    protected override void HandleBeforeCloseView() => fireworks.Forget();

    private void Handle(object sender, int code, object? param)
    {
        if (code == PartyMode.UPDATE_STATE && !Mode.IsStart) leaving.Reset(SecondsToLeave);
        else if (code == PartyMode.UPDATE_FIREWORKSINFO) ShowFireworks();
        else if (code == PartyMode.UPDATE_CHANGETIME && param is int seconds) musicBegins = Deadline.In(seconds, ClockKind.Real);
    }

    private void ShowFireworks() =>
        fireworks.Show(Mode.MarryFireworksInfoMsg is { } allowed ? allowed.totalTimes - allowed.useTimes : 0, MarryWords.Diamonds(PriceOfFireworks));

    private void Tick()
    {
        if (Mode.State is { } party)
        {
            var key = party.state switch
            {
                PartyMode.Dressing => "PartyMainUI_100",
                PartyMode.Dancing => party.round == PartyMode.LastRound ? "PartyMainUI_200" : "PartyMainUI_300",
                _ => "PartyMainUI_400",
            };
            labTime.Text = Word(key, party.round, TimeUtil.GetCountdown((int)Mode.Countdown));
        }
        goChangeTime.SetActive(!musicBegins.IsOver);
        if (!musicBegins.IsOver) labChangeTime.Text = $"{musicBegins.SecondsLeft - 1}";
        leaving.Tick();
    }
}
