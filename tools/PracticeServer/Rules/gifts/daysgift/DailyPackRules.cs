namespace Lanternvale.PracticeServer.Rules;

/// <summary>Three packs a day. A payment of a pack's price brings it.</summary>
public static class DailyPackRules
{
    private static readonly (uint Price, string Words, List<PGoodsSimple> Goods)[] Packs =
    [
        (2, "A little something for the road.", [BoundDiamonds(10), Gold(10000), Item(100240, 3)]),
        (4, "For a good day at the anvil.", [BoundDiamonds(30), Item(100002, 10), Item(100012, 5)]),
        (9, "The jeweller's own choice, in the good paper.", [BoundDiamonds(80), Item(100163), Item(410004)]),
    ];

    [State]
    public static GiftDailyGiftMsg_29_102 Offered(Hero hero) => new()
    {
        list = [.. Packs.Select(pack =>
            new PDailyGiftItem { val = pack.Price, desc = pack.Words, reward = pack.Goods, state = (byte)Today(hero, pack.Price).Used })],
    };

    public static void On(Hero hero, Purchase purchase)
    {
        foreach (var (price, _, goods) in Packs.Where(pack => Today(hero, pack.Price).Left > 0 && purchase.Take(pack.Price)))
        {
            Today(hero, price).Use();
            hero.Present(goods);
        }
    }

    private static Allowance Today(Hero hero, uint price) => hero.Daily($"pack.{price}", 1);
}
