using Crystal = com.game.module.MagicCrystalExchange;

namespace Lanternvale.Roads;

public sealed class ExchangeRoads : Road
{
    private const uint Lantern = ExchangeRules.Lantern, SunStone = 100095;

    public void Crystals_are_traded_from_the_bag_until_a_trade_is_sold_out()
    {
        AsVeteran(stage: static hero => hero.Set(Currency.Crystals, 200));
        OpenBag();
        Click("btn_market");
        See("Amulet of Rather Good");
        Expect(() => !IsOpen<GoodsView>());
        Station("gear");
        Click("Materials");
        Reads("Grid/item0/label", "1 more today");
        Rises(() => InBag(SunStone), () => Click("Grid/item0/btn"));
        Expect(() => Text("right/label"), "50");
        Reads("Grid/item0/label", "0 more today");
        Dead("Grid/item0/btn");
        Station("sold-out");

        Click("Gems");
        Reads("Grid/item0/name", "Polished Ruby"); // by goods, though its id is the last
        Falls(() => Me.magicCrystal, () => Click("Grid/item0/btn"));
        Click("Grid/item0/btn");
        Refused(No.Goods);
        Reads("Grid/item0/label", "2 more today");
        Click("Materials");
        NotSent("17_1");
        Reads("Grid/item5/name", "Sun Stone");
        Hero.Set(Currency.Crystals, 100_001);
        Reads("right/label", "100K");
        Rises(() => Hero.Count(BlackMarketRules.Coins), () => Click("Grid/item4/btn"));
        Click("ExchangeView/btn_close");
        Opened<GoodsView>();

        Server.Faults.Together = int.MaxValue; // it answers late
        Open(static () => Crystal.ExchangeView.Instance.OpenView(1, 22005));
        Sent("17_1");
        Wait(1);
        Server.Faults.Together = 0;
        Expect(() => Math.Abs(Find<ScrollView>("right/ScrollView").Position.Y - 0.58f) < 0.01f);
    }

    public void The_amulet_of_the_story_is_taken_for_a_better_one()
    {
        const uint storyAmulet = 61114, better = 22014;
        AsBeginner(job: 1, level: 20, stage: static hero =>
        {
            hero.Give(Item(storyAmulet));
            hero.Set(Currency.Crystals, 60);
        });
        Rises(() => Hero.Count(better), () => Open(static () => Crystal.ExchangeControl.Instance.request2(101, 1)));
    }

    public void Gear_of_ones_own_level_is_had_for_crystals()
    {
        const uint generalsCoat = 37173;
        AsBeginner(job: 1, level: 95, stage: static hero => hero.Set(Currency.Crystals, 540));
        Rises(() => Hero.Count(generalsCoat), () => Open(static () => Crystal.ExchangeControl.Instance.request2(103, 1)));
    }

    public void The_trades_of_a_new_day_light_the_festivals_dot()
    {
        AsVeteran(stage: static hero =>
        {
            foreach (var (trade, most) in (ReadOnlySpan<(int, int)>)[(1, 5), (5, 3)]) hero.Daily($"exchange.{trade}", most).Use(most);
            foreach (var (trade, most) in (ReadOnlySpan<(int, int)>)[(6, 2), (7, 1)]) hero.Weekly($"exchange.{trade}", most).Use(most);
        });
        Until(static () => ExchangeMode.Instance.ActExchanges.Count > 0, 5);
        Expect(static () => !ExchangeMode.Instance.ShowHHHdHolidayCelebrations);
        Advance(TimeSpan.FromDays(1));
        Expect(static () => ExchangeMode.Instance.ShowHHHdHolidayCelebrations);
    }

    public void Seasonal_trades_are_counted_asked_about_and_limited()
    {
        AsVeteran(stage: static hero => hero.Set(Lantern, 15));
        Expect(() => ExchangeMode.Instance.ShowHHHdHolidayCelebrations);
        Expect(() => ExchangeMode.Instance.PvpPoint, (uint)Hero.Count(Currency.Arena));
        Open(static () => GoodsGuideToGetView.Instance.OpenTheView(SunStone));
        Click("btn_go", beside: "Seasonal Exchange");
        Reads("item0/cost0/amount", "15/2");
        Dead("item2/btn_exchange"); // there is not all that soup in the bag
        Station("trades");
        Type("item0/inp_exchnum", "9");
        Reads("item0/inp_exchnum/label", "5");
        for (var i = 0; i < 3; i++) Click("item0/btn_prev");
        Click("item0/btn_exchange");
        Confirm("Fine Whetstone × 3 ×2");
        Expect(() => Opened<CommonNewItemsAlertView>().gameObject!.GetAllBelow<ItemContainer>(includeInactive: false).Single().itemCount(), 6u);
        Closed<CommonNewItemsAlertView>(seconds: 10);
        Reads("item0/cost0/amount", "11/2");

        Hero.Set(Currency.Diamonds, 0);
        Hero.Set(Currency.BoundDiamonds, 0);
        Expect(() => Me.diamond + Me.bindingDiamond, 0ul);
        Click("item1/btn_exchange");
        Confirm("Sun Stone");
        Confirm("ActExchangeItem_500");
        Refused(No.Diamonds);
        Hero.Set(Currency.Diamonds, 40);
        Expect(() => Me.diamond, 40ul);
        Click("item1/btn_exchange");
        Confirm("Sun Stone");
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 10);
        See("item1/over");
        Dead("item1/btn_exchange");
        Expect(() => !ExchangeMode.Instance.ShowHHHdHolidayCelebrations);
        Station("sold-out");

        Push(new ExchangeDoMsg_16_2 { id = 1, num = 9 });
        Expect(() => ExchangeMode.Instance.ActExchanges[0].count, 0);
    }
}
