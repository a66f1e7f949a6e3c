/*
 * Checks what a payment brings, how far the VIP pages may be turned, how the recharge bar fills,
 * and how the investment offers keep count. The first three are plain functions; the offers are a
 * mode that takes its list first and then has purchases and new limits applied to it.
 */
using com.game.module.Invest;
using com.game.module.Recharge;
using com.game.module.Vip;

namespace Lanternvale.Tests.Features;

public class PaidOfferTests
{
    /// <summary>
    /// The VIP bonus is in ten-thousandths and rounds halves to even. A first payment ever brings
    /// 60 + 6 + 60, the first of this price adds doublebonus, and a repeated one adds only bonus.
    /// In the last case the product, 6.4 billion, no longer fits 32 bits.
    /// </summary>
    [Theory]
    [InlineData(60, 1000, false, false, 126)]
    [InlineData(60, 0, true, false, 90)]
    [InlineData(60, 0, true, true, 67)]
    [InlineData(50, 500, true, true, 59)] // 2.5 is 2
    [InlineData(70, 500, true, true, 81)] // 3.5 is 4
    [InlineData(2_000_000, 3200, true, true, 2_640_007)]
    public void A_price_brings_its_bonuses(int diamonds, int vipBonus, bool hasPaid, bool hasPaidThis, long total) =>
        Assert.Equal(total, PayPrices.Total(new() { diamond = diamonds, doublebonus = 30, bonus = 7 }, vipBonus, hasPaid, hasPaidThis));

    /// <summary>
    /// True means that there is a further page to turn to. Someone at level 3 can therefore go as
    /// far as 9, at 10 as far as 12, and at 15 as far as 16; 22 is the end.
    /// </summary>
    [Theory]
    [InlineData(8, 3, true)]
    [InlineData(9, 3, false)]
    [InlineData(11, 10, true)]
    [InlineData(12, 10, false)]
    [InlineData(15, 15, true)]
    [InlineData(16, 15, false)]
    [InlineData(22, 22, false)]
    public void High_levels_are_shown_only_to_those_near_them(int shown, int own, bool leadsOn) => Assert.Equal(leadsOn, VIPView.LeadsOn(shown, own));

    /// <summary>
    /// The share is taken from the stretch between the thresholds: (120 - 60) / (300 - 60) = 0.25.
    /// Equal thresholds give 0 and not a division by zero.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(30, 0, 60, 0.5)]
    [InlineData(60, 60, 300, 0)]
    [InlineData(120, 60, 300, 0.25)]
    [InlineData(300, 60, 300, 1)]
    public void A_bar_fills_between_its_thresholds(uint paid, uint from, uint to, float share) => Assert.Equal(share, RechangeAddView.Share(paid, from, to));

    [Fact]
    public void One_price_holds_for_every_pay_mode_and_several_only_for_theirs()
    {
        var view = new InvestPlanView();
        // A lone entry is used whatever its mode. With two, neither matches the present mode, and
        // the answer is 0, as for an empty list.
        Assert.Equal((88, 0, 0), (view.GetPriceByPayMode([[1, 77, 88]]), view.GetPriceByPayMode([[1, 77, 88], [1, 78, 99]]), view.GetPriceByPayMode([])));
    }

    [Fact]
    public void Tiers_are_sorted_and_a_purchase_for_diamonds_counts_up_to_the_limit()
    {
        var mode = new InvestPlanMode();
        mode.UpdateHaoliList([new() { id = 70_000, type = InvestPlanMode.BUY_TYPE_DIAMAND, data = [new() { index = 1, count = 1, limit = 2 }, new() { index = 0 }] }]);
        // Tier 1 goes from 1 to its limit of 2 here, and the second purchase may not take it to 3.
        mode.UpdateHaoliReward(70_000, 1);
        mode.UpdateHaoliReward(70_000, 1);
        mode.UpdateHaoliLimit([new() { id = 70_000, index = 0, limit = 9 }]);
        Assert.Equal([(0, 9), (2, 2)], mode.HaoliInfo![0].data.Select(static tier => ((int)tier.count, (int)tier.limit)));
        // No tier has index 5, so this purchase finds nothing to count and must not leave the
        // reward mode on.
        mode.UpdateHaoliReward(70_000, 5);
        Assert.False(mode.IsRewardMode);
    }
}
