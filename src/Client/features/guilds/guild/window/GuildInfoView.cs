/*
 * Shows the guild's own data and a short member list, and lets those with the right edit the
 * notice or the name. Fill runs both update methods, which copy what GuildMode holds into the
 * labels and leave them alone while the data is missing. The notice is the one value that flows
 * both ways: lastNotice remembers the text last agreed on, ShowNotice compares with it before
 * overwriting, and CheckNoticeChange compares with it before sending. Opening the page starts the
 * timer for that check, and closing runs it once more.
 */
namespace com.game.module.Guild;

/// <summary>The first page: who the guild is, and who is in it.</summary>
[InTemplate(GuildView.Template, "info")]
public sealed partial class GuildInfoView : BaseView<GuildInfoView>
{
    private const uint LevelRules = 193;
    private const float NoticeSeconds = 10;

    [Child("memu/btn_info")] private Toggle togInfo;
    [Child("memu/btn_build")] private Toggle togBuild;
    [Child("info")] private SceneObject infoPage;
    [Child("build")] private SceneObject buildPage;
    [Child("info/guildname/value")] private Label labName;
    [Child("info/founder/value")] private Label labFounder;
    [Child("info/level/value")] private Label labLevel;
    [Child("info/guildid/value")] private Label labId;
    [Child("info/membernum/value")] private Label labMembers;
    [Child("info/traineenum/value")] private Label labTrainees;
    [Child("info/level/help")] private Button levelHelp;
    [Child("info/traineenum/help")] private Button traineeHelp;
    [Child("info/notice")] private TextInput notice;
    [Child("info/notice/edit")] private SceneObject editMark;
    [Child("info/guildname/changename")] private Button btnChangeName;
    [Child("info/create")] private SceneObject renaming;
    [Child("info/create/input")] private TextInput inpName;
    [Child("info/create/btn_create")] private Button btnRename;
    [Child("info/create/btn_cancel")] private Button btnKeepName;
    [Child("memberlist/ScrolView/grid")] private RowList members;
    [Child("online")] private Label labOnline;
    [Child("btn_back_map")] private Button btnBackMap;

    private TabHost pages = null!;

    /// <summary>As it was last shown or sent.</summary>
    private string lastNotice = "";

    private static GuildMode Mode => GuildMode.Instance;

    public void UpdateMyGuildInfo()
    {
        // Comes before the check for data, so buttons and input follow the player's rights even
        // when the guild or its level row is not there yet.
        ShowRights();
        if (Mode.Own is not { info: var info, other: var other } || GuildMode.LevelOf(info) is not { } level) return;
        labName.Text = Verbatim(info.name);
        labFounder.Text = Verbatim(other.creatorName);
        labLevel.Text = $"{info.lvl}";
        labId.Text = $"{info.id}";
        labMembers.Text = $"{info.memberNum}/{level.max_member}";
        labTrainees.Text = $"{other.studentNum}/{GuildConst.MAX_TRAINEE_NUM}";
        labOnline.Text = Word("GuildInfoView_400", other.onlineNum);
        ShowNotice(info);
        ShowUpkeep(other, level);
    }

    public void UpdateMemberInfo()
    {
        if (Mode.OwnMembers is not { } own) return;
        btnChangeName.SetActive(true);
        // The last argument is null on the last page, which tells the list that there is nothing
        // more to ask for.
        members.Show(own.list, static (GuildMemberSimgleItem row, PGuildMember member) => row.SetMemberInfo(member), GuildMemberRow.MoreOf(own));
    }

    /// <summary>The notice has no button: what a manager has typed is sent now and then, and on leaving.</summary>
    public void CheckNoticeChange()
    {
        // The text is sent only by a manager, only if it differs from lastNotice, and only while
        // guild data is there to hold it.
        if (!Mode.CheckPermission() || notice.Text == lastNotice || Mode.Own is not { } own) return;
        // Assignment runs from right to left: lastNotice and the local guild data take the new
        // text before it is sent. The next check therefore finds no difference and does not send
        // it twice.
        Mode.ModifyGuildNotice(own.info.notice = lastNotice = notice.Text);
    }

    protected override void Init()
    {
        notice.MaxLength = GuildMode.LongestNotice;
        pages = new(WhileOpen, null, new(togInfo, TabPage.Of(infoPage)), new(togBuild, TabPage.Of(buildPage)));
        TextTipsView.ExplainAt(levelHelp, BaseDataMgr.instance.GetDataById<SysGuideLimitVo>(LevelRules)?.rules ?? "");
        TextTipsView.ExplainAt(traineeHelp, Word("GuildInfoView_TraineeHelp"));
        btnChangeName.onClick = _ => renaming.SetActive(true);
        btnKeepName.onClick = _ => renaming.SetActive(false);
        btnRename.onClick = _ => Rename();
        GuildNames.Describe(inpName);
        // The way to the guild map is hidden from a player who already stands on it.
        btnBackMap.SetActive(!MapParser.Instance.IsGuildMap);
        btnBackMap.onClick = static _ => MapMode.Instance.changeScene(MapTypeConst.Guild_MAP);
        InitUpkeep();
    }

    protected override void Fill()
    {
        UpdateMyGuildInfo();
        UpdateMemberInfo();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, AfterLevelUp, GuildMode.UPDATE_GUILD_LEVEL_UP);
        WhileOpen.Every(NoticeSeconds, CheckNoticeChange);
        members.ScrollToStartIfNew();
        pages.Show(togInfo);
    }

    /// <summary>
    /// Sends what was typed since the last tick of the timer, which could be up to ten seconds of
    /// writing.
    /// </summary>
    protected override void HandleBeforeCloseView() => CheckNoticeChange();

    /// <summary>What the player is typing is never overwritten.</summary>
    private void ShowNotice(PGuildBase info)
    {
        // With "ab" last shown and "abc" in the box, the player has unsent text and new data must
        // wait. With "ab" in both, the box may be replaced.
        if (notice.Text != lastNotice) return;
        notice.Text = GuildMode.NoticeOf(info);
        // Read back from the box and not from the data, so that the comparison still holds if the
        // input changes or cuts the text it is given.
        lastNotice = notice.Text;
    }

    /// <summary>A post may change while the page is open.</summary>
    private void ShowRights()
    {
        var manages = Mode.CheckPermission();
        // Without its collider the input takes no clicks, which makes it plain text for those who
        // may not edit.
        notice.Get<BoxCollider>()!.Enabled = manages;
        editMark.SetActive(manages);
        btnHiring.SetActive(manages);
        btnChangeName.isEnabled = Mode.CheckPresident();
    }

    private void Rename()
    {
        // A name that is not accepted leaves the renaming box open for another try.
        if (GuildNames.Take(inpName) is not { } name) return;
        renaming.SetActive(false);
        Mode.ChangeGuildName(name);
    }
}
