/*
 * Receives the server's messages on guild robbers, the mine task and the beast, and passes their
 * contents to GuildMode, which the views read. Robber loot and invitations go further, to the
 * reward window and the guild chat. LeaveFight is the shared exit from a fight.
 */
namespace com.game.module.Guild;

// Robbers, the mine task and the beast.
public sealed partial class GuildControl
{
    private const byte ReviveOutside = 3;

    /// <summary>The way out of any of the guild's fights.</summary>
    public static void LeaveFight()
    {
        // A living player quits the instance; a dead one, with 0 health, leaves by being revived
        // outside.
        if (Me.CurHp != 0) CopyMode.Instance.ApplyQuitCopy();
        else RoleMode.Instance.ReLife(ReviveOutside);
    }

    private static void QuitRobberMap()
    {
        // The callback may come after the player has left the robber map, and must not take him
        // out of another place.
        if (MapParser.Instance.MapId == MapTypeConst.Guild_Robber_MAP) LeaveFight();
    }

    private void Fun_31_55(INetData data)
    {
        var loot = data.Read<GuildRobberRewardMsg_31_55>();
        // Drops are picked up even when the message lists no loot.
        MapControl.Instance.PickDropItems();
        // With both lists empty there is no window, and so no callback to leave the map.
        if (loot is { list: [], extraReward: [] }) return;
        CommonNewItemsAlertView.Instance.CallBack = QuitRobberMap;
        CommonNewItemsAlertView.Instance.Show([.. loot.list, .. loot.extraReward]);
    }

    private void Fun_31_56(INetData data) => Mode.UpdateRobberInfo(data.Read<GuildRobberMapInfoMsg_31_56>());

    private void Fun_31_57(INetData data)
    {
        Mode.RobberIsOpen = data.Read<GuildRobberStateMsg_31_57>().state != 0;
        // Sent after RobberIsOpen is set, so that listeners read the new state.
        Mode.DataUpdate(GuildMode.UPDATE_GUILD_ROBBER_ISPOEN);
        ExperienceMode.Instance.dailyXianshiLimitHhhds[UIGuideConst.UI_GUILD_ROBBER] = Mode.RobberIsOpen;
        // The hint gets a check that reads the state anew, not the value of this moment.
        if (Mode.RobberIsOpen) ExperienceMode.Instance.OpenActivityOpenHintView(UIGuideConst.UI_GUILD_ROBBER, static () => Mode.RobberIsOpen);
    }

    private void Fun_31_58(INetData data)
    {
        var call = data.Read<GuildRobberInvitationMsg_31_58>();
        if (Refused(call.code)) return;
        ChatMode.Instance.AddMsg(
            call.roleId, call.name, call.sex, call.job, call.lvl, call.vip, Word("GuildControl_1300", call.roleId, call.npcId), (byte)ChatType.Guild,
            call.customIcon, true, call.chatBeautify, call.photoFrame, call.chatBubble);
    }

    private void Fun_31_61(INetData data)
    {
        var mine = data.Read<GuildMineStateMsg_31_61>();
        Mode.UpdateMTaskState(mine.state, mine.restTime);
    }

    private void Fun_31_62(INetData data) => Mode.UpdateMTaskScore(data.Read<GuildMineScoreMsg_31_62>().score);

    private void Fun_31_63(INetData data) => Mode.UpdateAnimalInfo(data.Read<GuildAnimalMsg_31_63>());

    private void Fun_31_64(INetData data) => IfGranted(data.Read<GuildFeedAnimalMsg_31_64>(), static _ => Mode.UpdateFeedAnimal());

    private void Fun_31_65(INetData data) => Mode.UpdateGuildPrayInfo(data.Read<GuildDungeonPrayMsg_31_65>().count);
}
