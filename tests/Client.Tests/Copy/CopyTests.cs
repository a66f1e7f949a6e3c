/*
 * Checks the rules of dungeon instances: when they count as cleared, which window opens
 * afterwards, and how rewards, prices, sources and traps are worked out. Most tests create a
 * Traveller first and then set the player's level, job or map on the shared MeVo. Rows and map
 * data belong to shared managers as well, so a test that changes them puts the old values back
 * once the code under test has read them.
 */
using com.game.manager;
using com.game.module.Copy;
using com.game.vo;
using com.world.bases;
using Lanternvale.Tests.Scene.Entry;
using static com.game.module.Copy.CopyClearDataType;

namespace Lanternvale.Tests.Copy;

public sealed class CopyTests
{
    /// <summary>The reports are cleared by their last one or not at all.</summary>
    [Theory]
    [InlineData(2, "5001,3 5002,1", TYPE_KILL_MONSTER, "5001 5002 5001 5001", true)]
    [InlineData(2, "5001,3 5002,1", TYPE_KILL_MONSTER, "5001 5001 5001 5001", false)]
    [InlineData(2, "5001,1", TYPE_COLLECT_ITEM, "5001", false)]
    [InlineData(5, "7,2 7,2", TYPE_COLLECT_ITEM, "7 7", true)]
    [InlineData(4, "0,20", TYPE_CONTINUE_CUT, "19 21 20", true)]
    [InlineData(6, "60,0", TYPE_LIVE_TIME, "61 10", true)]
    [InlineData(1, "", TYPE_KILL_MONSTER, "1 2", false)]
    public void An_instance_is_cleared_by_its_condition(int condition, string goals, CopyClearDataType kind, string reports, bool clears)
    {
        // Reports count per goal: 5001 needs three and 5002 one, so a fourth 5001 cannot replace
        // the missing 5002. A combo goal of 20 is not met by 19 or 21, and a time goal of 60 is
        // missed at 61 but met at 10.
        using var ada = new Traveller();
        var map = BaseDataMgr.instance.GetMapVo(Traveller.Town)!;
        var usual = (map.through_con, map.through_data);
        map.through_con = condition;
        // Turns "5001,3 5002,1" into [[5001,3],[5002,1]]; an empty text becomes [[]].
        map.through_data = $"[[{goals.Replace(" ", "],[")}]]";
        // Entering has to come between the change and the restoring of the row, because the
        // condition is taken from it here.
        ada.Enter();
        (map.through_con, map.through_data) = usual;
        foreach (var report in reports.Split(' '))
        {
            // Checked before each report, so a condition that is met too early fails the test as
            // well.
            Assert.False(CopyClearManager.Instance.HasOvered);
            CopyClearManager.Instance.addCopyClearData(kind, uint.Parse(report), 0);
        }
        Assert.Equal(clears, CopyClearManager.Instance.HasOvered);
        // The manager is a singleton and would carry its cleared state into the next case.
        CopyClearManager.Instance.Clear();
    }

    [Theory]
    [InlineData(75, 62, 342)]
    [InlineData(75, 553, 342)]
    [InlineData(76, 553, 553)]
    [InlineData(75, 0, 0)]
    public void Only_old_hands_come_back_to_the_dungeon_window(ushort level, int asked, int kept)
    {
        // The first call stores window 342, and the second shows whether another may replace it.
        // Window 553 does so at level 76 but not at 75, while 0 empties the choice at 75 too.
        using var ada = new Traveller();
        MeVo.instance.Level = level;
        var mode = new CopyMode();
        mode.SetAfterExitCopyOpenPanel(342, null);
        mode.SetAfterExitCopyOpenPanel(asked, null);
        Assert.Equal(kept, mode.AfterExitCopyOpenPanelStruct.PanelId);
    }

    [Theory]
    [InlineData("[[{5,11,2},{10,11,5,12,1}],[{6,14,2}]]", 1, "5:11x2 10:11x5,12x1")]
    [InlineData("[[{5,11,2}],[{6,14,2,15}]]", 2, "6:14x2")]
    [InlineData("[[{5,11,2}]]", 3, null)]
    [InlineData("[]", 1, null)]
    public void Star_boxes_are_read_for_the_calling(string text, byte job, string? boxes)
    {
        using var ada = new Traveller();
        // The job picks the group, counted from 1: job 2 reads the second one. In a group each box
        // starts with its key, followed by pairs of goods and count, and a last number without a
        // partner, such as 15, is dropped. A job beyond the last group gives null.
        MeVo.instance.job = job;
        var read = CopyPointMode.GetGetSingleKeyAndKeyPairArrayList(text)
            ?.Select(static box => $"{box.key}:{string.Join(',', box.kvList.Select(static goods => $"{goods.Key}x{goods.Value}"))}");
        Assert.Equal(boxes, read == null ? null : string.Join(' ', read));
    }

    /// <summary>The row of gold doubles 5000 for a diamond.</summary>
    [Theory]
    [InlineData(RewardConfigVo.GoldPrices, 2u)]
    [InlineData(RewardConfigVo.StonePrices, 3u)]
    public void Half_a_diamond_is_rounded_by_the_kind_of_dungeon(uint row, uint price)
    {
        using var ada = new Traveller();
        // 12500 / 5000 is 2.5 diamonds in the gold row, which comes down to 2.
        Assert.Equal(price, new RewardConfigVo("", row, 0).GetDoublePrice(12500));
    }

    [Fact]
    public void A_short_list_of_sources_does_not_shorten_the_next_and_open_dungeons_lead()
    {
        using var ada = new Traveller();
        // The short request goes first on purpose: if it cut down a list that is kept, the request
        // for five below would come back too short.
        Assert.Equal([20001], CopyMode.GetGoodsCopySource(100001, 1, 1));
        Assert.Equal([20001, 20011, 20012, 20002, 20003], CopyMode.GetGoodsCopySource(100001, 5, 1));
    }

    [Fact]
    public void An_award_sums_its_money_and_keeps_large_first_counts()
    {
        using var ada = new Traveller(Traveller.Town);
        var row = BaseDataMgr.instance.GetSysDungeonReward(20001)!;
        var usual = row.first_goods;
        // 300 is more than a byte can hold, so a count narrowed on its way would show up in the
        // last assertion.
        row.first_goods = "[100001,300]";
        MeVo.instance.mapId = 20001;
        var mode = new AwardMode();
        mode.UpdateAwardData(new() { grade = 3, isFirstFinish = 1, isDouble = 1, dropGoods = [new() { id = 900003, count = 150 }, new() { id = 900000, count = 30 }] }, false);
        row.first_goods = usual;
        // Dropped money and the row's own reward end up in one entry for each kind. The double
        // award counts role_exp twice, but neither the dropped 30 nor the gold_reward.
        Assert.Equal([(900000u, 30 + 2 * (uint)row.role_exp), (900003u, 150 + (uint)row.gold_reward)], mode.award!.dropList.Select(static goods => (goods.id, goods.count)));
        Assert.Equal(300u, Assert.Single(mode.award.firstRewardList).count);
    }

    [Fact]
    public void A_map_with_few_spots_gets_as_many_traps_and_no_more()
    {
        using var ada = new Traveller().Enter();
        var map = MapParser.Instance;
        // The memo starts with 5, more than the two spots laid out below.
        map.MapVo = new() { type = 2, memo = "[5,1000,[101,1]]" };
        var usual = map.mapDataVo!.elements;
        map.mapDataVo.elements = [.. Enumerable.Range(1, 2).Select(static x => new MapElementVo { itemType = ItemTypeConstant.BACKGROUD, x = x })];
        var traps = new TrapSpawnMgr();
        traps.start();
        // The spots have to be picked up by start, since the map gets its own elements back before
        // execute runs.
        map.mapDataVo.elements = usual;
        traps.execute();
        // Both spots are taken by now, which GetRandomPos reports as -1.
        Assert.Equal((2, -1), (AppMap.Instance.trapList.Count, traps.GetRandomPos()));
    }
}
