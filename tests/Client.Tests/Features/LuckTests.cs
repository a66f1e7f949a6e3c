/*
 * Checks the odds and prices of three games of luck: the rising price of the gold cat, the random
 * filling of a treasure bag, and the result read from three reels. The bag is the only one with
 * chance in it, so its test repeats fifty rounds and checks rules that hold for any outcome.
 */
using com.game.module.FortuneCat;
using com.game.module.LordTreasure;
using com.game.module.TreasureBag;
using PCustomDataType;
using Quality = com.game.module.TreasureBag.TreasureBagChooseView.Color;

namespace Lanternvale.Tests.Features;

public class LuckTests
{
    /// <summary>
    /// The price rises by 2 after every two draws, and the rise stops at max. The estimate adds ten
    /// steps from the present price without that stop: 30 + 2 × (32 + 34 + 36 + 38) + 40 = 350.
    /// Starting from 49, it comes to 49 + 49 + 8 × 50 = 498, each draw counting for 50 at most.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 0, 10, 140), InlineData(10, 20, 1, 10, 150), InlineData(10, 20, 3, 12, 170), InlineData(10, 20, 25, 30, 350)]
    [InlineData(49, 0, 0, 49, 498), InlineData(49, 0, 1, 49, 499)]
    public void The_gold_cat_grows_dearer_every_second_draw(uint first, uint rising, int used, uint price, uint estimate)
    {
        var cat = new PGoldRoulette { maxTimes = 30, times = (ushort)(30 - used), priceList = new() { basePrice = first, delta = 2, max = rising } };
        Assert.Equal((price, estimate), (cat.PaidPrice, cat.TenDrawEstimate));
    }

    [Theory]
    [InlineData(10, 10, 10), InlineData(2, 10, 10), InlineData(3, 1, 6), InlineData(0, 0, 0)]
    public void A_random_choice_takes_nothing_twice_and_ends_when_the_candidates_do(int green, int others, int picked)
    {
        var choice = new BagChoice();
        for (var round = 0; round < 50; round++)
        {
            // Halving the index offers each id twice, so a choice that ignored ids would show
            // repeats. The same object is used in all rounds, so each pick must replace the last.
            choice.PickAtRandom(color => [.. Enumerable.Range(0, 2 * (color == Quality.green ? green : others)).Select(i => new PGoodsSimple { id = (uint)(100 * (int)color + i / 2) })]);
            var ids = choice.Groups.SelectMany(static group => group.goodsList).Select(static goods => goods.id).ToList();
            Assert.Equal(ids.Distinct(), ids);
            Assert.Equal(picked, ids.Count);
            // At least one purple is chosen whenever there is one to choose.
            Assert.InRange(choice.Of(Quality.purple).Count, Math.Min(others, 1), BagChoice.MostPurple);
        }
    }

    /// <summary>
    /// The answer is a pair: a symbol, then 9 for three alike, 4 for two alike wherever they stand,
    /// or 1 for none. Fewer than three reels give an empty result.
    /// </summary>
    [Theory]
    [InlineData("777", "79"), InlineData("775", "74"), InlineData("757", "74"), InlineData("577", "74"), InlineData("123", "21"), InlineData("12", "")]
    public void Reels_that_agree_pay_more(string reels, string paid) =>
        Assert.Equal(paid, string.Concat(LordTreasureView.GetCurReset([.. reels.Select(static symbol => (uint)(symbol - '0'))])));
}
