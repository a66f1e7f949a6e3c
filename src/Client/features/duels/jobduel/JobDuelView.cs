namespace com.game.module.JobDuel;

/// <summary>The qualifying: a ranking for each calling and section, and the way into a match.</summary>
public sealed partial class JobDuelView : WindowView<JobDuelView>
{
    private const float BesideThePrice = 25;

    [Child] private Button btn_reward, btn_start, btn_mopup;
    [Child("btn_mopup/cost")] private Label mopUpCost;
    [Child] private SceneObject job;
    [Child] private RowList function;
    [Child("topList/container/oncenter")] private RowList rankInfoList;
    [Child("topList/myjf")] private Label myScore;
    [Child("topList/mypm")] private Label myRank;
    [Child("group/{0}", 4, From = 1)] private TrumpContainer[] FightTrumpObjs;
    [Child] private MatchFound matchOk;

    private byte curJob, curSection;

    public override string url => "UI/JobDuel/JobDuelView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_JOBDUEL;

    /// <summary>It waits in town for the next match.</summary>
    public override bool IsCloseCantrol => false;

    private static JobDuelMode Mode => JobDuelMode.Instance;
    private static JobDuelControl Control => JobDuelControl.Instance;
    private static uint? Price => BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.JobDuelSweep)?.diam[0];

    private bool isMySection => curSection != 0 && curSection == Mode.MySection;

    /// <summary>The ranking is from before the last fight.</summary>
    private static bool IsOutdated => Mode.rankList.Exists(static entry => entry.roleId == MeVo.instance.Id && entry.score != Mode.MyInfo?.score);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, Hear);
        WhileOpen.Listen(MapMode.Instance, matchOk.Hide, MapMode.CHANGE_MAP);
    }

    public void ApplyMatch()
    {
        matchOk.Hide();
        Control.ApplyMatch(true);
    }

    protected override void Init()
    {
        btn_reward.onClick = static _ => JobDuelRankView.Instance.OpenView();
        btn_start.onClick = _ => MapMode.LeaveFor(ApplyMatch);
        btn_mopup.onClick = _ => onBtnMopup();
        FightTrumpObjs.Empty();
        Mode.InitHeadTab(job, chosen => Select(chosen, curSection));
        Mode.InitJobDuelTab(function, chosen => Select(curJob, chosen));
    }

    protected override void AskServer()
    {
        Control.GetQualifyInfo();
        if (Mode.Page == 0) AddMore();
    }

    protected override void Fill()
    {
        mopUpCost.Text = $"{Price}";
        UpdateMyRank();
        updateBtnMopUp();
    }

    private void Hear(object sender, int code, object? param)
    {
        switch (code)
        {
            case JobDuelMode.UPDATE_RANK: SetRankInfo(); break;
            case JobDuelMode.UPDATE_QUALIFYINFO when Mode.Page > 0 && IsOutdated:
                Mode.Page = 0;
                AddMore();
                break;
            case JobDuelMode.UPDATE_MATCH_OK when param is JobDuelMatchResultMsg_102_6 match: matchOk.Show(match.job, match.name); break;
            case JobDuelMode.UPDATE_STATE when !Mode.IsStartJD:
                MatchingView.Existing?.CloseView();
                matchOk.Hide();
                break;
        }
    }

    private void Select(byte calling, byte section)
    {
        curJob = calling;
        curSection = section;
        Mode.Page = 0;
        AddMore();
        Fill();
    }

    /// <summary>Once both tabs have been chosen.</summary>
    private void AddMore()
    {
        if (curJob != 0 && curSection != 0) Control.GetRankList(curJob, curSection);
    }

    private void SetRankInfo()
    {
        rankInfoList.Show(Mode.rankList, static (row, entry) =>
        {
            row.Stripe();
            row.Show("selected", entry.roleId == MeVo.instance.Id);
            row.Place(row.Index + 1, "background");
            row.Text("name", Verbatim(entry.name));
            row.Text("zhanli", entry.score);
            row.Text("server", $"S{entry.serverId}");
            row.Icon("vip", UIUtils.GetVipSpriteName(entry.vip));
        }, more: Mode.Page < Mode.PageSum ? AddMore : null);
        if (Mode.flashIndex == 0) rankInfoList.ScrollToStartIfNew();
    }

    private void UpdateMyRank()
    {
        if (Mode.MyInfo is { } mine)
        {
            myScore.Text = $"{mine.score}";
            myRank.Text = mine.myRank == 0 ? Word("PVPDuelView_200") : $"{mine.myRank}";
        }
        var isMyList = isMySection && curJob == MeVo.instance.job;
        myScore.Object.SetActive(isMyList);
        myRank.Object.SetActive(isMyList);
    }

    /// <summary>While the qualifying runs one fights; otherwise one may pay to have the fights swept.</summary>
    private void updateBtnMopUp()
    {
        var fights = Mode.IsStartJD && !Mode.IsMopup;
        btn_start.SetActive(isMySection && fights);
        btn_mopup.SetActive(isMySection && !fights);
        btn_mopup.isEnabled = Mode.IsMopup || Mode.isCanMopuo;
        mopUpCost.Object.SetActive(!Mode.IsMopup);
        var caption = btn_mopup.label!;
        caption.Text = Word(Mode.IsMopup ? "PVPDuelView_800" : "PVPDuelView_700");
        caption.Transform.LocalPosition = caption.Transform.LocalPosition with { X = Mode.IsMopup ? 0 : BesideThePrice };
    }

    private void onBtnMopup()
    {
        var (question, answer) = Mode.IsMopup ? (Word("JobDuelView_100"), PVPDuelMode.MopUpOpr.Cancel) : (Word("JobDuelView_200", Price), PVPDuelMode.MopUpOpr.Confirm);
        var state = Mode.mopUpState;
        WhileOpen.Ask(question, () => Control.Mopup(answer)).While(() => Mode.mopUpState == state);
    }
}
