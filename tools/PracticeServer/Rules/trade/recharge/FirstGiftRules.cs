using com.game.module.Recharge;
using static Lanternvale.PracticeServer.Rules.PaymentRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The gifts for the first payment, for the first three amounts, and for each VIP level.</summary>
public static class FirstGiftRules
{
    private const byte NotPaid = 1, Waiting = 2, Taken = 3;

    [State]
    public static GiftVipPayInfoMsg_29_9 Gifts(Hero hero)
    {
        var paid = hero.Record<Payments>();
        return new() { firstPayState = paid.Gifts.Contains(0) ? Taken : paid.Diamonds > 0 ? Waiting : NotPaid, vipIds = paid.Gifts };
    }

    public static object On(Hero hero, Request_29_10 request)
    {
        GiveVipGift(hero, request.type);
        return new GiftGetVipPayRewardMsg_29_10 { type = request.type };
    }

    [State]
    public static GiftInitalChargeMsg_29_76 Stages(Hero hero) => new() { active = Open(hero), done = hero.Record<Payments>().Stages };

    public static object On(Hero hero, Request_29_77 request)
    {
        Need(Open(hero).Contains(request.id), No.NotNow);
        hero.Record<Payments>().Stages.Add(request.id);
        hero.Present(hero.ForJob(ContentsOf(Row<SysInitialCharge>(request.id).goods[0])));
        return new GiftInitalChargeRewardMsg_29_77 { id = request.id };
    }

    /// <param name="level">0 is the gift for the first payment.</param>
    public static void GiveVipGift(Hero hero, byte level)
    {
        var (paid, gift) = (hero.Record<Payments>(), Row<SysVipGiftVo>(level));
        Need(level == 0 ? paid.Diamonds > 0 : VipRules.OwnLevel(hero) >= level, No.Vip);
        Need(!paid.Gifts.Contains(level), No.AlreadyYours);
        paid.Gifts.Add(level);
        hero.Give(hero.PromiseGear(hero.ForJob(ContentsOf(gift.reward[0]))));
        hero.Send(Gifts(hero));
    }

    /// <summary>The gear in a gift will have the attributes that its window shows.</summary>
    public static List<PGoodsSimple> PromiseGear(this Hero hero, List<PGoodsSimple> gift)
    {
        hero.Record<Payments>().PromisedGear.AddRange(
            gift.Select(static part => part.id).Where(static id => FindRow<SysEquipVo>(id) is { } gear && Numbers(gear.appraise) is [_, ..]));
        return gift;
    }

    public static void On(Hero hero, PGoods piece)
    {
        if (hero.Record<Payments>().PromisedGear.Remove(piece.goodsId)) piece.equip[0].appraiseAttr = GiftSlots.AppraisalOf(hero.Job);
    }

    /// <summary>The item that brings what the VIP window shows at a level.</summary>
    public static PGoodsSimple ShowpieceOf(uint level) => ContentsOf(Row<SysVipGiftVo>(level).reward[0])[0][0];

    /// <summary>A list for each calling.</summary>
    private static List<List<PGoodsSimple>> ContentsOf(uint giftItem) => ItemsByJob(Row<SysItemVo>(giftItem).other);

    private static List<byte> Open(Hero hero)
    {
        var paid = hero.Record<Payments>();
        return [.. Rows<SysInitialCharge>().Where(tier => tier.title <= paid.Diamonds).Select(static tier => (byte)tier.id).Except(paid.Stages)];
    }
}
