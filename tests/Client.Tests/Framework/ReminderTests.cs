using com.game.Public.core;

namespace Lanternvale.Tests.Framework;

public class ReminderTests
{
    private sealed class Purse : BaseMode<Purse>
    {
        public int Coins;
    }

    private sealed class Shop : BaseMode<Shop>;

    [Fact]
    public void An_answer_holds_until_something_speaks_that_it_was_worked_out_from_even_by_way_of_another_answer()
    {
        var looks = 0;
        var canPay = new Reminder(Shop.Instance, () => ++looks > 0 && Purse.Instance.Coins > 0);
        var isWorthAVisit = new Reminder(Shop.Instance, () => canPay.IsLit);
        Assert.False(canPay.IsLit);
        Assert.False(isWorthAVisit.IsLit);
        Assert.Equal(1, looks);

        Purse.Instance.Coins = 1;
        Purse.Instance.DataUpdate(0);
        Assert.True(isWorthAVisit.IsStale);
        Assert.True(isWorthAVisit.IsLit);
        Assert.False(canPay.IsStale);
    }

    [Fact]
    public void An_answer_that_is_set_by_hand_holds_until_something_speaks()
    {
        var hasNews = new Reminder(Purse.Instance, static () => false);
        hasNews.IsLit = true;
        Assert.True(hasNews.IsLit);

        Purse.Instance.DataUpdate(0);
        Assert.False(hasNews.IsLit);
    }
}
