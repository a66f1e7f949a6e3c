namespace Lanternvale.PracticeServer.Rules;

/// <summary>One offer in a hero's life: for two days after it is first asked for at the right level.</summary>
public static class LimitedGoodsRules
{
    private const int Gate = 349, Lasts = 2 * 24 * 3600;

    public sealed class Offer
    {
        public uint Ends;
        public List<PLimitShopItem> Goods = [];
    }

    [State]
    public static GoodsLimitShopMsg_5_40 OnOffer(Hero hero)
    {
        var offer = hero.Record<Offer>();
        if (offer.Ends == 0 && hero.Level >= Row<SysGuideLimitVo>(Gate).lvl) Begin(hero);
        return new() { list = offer.Ends > hero.Clock.Now ? [new() { time = hero.Clock.Until(offer.Ends), list = offer.Goods }] : [] };
    }

    public static object On(Hero hero, Request_5_41 request)
    {
        var offer = hero.Record<Offer>();
        var good = offer.Goods.Find(good => good.pos == request.pos) ?? throw No.SuchThing;
        Need(offer.Ends > hero.Clock.Now, No.Over);
        Need(good.count > 0, No.TimesLeft);
        hero.Trade([good.moneyType == 1 ? Diamonds(good.discount) : BoundDiamonds(good.discount)], [Item(good.goodsId, 1, true)]);
        good.count--;
        return new GoodsLimitShopBuyMsg_5_41 { pos = request.pos };
    }

    /// <summary>A veteran's first offer is long past; one comes with every new day.</summary>
    public static void On(Hero hero, NewVeteran _) => hero.Record<Offer>().Ends = 1;

    public static void On(Hero hero, NewDay _)
    {
        hero.Clock.Shorten(ref hero.Record<Offer>().Ends, Lasts);
        if (hero.World.IsForVeterans) Begin(hero);
    }

    public static void Begin(Hero hero)
    {
        var offer = hero.Record<Offer>();
        offer.Ends = hero.Clock.Now + Lasts;
        offer.Goods =
        [
            new() { pos = 1, goodsId = 100095, count = 3, moneyType = 1, money = 150, discount = 60 },
            new() { pos = 2, goodsId = 100003, count = 10, moneyType = 2, money = 12, discount = 5 },
            new() { pos = 3, goodsId = 100045, count = 1, moneyType = 1, money = 199, discount = 88 },
            new() { pos = 4, goodsId = 100242, count = 2, moneyType = 2, money = 30, discount = 15 },
        ];
    }
}
