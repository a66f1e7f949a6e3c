using static com.game.consts.StoreShopConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>An entry of the mall. With a limit, that is each hero's for a day; a stock is the whole world's.</summary>
public sealed record Ware(uint Id, byte Page, byte Tab, uint Price, params PGoodsSimple[] Goods)
{
    /// <summary>Bound diamonds are taken without a question, so real ones never make up for them.</summary>
    public MoneyType Money { get; init; } = Page == Shelves.Bound ? MoneyType.Diam_Bind : MoneyType.Diamond;

    public byte Sale { get; init; } = 1;
    public uint Limit { get; init; }
    public byte Vip { get; init; }
    public uint Was { get; init; }
    public uint Badge { get; init; }
    public uint Gifts { get; init; }
    public bool EndsTonight { get; init; }

    /// <summary>The only calling that sees it; 0 for all.</summary>
    public uint Job { get; init; }

    /// <summary>Listed nowhere, and sold only to a hero who has just been offered it.</summary>
    public bool IsPushed { get; init; }

    public string? Name { get; init; }
}

/// <summary>What the mall sells. A feature adds its materials in <c>On(World, Shelves)</c>, and they can then be bought automatically.</summary>
public sealed class Shelves
{
    public const byte
        Goods = 1,
        Limited = 2,
        ForVip = 3,
        Bound = 5,
        Festival = 9;
    public const byte Supplies = 1, Materials = 2, Finery = 3, Companions = 4;

    public List<Ware> Wares { get; } = [];

    public static Shelves Of(World world)
    {
        var shelves = world.Note<Shelves>();
        if (shelves.Wares.Count == 0) world.Raise(shelves);
        return shelves;
    }

    /// <summary>For diamonds, and for bound ones too; the item's id is the entry's. What two features use is sold once.</summary>
    public void Sell(uint item, uint price, byte tab = Materials, uint job = 0)
    {
        if (Wares.Exists(ware => ware.Id == item)) return;
        Wares.AddRange([new(item, Goods, tab, price, Item(item)) { Job = job }, new(item, Bound, tab, price, Item(item, 1, true)) { Job = job }]);
    }

    /// <summary>Whether one of an item is to be had for fewer diamonds.</summary>
    public static bool Undercut(World world, uint item, uint price) => Of(world).Wares.Exists(ware =>
        ware is { Money: MoneyType.Diamond, IsPushed: false, Goods: [var only] } && only.id == item && ware.Price < price * only.count);

    /// <summary>What so many of an item cost a hero who may have the missing ones bought on the way.</summary>
    public static List<PGoodsSimple> Cost(Hero hero, uint item, long count, bool buysMissing)
    {
        var missing = buysMissing ? Math.Max(0, count - hero.Count(item)) : 0;
        if (missing == 0) return [Item(item, count)];
        var ware = Of(hero.World).Wares.Where(ware => ware.Page is Bound or Goods && ware.Goods[0].id == item).MaxBy(static ware => ware.Page) ?? throw No.Goods;
        return [Item(item, count - missing), .. hero.BoundFirst(missing * ware.Price)];
    }
}

public static class Money
{
    /// <summary>The purses of the stores' currencies, by their kind of money.</summary>
    public static readonly Dictionary<MoneyType, uint> Purses = new()
    {
        [MoneyType.Diamond] = Currency.Diamonds, [MoneyType.Gold] = Currency.Gold, [MoneyType.ARENA] = Currency.Arena, [MoneyType.EXPEDITION] = Currency.Expedition,
        [MoneyType.SPIRIT] = Currency.SpiritDust, [MoneyType.Contribution] = Currency.GuildMerit, [MoneyType.DragonCard] = Currency.DragonCards,
        [MoneyType.Liveness] = Currency.Liveliness, [MoneyType.CTD] = Currency.TeamDuelCoins, [MoneyType.Diam_Bind] = Currency.BoundDiamonds,
        [MoneyType.Diam_CAMP] = Currency.MealTickets, [MoneyType.Mojing] = Currency.Crystals,
    };

    public static void Pay(this Hero hero, MoneyType money, long amount) =>
        hero.Pay(money == MoneyType.Diam_Bind_First ? hero.BoundFirst(amount) : [Item(Purses[money], amount)]);
}
