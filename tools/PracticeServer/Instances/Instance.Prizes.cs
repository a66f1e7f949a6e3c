using Lanternvale.PracticeServer.Rules;

namespace Lanternvale.PracticeServer.Map;

/// <summary>An instance has been won. It comes after the client has been told.</summary>
public sealed record Cleared(Instance Instance, int Grade, bool IsFirst) : Deed;

/// <summary>The best grade that a hero has had on each map.</summary>
public sealed class Grades
{
    public Dictionary<uint, int> ByMap = [];
}

/// <summary>What a hero has won and not taken yet. It is saved, since a game may end all at once.</summary>
public sealed class Winnings
{
    public Prize? Unpaid;
}

/// <param name="Map">Where it has been won.</param>
/// <param name="PriceOfDouble">None where taking it twice over is not offered.</param>
public sealed record Prize(uint Map, List<PGoodsSimple> Usual, List<PGoodsSimple>? PriceOfDouble = null)
{
    /// <summary>For a first clear. It is never multiplied.</summary>
    public List<PGoodsSimple> Once { get; init; } = [];
}

// Grade and reward.
public partial class Instance
{
    private const int BestGrade = 3, Cards = 5;

    /// <summary>Goods on top of the reward row's. A feature may add to them while the fight goes on.</summary>
    public List<PGoodsSimple> Reward { get; init; } = [];

    /// <summary>What one winner gets of them. Where it goes by calling, a party cannot share one list.</summary>
    protected virtual IReadOnlyList<PGoodsSimple> RewardFor(Hero hero) => Reward;

    /// <summary>Whether the award panel shows the win and collects the prize. Otherwise it is paid at once, before the finish message.</summary>
    public bool ShowsAward { get; init; } = FindRow<SysDungeonRewardVo>(map) != null;

    /// <summary>Three within the first limit of the map's row, two within the second, else one.</summary>
    public virtual int Grade => Math.Max(1, BestGrade - Numbers(Row?.evaluation ?? "").Count(limit => Elapsed > limit));

    /// <summary>What taking the prize twice over costs; none where that is not offered.</summary>
    public virtual List<PGoodsSimple>? PriceOfDouble(Hero hero) => null;

    /// <summary>Tells a player of the win. A feature with a result message of its own sends that, and has the prize collected or not.</summary>
    protected virtual void OnWon(Hero hero, DungeonRewardMsg_8_5 award)
    {
        if (!ShowsAward) hero.Collect();
        hero.Send(ShowsAward ? award : new MapFinishMsg_4_15());
    }

    /// <summary>The award panel adds the row's experience, gold and first-clear goods by itself, and turns up as many cards as the grade.</summary>
    private void Honour(Hero hero)
    {
        var (grades, grade) = (hero.Record<Grades>().ByMap, Grade);
        var best = grades.GetValueOrDefault(Map);
        grades[Map] = Math.Max(best, grade);
        var award = new DungeonRewardMsg_8_5
        {
            isFirstFinish = best == 0 ? (byte)1 : (byte)0, grade = (byte)grade, time = (ushort)Elapsed, dropGoods = [.. RewardFor(hero)],
        };
        List<PGoodsSimple> usual = [], once = [];
        if (FindRow<SysDungeonRewardVo>(Map) is { } row)
        {
            var byJob = grade switch { 1 => row.goods_reward1, 2 => row.goods_reward2, _ => row.goods_reward3 };
            if (byJob is []) byJob = row.goods_reward3;
            var goods = byJob is [] ? [] : Items(hero.ForJob(byJob));
            award.dropGoods.AddRange(goods);
            if (row.is_draw != 0 && goods.Count > 0) award.drawGoods = [.. Enumerable.Range(0, Cards).Select(_ => World.Chance.Pick(goods))];
            usual = [Exp(row.role_exp), Gold(row.gold_reward), .. award.drawGoods.Take(grade)];
            if (best == 0) once.AddRange(Items(row.first_goods));
            if (best < BestGrade && grade == BestGrade) once.Add(Item(Currency.SkillPoints, row.first_soul));
        }
        hero.Award(new(Map, [.. usual, .. award.dropGoods], PriceOfDouble(hero)) { Once = once });
        OnWon(hero, award);
        hero.Did(new Cleared(this, grade, IsFirst: best == 0));
    }
}
