/*
 * Shows a guild's name, notice and members, with a button to apply. ShowWindow notes the guild and
 * opens the view, OpenView requests its data, and Fill draws whatever GuildMode holds for that id.
 */
namespace com.game.module.Guild;

/// <summary>Any guild as outsiders see it, with its members.</summary>
public sealed partial class GuildSeeView : BaseView<GuildSeeView>
{
    private static readonly string[] Cells = ["name", "grade", "post", "exp", "devotion", "login"];
    private static readonly Color Here = new(1, 0.92f, 0.02f), Away = ColorConst.Color5_color;

    [Child("center/left/mz/mz")] private Label labName;
    [Child("center/left/info/count")] private Label labCount;
    [Child("center/left/info/notice")] private Label labNotice;
    [Child("center/right/member/container/oncenter")] private RowList memberList;
    [Child("common/topright/btn_close")] private Button btnClose;
    [Child("common/bottom/btn_apply")] private Button btnApply;
    [Child("common/bottom/btn_cancel")] private Button btnCancel;

    private uint guildId;

    private static GuildMode Mode => GuildMode.Instance;

    public override string url => "UI/Guild/GuildSeeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool IsFullUI => true;

    public void ShowWindow(uint guildId)
    {
        // Must be set before OpenView, which sends its requests for this id.
        this.guildId = guildId;
        OpenView();
    }

    /// <summary>Each opening brings one more page of members.</summary>
    public override void OpenView()
    {
        Mode.GetGuildBaseInfo(guildId);
        Mode.GetGuildMembersInfo(guildId, false);
        base.OpenView();
    }

    protected override void Init()
    {
        btnClose.onClick = btnCancel.onClick = _ => CloseView();
        btnApply.onClick = _ => Mode.JoinGuild(guildId);
    }

    /// <summary>
    /// Once the player's own guild has changed, as after being accepted, the view closes.
    /// </summary>
    protected override void HandleAfterOpenView() => WhileOpen.Listen(Mode, CloseView, GuildMode.UPDATE_GUILD_ID_CHANGED);

    protected override void Fill()
    {
        // Only a player without a guild, whose guildId is 0, can apply.
        btnApply.isEnabled = MeVo.instance.guildId == 0;
        // Either part may still be missing; its labels or rows are then left untouched, and the
        // other part is filled all the same.
        if (Mode.GetGuildItem(guildId)?.info is { } info)
        {
            labName.Text = Verbatim(info.name);
            labCount.Text = $"{info.memberNum}";
            labNotice.Text = Verbatim(info.notice);
        }
        if (Mode.GetGuildMembersList(guildId) is { } members) ShowMembers(members);
    }

    private void ShowMembers(GuildMemberListMsg_31_7 members) => memberList.Show(members.list, static (row, member) =>
    {
        row.Text("name", Verbatim(member.name));
        row.Text("grade", member.lvl);
        row.Text("post", Mode.GetJobName(member.position));
        row.Text("exp", "0");
        row.Text("login", Mode.GetLogoutTimeStr(TimeUtil.GetElapsedTime(member.lastLogoutTime)));
        row.Stripe();
        // A lastLogoutTime of 0 marks a member who is online now; the whole line takes the colour,
        // so each name in Cells must be a label of the row.
        foreach (var cell in Cells) row.Get<Label>(cell).Color = member.lastLogoutTime == 0 ? Here : Away;
    });
}
