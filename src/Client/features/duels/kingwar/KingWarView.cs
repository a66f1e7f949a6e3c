namespace com.game.module.KingWar;

/// <summary>The war's window: the player's standing, the ranking of the stage that is on, and the way into its fights.</summary>
[Guide(UIGuideConst.UI_KING_WAR)]
public sealed partial class KingWarView : WindowView<KingWarView>
{
    [Child] private Button btn_match, btn_finals, btn_cross, btn_cheer, btn_top;
    [Child] private Label stage, phase, score, record, next;
    [Child] private RankTable ranks;
    [Child] private MatchFound matchOk;

    private readonly List<PKwFinalRank> finalists = [];

    public override string url => "UI/KingWar/KingWarView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_KING_WAR;

    private static KingWarMode Mode => KingWarMode.Instance;
    private static KingWarControl Control => KingWarControl.Instance;
    private static bool IsAboutFinals => Mode.state >= KingWarState.finals;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, DataUpdated);

    public override void DataUpdated(object sender, int code)
    {
        switch (code)
        {
            case KingWarMode.UPDATE_CODE_1: AskServer(); break;
            case KingWarMode.UPDATE_CODE_3: ShowQualifiers(); break;
            case KingWarMode.UPDATE_CODE_5: MatchingView.Instance.OpenView(Control.request6); break;
            case KingWarMode.UPDATE_CODE_6: MatchingView.Existing?.CloseView(); break;
            case KingWarMode.UPDATE_CODE_11: ShowRise(); break;
            case KingWarMode.UPDATE_CODE_13: ShowFinalists(); break;
            case KingWarMode.UPDATE_CODE_7:
                MatchingView.Existing?.CloseView();
                matchOk.Show(Mode.EnemyJob, Mode.EnemyName);
                break;
        }
    }

    protected override void Init()
    {
        btn_match.onClick = static _ => MapMode.LeaveFor(Control.request5);
        btn_finals.onClick = static _ => MapMode.LeaveFor(Control.request16);
        btn_cross.onClick = static _ => KingWarCrossRankView.Instance.OpenView();
        btn_cheer.onClick = static _ => KingWarTop3View.Instance.OpenView(KingWarTop3Type.rank);
        btn_top.onClick = static _ => KingWarTop3View.Instance.OpenView(KingWarTop3Type.finals);
    }

    /// <summary>Each stage has a standing and a ranking of its own.</summary>
    protected override void AskServer()
    {
        Control.request2();
        if (!IsAboutFinals) Control.request3(1);
        else
        {
            Control.request12();
            Control.request13(1);
        }
    }

    protected override void HandleAfterOpenView() => ShowRise();

    protected override void Fill()
    {
        ShowStage();
        ShowStanding();
    }

    private static void ShowRise()
    {
        if (Mode.PhaseChangeInfo.phase != 0) KingWarPhaseUp.Instance.OpenView();
    }

    private void ShowStage()
    {
        stage.Text = Word(Mode.state switch
        {
            KingWarState.ranking => "KingWar.Qualifying",
            KingWarState.rankingEnd => "KingWar.Cheering",
            KingWarState.finals => "KingWar.Finals",
            KingWarState.finalsEnd => "KingWar.Over",
            _ => "KingWar.Peace",
        });
        btn_match.SetActive(!IsAboutFinals);
        btn_finals.SetActive(IsAboutFinals);
        btn_match.isEnabled = Mode.state == KingWarState.ranking;
        btn_finals.isEnabled = Mode.state == KingWarState.finals;
        btn_cheer.isEnabled = Mode.state is KingWarState.rankingEnd or KingWarState.finals;
    }

    private void ShowStanding()
    {
        var (mine, finals) = (Mode.MyPrimaryInfo, Mode.FinalsInfo);
        phase.Text = Mode.NameOfPhase(mine.phase);
        score.Text = Word("KingWar.Points", IsAboutFinals ? finals.score : mine.score);
        record.Text = IsAboutFinals ? Word("KingWar.Kills", finals.kill) : Word("KingWar.Record", mine.win, mine.lose, mine.tie);
        next.Text = IsAboutFinals ? Word(finals.canMatch ? "KingWar.Finalist" : "KingWar.Onlooker") : mine.diff > 0 ? Word("KingWar.ToRise", mine.diff) : "";
    }

    private void ShowQualifiers()
    {
        var all = Mode.PrimaryRankInfo;
        ranks.Show(all.list.Select(static one => new RankLine(one.name, $"{one.score}", one.roldId == MeVo.instance.Id) { Detail = Mode.NameOfPhase(one.phase) }),
            all.myRank, all.page < all.pageSum ? () => Control.request3((byte)(all.page + 1)) : null);
    }

    private void ShowFinalists()
    {
        var page = Mode.FinalsRankInfo;
        if (page.page <= 1) finalists.Clear();
        finalists.AddRange([.. page.list.ExceptBy(finalists.Select(static one => one.roleId), static one => one.roleId)]); // a page may come twice
        ranks.Show(finalists.Select(static one => new RankLine(one.name, $"{one.score}", one.roleId == MeVo.instance.Id) { Detail = Word("KingWar.Kills", one.kill) }),
            page.myRank, page.page < page.pageSum ? () => Control.request13((byte)(page.page + 1)) : null);
    }
}
