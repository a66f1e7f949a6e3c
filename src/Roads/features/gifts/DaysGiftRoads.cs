namespace Lanternvale.Roads;

public sealed class DaysGiftRoads : PayingRoad
{
    public void Packs_are_bought_until_none_is_left()
    {
        AsVeteran();
        Expect(() => !IsOpen<WaitingView>());
        See("btn_DailyGift/hhhd");
        Click("btn_DailyGift");
        Stays(() => Hero.Count(100002), () => Click("Grid/1/btn_Buy"));
        Station("price");
        Rises(() => Hero.Count(100002), () => Agree(4));
        See("Grid/1/Tag");
        Gone("Grid/1/btn_Buy");
        Station("packs");
        Click("DaysGiftView/btn_close");
        Gone("btn_DailyGift/hhhd");
        PaymentRules.Settle(Hero, 2);
        PaymentRules.Settle(Hero, 9);
        Gone("btn_DailyGift");
        Advance(TimeSpan.FromDays(1));
        See("btn_DailyGift");
    }
}
