using com.game.module.Muse;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Gifts to a muse and from her, and the week's rankings that they make.</summary>
public static class MuseGiftRules
{
    private const int FansAPage = 10, RanksAPage = 8, GiftsAPurchase = 5;
    private const uint Thanks = 100043;
    private const byte OfMuses = 1, OfKnights = 2;

    /// <summary>Last week's best, by the type of their ranking.</summary>
    private sealed class Podiums
    {
        public Dictionary<int, List<PMuseRank>> Best = [];
    }

    public static object On(Hero hero, Request_117_13 request)
    {
        var group = MuseGroup.LedBy(hero.World, request.id) ?? throw No.SuchPerson;
        Need(request.list.Count > 0 && request.list.TrueForAll(static gift => gift.val > 0 && MuseSuccessView.giftID.Contains(gift.key)), No.SuchThing);
        hero.Pay(request.list.Select(static gift => Item(gift.key, gift.val)));
        foreach (var gift in request.list) group.Receive(hero, gift.key, gift.val);
        hero.Send(MuseRules.Page(hero.World, group));
        var muse = hero.World.Find(group.Muse)!;
        muse.Send(new MuseGiftLogMsg_117_14 { list = group.Gifts });
        MuseRules.TellMuse(hero.World, group);
        if (muse.IsInvented) hero.After(MuseRules.Pause, () => muse.Try(new Request_117_9 { id = hero.Id }));
        return new MuseGiftMsg_117_13();
    }

    public static object On(Hero hero, Request_117_14 _) =>
        new MuseGiftLogMsg_117_14 { list = hero.Record<MuseRules.Application>().HasGroup ? MuseRules.Own(hero).Gifts : [] };

    public static object On(Hero hero, Request_117_15 request)
    {
        var group = MuseGroup.LedBy(hero.World, request.id) ?? new();
        var (fans, pages) = group.Fans.OrderByDescending(static fan => fan.Value.Repute).Page(request.page, FansAPage);
        return new MuseFansMsg_117_15 { page = request.page, pageSum = pages, list = fans.ConvertAll(fan => group.Describe(hero.World.Find(fan.Key)!)) };
    }

    public static object On(Hero hero, Request_117_23 _) => ReturnGifts(MuseGroup.LedBy(hero.World, hero.Id) ?? new());

    public static object On(Hero hero, Request_117_24 _)
    {
        var group = MuseRules.Own(hero);
        hero.Pay(Diamonds(Row<SysPriceVo>(PriceConst.MuseGift).diam[0]));
        group.ReturnGifts += GiftsAPurchase;
        hero.Send(ReturnGifts(group));
        return new MuseBugGiftCountMsg_117_24();
    }

    public static object On(Hero hero, Request_117_25 _)
    {
        var group = MuseRules.Own(hero);
        Need(group.ReturnGifts > 0, No.Goods);
        var owed = group.Fans.Keys.Except(group.Thanked).Take((int)group.ReturnGifts).ToList();
        Need(owed.Count > 0, MuseRules.AllThanked);
        foreach (var fan in owed) hero.World.Find(fan)!.Mail($"From {hero.Name}", "Your muse has not forgotten you.", Item(Thanks));
        group.Thanked.AddRange(owed);
        group.ReturnGifts -= (uint)owed.Count;
        hero.Send(ReturnGifts(group));
        return new MuseGiftBackMsg_117_25();
    }

    /// <summary>Until a week has ended, the cast's standing passes for the last one.</summary>
    public static object On(Hero hero, Request_117_20 request) => new MuseLastRankMsg_117_20
    {
        type = request.type,
        list = hero.World.Record<Podiums>().Best.GetValueOrDefault(request.type) ?? [.. Ranking(hero.World, request.type).Where(entry => entry.id != hero.Id).Take(3)],
    };

    public static object On(Hero hero, Request_117_21 request)
    {
        var (ranks, pages) = Ranking(hero.World, request.type).Page(request.page, RanksAPage);
        return new MuseRankMsg_117_21 { type = request.type, page = request.page, pageSum = pages, list = ranks };
    }

    public static void On(World world, NewWeek _)
    {
        foreach (var type in (byte[])[OfMuses, OfKnights]) Honour(world, type);
        foreach (var group in MuseGroup.In(world))
        {
            foreach (var (member, gifts) in group.Knights.Prepend(group.Muse).Select(id => world.Find(id)!)
                .Zip(group.Level().Row.rewark).Where(static pair => !pair.First.IsInvented))
                member.Mail("The muse's Monday", "The week's gifts for your group.", gifts.Select(static gift => Item(gift[0], gift[1])));
            if (!world.Find(group.Muse)!.IsInvented) group.WeekHeat = 0; // the cast keeps its pace
            foreach (var (id, fan) in group.Fans)
                if (!world.Find(id)!.IsInvented) fan.WeekRepute = 0;
        }
    }

    private static void Honour(World world, byte type)
    {
        var ranking = Ranking(world, type);
        world.Record<Podiums>().Best[type] = [.. ranking.Take(3)];
        foreach (var (entry, row) in ranking.Zip(Rows<SysMuseReward>()))
        {
            if (world.Find(entry.id) is not { IsInvented: false } hero) continue;
            var reward = type == OfMuses ? row.muse_rank : row.rich_rank;
            var honour = entry.pos == 1 ? " " + TitleRules.Grant(hero, row.title[type - OfMuses]) : "";
            hero.Mail("The star league", $"The week is over, and you came in at place {entry.pos}.{honour}", Item((uint)reward[0], reward[1]));
        }
    }

    private static List<PMuseRank> Ranking(World world, byte type)
    {
        var groups = MuseGroup.In(world);
        var scores = type == OfMuses
            ? groups.Select(static group => KeyValuePair.Create(group.Muse, group.WeekHeat))
            : groups.SelectMany(static group => group.Fans).AggregateBy(static fan => fan.Key, 0u, static (sum, fan) => sum + fan.Value.WeekRepute);
        return [.. scores.Where(static score => score.Value > 0).OrderByDescending(static score => score.Value).Select((score, index) =>
        {
            var hero = world.Find(score.Key)!;
            return new PMuseRank
            {
                pos = (byte)(index + 1), id = hero.Id, name = hero.Name, job = hero.Job, customIcon = hero.Sheet().customIcon,
                servId = (ushort)hero.Server, hot = score.Value,
            };
        })];
    }

    private static MuseGiftCountMsg_117_23 ReturnGifts(MuseGroup group) => new() { count = group.ReturnGifts, rewardRole = group.Thanked };
}
