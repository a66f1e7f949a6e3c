/*
 * Sends the requests of module 20, and hands each reply to RankMode, which keeps the state and
 * raises the updates.
 */
namespace com.game.module.Ranks;

/// <summary>Pages of rankings, and the contests with their goals.</summary>
public sealed partial class RankControl : BaseControl<RankControl>
{
    public void SendRequestForRankInfo(ushort type, byte page, bool isNormal) => Send(Module_20.write_20_1(type, page, isNormal));

    public void Send20_2() => Send(Module_20.write_20_2());

    public void Send20_4(uint rankType) => SendOnce(Module_20.write_20_4(rankType));

    /// <summary>
    /// A contest's page shares the slot of its rank type: 20022 % 100 gives 22. A remainder of 0 is
    /// ignored by SetRankInfo.
    /// </summary>
    private void Fun_20_1(INetData data) => IfGranted(data.Read<RankInfoMsg_20_1>(), static page => RankMode.Instance.SetRankInfo(page.type % RankMode.Slots, page));

    private void Fun_20_2(INetData data) => RankMode.Instance.OpenServerActivity(data.Read<RankOpenActivityMsg_20_2>());
    private void Fun_20_3(INetData data) => RankMode.Instance.TopListActivitiesRewardState(data.Read<RankUpdateGoalStateMsg_20_3>());
    private void Fun_20_4(INetData data) => IfGranted(data.Read<RankGetGoalRewardMsg_20_4>(), RankMode.Instance.TopListActivitiesRewardState);
}
