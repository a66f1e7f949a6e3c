/*
 * Fills the rows for guild members and applicants in the various lists. The base class holds the
 * shared steps, which build on each other: ShowMate calls ShowMember, which calls ShowPerson, and
 * ShowDevotion stands apart. Each sealed class has a SetMemberInfo that picks the steps it needs
 * and adds its own columns and buttons. Clicks go on to GuildMode or to another view, with rights
 * checked at the click or by disabling the button.
 */
namespace com.game.module.Guild;

/// <summary>The line of somebody in one of the guild's lists. Each list adds columns and buttons of its own.</summary>
public abstract class GuildMemberRow : ListRow
{
    protected static GuildMode Mode => GuildMode.Instance;

    /// <summary>What asks for the next page of members, while there is one.</summary>
    public static Action? MoreOf(GuildMemberListMsg_31_7 members) => members.page < members.sum ? () => Mode.GetGuildMembersInfo(members.guildId, false) : null;

    protected static string JobOf(byte job) => PlayerConst.getJobNameById((PlayerConst.PlayerJobConst)job);

    protected void ShowPerson(string name, ushort level, byte vip)
    {
        Text("rolename", Verbatim(name));
        Text("level", RoleRebornMode.GetRebornAndLv((int)level));
        Icon("vip", UIUtils.GetVipSpriteName(vip));
        Stripe();
    }

    protected void ShowMember(PGuildMember member)
    {
        // The player's own level comes from MeVo and not from the list, so this line agrees with
        // the rest of the client even if the list was fetched earlier.
        ShowPerson(member.name, member.id == MeVo.instance.Id ? (ushort)MeVo.instance.Level : member.lvl, member.vip);
        Text("office", Mode.GetPositionStr(member.position));
    }

    protected void ShowDevotion(PGuildMember member)
    {
        Text("devotion", GuildMode.IsInSchool ? "" : member.devotion);
        Text("total", GuildMode.IsInSchool ? "" : member.totalDevotion);
    }

    /// <summary>The player's own line stands out; any other leads to what can be done with that member.</summary>
    protected void ShowMate(PGuildMember member, Color ink)
    {
        var isMe = member.id == MeVo.instance.Id;
        ShowMember(member);
        Text("job", GuildMode.IsInSchool ? "" : JobOf(member.job));
        if (isMe) Icon("bg", "txtinput6");
        // Recolours the direct children that carry a Label; children without one are passed over.
        foreach (var cell in Object.Children) cell.Get<Label>()?.Color = isMe ? ColorConst.Color1_color : ink;
        OnClick(() =>
        {
            // The player's own line and a member with id 0 take the click but open no menu.
            if (!isMe && member.id != 0) GuildRuleView.Instance.ShowWindow(member);
        });
    }
}

/// <summary>The short line on the first page.</summary>
public sealed class GuildMemberSimgleItem : GuildMemberRow
{
    public void SetMemberInfo(PGuildMember member)
    {
        ShowMate(member, ColorConst.Color4_color);
        // Offered only where the member has asked for help, and not on the player's own line.
        Show("silkRoad", member.silkRoadsForHelp == 1 && member.id != MeVo.instance.Id);
        OnClick("silkRoad", () =>
        {
            if (SilkRoadMode.Instance.CanHelpAndTips(true)) SilkRoadControl.Instance.GetInfo(member.id, 1);
        });
    }
}

public sealed class GuildMemberItem : GuildMemberRow
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour, MostDays = 3;

    /// <summary>
    /// Zero gets a wording of its own; otherwise the first matching arm wins. 90,000 seconds give
    /// 90,000 / 86,400 = 1 day, and ten days are shown as 3. Exactly 3,600 seconds fall to the last
    /// arm as 60 minutes. Under a minute, or a logout time ahead of the server's clock, counts as 1
    /// minute.
    /// </summary>
    public static string GetOfflineInfo(uint lastLogoutTime) => lastLogoutTime == 0 ? Word("GuildMemberItem_100")
        : (ServerTime.Instance.Timestamp - (long)lastLogoutTime) switch
        {
            >= Day and var away => Math.Min(MostDays, away / Day) + Word("GuildMemberItem_200"),
            > Hour and var away => away / Hour + Word("GuildMemberItem_300"),
            var away => Math.Max(1, away / Minute) + Word("GuildMemberItem_400"),
        };

    public void SetMemberInfo(PGuildMember member, bool isBatchMode)
    {
        ShowMate(member, member.lastLogoutTime == 0 ? ColorConst.Color4_color : ColorConst.Color5_color);
        Text("offline", GetOfflineInfo(member.lastLogoutTime));
        ShowDevotion(member);
        // The "or" belongs to the pattern, so batch mode is required for both posts: it reads as
        // batch mode and (normal member or trainee).
        Show("del", isBatchMode && (GuildPosition)member.position is GuildPosition.NormalMember or GuildPosition.Trainee);
        // Asks before sending anyone away. The tick is tied to DelGuildMember, and the member
        // leaves only through the second action.
        OnClick("del", () => Lifetime.Around(Object)!.Choose(Word("GuildMemberItem_500", ColorUtils.GetColorText("[009CED]", Verbatim(member.name))),
            () => Mode.ManageGuild(GuildConst.MEMBER_OPER_KICK, member.id, 0), tick: ConfirmCommands.DelGuildMember));
    }
}

public sealed class GuildApplyItem : GuildMemberRow
{
    public void SetMemberInfo(PGuildApplyMember applicant)
    {
        ShowPerson(applicant.name, applicant.lvl, applicant.vip);
        Text("job", JobOf(applicant.job));
        OnClick("btn_accept", () => Answer(applicant.id, true, "GuildApplyItem_200"));
        OnClick("btn_reject", () => Answer(applicant.id, false, "GuildApplyItem_100"));
        OnClick("btn_chat", () => ChatMode.Instance.TalkTo(applicant.id));
    }

    private static void Answer(ulong roleId, bool accepts, string notAllowedKey)
    {
        // The two buttons stay visible to everyone; without the right, the click shows a message
        // that names the refused action.
        if (Mode.CheckPermission()) Mode.Verify(roleId, accepts);
        else MessageManager.Show(Word(notAllowedKey));
    }
}

/// <summary>Somebody who may be given a gift box.</summary>
public sealed class GuildBoxItem : GuildMemberRow
{
    public void SetMemberInfo(PGuildMember member)
    {
        ShowMember(member);
        ShowDevotion(member);
        // Only the president can press the button, but other members still see it.
        Get<Button>("btn_present").isEnabled = Mode.CheckPresident();
        OnClick("btn_present", () => Mode.PresentGiftBox(member.id));
    }
}
