/*
 * Pins three rules of the shop: what is left of a limit after buying, the step of the ten-more
 * button, and the words that tell who may buy.
 */
using com.game.module.Mall;

namespace Lanternvale.Tests.Mall;

public class MallRulesTests
{
    /// <summary>
    /// Buying 3 of 2 stops at 0, and the largest uint stays as it is.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 0)]
    [InlineData(0, 1, 0)]
    [InlineData(5, 2, 3)]
    [InlineData(uint.MaxValue, 3, uint.MaxValue)]
    public void A_limit_neither_wraps_nor_comes_into_being(uint left, uint bought, uint after) => Assert.Equal(after, MallEntries.Less(left, bought));

    /// <summary>
    /// A rest of up to 3 after adding ten is dropped: 13 gives 23, then 20, while 4 keeps its 14.
    /// </summary>
    [Theory]
    [InlineData(1, 10)]
    [InlineData(3, 10)]
    [InlineData(4, 14)]
    [InlineData(10, 20)]
    [InlineData(13, 20)]
    public void Ten_more_rounds_up_a_small_rest(int count, int more) => Assert.Equal(more, QuantityPicker.TenMore(count));

    /// <summary>
    /// Colour tags are stripped before comparing, so the table checks the words only.
    /// </summary>
    [Theory]
    [InlineData(SaleType.ForVip, 3, "VIP5 and above")]
    [InlineData(SaleType.ForVip, 6, "VIP6 Left: 2/4")]
    [InlineData(SaleType.Limited, 3, "")]
    [InlineData(SaleType.VipWeekly, 3, "VIP5 and above: 2/4")]
    [InlineData(SaleType.ServerStock, 0, "In the whole vale: 4")]
    [InlineData(SaleType.Ordinary, 6, "")]
    public void An_entry_tells_for_whom_it_is(byte sale, int vip, string words) => Assert.Equal(words,
        System.Text.RegularExpressions.Regex.Replace(MallCell.Terms(new() { saleType = sale, vipLimit = 5, count = 2, sum = 4 }, vip), @"\[\w{6}\]|\[-\]", ""));
}
