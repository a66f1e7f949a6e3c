/*
 * Reads the server's messages about team dungeons and hands them to TeamCopyMode, or shows them to
 * the player as text. The handlers keep no state of their own, so what one message leaves for
 * another lies in the mode: the praise in Fun_49_15 finds its name in the list that Fun_49_14
 * stored. Where an answer with a code leads to a change or a text, Refused or IfGranted is asked
 * first.
 */
namespace com.game.module.TeamDungeon;

/// <summary>Hears the server about team dungeons.</summary>
public sealed partial class TeamCopyControl : BaseControl<TeamCopyControl>
{
    private const uint TeamDuelMap = 96203;

    private static TeamCopyMode Mode => TeamCopyMode.Instance;

    private void Fun_49_1(INetData data)
    {
        var message = data.Read<TeamDungeonInfoMsg_49_1>();
        Mode.UpdateTeamCopyInfo(message.dungeonList, message.maxTimes, message.sumUseTimes);
    }

    /// <summary>A team hears that it is being matched by its own state.</summary>
    private void Fun_49_2(INetData data)
    {
        var message = Awaited<TeamDungeonMatchMsg_49_2>(data);
        if (Refused(message.code)) return;
        // The duel map is tested first, so a match there goes to CrossTeamDuelMode whatever its
        // type. On other maps MATCH_TYPE_MULTI is passed over, and the remaining types reach the
        // team dungeon's mode.
        if (message.mapId == TeamDuelMap) CrossTeamDuelMode.Instance.UpdateMatchOK(message.type);
        else if (message.type != TeamCopyMode.MATCH_TYPE_MULTI) Mode.UpdateMatchOK(message.type);
    }

    private void Fun_49_3(INetData data) => IfGranted(data.Read<TeamDungeonCancelMatchMsg_49_3>(), _ => Mode.UpdateMatchCancel());
    private void Fun_49_7(INetData data) => Mode.UpdateMemberDamage(data.Read<TeamDungeonMemberDamageMsg_49_7>().list);
    private void Fun_49_11(INetData data) => data.Read<TeamDungeonFirstKillerMsg_49_11>();
    private void Fun_49_13(INetData data) => Mode.UpdateActivityState(data.Read<TeamDungeonActivityStateMsg_49_13>().state);
    /// <summary>
    /// Sorted by damage with the highest first, and copied into a new collection, so the order is
    /// fixed once and the previous list is replaced as a whole.
    /// </summary>
    private void Fun_49_14(INetData data) =>
        Mode.teamCopyRateList = [.. data.Read<TeamDungeonGradeInfoMsg_49_14>().list.OrderByDescending(static member => member.damage)];

    private void Fun_49_15(INetData data)
    {
        var message = data.Read<TeamDungeonPraiseMemberMsg_49_15>();
        if (Refused(message.code)) return;
        // The message brings only an id, so the name is looked up among the graded members; an id
        // that is not there shows nothing.
        foreach (var praised in Mode.teamCopyRateList.Where(member => member.id == message.roleId))
            MessageManager.Show(Word("TeamCopyControl_700") + Verbatim(praised.name) + Word("TeamCopyControl_800"));
    }

    private void Fun_49_16(INetData data) => Mode.UpdatePraise(data.Read<TeamDungeonPraiseInfoMsg_49_16>().num, TeamCopyMode.UPDATE_ZAN);

    private void Fun_49_17(INetData data)
    {
        MessageManager.Show(Verbatim(data.Read<TeamDungeonRecvPraiseMsg_49_17>().name) + Word("TeamCopyControl_900"));
        // This message carries a name and no total, so the new total is the known one plus one: 4
        // becomes 5. Fun_49_16 sets the number outright from the server.
        Mode.UpdatePraise(Mode.zanNum + 1, TeamCopyMode.UPDATE_RECEIVEZAN);
    }

    private void Fun_49_19(INetData data) => Mode.UpdateRobot(data.Read<TeamDungeonMirrorMsg_49_19>().list);

    // Receipts for the reports of a fight with robots.
    private void Fun_49_20(INetData data) => data.Read<TeamDungeonResultMsg_49_20>();
    private void Fun_49_21(INetData data) => data.Read<TeamDungeonDamageRankMsg_49_21>();
    /// <summary>
    /// Called for what Refused does with the code; nothing further happens here when the entry is
    /// granted, so its result is dropped.
    /// </summary>
    private void Fun_49_22(INetData data) => Refused(data.Read<TeamDungeonEnterMapMsg_49_22>().code);
    private void Fun_49_27(INetData data) => Mode.UpdateTeamDungeonTaskCount(data.Read<TeamDungeonTaskCountMsg_49_27>());
    private void Fun_49_28(INetData data) => Mode.ShowIntoCopyTips(data.Read<TeamDungeonNotifyEnterMapMsg_49_28>().mapId);
    private void Fun_49_29(INetData data) => Refused(data.Read<TeamDungeonHalfwayEnterMapMsg_49_29>().code);
    private void Fun_49_30(INetData data) => Mode.UpdateTeamDungeonQuitFlag(data.Read<TeamDungeonQuitFlagMsg_49_30>().flag);
}
