namespace com.game.module.Camp;

/// <summary>The first tab of the hall: the camp with its leader and note, the player's own record, and the ranking by credit.</summary>
[InTemplate(CampView.Url, "info")]
public sealed partial class CampInfoView : BaseView<CampInfoView>
{
    private const byte Leader = 1;

    [Child("TopList")] private SceneObject topList;
    [Child("TopList/scrollview/grid")] private RowList grid;
    [Child("TopList/btnTopListClose")] private Button btnTopListClose;
    [Child("btnTopList")] private Button btn_TopList;
    [Child("right/btn_privilege")] private Button btn_privilege;
    [Child("left/Panel/lab_title")] private Label lab_title;
    [Child("left/notelist")] private TextInput m_input;
    [Child("left/change")] private SceneObject change;
    [Child("left/leader/lab_jobname")] private Label lab_leaderJob;
    [Child("left/leader/lab_name")] private Label lab_leaderName;
    [Child("left/leader/icon")] private SceneObject spr_leaderIcon;
    [Child("right/myinfo/icon")] private SceneObject spr_Icon;
    [Child("right/myinfo/lab_name")] private Label lab_name;
    [Child("right/myinfo/btn_vip/label")] private Label lab_vip;
    [Child("right/myinfo/lab_credit")] private Label lab_credit;
    [Child("right/myinfo/lab_job")] private Label lab_job;
    [Child("right/myinfo/lab_rank")] private Label lab_rank;
    [Child("right/myinfo/lab_jobnext")] private Label lab_jobnext;
    [Child("right/lab_gift")] private Label lab_gift;
    [Child("right/sli_gift")] private ProgressBar sli_gift;
    [Child("right/sli_gift/txt")] private Label lab_giftvalue;
    [Child("right/spr_gift")] private ItemContainer ic_gift;
    [Child("right/lab_score")] private Label lab_score;
    [Child("right/lab_score/lab_scoretxt")] private Label lab_scoretxt;
    [Child("left/bg/tang")] private SceneObject tang;
    [Child("left/bg/yan")] private SceneObject yan;
    [Child("left/Panel/tangT")] private SceneObject tangT;
    [Child("left/Panel/yanT")] private SceneObject yanT;
    [Child] private SceneObject privilege;

    /// <summary>What is being shown; until it has come the field is empty, and that is no edit of the note.</summary>
    private CampInfoMsg_115_1? m_info;

    /// <summary>The camp's note as the field has taken it, which may leave out line breaks and what is too long.</summary>
    private string takenNote = "";

    public override int panelID => UIGuideConst.UI_GUILD_CAMP;

    public static string GetCampGroup() => Camps.Pick(Camps.Mine, "CampInfoView_800", "CampInfoView_900", "CampInfoView_1000", "CampInfoView_1100");

    public static string SideJobName(uint id) => CampMode.GetSideJob(id)?.name ?? Word("CampInfoView_700");

    public override void RegisterUpdateHandler() => WhileOpen.Listen(CampMode.Instance, TakeInfo, CampMode.UPDATE_CAMP_INFO);

    protected override void Init()
    {
        m_input.MaxLength = CampMode.LongestNote;
        CampPrivilegeView.Instance.HostIn(privilege);
        btn_privilege.onClick = static _ => CampPrivilegeView.Instance.OpenView();
        btn_TopList.onClick = _ => WhileOpen.Ask<CampCreditRankMsg_115_8>(Module_115.write_115_8(), ShowTopList);
        btnTopListClose.onClick = _ => topList.SetActive(false);
    }

    protected override void AskServer() => CampControl.Instance.Send115_1();

    protected override void HandleAfterOpenView()
    {
        m_info = null;
        topList.SetActive(false);
        var camp = Camps.Mine;
        if (camp > Camps.Salt) return;
        foreach (var picture in (SceneObject[])[tang, tangT]) picture.SetActive(camp == Camps.Sugar);
        foreach (var picture in (SceneObject[])[yan, yanT]) picture.SetActive(camp == Camps.Salt);
        lab_title.EffectColor = Camps.OutlineOf(camp);
    }

    protected override void HandleBeforeCloseView()
    {
        CampPrivilegeView.Existing?.CloseView();
        if (m_info is { jobId: Leader } && m_input.Text != takenNote) CampControl.Instance.Send115_5(m_input.Text);
    }

    /// <summary>A note that the leader is writing stays.</summary>
    private void TakeInfo()
    {
        var isBeingWritten = m_info != null && m_input.Text != takenNote;
        m_info = CampMode.Instance.m_CampInfo!;
        if (isBeingWritten) return;
        m_input.Text = m_info.note;
        takenNote = m_input.Text;
    }

    protected override void Fill()
    {
        if (CampMode.Instance.m_CampInfo is not { } info || m_info == null) return; // that of the last visit waits for the answer
        var camp = GetCampGroup();
        lab_title.Text = camp;
        lab_leaderJob.Text = camp + Word("CampInfoView_300");
        lab_score.Text = Word("CampInfoView_400", info.score);
        lab_scoretxt.Text = Word("CampInfoView_500", camp);
        ShowNote(mayWrite: info.jobId == Leader);
        ShowLeader(info.leader.FirstOrDefault());
        ShowOwnRecord(info);
        lab_gift.Text = GoodsNames.Coloured(info.giftId);
        sli_gift.Value = info.giftExpSum == 0 ? 0 : (float)info.giftExpCur / info.giftExpSum;
        lab_giftvalue.Text = $"{info.giftExpCur}/{info.giftExpSum}";
        ic_gift.Show(info.giftId);
    }

    private void ShowNote(bool mayWrite)
    {
        m_input.Caption = Word(Camps.Mine == Camps.Sugar ? "CampInfoView_100" : "CampInfoView_200");
        m_input.Get<BoxCollider>()!.Enabled = mayWrite;
        change.SetActive(mayWrite);
    }

    private void ShowLeader(PCampRole? leader)
    {
        spr_leaderIcon.SetActive(leader != null);
        lab_leaderName.Text = leader == null ? Word("CampInfoView_600") : Verbatim(leader.name);
        if (leader != null) HeadSpriteIcon.On(spr_leaderIcon).SetInfo(leader.id, leader.job, leader.customIcon);
    }

    private void ShowOwnRecord(CampInfoMsg_115_1 info)
    {
        var me = MeVo.instance;
        HeadSpriteIcon.On(spr_Icon).SetInfo(me.Id, me.job, me.custom_icon);
        lab_name.Text = Verbatim(me.Name);
        lab_vip.Text = $"{me.vip}";
        lab_credit.Text = $"{info.credit}";
        lab_rank.Text = $"{info.rank}";
        lab_job.Text = SideJobName(info.jobId);
        lab_jobnext.Text = SideJobName(info.standbyJobId);
    }

    private void ShowTopList(CampCreditRankMsg_115_8 ranking)
    {
        topList.SetActive(true);
        grid.Show(ranking.list, static (row, entry) =>
        {
            row.Text("name", $"[u]{Verbatim(entry.name)}[-]");
            row.Text("zhanli", entry.credit);
            row.Place(entry.pos, medal: "background");
            row.OnClick("name", () =>
            {
                OtherInfoView.Instance.OpenView(entry.id);
                CampView.Instance.CloseView();
            });
        });
        grid.ScrollToStartIfNew();
    }
}
