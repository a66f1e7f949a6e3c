using com.game.module.Guild;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A bid costs the base price in devotion. At midnight each lot goes to one of its bidders, and the others are paid back.
/// Then one of the cast bids on something.</summary>
public static class DepotRules
{
    public static readonly Refusal BidOn = new(3115);

    private static readonly uint[] Stock = [22002, 100095, 22003, 100003, 22005, 20003, 22006, 100003, 22008, 22010, 100095, 22014];

    public sealed class Lot
    {
        public uint Id, Goods;
        public List<ulong> Bidders = [];
    }

    public sealed class Depot
    {
        public List<Lot>? Lots;
    }

    /// <summary>It is full when it is first looked into, and one of the extras has bid on a thing or two.</summary>
    public static List<Lot> Of(Guild guild) => guild.Record<Depot>().Lots ??= [.. Stock.Select((goods, i) => new Lot
    {
        Id = guild.World.NewId(), Goods = goods,
        Bidders = [.. guild.Members.Select(static member => member.Id).Where(id => i % 5 == 2 && guild.World.Find(id) == null).Take(1)],
    })];

    public static void On(World world, NewDay _)
    {
        foreach (var guild in Guild.In(world))
        {
            if (guild.Record<Depot>().Lots is not { } lots) continue;
            foreach (var lot in lots.FindAll(static lot => lot.Bidders.Count > 0)) Settle(guild, lot);
            if (lots is [.., var last]) guild.Heroes.FirstOrDefault(static mate => mate.IsInvented)?.Try(new Request_31_52 { id = last.Id });
        }
    }

    public static void On(World world, NewWeek _)
    {
        foreach (var guild in Guild.In(world))
        {
            if (guild.Record<Depot>().Lots is not { } lots || lots.Count >= Stock.Length) continue;
            lots.AddRange([.. Stock.Skip(lots.Count).Select(goods => new Lot { Id = world.NewId(), Goods = goods })]);
            guild.Write(Guild.Entry.Restocked);
        }
    }

    /// <summary>Who leaves takes the devotion along: the guild may end with its last member, and its lots with it.</summary>
    public static void On(Hero hero, LeftGuild left)
    {
        foreach (var lot in left.Guild.Record<Depot>().Lots ?? [])
            if (lot.Bidders.Remove(hero.Id)) PayBack(hero, lot, "You have left the guild.");
    }

    public static void On(Hero hero, Request_31_52 request)
    {
        var lot = Find(hero.NeedGuild(), request.id);
        Need(!lot.Bidders.Contains(hero.Id), No.AlreadyYours);
        hero.Pay(PriceOf(lot));
        lot.Bidders.Add(hero.Id);
        hero.Send(new GuildAuctionMsg_31_52 { id = lot.Id });
        hero.Send(Describe(hero));
    }

    public static object On(Hero hero, Request_31_59 request)
    {
        var guild = hero.NeedGuild(GuildPosition.President);
        var lot = Find(guild, request.id);
        Need(lot.Bidders is [], BidOn);
        Of(guild).Remove(lot);
        guild.Write(Guild.Entry.ThrewOut, hero.Name, first: lot.Goods, second: 1);
        return new GuildStorageDelMsg_31_59 { id = lot.Id };
    }

    private static Lot Find(Guild guild, uint id) => Of(guild).Find(lot => lot.Id == id) ?? throw No.SuchThing;

    private static PGoodsSimple PriceOf(Lot lot) =>
        Item(DevotionRules.Devotion, Math.Max(1, (long?)FindRow<SysItemVo>(lot.Goods)?.min_price ?? Row<SysEquipVo>(lot.Goods).min_price));

    /// <summary>Others bid, too, and what has been won is gone at midnight.</summary>
    [State]
    public static GuildStorageMsg_31_51 Describe(Hero hero) => new()
    {
        list = (hero.Guild() is { } guild ? Of(guild) : []).ConvertAll(lot => new PGuildItem
        {
            id = lot.Id, goodsId = lot.Goods, auctionNum = (byte)lot.Bidders.Count, auctionPrice = lot.Bidders.Contains(hero.Id) ? PriceOf(lot).count : 0,
        }),
    };

    private static void Settle(Guild guild, Lot lot)
    {
        var (world, winner) = (guild.World, guild.World.Chance.Pick(lot.Bidders));
        Of(guild).Remove(lot);
        if ((world.Find(winner)?.Name ?? guild.MemberOf(winner)?.Name) is { } name) guild.Write(Guild.Entry.Won, name, first: lot.Goods, second: PriceOf(lot).count);
        foreach (var bidder in lot.Bidders.Select(id => world.Find(id)).OfType<Hero>())
            if (bidder.Id == winner) bidder.GuildMail("From the depot", "Your bid has won.", Item(lot.Goods));
            else PayBack(bidder, lot, "The lot fell to somebody else.");
    }

    /// <summary>It does not come as goods, which would count as earned once more.</summary>
    private static void PayBack(Hero bidder, Lot lot, string why)
    {
        var price = PriceOf(lot);
        bidder.Set(price.id, bidder.Count(price.id) + price.count);
        bidder.GuildMail("From the depot", $"{why} The {price.count} devotion that you had bid is yours again.");
    }
}
