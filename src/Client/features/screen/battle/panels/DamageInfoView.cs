namespace com.game.module.Battle;

/// <summary>The result of a fight. After one in the arena it tells of the new rank, and closes by itself.</summary>
public sealed partial class DamageInfoView : BaseView<DamageInfoView>
{
    private const int SecondsShown = 10;

    [Child] private SceneObject NewRankTips;
    [Child("NewRankTips/mask")] private UIWidgetContainer mask;
    [Child("NewRankTips/window/time")] private Label time;
    [Child("NewRankTips/window/head/win")] private SceneObject win;
    [Child("NewRankTips/window/head/fail")] private SceneObject fail;
    [Child("NewRankTips/window/body/txt_title")] private Label curRank;
    [Child("NewRankTips/window/body/HistoryTop/Value")] private Label historyTopRank;
    [Child("NewRankTips/window/body/RankChange/Value")] private Label upRank;
    [Child("NewRankTips/window/body/ChallengeAward/Value")] private Label challengeAward;
    [Child("NewRankTips/window/body/DailyAward/Value")] private Label dailyAward;

    private Action? callBack;
    private ArenaVo? arenaViewInfo;

    /// <summary>The player's rank before the last challenge.</summary>
    [OfPlayer] public static uint curMyRank { get; set; }

    public override string url => "UI/DamageInfo/DamageInfoView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public void OpenView(Action? callBack, bool isArena)
    {
        this.callBack = callBack;
        arenaViewInfo = isArena ? ArenaMode.Instance.myArenaVo : null;
        OpenView();
    }

    protected override void Init()
    {
        mask.onClick = TipsCloseOnClick;
        NewRankTips.SetActive(false);
    }

    protected override void HandleAfterOpenView()
    {
        if (arenaViewInfo == null) return;
        ShowRank(arenaViewInfo);
        WhileOpen.CountDown(time, Deadline.In(SecondsShown, ClockKind.Game), static left => Word("DamageInfoView_500", left), () => TipsCloseOnClick(null));
    }

    protected override void HandleBeforeCloseView() => callBack?.Invoke();

    public void TipsCloseOnClick(SceneObject? go)
    {
        ArenaMode.Instance.ApplyArenaInfo();
        CloseView();
    }

    /// <summary>Fills one row of damage: its bar, and the figure with its share.</summary>
    public void UpdateValue(SceneObject obj, double value, double max)
    {
        var share = max > 0 ? value / max : 0;
        obj.Get<ProgressBar>()!.Value = (float)share;
        obj.Get<Label>("value")!.Text = value == 0 || max <= 0 ? "0" : $"{Math.Round(value):0} ({Math.Round(share * 100):0}%)";
    }

    private void ShowRank(ArenaVo mine)
    {
        NewRankTips.SetLayer(Layers.Viewport);
        NewRankTips.SetActive(true);
        curRank.Text = ArenaMode.Instance.IsGetNewRank
            ? $"{Word("ArenaMainView_200")} [ff8400]{mine.rank}[-]{Word("ArenaMainView_300")}"
            : Word("ArenaMainView_500");
        historyTopRank.Text = $"{mine.bestRank}";
        upRank.Text = $"{(mine.rank < curMyRank ? curMyRank - mine.rank : 0)}";
        dailyAward.Text = $"{mine.awardArenaCoin}";
        challengeAward.Text = $"{mine.reward}";
        win.SetActive(mine.challengeResult == 0);
        fail.SetActive(mine.challengeResult != 0);
    }
}
