using com.game.module.Mall;
using com.game.module.Relics;
using static com.game.consts.StoreShopConst;

namespace Lanternvale.PracticeServer.Rules;

public sealed record BoughtInMall(uint Item) : Deed;

/// <summary>Pages, purchases, gifts and pushed offers.</summary>
public static class MallRules
{
    public const byte ServerStock = 6;
    private const int DiscountPrice = 59, LevelCardPrice = 1, Day = 24 * 3600, OfferLasts = 600;
    private const uint LevelCard = 100158;

    public sealed class Sold { public Dictionary<uint, uint> Of = []; }

    public sealed class Discounts { public List<uint> Bought = []; }

    public sealed class Pushed { public byte Page; public uint Id, Ends; }

    public static object On(Hero hero, Request_15_2 request)
    {
        var wares = Shelves.Of(hero.World).Wares.FindAll(ware => ware.Page == request.page);
        return new MallLimitInfoMsg_15_2
        {
            page = request.page,
            list = [.. wares.Select(static ware => ware.Tab).Distinct().Select(tab => new PSubTypeInfo { subType = tab, name = MallStock.TabName(request.page, tab) })],
            limit = wares.ConvertAll(ware => Describe(hero, ware)),
        };
    }

    public static object On(Hero hero, Request_15_1 request)
    {
        var (ware, goods) = Order(hero, request.page, request.id, request.num);
        Need(ware.Limit == 0 || request.num <= Left(hero, ware), No.TimesLeft);
        Need(ware.Goods is not [var only] || !hero.HasForGood(only.id), No.AlreadyYours);
        hero.NeedRoom(goods);
        hero.Pay(ware.Money, (long)ware.Price * request.num);
        if (ware.Sale == ServerStock) TakeFromStock(hero, ware, request.num);
        else if (ware.Limit > 0 && !ware.IsPushed) Purchases(hero, ware).Use((int)request.num);
        hero.Give(goods);
        hero.Did(new BoughtInMall(ware.Goods[0].id) { Times = (int)request.num });
        if (ware.IsPushed) EndOffer(hero);
        return new MallBuyGoodsMsg_15_1 { page = ware.Page, id = ware.Id, num = request.num };
    }

    public static object On(Hero hero, Request_15_3 request)
    {
        var (ware, goods) = Order(hero, request.page, request.id, request.num);
        var friend = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        Need(hero.Vip >= MallMode.GivingVip, No.Vip);
        Need(hero.IsFriendOf(friend), No.SuchPerson);
        Need(request.num <= GiftsLeft(hero, ware) && (ware.Sale != ServerStock || request.num <= Left(hero, ware)), No.TimesLeft);
        hero.Pay(MoneyType.Diamond, (long)ware.Price * request.num);
        hero.Daily($"mall.gift.{ware.Id}").Use((int)request.num);
        if (ware.Sale == ServerStock) TakeFromStock(hero, ware, request.num);
        friend.Mail($"A gift from {hero.Name}", $"{hero.Name} has been to the mall and thought of you.", goods);
        friend.Send(new MallNoticeGiveMsg_15_4 { friendId = hero.Id, friendName = hero.Name });
        if (friend.IsInvented) hero.After(3, () => Thank(friend, hero));
        return new MallGiveGoodsMsg_15_3
        {
            roleId = friend.Id, page = ware.Page, id = ware.Id, num = request.num, giveMax = GiftsLeft(hero, ware), restServerNum = Left(hero, ware),
        };
    }

    [State]
    public static MallDiscountGoodsMsg_15_10 Bargains(Hero hero) => new() { list = hero.Record<Discounts>().Bought };

    public static object On(Hero hero, Request_15_11 request)
    {
        var bought = hero.Record<Discounts>().Bought;
        Need(request.goodsId is com.game.module.Mall.MallMode.vipLeveUpitem or LevelCard, No.SuchThing);
        Need(!bought.Contains(request.goodsId), No.AlreadyYours);
        hero.Trade([Diamonds(request.goodsId == LevelCard ? LevelCardPrice : DiscountPrice)], [Item(request.goodsId)]);
        bought.Add(request.goodsId);
        return new MallDiscountGoodsBuyMsg_15_11 { goodsId = request.goodsId };
    }

    /// <summary>Every tenth level, a bargain is pressed upon the hero.</summary>
    public static void On(Hero hero, LevelGained _)
    {
        if (hero.Level % 10 == 0) Offer(hero, Shelves.Limited, MallStock.Bargain);
    }

    public static void Offer(Hero hero, byte page, uint id)
    {
        var offer = hero.Record<Pushed>();
        offer.Page = page;
        offer.Id = id;
        offer.Ends = hero.Clock.Now + OfferLasts;
        Tell(hero, offer);
    }

    private static void EndOffer(Hero hero)
    {
        hero.Record<Pushed>().Ends = 0;
        Tell(hero, hero.Record<Pushed>());
    }

    /// <summary>An offer outlasts the end of the game.</summary>
    public static void On(Hero hero, Entered _)
    {
        var offer = hero.Record<Pushed>();
        offer.Ends = Math.Min(offer.Ends, hero.Clock.Now + OfferLasts); // the device's clock may have been ahead
        if (offer.Ends > hero.Clock.Now) Tell(hero, offer);
    }

    private static void Tell(Hero hero, Pushed offer) =>
        hero.Send(new MallPushGoodsMsg_15_5 { page = offer.Page, id = offer.Id, countdown = hero.Clock.Until(offer.Ends) });

    private static void Thank(Hero friend, Hero giver)
    {
        giver.Mail($"Thanks from {friend.Name}", "You shouldn't have! Here is something small in return.", Item(100043));
        giver.Send(new MallNoticeGiveMsg_15_4 { friendId = friend.Id, friendName = friend.Name });
    }

    private static (Ware, List<PGoodsSimple>) Order(Hero hero, byte page, uint id, uint count)
    {
        var ware = Shelves.Of(hero.World).Wares.Find(ware => ware.Page == page && ware.Id == id) ?? throw No.SuchThing;
        Need(count is > 0 and < 100_000, No.NotNow);
        Need(hero.Vip >= ware.Vip, No.Vip);
        Need(!ware.IsPushed || hero.Clock.Now < hero.Record<Pushed>().Ends, No.Over);
        return (ware, ware.Goods.ToList().Times((int)count));
    }

    private static Allowance Purchases(Hero hero, Ware ware) =>
        ware.Page == Shelves.ForVip ? hero.Once($"mall.{ware.Id}", ware.Limit) : hero.Daily($"mall.{ware.Id}", ware.Limit);

    /// <summary>What is pushed has its limit anew with each offer, which ends with the purchase.</summary>
    private static uint Left(Hero hero, Ware ware) =>
        ware.Limit == 0 || ware.IsPushed ? ware.Limit
        : ware.Sale == ServerStock ? ware.Limit - hero.World.Record<Sold>().Of.GetValueOrDefault(ware.Id)
        : (uint)Purchases(hero, ware).Left;

    private static uint GiftsLeft(Hero hero, Ware ware) => ware.Gifts == uint.MaxValue ? ware.Gifts : (uint)hero.Daily($"mall.gift.{ware.Id}", ware.Gifts).Left;

    private static void TakeFromStock(Hero hero, Ware ware, uint count) =>
        hero.World.Record<Sold>().Of[ware.Id] = hero.World.Record<Sold>().Of.GetValueOrDefault(ware.Id) + count;

    private static (string Name, string Desc) WordsOf(uint kind) =>
        FindRow<SysEquipVo>(kind) is { } piece ? (piece.name, piece.desc) : (Row<SysItemVo>(kind).name, Row<SysItemVo>(kind).desc);

    /// <summary>Another calling's cut, or the spark of a relic that the hero holds.</summary>
    private static bool IsOfNoUse(Hero hero, Ware ware) =>
        ware.Job != 0 && ware.Job != hero.Job || hero.HoldsRelic(ware.Goods[0].id - HalidomMode.ItemOffset);

    private static PLimitGoods Describe(Hero hero, Ware ware) => new()
    {
        id = ware.Id, saleType = ware.Sale, subType = ware.Tab, moneyType = (byte)ware.Money, tag = ware.Badge, value = ware.Was, price = ware.Price,
        startTime = ware.EndsTonight ? hero.Clock.Midnight : 0, endTime = ware.EndsTonight ? hero.Clock.Midnight + Day : 0,
        count = Left(hero, ware), sum = ware.Sale == ServerStock ? Left(hero, ware) : ware.Limit, vipLimit = ware.Vip,
        name = ware.Name ?? WordsOf(ware.Goods[0].id).Name,
        describe = ware.Name == null ? WordsOf(ware.Goods[0].id).Desc : string.Join(", ", ware.Goods.Select(static part => $"{part.count} × {WordsOf(part.id).Name}")),
        items = [.. ware.Goods], giveMax = GiftsLeft(hero, ware),
        // A stock of nothing would read as no limit at all.
        is_close = ware.IsPushed || IsOfNoUse(hero, ware) || ware.Sale == ServerStock && Left(hero, ware) == 0 ? 1u : 0,
    };
}
