namespace Lanternvale.PracticeServer.Rules;

/// <summary>A super gift for money and one for diamonds. What has been paid for waits to be claimed, also beyond its season.</summary>
public static class SuperGiftRules
{
    public const uint ForMoney = 100301, ForDiamonds = 100302;

    private sealed record Tier(uint Gift, byte Index, string Name, uint Price, byte Vip, byte Limit, params PGoodsSimple[] Reward)
    {
        public string Key => $"super.{Gift}.{Index}";
    }

    private static readonly Tier[] Tiers =
    [
        new(ForMoney, 0, "Picnic", 12, 0, 1, Diamonds(120), Item(100002, 10), Item(100127, 20), Gold(30_000)),
        new(ForMoney, 1, "Supper", 45, 0, 3, Diamonds(450), Item(100003, 10), Item(100020, 5), Gold(100_000)),
        new(ForMoney, 2, "Banquet", 98, 0, 5, Diamonds(980), Item(100095, 5), Item(100016, 10), Gold(300_000)),
        new(ForDiamonds, 0, "Smith's Bundle", 88, 0, 2, Item(100002, 20), Item(100012, 10)),
        new(ForDiamonds, 1, "Jeweller's Bundle", 288, 2, 3, Item(100163, 1), Item(100179, 1), Item(100219, 1)),
        new(ForDiamonds, 2, "Master's Bundle", 888, 5, 5, Item(100095, 8), Item(100003, 20), Item(100020, 10), Gold(500_000)),
    ];

    public sealed class Hampers
    {
        public List<string> Waiting = [];
    }

    [State]
    public static GiftSuperGiftInfoMsg_29_30 Hand(Hero hero) => new()
    {
        info =
        [
            Describe(hero, ForMoney, "Hampers", "All the diamonds that the price would buy, and a hamper on top."),
            Describe(hero, ForDiamonds, "Bundles", "Packed by the workshop, and cheaper than piece by piece."),
        ],
    };

    public static void On(Hero hero, Purchase purchase)
    {
        var waiting = hero.Record<Hampers>().Waiting;
        var onSale = Tiers.Where(tier => tier.Gift == ForMoney && hero.Ledger.Claimed(tier.Key) < tier.Limit && !waiting.Contains(tier.Key));
        if (onSale.FirstOrDefault(tier => purchase.Take(tier.Price)) is not { } bought) return;
        hero.Ledger.Count(bought.Key);
        waiting.Add(bought.Key);
        hero.Send(new GiftUpdateSuperGiftInfoMsg_29_31 { id = bought.Gift, index = bought.Index, count = (byte)hero.Ledger.Claimed(bought.Key), state = 1 });
    }

    public static object On(Hero hero, Request_29_32 request)
    {
        var tier = Array.Find(Tiers, tier => (tier.Gift, tier.Index) == (request.id, request.index)) ?? throw No.SuchThing;
        if (tier.Gift == ForMoney) Need(hero.Record<Hampers>().Waiting.Remove(tier.Key), No.NotNow);
        else
        {
            Need(hero.Vip >= tier.Vip, No.Vip);
            Need(hero.Ledger.Claimed(tier.Key) < tier.Limit, No.TimesLeft);
            hero.Pay(Diamonds(tier.Price));
            hero.Ledger.Count(tier.Key);
        }
        hero.Give(tier.Reward);
        return new GiftGetSuperGiftRewardMsg_29_32 { id = request.id, index = request.index };
    }

    private static PSuperGift Describe(Hero hero, uint id, string tag, string desc)
    {
        var tiers = Array.FindAll(Tiers, tier => tier.Gift == id);
        return new()
        {
            id = id, type = id == ForMoney ? (byte)0 : (byte)1, tag = tag, desc = desc, startTime = hero.SeasonStart, endTime = hero.SeasonEnd,
            subdesc = string.Join('|', tiers.Select(static tier => tier.Name)),
            data = [.. tiers.Select(tier => new PSuperGiftData
            {
                index = tier.Index, value = tier.Price, vip = tier.Vip, limit = tier.Limit, reward = [.. tier.Reward], count = (byte)hero.Ledger.Claimed(tier.Key),
                state = hero.Record<Hampers>().Waiting.Contains(tier.Key) ? (byte)1 : (byte)0,
            })],
        };
    }
}
