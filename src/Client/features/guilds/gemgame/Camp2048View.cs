/*
 * Shows the camps' scores, the count of starts and the prizes, and opens the ranking of today or
 * of all time. AskServer sets IsControl and asks for the scores and today's ranking; HearRanking
 * uses up the flag on the first ranking that arrives and opens no list for it. Later rankings,
 * such as those the two buttons ask for, go on to ShowRanking. Both kinds arrive through the same
 * m_GemRank, and its type tells which list to fill.
 */
namespace com.game.module.GemGame;

/// <summary>The way into the gem game: what the camps have scored, what can be won, and the two rankings.</summary>
public sealed partial class Camp2048View : WindowView<Camp2048View>
{
    [Child("action/rule")] private Button rule;
    [Child("action/num")] private Label lab_num;
    [Child("action/lab_score/lab_score1")] private Label lab_score1;
    [Child("action/lab_score/lab_score2")] private Label lab_score2;
    [Child("action/btn_go")] private Button btn_go;
    [Child("action/btn_hisRank")] private Button btn_hisrank;
    [Child("action/btn_Rank")] private Button btn_rank;
    [Child("action/ScrollView/reward")] private RewardStrip Goodsgrid;
    [Child("historyRank")] private SceneObject hisrankObj;
    [Child("dayRank")] private SceneObject rankObj;
    [Child("historyRank/scrollview/grid")] private RowList gridHis;
    [Child("dayRank/scrollview/grid")] private RowList gridDay;

    /// <summary>The next ranking was asked for only because of the count of starts that comes with it.</summary>
    public bool IsControl { get; set; } = true;

    public override string url => "UI/Camp/Camp2048View.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUILD_CAMP_2048;

    private static GemRefineMode Mode => GemRefineMode.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, HearRanking, GemRefineMode.UPGEM_RANK);
        WhileOpen.Listen<GemProduceCampScoreMsg_107_7>(Mode, GemRefineMode.UPGEM_CAMPSCORE, scores => Camps.ShowScores(scores.list, lab_score1, lab_score2));
    }

    protected override void Init()
    {
        rule.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btn_go.onClick = static _ => GemRefineGameView.Instance.OpenView();
        btn_hisrank.onClick = static _ => Mode.SendGameRankInfo(GemRefineMode.Ever);
        btn_rank.onClick = static _ => Mode.SendGameRankInfo(GemRefineMode.Today);
        lab_num.Text = lab_score1.Text = lab_score2.Text = "";
        // Each pass has its own ranking variable, so each close button hides only its own list.
        foreach (var ranking in (SceneObject[])[hisrankObj, rankObj])
        {
            ranking.Get<Button>("btnTopListClose")!.onClick = _ => ranking.SetActive(false);
            ranking.SetActive(false);
        }
    }

    protected override void AskServer()
    {
        // Set again with each request, before it is sent, so that the answer does not open a list
        // over the window.
        IsControl = true;
        Mode.SendCampScore();
        Mode.SendGameRankInfo(GemRefineMode.Today);
    }

    protected override void Fill()
    {
        // The count of starts travels with the ranking, so the label stays blank until one has
        // come.
        if (Mode.m_GemRank is { } ranking) lab_num.Text = Word("Camp2048View_300", ranking.times);
    }

    protected override void HandleAfterOpenView()
    {
        // The activity table is keyed by the panel's id; without a row the strip is left as it is.
        if (BaseDataMgr.instance.Find<SysSideActivityVo>((uint)panelID) is { } activity) Goodsgrid.Show(activity.special_reward);
    }

    [Guide(UIGuideConst.UI_GUILD_CAMP_2048)]
    private static void Lead()
    {
        if (Camps.CheckMember()) Instance.OpenView();
    }

    private void HearRanking()
    {
        // Leaving here without a ranking does not use up IsControl.
        if (Mode.m_GemRank is not { } ranking) return;
        if (IsControl) IsControl = false;
        else ShowRanking(ranking.list, ranking.type == GemRefineMode.Today);
    }

    private void ShowRanking(List<PGemRank> entries, bool isOfToday)
    {
        // The window and its rows are chosen as a pair, so entries cannot land in the list of the
        // other ranking.
        var (window, rows) = isOfToday ? (rankObj, gridDay) : (hisrankObj, gridHis);
        // Made into a list once, because LookOf picks from it by position for each row.
        var prizes = GemRefineMode.RowsOf(GemRefineMode.REWARDTYPE.RANK).ToList();
        window.SetActive(true);
        // Only today's rows carry the look of a prize; the rows of all time take the entry alone.
        if (isOfToday) rows.Show(entries, (ItemRankDayInfo row, PGemRank entry) => row.SetInfo(new(LookOf(entry), entry)));
        else rows.Show(entries, static (ItemRankHisInfo row, PGemRank entry) => row.SetInfo(entry));
        rows.ScrollToStartIfNew();

        // Positions count from 1, so position 1 takes prize 0. A position of 0 or one beyond the
        // table finds no prize and gives an empty look.
        uint[][] LookOf(PGemRank entry) => prizes.ElementAtOrDefault(entry.pos - 1)?.look ?? [];
    }
}
