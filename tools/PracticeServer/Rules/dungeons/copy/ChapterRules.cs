using com.game.module.Copy;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A point of a chapter, or a material dungeon.</summary>
public sealed class ChapterDungeon(World world, Point point) : Instance(world, point.Id)
{
    public override List<PGoodsSimple> PriceOfDouble(Hero hero) => [Diamonds(point.PriceOfDouble)];

    /// <summary>The client offers no way up with a count of 0.</summary>
    public override int ReviveCount(Hero hero) => base.ReviveCount(hero) + 1;
}

/// <summary>Entries, resets and star boxes of the dungeon tree.</summary>
public static class ChapterRules
{
    public static readonly Refusal Locked = new(8001), TooFewStars = new(8002), NoUse = new(8003);
    public const uint ResetTicket = 100298;

    private const uint AllMaterials = 0;
    private static readonly int[] EntriesADay = [20, 10, 5];

    /// <summary>By map, or by difficulty.</summary>
    public sealed class Today
    {
        public Dictionary<uint, int> Entries = [], Resets = [];
        public int[] Used = new int[3], Bought = new int[3];
    }

    public sealed class Boxes
    {
        public Dictionary<uint, List<byte>> Claimed = [];
    }

    public static object On(Hero hero, Request_8_3 request)
    {
        TellEntries(hero);
        var today = hero.Record<Today>();
        var known = hero.Record<Grades>().ByMap.Keys.Where(static map => Point.Of(map) != null).Union(today.Entries.Keys).Union(today.Resets.Keys);
        return new DungeonGroupInfoMsg_8_3 { sublayerid = request.sublayerid, group = [.. known.Order().Select(map => Describe(hero, map))] };
    }

    public static object On(Hero hero, Request_8_2 request) => new DungeonMapInfoMsg_8_2 { info = Describe(hero, request.mapId) };

    public static void On(Hero hero, Journey journey)
    {
        if (Point.Of(journey.Map) is not { } point) return;
        Need(IsOpen(hero, point), Locked);
        journey.Charge(() => UseEntries(hero, point, 1));
        journey.To = new ChapterDungeon(hero.World, point) { IsInEarnest = point.IsMaterial || point.Difficulty > 0 }; // the story's own stay kind
    }

    /// <summary>After the award, which compares the new stars with the old.</summary>
    public static void On(Hero hero, Cleared cleared)
    {
        if (Point.Of(cleared.Instance.Map) != null) TellPoint(hero, cleared.Instance.Map);
    }

    /// <summary>Takes entries, vigour and any further cost: all, or nothing.</summary>
    public static void UseEntries(Hero hero, Point point, int times, params PGoodsSimple[] cost)
    {
        var today = hero.Record<Today>();
        var used = today.Entries.GetValueOrDefault(point.Id);
        Need(times > 0 && (point.Row.enter_count == 0 || used + times <= point.Row.enter_count), No.TimesLeft);
        Need(point.IsMaterial || Left(today, point.Difficulty) >= times, No.TimesLeft);
        Need(hero.Vigour >= point.Row.withhold_vigour * times, No.Vigour);
        hero.Pay(cost);
        hero.PayVigour(point.Row.withhold_vigour * times);
        today.Entries[point.Id] = used + times;
        if (!point.IsMaterial) today.Used[point.Difficulty] += times;
        if (point.Activity is { } activity) hero.Did(new TookPart(activity) { Times = times });
        TellEntries(hero);
        TellPoint(hero, point.Id);
    }

    public static object On(Hero hero, Request_8_63 request)
    {
        var (today, difficulty) = (hero.Record<Today>(), request.type - 1);
        Need(difficulty is >= 0 and < 3, No.SuchThing);
        Need(RoomAt(hero, difficulty) > Left(today, difficulty), NoUse);
        hero.Pay(Diamonds(Point.Price(PriceConst.COPY_NORMAL_ADD_TIMES, today.Bought[difficulty])));
        today.Bought[difficulty]++;
        return new DungeonBuyEnterCountMsg_8_63 { type = request.type, remain = Left(today, difficulty), buy = (ushort)today.Bought[difficulty] };
    }

    public static object On(Hero hero, Request_8_25 request)
    {
        var today = hero.Record<Today>();
        if (request.mapid == AllMaterials) ResetMaterials(hero, today);
        else
        {
            var resets = today.Resets.GetValueOrDefault(request.mapid);
            Need(today.Entries.ContainsKey(request.mapid), No.NotNow);
            Need(Point.Of(request.mapid) is not { IsMaterial: false } point || Left(today, point.Difficulty) > 0, No.TimesLeft);
            Need(resets < Row<SysPriceVo>(PriceConst.ResetCopyCount).diam.Length, No.TimesLeft);
            hero.Pay(Diamonds(Point.Price(PriceConst.ResetCopyCount, resets)));
            today.Resets[request.mapid] = resets + 1;
            Reopen(hero, request.mapid);
        }
        return new DungeonResetDungeonCountMsg_8_25();
    }

    /// <summary>A ticket is a reset of its own; only those for diamonds count towards the day's.</summary>
    private static void ResetMaterials(Hero hero, Today today)
    {
        if (hero.Has(Item(ResetTicket))) hero.Pay(Item(ResetTicket));
        else
        {
            var resets = today.Resets.GetValueOrDefault(AllMaterials);
            Need(hero.Vip >= CopyPointMode.BuysResetsFromVip, No.Vip);
            Need(resets < Numbers(Rows<SysVipDroitVo>().Last(row => row.type == CopyPointMode.FreeResets && row.vip <= hero.Vip).value)[0], No.TimesLeft);
            hero.Pay(Diamonds(Point.Price(PriceConst.COPY_NORMAL_ADD_TIMES, 0)));
            today.Resets[AllMaterials] = resets + 1;
        }
        foreach (var map in today.Entries.Keys.Where(static map => Point.Of(map)?.IsMaterial == true).ToList()) Reopen(hero, map);
    }

    public static object On(Hero hero, Request_8_28 _) =>
        new DungeonAllstarsInfoMsg_8_28 { info = [.. hero.Record<Boxes>().Claimed.Select(static node => new PAllstarInfo { groupid = node.Key, info = node.Value })] };

    public static object On(Hero hero, Request_8_26 request)
    {
        var node = Row<SysDungeonTreeVo>(request.groupid);
        var boxes = hero.ForJob(node.allstars.Split("],[")).Split("},{");
        if (Numbers(boxes.ElementAtOrDefault(request.type - 1) ?? "") is not [var stars, .. var goods]) throw No.SuchThing;
        var claimed = hero.Record<Boxes>().Claimed.GetValueOrDefault(request.groupid) ?? [];
        Need(!claimed.Contains(request.type), No.AlreadyYours);
        Need(Numbers(node.list).Sum(map => StarsAt(hero, (uint)map)) >= stars, TooFewStars);
        hero.Trade([], goods.Chunk(2).Select(static pair => Item(pair[0], pair[1])));
        hero.Record<Boxes>().Claimed[request.groupid] = [.. claimed, request.type];
        return new DungeonGetAllstarsRewardMsg_8_26 { groupid = request.groupid, type = request.type };
    }

    public static void On(Hero hero, NewDay _)
    {
        var today = hero.Record<Today>();
        var touched = today.Entries.Keys.Union(today.Resets.Keys).ToList();
        today.Entries = [];
        today.Resets = [];
        today.Used = new int[3];
        today.Bought = new int[3];
        foreach (var map in touched) TellPoint(hero, map);
        if (touched.Count > 0) TellEntries(hero);
    }

    /// <summary>Two chapters are behind the veteran, and the third has begun.</summary>
    public static void On(Hero hero, NewVeteran _)
    {
        (uint Map, int Stars)[] won =
        [
            (20001, 3), (20002, 3), (20003, 3), (20011, 3), (20012, 3), (20013, 2), (20021, 3), (21011, 2), (23101, 3), (23201, 1), (23301, 2),
        ];
        foreach (var (map, stars) in won) hero.Record<Grades>().ByMap[map] = stars;
        hero.Record<Boxes>().Claimed[1001] = [1, 2];
        hero.Give(Item(SweepRules.Broom, 12), Item(ResetTicket));
    }

    public static int StarsAt(Hero hero, uint map) => hero.Record<Grades>().ByMap.GetValueOrDefault(map);

    private static bool IsOpen(Hero hero, Point point) =>
        StarsAt(hero, point.Id) > 0 || Numbers(point.Row.pre_mapid ?? "").All(before => StarsAt(hero, (uint)before) > 0);

    /// <summary>The entries that the open points of a difficulty still have today, each for itself. One that can be reset has room enough.</summary>
    private static int RoomAt(Hero hero, int difficulty) => Rows<SysDungeonTreeVo>().Select(static row => Point.Of(row.unikey)).OfType<Point>()
        .Where(point => !point.IsMaterial && point.Difficulty == difficulty && hero.Level >= point.Row.lvl && IsOpen(hero, point))
        .Sum(point => point.Row.enter_count == 0 || CanBeReset(hero, point) ? byte.MaxValue
            : point.Row.enter_count - hero.Record<Today>().Entries.GetValueOrDefault(point.Id));

    /// <summary>The client offers it for the common ones only.</summary>
    private static bool CanBeReset(Hero hero, Point point) =>
        point.Difficulty == 0 && hero.Record<Today>().Resets.GetValueOrDefault(point.Id) < Row<SysPriceVo>(PriceConst.ResetCopyCount).diam.Length;

    private static void Reopen(Hero hero, uint map)
    {
        hero.Record<Today>().Entries.Remove(map);
        TellPoint(hero, map);
    }

    private static ushort Left(Today today, int difficulty) => (ushort)(EntriesADay[difficulty] + today.Bought[difficulty] - today.Used[difficulty]);

    private static PDungeonMapInfo Describe(Hero hero, uint map) => new()
    {
        mapid = map, grade = (byte)StarsAt(hero, map),
        enterCount = (byte)hero.Record<Today>().Entries.GetValueOrDefault(map), resetCount = (byte)hero.Record<Today>().Resets.GetValueOrDefault(map),
    };

    private static void TellPoint(Hero hero, uint map) => hero.Send(new DungeonMapInfoMsg_8_2 { info = Describe(hero, map) });

    private static void TellEntries(Hero hero)
    {
        var today = hero.Record<Today>();
        hero.Send(new DungeonDungeonCountMsg_8_13
        {
            normalRemain = Left(today, 0), superRemain = Left(today, 1), hardRemain = Left(today, 2),
            normalBuy = (ushort)today.Bought[0], superBuy = (ushort)today.Bought[1], hardBuy = (ushort)today.Bought[2],
        });
    }
}
