/*
 * Checks the growth, power and saved rolls of mounts, and the completeness of magic loops. Each
 * test opens its own Stage with the table rows it needs and then fills the mode through Instance;
 * the Stage must be there first, since the modes work from those rows.
 */
using com.game.data;
using com.game.module.MagicLoop;
using com.game.module.Mount;
using Lanternvale.Tests.Model;
using PCustomDataType;

namespace Lanternvale.Tests.Features;

public sealed class CollectionTests
{
    /// <summary>
    /// Talents 1 and 8 have the caps 400 and 40, the last number of each att entry. After one
    /// rebirth the pair in rebirth_limit, 600 and 60, takes their place in the same order.
    /// </summary>
    private static readonly SysMount Tortoise = new() { unikey = 7, id = 7, att = [[1, 100, 400], [8, 10, 40]], rebirth_limit = [[600, 60]], rebirth_cost = [1] };

    /// <summary>
    /// One talent below its cap is enough for growth: 400 with 39 can still rise, 400 with 40
    /// cannot. The same values have room again after a rebirth.
    /// </summary>
    [Theory]
    [InlineData(0, 400u, 40u, false)]
    [InlineData(0, 400u, 39u, true)]
    [InlineData(1, 400u, 40u, true)]
    [InlineData(1, 600u, 60u, false)]
    public void Each_talent_is_measured_by_its_own_cap(byte life, uint health, uint armour, bool canGrow)
    {
        using var stage = new Stage(Tortoise);
        MountMode.Instance.MountList = [Mount(7, life, health, armour)];
        // Despite its name, chaeckTrainIsMax answers true while there is still room to train, so
        // it is the opposite of IsTalentFull.
        Assert.Equal((canGrow, !canGrow), (MountMode.Instance.chaeckTrainIsMax(7), MountMode.Instance.IsTalentFull(7)));
    }

    /// <summary>
    /// The plus is in hundredths of a percent and loses its fraction: 1599 counts as 15 percent,
    /// which lifts 3000 to 3450, and 99 counts as nothing.
    /// </summary>
    [Theory]
    [InlineData(1599, 3450u)]
    [InlineData(99, 3000u)]
    public void A_star_counts_in_whole_percent(int bonus, uint power)
    {
        using var stage = new Stage(Tortoise, new SysMountStar { unikey = 700, plus = bonus });
        MountMode.Instance.MountList = [Mount(7, 0, 1000, 2000)];
        Assert.Equal(power, MountMode.GetMountFightPoint(new MountData(Tortoise)));
    }

    [Fact]
    public void Keeping_a_roll_leaves_that_of_another_mount_alone()
    {
        using var stage = new Stage(Tortoise);
        var mode = MountMode.Instance;
        var kept = Mount(7, 0, 1, 1);
        var other = Mount(8, 0, 1, 1);
        mode.MountList = [kept, other];
        // Both mounts hold an unsaved roll in talentTmp at the same time. Saving mount 7 has to
        // empty its own and leave the one of mount 8.
        mode.OnTrain(7, isAuto: false, [new() { key = 1, val = 105 }], []);
        mode.OnTrain(8, isAuto: false, [new() { key = 1, val = 97 }], []);
        mode.OnTrainSave(7, [new() { key = 1, val = 6 }]);
        Assert.Equal((0, 1), (kept.talentTmp.Count, other.talentTmp.Count));
    }

    [Fact]
    public void A_loop_is_complete_with_its_last_point_and_news_of_another_loop_leaves_it_so()
    {
        using var stage = new Stage();
        var mode = MagicLoopMode.Instance;
        // Point 3 starts at level 9 and the other 28 at 10, so a single point holds the loop back.
        mode.UpdateMagicLoopInfo([new() { id = 1, pointList = [.. Enumerable.Range(1, 29).Select(static id => new PMagicPoint { id = (byte)id, lvl = (ushort)(id == 3 ? 9 : 10) })] }]);
        Assert.False(mode.CheckAllPointMax(1));
        // An upgrade carries only the changed point and must be merged into the list; replacing
        // the list would leave 1 point instead of 29. In the same way, the news of loop 2 that
        // follows must not drop loop 1.
        mode.UpdateMagicLoopUpgrade(1, [new() { id = 3, lvl = 10 }]);
        mode.UpdateMagicLoopInfo([new() { id = 2, pointList = [] }]);
        Assert.Equal((true, 29), (mode.CheckAllPointMax(1), mode.GetMagicLoopInfo(1)!.pointList.Count));
    }

    private static PMount Mount(uint id, byte life, uint health, uint armour) =>
        new() { mountId = id, transLvl = life, attr = new(), talent = [new() { key = 1, val = health }, new() { key = 8, val = armour }] };
}
