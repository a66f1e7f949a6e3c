using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Selling, buying, compounding and tidying.</summary>
public static class BagRules
{
    public static readonly Refusal NotForSale = new(501), NoRecipe = new(502);

    /// <summary>A quick purchase costs so many times what a sale brings.</summary>
    public const int Markup = 4;

    private const int Debris = 20;

    public static void On(Hero hero, NewVeteran _) => hero.Give(
        Item(100125, 30), Item(100130, 30), Item(100136, 5), Item(100001, 12), Item(410001, 3), Item(410002, 2), Item(410004, 5), Item(410005, 2),
        Item(101030, 2), Item(440003, 4), Item(430002), Item(100156, 7), Item(100177, 2), Item(100223), Item(420001, 12), Item(420002, 3),
        Item(420003, 4), Item(420004, 6), Item(22008), Item(20001));

    public static object On(Hero hero, Request_5_5 request)
    {
        var goods = hero.Goods.Carried(request.id);
        var (canSell, price) = FindRow<SysEquipVo>(goods.goodsId) is { } gear ? (gear.can_sell, gear.price) : PriceOf(goods.goodsId);
        Need(canSell, NotForSale);
        hero.Goods.Use(goods, request.num);
        hero.Give(Gold((long)price * request.num));
        return new GoodsSaleMsg_5_5 { id = goods.id, restCount = goods.count };
    }

    public static object On(Hero hero, Request_5_12 request)
    {
        var (canSell, price) = PriceOf(request.goodsId);
        Need(canSell && request.num > 0 && !Currency.Is(request.goodsId), NotForSale);
        hero.Trade(Gold((long)Markup * price * request.num), Item(request.goodsId, request.num));
        return new GoodsBuyQuicklyMsg_5_12 { goodsId = request.goodsId, num = request.num };
    }

    /// <summary>The request names the product; for equipment, its fragment. What is made of anything bound is bound.</summary>
    public static object On(Hero hero, Request_5_8 request)
    {
        var row = Row<SysItemVo>(request.goodsId);
        if (Numbers(row.formula) is not [var named, var need, var price] || request.num == 0) throw NoRecipe;
        var (material, product) = row is { type: Debris, subtype: SubtypeDebirsEquipt } ? (row.unikey, named) : (named, row.unikey);
        if (Row<SysItemVo>(material) is { type: Debris, subtype: SubtypeDebirsFashion }) price = 0;
        var unbound = hero.Goods.InBag.Where(goods => goods.goodsId == material && goods.bind == 0).ToList();
        var (pieces, gold) = (Item(material, need * request.num), Gold((long)price * request.num));
        var isBound = request.isBind || unbound.Sum(static goods => goods.count) < pieces.count;
        Need(hero.Has(pieces), No.Goods);
        hero.NeedRoom(Item(product, request.num, isBound));
        if (isBound) isBound = hero.Pay(pieces, gold);
        else PayFrom(hero, unbound, (int)pieces.count, gold);
        hero.Give(Item(product, request.num, isBound));
        return new GoodsCombineMsg_5_8 { goodsId = request.goodsId, num = request.num, isBind = isBound };
    }

    public static object On(Hero hero, Request_5_17 request)
    {
        byte[] locations = request.repos switch
        {
            0 => [REPOS_BAG, REPOS_DEBRIS, REPOS_BAGGEM],
            REPOS_BAG or REPOS_STORE => [request.repos],
            _ => throw No.SuchThing,
        };
        foreach (var location in locations) Tidy(hero.Goods[location]);
        return new GoodsTidyMsg_5_17();
    }

    private static (bool CanSell, int Price) PriceOf(uint goodsId) => (Row<SysItemVo>(goodsId).can_sell, Row<SysItemVo>(goodsId).price);

    private static void PayFrom(Hero hero, List<PGoods> stacks, int count, PGoodsSimple gold)
    {
        hero.Pay(gold);
        foreach (var stack in stacks.TakeWhile(_ => count > 0))
        {
            var some = Math.Min(count, stack.count);
            hero.Goods.Use(stack, some);
            count -= some;
        }
    }

    private static void Tidy(List<PGoods> stacks)
    {
        foreach (var alike in stacks.GroupBy(static goods => (goods.goodsId, goods.bind, goods.expire, goods.auctionTime > 0)))
        {
            var left = alike.Sum(static goods => goods.count);
            foreach (var goods in alike) left -= goods.count = (ushort)Math.Min(left, Math.Max(goods.count, Belongings.StackOf(goods.goodsId)));
        }
        stacks.RemoveAll(static goods => goods.count == 0);
        var sorted = stacks.OrderBy(static goods => (FindRow<SysItemVo>(goods.goodsId)?.type, goods.goodsId, goods.bind, -goods.count));
        foreach (var (i, goods) in sorted.Index()) goods.pos = (byte)(i + 1);
    }
}
