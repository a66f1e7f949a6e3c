using static com.game.module.Camp.CampBackyardMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The yard: while its board lasts, each minute brings every lodger experience, which waits to be collected.</summary>
public static class BackyardRules
{
    public const uint HayBale = 100098, Hammock = 100099, PictureBook = 100100, MusicBox = 100101;

    public static readonly Refusal TooMany = new(11051), NoLodgers = new(11052), Stocked = new(11053);

    private const uint Stay = 0;

    public sealed class Yard
    {
        public List<uint> Lodgers = [];

        /// <summary>Until when the stay lasts, and each booster by its item.</summary>
        public Dictionary<uint, uint> Until = [];

        /// <summary>In sixtieths, as counted up to <see cref="CountedAt"/>.</summary>
        public ulong Learnt;
        public uint CountedAt;
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(HayBale, 3, bound: true), Item(PictureBook, 2, bound: true));

    public static void On(World _, Shelves shelves)
    {
        foreach (var (item, price) in ((uint, uint)[])[(HayBale, 5), (Hammock, 20), (PictureBook, 10), (MusicBox, 25)]) shelves.Sell(item, price, Shelves.Companions);
    }

    public static object On(Hero hero, Request_110_20 _) =>
        new ElfCampHouseListMsg_110_20 { list = [.. Lodgers(hero).Select(static elf => new PKeyValue { key = elf.id, val = elf.elfId })] };

    public static object On(Hero hero, Request_110_21 _) => Info(hero);

    /// <summary>Those who leave take along what they have learnt.</summary>
    public static object On(Hero hero, Request_110_22 request)
    {
        Need(request.list.Count <= MostLodgers, TooMany);
        var chosen = hero.Elves(request.list);
        Collect(hero);
        hero.Record<Yard>().Lodgers = chosen.ConvertAll(static elf => elf.id);
        return new ElfCampHouseSelectMsg_110_22();
    }

    public static object On(Hero hero, Request_110_23 _)
    {
        Need(Lodgers(hero).Any(), NoLodgers);
        Collect(hero);
        return new ElfCampHouseRewardMsg_110_23();
    }

    public static object? On(Hero hero, Request_5_3 request)
    {
        var goods = hero.Goods.Carried(request.id);
        if (goods.goodsId is not (HayBale or Hammock or PictureBook or MusicBox)) return null;
        Need(Lodgers(hero).Any(), NoLodgers);
        var (yard, item) = (Counted(hero), Row<SysItemVo>(goods.goodsId));
        var what = item.subtype == Board ? Stay : item.unikey;
        var until = Math.Max(yard.Until.GetValueOrDefault(what), hero.Clock.Now) + Numbers(item.value)[0];
        Need(until - hero.Clock.Now <= LongestStay, Stocked);
        hero.Goods.Use(goods, 1);
        yard.Until[what] = until;
        hero.Send(Info(hero));
        return new GoodsUseMsg_5_3 { id = goods.id, restCount = goods.count };
    }

    private static IEnumerable<PElf> Lodgers(Hero hero) => hero.Record<Yard>().Lodgers.Select(id => hero.Elves().Find(elf => elf.id == id)).OfType<PElf>();

    private static Yard Counted(Hero hero)
    {
        var yard = hero.Record<Yard>();
        var stayedUntil = Lodgers(hero).Any() ? Math.Min(yard.Until.GetValueOrDefault(Stay), hero.Clock.Now) : 0;
        foreach (var (what, until) in yard.Until)
            yard.Learnt += (ulong)Math.Max(0L, (long)Math.Min(until, stayedUntil) - yard.CountedAt) * (what == Stay ? BaseRate : Numbers(Row<SysItemVo>(what).other)[0]);
        yard.CountedAt = hero.Clock.Now;
        return yard;
    }

    private static void Collect(Hero hero)
    {
        var yard = Counted(hero);
        (var exp, yard.Learnt) = Math.DivRem(yard.Learnt, WorldClock.Minute);
        foreach (var elf in Lodgers(hero).Where(_ => exp > 0)) ElfRules.Teach(hero, elf, (uint)exp);
        hero.Send(Info(hero));
    }

    private static ElfCampHouseInfoMsg_110_21 Info(Hero hero)
    {
        var yard = Counted(hero);
        return new()
        {
            exp = (uint)(yard.Learnt / WorldClock.Minute),
            time = [.. yard.Until.Keys.Union([Stay]).Select(what => new PKeyValue { key = what, val = hero.Clock.Until(yard.Until.GetValueOrDefault(what)) })],
        };
    }
}
