/*
 * Opens a small menu on one member, with chat, friend and look for anyone and up to four kinds of
 * change to the member's post. ShowWindow stores the member before opening, and
 * HandleAfterOpenView asks RightsOver which buttons to show and sizes the background to fit. Init
 * wires the buttons once; their handlers read the stored member at the click. Except for the
 * friend button, a choice closes the menu before it acts.
 */
using static com.game.consts.GuildConst;
using static com.game.module.Guild.GuildPosition;

namespace com.game.module.Guild;

/// <summary>What one member may do to another's post.</summary>
[Flags]
public enum MemberRights { None = 0, Assign = 1, Reduce = 2, Promote = 4, Kick = 8, Convert = 16 }

/// <summary>The small menu for a member.</summary>
[InTemplate(GuildView.Template, "menu")]
public sealed partial class GuildRuleView : BaseView<GuildRuleView>
{
    private const int LeastHeight = 215, ButtonHeight = 55;

    [Child] private UIWidgetContainer mask;
    [Child] private Sprite background;
    [Child] private Label who;
    [Child] private Grid grid;
    [Child("grid/btn_chat")] private Button btnChat;
    [Child("grid/btn_friend")] private Button btnFriend;
    [Child("grid/btn_look")] private Button btnLook;
    [Child("grid/btn_assign")] private Button btnAssign;
    [Child("grid/btn_promote")] private Button btnPromote;
    [Child("grid/btn_conversion")] private Button btnConversion;
    [Child("grid/btn_reduce")] private Button btnReduce;
    [Child("grid/btn_kick")] private Button btnKick;

    private PGuildMember member = null!;

    private static GuildMode Mode => GuildMode.Instance;

    private bool IsFriend => FriendMode.Instance.findFriend(member.id) != null;

    /// <summary>
    /// The pairs listed are the whole rule; any other pair gives no rights. A vice president may
    /// reduce an elite member but not promote one, and nobody has rights over the president.
    /// </summary>
    public static MemberRights RightsOver(GuildPosition me, GuildPosition other) => (me, other) switch
    {
        (President, VicePresident) => MemberRights.Assign | MemberRights.Reduce,
        (President, EliteMember) => MemberRights.Promote | MemberRights.Reduce,
        (VicePresident, EliteMember) => MemberRights.Reduce,
        (President or VicePresident, NormalMember) => MemberRights.Promote | MemberRights.Kick,
        (President or VicePresident, Trainee) => MemberRights.Convert | MemberRights.Kick,
        _ => MemberRights.None,
    };

    public void ShowWindow(PGuildMember member)
    {
        // Must come before OpenView, because the opening code reads the member's name and post.
        this.member = member;
        OpenView();
    }

    protected override void Init()
    {
        mask.onClick = _ => CloseView();
        btnFriend.onClick = _ => Befriend();
        Choice(btnChat, Talk);
        Choice(btnLook, () => OtherInfoView.Instance.OpenView(member.id));
        // The question belongs to GuildView and not to this menu, which Choice has already closed
        // by the time it is asked.
        Choice(btnAssign, () => GuildView.Instance.WhileOpen.Ask(
            Word("Guild.AssignQuestion", Verbatim(member.name)), () => Mode.ManageGuild(MEMBER_OPER_ASSIGN, member.id, (byte)President)));
        // A lower number is a higher post: promoting subtracts one, and reducing adds one.
        Choice(btnPromote, () => Mode.ManageGuild(MEMBER_OPER_PROMOTION, member.id, (byte)(member.position - 1)));
        // Turning a trainee into a full member uses the promotion request too, with the normal
        // post as a fixed target and not one step up.
        Choice(btnConversion, () => Mode.ManageGuild(MEMBER_OPER_PROMOTION, member.id, (byte)NormalMember));
        Choice(btnReduce, () => GuildView.Instance.WhileOpen.Ask(
            Word("Guild.ReduceQuestion", Verbatim(member.name), Word($"GuildMode_Pos{member.position + 1}")),
            () => Mode.ManageGuild(MEMBER_OPER_REDUCE, member.id, (byte)(member.position + 1))));
        Choice(btnKick, () => Mode.ManageGuild(MEMBER_OPER_KICK, member.id, 0));
    }

    protected override void HandleAfterOpenView()
    {
        var rights = RightsOver((GuildPosition)MeVo.instance.guildPosition, (GuildPosition)member.position);
        who.Text = Verbatim(member.name);
        btnFriend.label!.Text = Word(IsFriend ? "PlayerActions.Friend" : "Guild.Befriend");
        btnAssign.SetActive(rights.HasFlag(MemberRights.Assign));
        btnPromote.SetActive(rights.HasFlag(MemberRights.Promote));
        btnConversion.SetActive(rights.HasFlag(MemberRights.Convert));
        btnReduce.SetActive(rights.HasFlag(MemberRights.Reduce));
        btnKick.SetActive(rights.HasFlag(MemberRights.Kick));
        // Closes the gaps left by hidden buttons, so it has to follow the SetActive calls.
        grid.Reposition();
        // Each right granted adds one button. A president over a vice president has two, Assign
        // and Reduce, which gives 215 + 55 * 2 = 325; without rights the height stays 215.
        background.Height = LeastHeight + ButtonHeight * int.PopCount((int)rights);
    }

    private void Choice(Button button, Action act) => button.onClick = _ =>
    {
        CloseView();
        act();
    };

    private void Talk()
    {
        // The guild window and, if there is one, the role window are closed before the chat is
        // opened.
        GuildView.Instance.CloseView();
        RoleView.Existing?.CloseView();
        ChatMode.Instance.TalkTo(member.id);
    }

    private void Befriend()
    {
        // Checked at the click. For a friend the menu stays open under the message, which is why
        // this button does not go through Choice.
        if (IsFriend)
        {
            MessageManager.Show(Word("GuildRuleView_300"));
            return;
        }
        CloseView();
        FriendControl.Instance.SendFriendAskInfo(member.id);
    }
}
