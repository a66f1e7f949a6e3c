/*
 * Checks the rules by which welfare pages decide what can be claimed: opening days, notices, daily
 * goals, free goods and the first week. Each test builds its own mode object or calls a static
 * method, so nothing has to be cleared in between. Server messages are passed straight to the
 * update methods, and the answers are read from the queries.
 */
using com.game.module.DailyGoals;
using com.game.module.GoodsSend;
using com.game.module.SevenDays;
using com.game.module.Welfare;
using Proto;

namespace Lanternvale.Tests.Features;

public class WelfareTests
{
    /// <summary>
    /// Claimed days count from 1 but the answer counts from 0: with days 1 and 3 claimed, day 2 is
    /// open and comes back as 1. Day 9 shows that nothing opens beyond the seven.
    /// </summary>
    [Theory]
    [InlineData(0, new byte[0], ActivityMode.NoOpenDay)]
    [InlineData(3, new byte[] { 1, 3 }, 1)]
    [InlineData(2, new byte[] { 1, 2 }, ActivityMode.NoOpenDay)]
    [InlineData(9, new byte[] { 1, 2, 3, 4, 5, 6, 7 }, ActivityMode.NoOpenDay)]
    public void The_open_day_is_the_first_that_is_reached_and_unclaimed(byte day, byte[] claimed, byte open) =>
        Assert.Equal(open, new ActivityMode { Day = day, Status = [.. claimed] }.GetOpenDay());

    /// <summary>
    /// ShowGongGaoTips is read after the notice has been taken, so it says whether another one is
    /// waiting: it is already false with the last one, "b".
    /// </summary>
    [Fact]
    public void Notices_are_handed_out_once_each()
    {
        var mode = new ActivityMode { activityNoticeMode = new() { info = [new() { title = "a" }, new() { title = "b" }] } };
        Assert.Equal([("a", true), ("b", false), (null, false)], Enumerable.Range(0, 3).Select(_ => (mode.GetActivityNotice()?.title, mode.ShowGongGaoTips)).ToList());
    }

    /// <summary>
    /// A flat pair is item and count at any level. In the nested form a tier is its highest VIP
    /// level, item and count, in rising order: level 4 is past 3 and takes the tier of 6. Level 11
    /// is past the last one and gets zeros.
    /// </summary>
    [Theory]
    [InlineData("[]", 0, 0, 0)]
    [InlineData("[900003,1234567890]", 9, 900003, 1234567890)]
    [InlineData("[[3,7,1],[6,8,2],[10,9,3]]", 3, 7, 1)]
    [InlineData("[[3,7,1],[6,8,2],[10,9,3]]", 4, 8, 2)]
    [InlineData("[[3,7,1],[6,8,2],[10,9,3]]", 11, 0, 0)]
    public void A_goal_pays_by_the_first_tier_that_reaches_the_vip_level(string text, int vip, uint item, uint count) =>
        Assert.Equal((item, count), DailyGoalObj.RewardOf(text, vip));

    /// <summary>
    /// Times are hours times 100 plus minutes, so "[12,0]" is 1200.
    /// </summary>
    [Theory]
    [InlineData(1159, false)]
    [InlineData(1200, true)]
    [InlineData(1400, true)]
    [InlineData(1401, false)]
    public void A_timed_goal_has_both_ends_of_its_hours(int time, bool isOpen) =>
        Assert.Equal(isOpen, DGTime.Of(new() { start_time = "[12,0]", end_time = "[14,0]" })!.Value.Holds(time));

    /// <summary>
    /// The pairs are key and value. Value 3 is passed over, and the first other entry is next, lit
    /// with 2 but not with 1. In the first row 7 has a 2, yet 6 comes before it and keeps the mark
    /// dark. A repeated key takes its later value.
    /// </summary>
    [Theory]
    [InlineData(new uint[] { 5, 3, 6, 1, 7, 2 }, 6, false)]
    [InlineData(new uint[] { 5, 3, 7, 2, 6, 1 }, 7, true)]
    [InlineData(new uint[] { 5, 2, 5, 3 }, -1, false)]
    public void Free_goods_count_in_the_order_of_their_arrival(uint[] pairs, int next, bool isLit)
    {
        var mode = new GoodsSendMode();
        mode.UpdateSendInfo(new() { type = 1, list = [.. pairs.Chunk(2).Select(static pair => new PCustomDataType.PKeyValue { key = pair[0], val = pair[1] })] });
        Assert.Equal((next, isLit), (mode.getCanGetGoods(GoodsSendType.wing), mode.GetGoodsSendRed(GoodsSendType.wing)));
    }

    [Fact]
    public void News_of_the_first_week_replaces_what_is_done_and_keeps_what_is_claimed()
    {
        var mode = new GiftSevenDayMode { Info = new() { openDays = 3 } };
        // The second message replaces n and doList in the same record, while the 1 that
        // UpdateReward put into doneList survives. HasReward for type 4 stays false until openDays
        // reaches 4.
        mode.UpdateInfo(new GiftSevenDayUpdateMsg_29_65 { type = 4, subtype = 1, n = 5, doList = [1, 2] });
        mode.UpdateReward(1);
        mode.UpdateInfo(new GiftSevenDayUpdateMsg_29_65 { type = 4, subtype = 1, n = 9, doList = [3] });
        var record = Assert.Single(mode.Info.list);
        Assert.Equal((9u, 3u, 1u), (record.n, record.doList.Single(), record.doneList.Single()));
        Assert.False(mode.HasReward(4, key: 1));
        mode.Info.openDays = 4;
        Assert.True(mode.HasReward(4, key: 1));
    }
}
