namespace com.game.module.Siege;

/// <summary>Before and during a siege: who faces whom, and the way in.</summary>
public sealed partial class SiegeReadyView : WindowView<SiegeReadyView>
{
    private const uint DefendersBanner = 200012, AttackersBanner = 200013, OnlookersBanner = 200014;

    [Child("leftView/icon")] private Sprite leftIcon;
    [Child("rightView/icon")] private Sprite rightIcon;
    [Child("rightView/pirate/icon")] private Sprite pirateIcon;
    [Child("leftView/name")] private Label leftName;
    [Child("rightView/name")] private Label rightName;
    [Child("leftView/time")] private Label reviveTime;
    [Child("leftView/battle")] private Label leftOutside;
    [Child("leftView/king")] private Label leftInside;
    [Child("rightView/battle")] private Label rightOutside;
    [Child("rightView/king")] private Label rightInside;
    [Child("rightView/pirate")] private Label pirate;
    [Child] private Label des;
    [Child] private Label downTime;
    [Child] private ProgressBar zhi;
    [Child("BIP")] private ModelStage stage;
    [Child] private Button btn;

    public override string url => "UI/Siege/SiegeReadyView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUILD_SIEGEREADYVIEW;

    private static SiegeMode Mode => SiegeMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, ShowState, SiegeMode.UPDATE_ACTIVITY_TIME);

    protected override void Init()
    {
        leftIcon.SetItemIcon(DefendersBanner);
        rightIcon.SetItemIcon(AttackersBanner);
        pirateIcon.SetItemIcon(OnlookersBanner);
        btn.onClick = static _ => MapMode.LeaveFor(static () =>
        {
            MapMode.Instance.changeScene(MapTypeConst.SIEGE_BATTLE);
            Mode.RefreshSiegeInfo();
        });
    }

    protected override void AskServer()
    {
        Mode.RefreshSiegeInfo();
        Mode.RefreshActState();
        Mode.RefreshRank();
        Mode.RefreshSiegeGuild();
    }

    protected override void HandleAfterOpenView()
    {
        downTime.Object.SetActive(false);
        stage.StandMonster(SiegeMode.FlagMonster);
    }

    private static string TimeLeft(int seconds) => seconds > 60
        ? $"{seconds / 60}{Word("SiegeReadyView_1100")}{seconds % 60}{Word("SiegeReadyView_1200")}"
        : $"{seconds}{Word("SiegeReadyView_1300")}";

    private void ShowState()
    {
        btn.isEnabled = Mode.state == SiegeMode.Storm;
        downTime.Object.SetActive(true);
        var words = btn.isEnabled ? "SiegeReadyView.Ends" : "SiegeReadyView.Begins";
        WhileOpen.CountDown(downTime, Deadline.In(Mode.time, ClockKind.Real), left => Word(words, TimeLeft(left)), over: () => downTime.Object.SetActive(false));
    }

    protected override void Fill()
    {
        zhi.Value = Mode.FlagShare;
        reviveTime.Text = FormattableString.Invariant($"{Word("SiegeReadyView_900")}{SiegeMode.ReviveSeconds(Mode.FlagShare)}{Word("SiegeReadyView_1000")}");
        if (Mode.siegeList.TryGetValue(SiegeMode.Defenders, out var defenders))
        {
            leftName.Text = Verbatim(defenders.guildName);
            leftOutside.Text = defenders.outerNum + Word("SiegeReadyView_100");
            leftInside.Text = defenders.innerNum + Word("SiegeReadyView_300");
        }
        if (Mode.siegeList.TryGetValue(SiegeMode.Attackers, out var attackers))
        {
            rightName.Text = Verbatim(attackers.guildName);
            rightOutside.Text = attackers.outerNum + Word("SiegeReadyView_200");
            rightInside.Text = attackers.innerNum + Word("SiegeReadyView_400");
        }
        if (Mode.siegeList.TryGetValue(SiegeMode.Onlookers, out var others)) pirate.Text = others.outerNum + Word("SiegeReadyView_500");
        des.Text = Word(IsMine(defenders) ? "SiegeReadyView_600" : IsMine(attackers) ? "SiegeReadyView_700" : "SiegeReadyView_800");

        static bool IsMine(PGuildSiegeSiegeInfo? side) => MeVo.instance.guildId != 0 && side?.guildId == MeVo.instance.guildId;
    }
}
