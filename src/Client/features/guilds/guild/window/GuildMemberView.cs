/*
 * Holds three tabs, for members, applications and log, and the buttons around the member list.
 * Init builds the tabs and then calls InitApplications and InitLog, which wire the other two. Fill
 * redraws all three areas from GuildMode's data, whichever is in front. Batch mode is the state
 * shared with the rows, which show their dismiss button by it.
 */
namespace com.game.module.Guild;

/// <summary>The page of members, with the applications and the log beside them.</summary>
[InTemplate(GuildView.Template, "member")]
public sealed partial class GuildMemberView : BaseView<GuildMemberView>
{
    [Child("memu/btn_member")] private Toggle togMember;
    [Child("memu/btn_apply")] private Toggle togApply;
    [Child("memu/btn_log")] private Toggle togLog;
    [Child("members")] private SceneObject memberArea;
    [Child("members/ScrolView/grid")] private RowList members;
    [Child("members/btn_batch")] private Button btnBatch;
    [Child("members/btn_leave")] private Button btnLeave;
    [Child("members/btn_list")] private Button btnList;
    [Child("members/btn_manage")] private Button btnManage;

    private TabHost areas = null!;

    private static GuildMode Mode => GuildMode.Instance;

    /// <summary>Those who may be sent away carry a button for it.</summary>
    public bool IsBatchMode
    {
        get;
        // One assignment stores the value and changes the button's caption, so the two cannot
        // drift apart.
        private set => btnBatch.label!.Text = Word((field = value) ? "GuildMemberView_300" : "GuildMemberView_400");
    }

    public void UpdateMemberInfo()
    {
        if (Mode.OwnMembers is { } own)
            members.Show(own.list, (GuildMemberItem row, PGuildMember member) => row.SetMemberInfo(member, IsBatchMode), GuildMemberRow.MoreOf(own));
    }

    protected override void Init()
    {
        areas = new(WhileOpen, null,
            new(togMember, TabPage.Of(memberArea)),
            new(togApply, TabPage.Of(applyArea, Mode.VerifyGuildList)) { Dot = static () => Mode.ShowApplyTips },
            new(togLog, TabPage.Of(logArea, ChooseLog)));
        btnList.onClick = static _ => GuildJoinView.Instance.OpenView();
        btnManage.onClick = static _ => GuildMemberManageView.Instance.OpenView();
        btnLeave.onClick = _ =>
        {
            // In school the player leaves at once; otherwise a question comes first.
            if (GuildMode.IsInSchool) Mode.LeaveGuild();
            else WhileOpen.Ask(Word("GuildMemberView_100"), Mode.LeaveGuild);
        };
        btnBatch.onClick = _ =>
        {
            IsBatchMode = !IsBatchMode;
            // The rows must be filled again, since only that shows or hides their buttons.
            UpdateMemberInfo();
        };
        InitApplications();
        InitLog();
    }

    protected override void HandleAfterOpenView()
    {
        // Each opening starts outside batch mode, so dismiss buttons do not linger from the last
        // visit.
        IsBatchMode = false;
        areas.Show(togMember);
        members.ScrollToStartIfNew();
    }

    protected override void Fill()
    {
        btnBatch.SetActive(Mode.CheckPermission());
        UpdateMemberInfo();
        ShowApplications();
        ShowLog();
    }
}
