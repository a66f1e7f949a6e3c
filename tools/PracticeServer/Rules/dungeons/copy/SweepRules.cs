using com.game.module.Copy;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A sweep is paid for at once, and its goods wait for the choice between once and twice.</summary>
public static class SweepRules
{
    public const uint Broom = 100238;
    private const int Twice = 2;

    public sealed class Waiting
    {
        public uint Map;
        public List<PDungeonReward> Runs = [];
    }

    /// <summary>A chapter's point takes three stars and a broom; a material dungeon one star, and a broom more for each that is missing.</summary>
    public static object? On(Hero hero, Request_8_15 request)
    {
        if (Point.Of(request.mapid) is not { } point) return null;
        var stars = ChapterRules.StarsAt(hero, point.Id);
        Need(stars >= (point.IsMaterial ? 1 : AwardMode.BestGrade), ChapterRules.TooFewStars);
        ChapterRules.UseEntries(hero, point, request.times, Brooms(hero, (1 + AwardMode.BestGrade - stars) * request.times));

        PayOut(hero, 1);
        var (row, waiting) = (Row<SysDungeonRewardVo>(point.Id), hero.Record<Waiting>());
        waiting.Map = point.Id;
        for (var run = 0; run < request.times; run++)
            waiting.Runs.Add(new() { exp = (uint)row.role_exp, gold = (uint)row.gold_reward, goods = Items(hero.ForJob(row.goods_reward3)) });
        return new DungeonMopUpMsg_8_15 { mapid = point.Id, reward = waiting.Runs };
    }

    /// <summary>The client shows a run's experience and gold only where its goods name them.</summary>
    public static object? On(Hero hero, Request_8_16 request)
    {
        if (Point.Of(request.mapid) is not { } point) return null;
        Need(hero.Record<Waiting>() is { Runs.Count: > 0 } waiting && waiting.Map == point.Id, No.AlreadyYours);
        if (request.multiple == Twice) hero.Pay(Diamonds(point.PriceOfDouble));
        var paid = PayOut(hero, request.multiple == Twice ? Twice : 1);
        List<PGoodsSimple> goods = [.. from one in paid group one by one.id into same select Item(same.Key, same.Sum(static one => one.count))];
        return new DungeonGetMopUpRewardMsg_8_16 { mapid = point.Id, multiple = request.multiple, reward = [new() { goods = goods }] };
    }

    /// <summary>The cost of so many: diamonds for those that the hero lacks.</summary>
    public static PGoodsSimple[] Brooms(Hero hero, int needed)
    {
        var held = Math.Min(needed, hero.Count(Broom));
        return [Item(Broom, held), Diamonds((needed - held) * Point.Price(PriceConst.DiamFastFight, 0))];
    }

    /// <summary>One run of a map whose sweep cannot be doubled.</summary>
    public static DungeonMopUpMsg_8_15 PaidAtOnce(Hero hero, uint map)
    {
        var row = Row<SysDungeonRewardVo>(map);
        var goods = hero.Give([Exp(row.role_exp), Gold(row.gold_reward), .. Items(hero.ForJob(row.goods_reward3))]);
        return new() { mapid = map, reward = [new() { goods = goods }] };
    }

    /// <summary>Who has not chosen gets it once.</summary>
    public static void On(Hero hero, Left _) => PayOut(hero, 1);

    /// <summary>The client forgets the offer when the link is lost.</summary>
    public static void On(Hero hero, Entered _) => PayOut(hero, 1);

    /// <summary>It closes the offer at the gate of a dungeon, too.</summary>
    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place is Instance) PayOut(hero, 1);
    }

    private static List<PGoodsSimple> PayOut(Hero hero, int times)
    {
        var waiting = hero.Record<Waiting>();
        List<PGoodsSimple> goods = [.. waiting.Runs.SelectMany(static run => run.goods.Append(Exp(run.exp)).Append(Gold(run.gold)))];
        waiting.Runs = [];
        return hero.Give(goods.Times(times));
    }
}
