namespace Lanternvale.PracticeServer.Rules;

/// <summary>One piece that somebody has put up. When its time is over it waits in the seller's stall.</summary>
public sealed class Lot
{
    public uint Id, Price, Began, Ends;
    public ulong Seller;
    public PGoods Goods = new();
    public HashSet<ulong> Watchers = [];
}

/// <summary>How a kind of goods is traded: where it is listed and its lowest price.</summary>
public sealed record Traded(uint Id, string Name, byte Type, byte SubType, int Color, int Job, uint Floor, int Worth)
{
    public const byte Equipment = 1;

    public static IEnumerable<Traded> All => Rows<SysEquipVo>().Select(static row => row.unikey).Concat(Rows<SysItemVo>().Select(static row => row.unikey))
        .Select(Of).OfType<Traded>();

    public static Traded? Of(uint id) =>
        FindRow<SysEquipVo>(id) is { auction_type: [_, ..] } gear ? new(id, gear.name, Equipment, KindOf(gear), gear.color, gear.job, gear.min_price, gear.price)
        : FindRow<SysItemVo>(id) is { auction_type: [var type, var sub] } item ? new(id, item.name, (byte)type, (byte)sub, item.color, 0, item.min_price, item.price)
        : null;

    /// <summary>Weapons, armour, boots and jewellery, by the place on the body; then what companions wear.</summary>
    private static byte KindOf(SysEquipVo gear) => (gear.type, gear.pos) switch { (>= 7 and <= 13, _) => 5, (_, 1) => 1, (_, 8) => 3, (_, 5 or 6 or 14) => 4, _ => 2 };
}

/// <summary>All lots of a world. The cast keeps some of its own up, and buys what players sell cheaply.</summary>
public sealed class AuctionHouse
{
    public const int Lasts = 24 * 3600, OfTheCast = 20, BargainGoesAfter = 60, LeftToOthersFor = 600;
    private const int DearestOfTheCast = 2000;

    public List<Lot> Lots = [];

    /// <summary>The house, with all that the cast has done since somebody last looked.</summary>
    public static AuctionHouse Of(World world)
    {
        var (house, now) = (world.Record<AuctionHouse>(), world.Clock.Now);
        foreach (var lot in house.Lots) // the device's clock may have been ahead when they were put up
        {
            world.Clock.Shorten(ref lot.Began, 0);
            world.Clock.Shorten(ref lot.Ends, Lasts);
        }
        house.Lots.RemoveAll(lot => Cast.Has(lot.Seller) && lot.Ends <= now);
        house.SellBargains(world);
        for (var count = house.Lots.Count(static lot => Cast.Has(lot.Seller)); count < OfTheCast; count++) house.Invent(world, count);
        return house;
    }

    /// <summary>The cast takes what players sell cheaply.</summary>
    public void SellBargains(World world)
    {
        foreach (var lot in Lots.FindAll(lot => IsBargain(world, lot))) Close(world, lot);
    }

    public Lot Add(Hero seller, PGoods goods, uint price, int seconds = Lasts)
    {
        var now = seller.Clock.Now;
        Lots.Add(new() { Id = seller.World.NewId(), Seller = seller.Id, Goods = goods, Price = price, Began = now, Ends = now + (uint)seconds });
        return Lots[^1];
    }

    /// <summary>The lot is sold: its seller gets the price by mail, and a line in the records.</summary>
    public void Close(World world, Lot lot)
    {
        Lots.Remove(lot);
        if (world.Find(lot.Seller) is not { IsInvented: false } seller) return;
        var sale = AuctionRules.LogOf(lot, world.Clock.Now);
        seller.Record<AuctionRules.Account>().Sales.Insert(0, sale);
        seller.Mail("Going, going, gone", $"Your {sale.name} has found a buyer. Here is what they paid.", Diamonds(lot.Price));
    }

    /// <summary>
    /// How long a lot is up before the cast notices it: another player who is about has the time to take it first, and so has another hero of the
    /// seller's own.
    /// </summary>
    public static int NoticedAfter(World world, ulong seller) =>
        world.Online.Any(other => other.Id != seller) || world.Accounts.Values.Any(heroes => heroes.Count > 1 && heroes.Exists(hero => hero.Id == seller))
            ? LeftToOthersFor : BargainGoesAfter;

    /// <summary>At no more than twice the lowest price, nor more than the mall asks, and up for long enough to be noticed.</summary>
    private static bool IsBargain(World world, Lot lot) =>
        !Cast.Has(lot.Seller) && lot.Began + NoticedAfter(world, lot.Seller) <= Math.Min(world.Clock.Now, lot.Ends)
        && lot.Price <= 2 * Traded.Of(lot.Goods.goodsId)?.Floor && !Shelves.Undercut(world, lot.Goods.goodsId, lot.Price);

    /// <summary>Three of five are equipment, so that every category has something.</summary>
    private void Invent(World world, int count)
    {
        var (chance, type) = (world.Chance, Math.Max(count % 5 - 1, Traded.Equipment));
        var kind = chance.Pick(Traded.All.Where(kind => kind.Type == type && kind.Worth <= DearestOfTheCast).ToList());
        var seller = chance.Pick(world.Cast);
        var lot = Add(seller, seller.Goods.Make(kind.Id), kind.Floor + (uint)chance.Next(1 + kind.Worth / 4), chance.Next(3600, Lasts));
        lot.Watchers.UnionWith(world.Cast.Take(Math.Max(0, chance.Next(-4, 13))).Select(static watcher => watcher.Id));
    }
}
