namespace com.game.module.Melee;

/// <summary>The melee's lobby: the day's ranking, the goals on three bars, and the way into the fight.</summary>
[Guide(UIGuideConst.UI_GUIDE_DALUANDOU)]
public sealed partial class PVPLuanDouView : WindowView<PVPLuanDouView>
{
    private const int Bars = 3, MostOnABar = 4, BeyondTheLast = 300;

    [Child] private Button btn_rankReward, btn_startFight, btn_log;
    [Child] private Label lab_time;
    [Child] private ProgressBar bar_count, bar_count2, bar_count3;
    [Child("panel/rankGrid")] private RowList rankList;
    [Child("rewardGrid")] private RowList rewardList;
    [Child] private SceneObject MyRankItem;

    private readonly List<PVPLuanDouRewardItem> goals = [];

    public override string url => "UI/PVPLuanDou/PVPLDView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_DALUANDOU;
    public override bool IsCloseCantrol => false;

    private static PVPLuanDouMode Mode => PVPLuanDouMode.Instance;
    private static PVPLuanDouControl Control => PVPLuanDouControl.Instance;

    private int GoalsOnABar => goals.Count / Bars;

    public override void RegisterUpdateHandler()
    {
        Mode.RankCurrPage = 0;
        WhileOpen.Listen(MapMode.Instance, () => { if (!MapParser.Instance.IsLuanDou) BeginAnew(); }, MapMode.CHANGE_MAP_OVER);
    }

    protected override void Init()
    {
        btn_startFight.onClick = static _ => MapMode.LeaveFor(Control.StartMatchTos);
        btn_rankReward.onClick = static _ => PVPLuanDouRankRewardView.Instance.OpenView();
        btn_log.onClick = _ => Control.ShowTodayLog(WhileOpen);
        rewardList.Show(BaseDataMgr.instance.GetDataListByType<SysLuandouGoalRewardVo>(), (PVPLuanDouRewardItem goal, SysLuandouGoalRewardVo row) =>
        {
            goal.SetInfo(row);
            goal.OnRewardGetHander = _ => ClaimBar(BarOf(goal));
            goals.Add(goal);
        });
    }

    protected override void HandleAfterOpenView()
    {
        ShowTime();
        WhileOpen.Every(1, ShowTime);
    }

    /// <summary>Whoever has read on in the ranking keeps his place.</summary>
    protected override void AskServer()
    {
        if (Mode.RankCurrPage > 1) Control.RequestSelfInfo();
        else BeginAnew();
    }

    private void BeginAnew()
    {
        Mode.RankCurrPage = 0;
        Control.RequestRankList();
        Control.RequestSelfInfo();
    }

    private void ShowTime()
    {
        btn_startFight.isEnabled = Mode.IsActivityTime;
        lab_time.Text = Mode.IsActivityTime ? $"[675446]{Word("PVPLuanDouView_100")}[-]{Mode.GetActTimeRemaining()}" : $"[675446]{Word("PVPLuanDouView_200")}[-]";
    }

    protected override void Fill()
    {
        rankList.Show(Mode.rankList, static (PVPLuanDouRankItem row, PPvpLdRank entry) =>
        {
            row.SetInfo(entry);
            row.Stripe();
        }, more: Mode.RankCurrPage > 0 && Mode.RankCurrPage < Mode.RankPageMax ? Control.RequestRankList : null);
        if (Mode.selfInfo != null) ShowOwn(Mode.selfInfo);
    }

    private void ShowOwn(PvpLdSelfInfoMsg_59_3 own)
    {
        var mine = Mode.GetSelfRankInfo();
        var score = (int)Math.Min(mine.score, int.MaxValue);
        MyRankItem.GetOrAdd<PVPLuanDouRankItem>().SetInfo(mine);
        foreach (var goal in goals)
            goal.status = own.rewardState.Contains((ushort)goal.id) ? StatusReward.hadGet : score >= goal.id ? StatusReward.Get : StatusReward.canNotGet;
        if (GoalsOnABar is > 0 and <= MostOnABar) FillBars(GoalsOnABar, score);
    }

    /// <summary>The bars overlap: each ends at the first goal of the next. The one that is filling shows the points.</summary>
    private void FillBars(int each, int score)
    {
        int[] steps = [.. goals.Take(Bars * each).Select(static goal => goal.id), goals[Bars * each - 1].id + BeyondTheLast];
        var filling = score < steps[each] ? 0 : score < steps[2 * each] ? 1 : 2;
        var first = filling * each;
        var rate = PVPLuanDouMode.GetSBBarRate(steps[first..(first + each + 1)], score, filling == 0 ? 0 : steps[first]);
        foreach (var (i, bar) in new[] { bar_count, bar_count2, bar_count3 }.Index())
        {
            bar.Value = i < filling ? 1 : i == filling ? rate : 0;
            bar.Object.Get<Label>("lab_num")!.Text = $"{score}";
            bar.SetActive("lab_num", i == filling);
        }
    }

    private int BarOf(PVPLuanDouRewardItem goal) => Math.Min(goal.Index / Math.Max(GoalsOnABar, 1), Bars - 1);

    private void ClaimBar(int bar) =>
        Control.GetRewardTos([.. goals.Where(goal => goal.status == StatusReward.Get && BarOf(goal) == bar).Select(static goal => (ushort)goal.id)]);
}
