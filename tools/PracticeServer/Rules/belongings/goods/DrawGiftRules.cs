namespace Lanternvale.PracticeServer.Rules;

/// <summary>A gift of cards: they are shuffled when it is opened, and the first is the hero's to claim.</summary>
public static class DrawGiftRules
{
    private const uint Gift = 901001;

    public sealed class Draw
    {
        public PGoodsSimple? Prize;
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(Gift, 40, Shelves.Supplies);

    public static object On(Hero hero, Request_5_31 request)
    {
        var gift = hero.Goods.Carried(request.id);
        Need(gift.goodsId == Gift, UseRules.OfNoUse);
        var cards = Items(Row<SysItemVo>(Gift).value).Select(card => Item(card.id, card.count, gift.bind != 0)).OrderBy(_ => hero.Chance.Next()).ToList();
        UseRules.Open(hero, gift, 1, []);
        if (hero.Record<Draw>().Prize is { } forgotten) hero.Give(forgotten);
        hero.Record<Draw>().Prize = cards[0];
        return new GoodsUseDrawGiftMsg_5_31 { list = cards };
    }

    /// <summary>Who has left with the cards still on the table finds the prize at the return.</summary>
    public static void On(Hero hero, Came _)
    {
        var draw = hero.Record<Draw>();
        if (draw.Prize is { } left) hero.Give(left);
        draw.Prize = null;
    }

    public static object On(Hero hero, Request_5_32 _)
    {
        var draw = hero.Record<Draw>();
        hero.Give(draw.Prize ?? throw No.NotNow);
        draw.Prize = null;
        return new GoodsGetDrawGiftGoodsMsg_5_32();
    }
}
