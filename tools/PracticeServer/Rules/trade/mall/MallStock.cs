using static com.game.consts.StoreShopConst;
using static Lanternvale.PracticeServer.Rules.Shelves;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The mall's own goods.</summary>
public static class MallStock
{
    public const uint
        Soup = 60,
        Costume = 100884,
        LastLanterns = 206,
        Fireworks = 205,
        Bargain = 207;
    private const uint VipGifts = 22, Hot = 1, New = 2, Reduced = 3;

    public static string TabName(byte page, byte tab) => (page, tab) switch
    {
        (Limited, 1) => "Today",
        (Limited, _) => "For patrons",
        (ForVip or Festival, _) => "Gifts",
        (_, Supplies) => "Supplies",
        (_, Materials) => "Materials",
        (_, Finery) => "Finery",
        _ => "Companions",
    };

    public static void On(World _, Shelves shelves)
    {
        foreach (var (item, price) in (ReadOnlySpan<(uint, uint)>)[(100055, 20), (100238, 5), (100240, 2), (100242, 30), (100298, 40), (100021, 25),
            (410006, 50), (410007, 20)])
            shelves.Sell(item, price, Supplies);
        shelves.Wares.AddRange(
        [
            new(Soup, Goods, Supplies, 5, Item(100127, 20)) { Badge = Hot, Gifts = 10 },
            new(61, Goods, Supplies, 5, Item(100132, 20)) { Gifts = 10 },
            new(62, Goods, Supplies, 200, Item(RenameRules.NameCard)),
            new(70, Goods, Finery, 120, Item(Costume)) { Badge = New, Gifts = 2 },
            new(71, Goods, Finery, 120, Item(100239)), new(72, Goods, Finery, 160, Item(100259)), new(73, Goods, Finery, 240, Item(100261)),
            new(74, Goods, Finery, 9, Item(100044)) { Gifts = uint.MaxValue },
            new(75, Goods, Finery, 160, Item(100260)), new(76, Goods, Finery, 240, Item(100262)),
            new(80, Goods, Companions, 1280, Item(100885)) { Badge = Hot },
            new(81, Goods, Companions, 680, Item(100886)),
            new(1101, Bound, Supplies, 10, Item(400027)),
            // For bound diamonds, which everybody has: a task leads to this page.
            new(200, Limited, 1, 4, Item(100127, 20, bound: true)) { Money = MoneyType.Diam_Bind, Sale = 3, Limit = 5, Was = 5, Badge = Reduced },
            new(201, Limited, 1, 8, Item(400027)) { Sale = 3, Limit = 20, Was = 10, Badge = Reduced },
            new(202, Limited, 1, 30, Item(100003, 5)) { Sale = 3, Limit = 3, Was = 60, Badge = Reduced },
            new(203, Limited, 1, 45, Item(100016, 3)) { Sale = 3, Limit = 5, Was = 72, Badge = Reduced },
            new(204, Limited, 1, 99, Item(100045)) { Sale = 3, Limit = 1, Was = 199, Badge = Hot },
            new(Fireworks, Limited, 1, 18, Item(400042, 6)) { Was = 36, Badge = New, EndsTonight = true },
            new(LastLanterns, Limited, 1, 66, Item(100024, 3)) { Sale = 6, Limit = 50, Gifts = 5 },
            new(Bargain, Limited, 1, 20, Item(100002, 10)) { Sale = 3, Limit = 1, Was = 50, IsPushed = true },
            new(210, Limited, 2, 88, Item(100095)) { Sale = 2, Limit = 5, Vip = 2, Was = 150 },
            new(211, Limited, 2, 60, Item(100020, 5)) { Sale = 4, Limit = 2, Vip = 5 },
            new(212, Limited, 2, 99, Item(100045)) { Sale = 5, Limit = 1, Vip = 12, Was = 199 },
            new(213, Limited, 2, 30, Item(100039, 5)) { Sale = 2, Limit = 5, Vip = 3 },
            new(214, Limited, 2, 90, Item(100040)) { Sale = 2, Limit = 2, Vip = 6 },
            new(215, Limited, 2, 180, Item(100041)) { Sale = 2, Limit = 2, Vip = 8 },
            new(216, Limited, 2, 300, Item(100042)) { Sale = 2, Limit = 2, Vip = 10 },
            new(901, Festival, 1, 188, Item(FestivalRules.Basket)) { Sale = 3, Limit = 3, EndsTonight = true },
        ]);
        for (var gift = 1u; gift <= VipGifts; gift++)
            shelves.Wares.Add(new(300 + gift, ForVip, 1, 50 * gift, Item(100095, gift), FirstGiftRules.ShowpieceOf(gift), Item(100003, 5 * gift), Gold(10_000 * gift))
            {
                Sale = 2, Limit = 1, Vip = (byte)gift, Was = 150 * gift, Name = $"Patron's Parcel {gift}",
            });
    }
}
