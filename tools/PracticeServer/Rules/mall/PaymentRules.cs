namespace Lanternvale.PracticeServer.Rules;

public sealed record ToppedUp(uint Diamonds) : Deed;

/// <summary>What a hero has paid, and the gifts for the first payment and for the first three amounts.</summary>
public static class PaymentRules
{
    private const byte NotPaid = 1, Waiting = 2, Taken = 3;
    private static readonly uint[] StagesFrom = [1, 300, 980];

    public sealed class Payments
    {
        public List<uint> Amounts = [];
        public uint Diamonds;
        public List<byte> Gifts = [], Stages = [];
    }

    /// <summary>The platform has confirmed a payment.</summary>
    public static void Credit(Hero hero, uint amount, uint diamonds)
    {
        var paid = hero.Record<Payments>();
        if (!paid.Amounts.Contains(amount)) paid.Amounts.Add(amount);
        paid.Diamonds += diamonds;
        hero.Give(Diamonds(diamonds));
        hero.Did(new ToppedUp(diamonds));
        foreach (var news in (object[])[On(hero, new Request_45_3()), On(hero, new Request_29_9()), On(hero, new Request_29_76())]) hero.Send(news);
        hero.Send(new PayPayResultMsg_45_32 { diam = diamonds });
    }

    public static object On(Hero hero, Request_45_3 _) => new PayPayGoodsInfoMsg_45_3 { moneyList = hero.Record<Payments>().Amounts };

    public static object On(Hero _, Request_45_5 __) =>
        new PayPayCodeMsg_45_5 { info1 = [.. Rows<SysPay>().Select(static row => new PKeyString { key = (uint)row.money, val = $"diamonds.{row.money}" })] };

    public static object On(Hero hero, Request_45_6 request)
    {
        Need(request.pay > 0, No.SuchThing);
        return new PayGioneePayOrderMsg_45_6 { order = $"{hero.World.NewId()}", submitTime = $"{hero.Clock.Now}" };
    }

    public static object On(Hero hero, Request_29_9 _)
    {
        var paid = hero.Record<Payments>();
        return new GiftVipPayInfoMsg_29_9 { firstPayState = paid.Gifts.Contains(0) ? Taken : paid.Diamonds > 0 ? Waiting : NotPaid, vipIds = paid.Gifts };
    }

    public static object On(Hero hero, Request_29_10 request)
    {
        GiveVipGift(hero, request.type);
        return new GiftGetVipPayRewardMsg_29_10 { type = request.type };
    }

    /// <param name="level">0 is the gift for the first payment.</param>
    public static void GiveVipGift(Hero hero, byte level)
    {
        var (paid, gift) = (hero.Record<Payments>(), Row<SysVipGiftVo>(level));
        Need(level == 0 ? paid.Diamonds > 0 : VipRules.OwnLevel(hero) >= level, No.Vip);
        Need(!paid.Gifts.Contains(level), No.AlreadyYours);
        hero.Give([.. gift.reward.Select(static id => Item(id))]);
        paid.Gifts.Add(level);
        hero.Send(On(hero, new Request_29_9()));
    }

    public static object On(Hero hero, Request_29_76 _) => new GiftInitalChargeMsg_29_76 { active = Open(hero), done = hero.Record<Payments>().Stages };

    public static object On(Hero hero, Request_29_77 request)
    {
        Need(Open(hero).Contains(request.id), No.NotNow);
        hero.Give(BoundDiamonds(100 * request.id));
        hero.Record<Payments>().Stages.Add(request.id);
        return new GiftInitalChargeRewardMsg_29_77 { id = request.id };
    }

    private static List<byte> Open(Hero hero)
    {
        var paid = hero.Record<Payments>();
        return [.. Enumerable.Range(1, StagesFrom.Count(from => from <= paid.Diamonds)).Select(static stage => (byte)stage).Except(paid.Stages)];
    }
}
