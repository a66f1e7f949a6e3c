/*
 * Pins two small rules of the main screen as tables: when a quest flight costs nothing, and how
 * many potions one pour uses.
 */
using com.game.module.Bottles;
using com.game.module.main;
using com.game.module.Tasks;

namespace Lanternvale.Tests.MainScreen;

public class FootTests
{
    /// <summary>
    /// Both ends belong to the free range: tasks 100035 to 100074, together with levels 26 to 60.
    /// </summary>
    [Theory]
    [InlineData(100034, 30, false)]
    [InlineData(100035, 25, false)]
    [InlineData(100035, 26, true)]
    [InlineData(100074, 60, true)]
    [InlineData(100074, 61, false)]
    [InlineData(100075, 30, false)]
    public void The_middle_of_the_main_line_flies_without_a_shoe(uint task, int level, bool isFree) =>
        Assert.Equal(isFree, MainBottomView.FliesFree(new TaskVo { TaskId = task }, level));

    /// <summary>
    /// A rest takes one more potion, so 210 at 40 each needs 6; an amount of zero leaves the wanted
    /// number as it is.
    /// </summary>
    [Theory]
    [InlineData(5, 200, 50, 4)]
    [InlineData(9, 200, 40, 5)]
    [InlineData(9, 210, 40, 6)]
    [InlineData(2, 210, 40, 2)]
    [InlineData(9, 210, 0, 9)]
    public void No_more_potions_are_poured_than_fill_the_bottle(int wanted, ulong room, ulong each, int poured) =>
        Assert.Equal(poured, HpMpFlowMode.PotionsToPour(wanted, room, each));
}
