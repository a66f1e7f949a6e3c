/*
 * Carries the guild war's traffic, all of it in module 55. The public methods send requests, and
 * each Fun_55_n reads the message of its number and passes it to GuildBattleMode, which stores it
 * and tells the windows, or straight to a window or message. Message 55_1 matters most, since it
 * moves the war from stage to stage and its calls into the mode have a fixed order.
 */
namespace com.game.module.GuildWar;

public sealed partial class GuildBattleControl : BaseControl<GuildBattleControl>
{
    /// <summary>
    /// Cast straight from the state number in message 55_1, so the order is part of the protocol:
    /// Melee is 1, MeleeOver 2, Promotion 3, PromotionTurn 4 and Over 5.
    /// </summary>
    private enum Stage : byte { Melee = 1, MeleeOver, Promotion, PromotionTurn, Over }

    private static GuildBattleMode Mode => GuildBattleMode.Instance;

    public void StartMatch() => SendAndWait(Module_55.write_55_4());

    public void CancelMatch() => Send(Module_55.write_55_5());

    public void GetRankInfo(byte page) => SendOnce(Module_55.write_55_6(page));

    public void GetSelfInfo() => Send(Module_55.write_55_7());

    /// <summary>
    /// Takes several goals in one request, each named by its points. The answer comes back through
    /// Fun_55_10.
    /// </summary>
    public void GetReward(List<ushort> id) => SendAndWait(Module_55.write_55_10(id));

    public void GetGuildWarTotemRank() => Send(Module_55.write_55_11());

    public void GetGuildWarRoleRank() => Send(Module_55.write_55_12());

    public void GetGuildEnterNum() => Send(Module_55.write_55_13());

    public void GetGuildWarRank() => Send(Module_55.write_55_14());

    public void GiveCollect() => Send(Module_55.write_55_16());

    /// <summary>
    /// Sorts the lower rank first: 2 against 5 gives -3, and equal ranks give 0.
    /// </summary>
    public int RankListSort(PGuildWarScoreRank p1, PGuildWarScoreRank p2) => p1.rank - p2.rank;

    private void Fun_55_1(INetData data)
    {
        var war = data.Read<GuildWarStateMsg_55_1>();
        var stage = (Stage)war.state;
        // A state outside the enum matches no case, yet the lines after the switch still run and
        // count the war as on.
        switch (stage)
        {
            case Stage.Melee: Mode.BattleStart(BattleType.Pre, war.time); break;
            case Stage.MeleeOver:
                // The round is stored before the melee is ended, so that whoever hears
                // UPDATE_PRE_BATTLE_END already finds the new one.
                Mode.UpdateRound(war.round);
                Mode.BattleEnd(BattleType.Pre);
                break;
            // Both states start the final stage, so a new turn calls BattleStart again and sets a
            // fresh end: a time of 300 means 300 after the present server time.
            case Stage.Promotion or Stage.PromotionTurn: Mode.BattleStart(BattleType.Final, war.time); break;
            case Stage.Over: Mode.BattleEnd(BattleType.Final); break;
        }
        Mode.CanJoin = war.canJoin; // the activities' window is told next, and goes by it
        Mode.OnGuildBattleChange(stage != Stage.Over);
        // CanJoin already has this value; the call is here for its event, which thus goes out
        // after the war has been switched on or off.
        Mode.UpdateCanJoin(war.canJoin);
    }

    /// <summary>
    /// The matching window is handed CancelMatch, which only sends the request. The window is
    /// closed by the answer in Fun_55_5, so a match that cannot be cancelled keeps it open.
    /// </summary>
    private void Fun_55_4(INetData data) => IfGranted(data.Read<GuildWarStartMatchMsg_55_4>(), _ => MatchingView.Instance.OpenView(CancelMatch));
    /// <summary>
    /// Existing is used so that a late answer does not create a window merely to close it.
    /// </summary>
    private void Fun_55_5(INetData data) => IfGranted(data.Read<GuildWarCancelMatchMsg_55_5>(), _ => MatchingView.Existing?.CloseView());
    private void Fun_55_6(INetData data) => Mode.UpdateRankInfo(data.Read<GuildWarScoreRankMsg_55_6>());
    private void Fun_55_7(INetData data) => Mode.UpdateSelfInfo(data.Read<GuildWarSelfInfoMsg_55_7>());
    private void Fun_55_8(INetData data) => Mode.UpdateRealRecord(data.Read<GuildWarRealRecordMsg_55_8>());
    private void Fun_55_9(INetData data) => Mode.UpdateRecord(data.Read<GuildWarRecordUpdateMsg_55_9>().info);
    private void Fun_55_10(INetData data) => IfGranted(data.Read<GuildWarGetRewardMsg_55_10>(), claimed => Mode.UpdateReward(claimed.id));
    private void Fun_55_11(INetData data) => Mode.OnWarTotemRank(data.Read<GuildWarTotemRankMsg_55_11>().list);
    private void Fun_55_12(INetData data) => Mode.OnWarRoleRank(data.Read<GuildWarRoleRankMsg_55_12>().list);
    private void Fun_55_13(INetData data) => Mode.OnEnterNum(data.Read<GuildWarEnterNumMsg_55_13>().num);
    private void Fun_55_14(INetData data) => Mode.OnWarRank(data.Read<GuildWarRankMsg_55_14>().info);
    /// <summary>
    /// Switches the war on or off without touching the stage or CanJoin.
    /// </summary>
    private void Fun_55_15(INetData data) => Mode.OnGuildBattleChange(data.Read<GuildWarFlagMsg_55_15>().flag);

    private void Fun_55_16(INetData data)
    {
        var handedIn = data.Read<GuildWarGiveCollectMsg_55_16>();
        if (!Refused(handedIn.code)) MessageManager.Show(Word("GuildBattleControl_800") + handedIn.score);
    }

    private void Fun_55_17(INetData data)
    {
        data.Read<GuildWarBossBornMsg_55_17>();
        // Goes out as the mode's UPDATE_MESSAGE event, so it is seen only where something listens
        // for that, unlike the texts given to MessageManager.
        Mode.OnShowMessage(Word("GuildBattleControl_900"));
    }

    private void Fun_55_18(INetData data)
    {
        var slayers = data.Read<GuildWarBossDieMsg_55_18>();
        Mode.OnShowMessage(Word("GuildBattleControl_1000", Verbatim(slayers.guildName), slayers.score));
    }

    private void Fun_55_19(INetData data) => GuildBattleResultView.Instance.OpenView(data.Read<GuildWarResultMsg_55_19>());
    private void Fun_55_20(INetData data) => MessageManager.Show(Word("GuildBattleControl_700") + data.Read<GuildWarKillTipsMsg_55_20>().score);
}
