using com.game.module.Copy;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A sweep is paid for at once, and its goods wait as a prize does.</summary>
public static class SweepRules
{
    public const uint Broom = 100238;
    private const int Twice = 2;

    /// <summary>What earlier games may have left.</summary>
    public sealed class Waiting
    {
        public List<PDungeonReward> Runs = [];
    }

    /// <summary>A chapter's point takes three stars and a broom; a material dungeon one star, and a broom more for each that is missing.</summary>
    public static object? On(Hero hero, Request_8_15 request)
    {
        if (Point.Of(request.mapid) is not { } point) return null;
        var stars = ChapterRules.StarsAt(hero, point.Id);
        Need(stars >= (point.IsMaterial ? 1 : AwardMode.BestGrade), ChapterRules.TooFewStars);
        ChapterRules.UseEntries(hero, point, request.times, Brooms(hero, (1 + AwardMode.BestGrade - stars) * request.times));

        var row = Row<SysDungeonRewardVo>(point.Id);
        var run = new PDungeonReward { exp = (uint)row.role_exp, gold = (uint)row.gold_reward, goods = Items(hero.ForJob(row.goods_reward3)) };
        hero.Award(new(point.Id, run.goods.Append(Exp(run.exp)).Append(Gold(run.gold)).Times(request.times), [Diamonds(point.PriceOfDouble)]));
        return new DungeonMopUpMsg_8_15 { mapid = point.Id, reward = [.. Enumerable.Repeat(run, request.times)] };
    }

    /// <summary>The client shows a run's experience and gold only where its goods name them.</summary>
    public static object On(Hero hero, Request_8_16 request)
    {
        var paid = hero.Collect(request.mapid, isDoubled: request.multiple == Twice);
        List<PGoodsSimple> goods = [.. from one in paid group one by one.id into same select Item(same.Key, same.Sum(static one => one.count))];
        return new DungeonGetMopUpRewardMsg_8_16 { mapid = request.mapid, multiple = request.multiple, reward = [new() { goods = goods }] };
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
}
