namespace Lanternvale.PracticeServer.Rules;

/// <summary>How mounts and pets grow. A roll has 100 plus the change for each talent.</summary>
public static class Raising
{
    public static readonly Refusal TooFewSouls = new(6601);

    private const int
        Unchanged = 100,
        RollsToFill = 8,
        LossesToEmpty = 20,
        FullFactor = 100,
        Whole = 10_000;

    public static uint[] Caps(uint[][] first, uint[][] later, int life) => life == 0 ? [.. first.Select(static talent => talent[2])] : later[life - 1];

    /// <summary>Takes the cost of an attempt at the next star, and tells whether it has succeeded.</summary>
    /// <param name="aid">The item that is to make it certain, or 0.</param>
    public static bool Evolve(Hero hero, int[] cost, int chance, bool buysMissing, uint aid)
    {
        Need(cost is [_, _], Track.AtTheTop);
        var price = Shelves.Cost(hero, (uint)cost[0], cost[1], buysMissing);
        if (aid != 0) price.Add(Item(aid));
        hero.Pay(price);
        return aid != 0 || hero.Chance.Hits(chance);
    }

    /// <summary>The talent that lags most always gains, a full one stays full, and a run loses nothing.</summary>
    public static List<PKeyValue> Roll(Hero hero, uint soul, List<PKeyValue> talents, uint[] caps, bool isRun)
    {
        Need(!AreFull(talents, caps), Track.Full);
        hero.Pay(Item(soul));
        var last = talents.Index().MinBy(one => (float)one.Item.val / caps[one.Index]).Index;
        return [.. talents.Select((talent, i) =>
        {
            var (cap, room) = ((int)caps[i], (int)caps[i] - (int)talent.val);
            var least = i == last ? 1 : isRun || room == 0 ? 0 : -Math.Min(Unchanged, cap / LossesToEmpty);
            return new PKeyValue { key = talent.key, val = (uint)(Unchanged + Math.Min(room, hero.Chance.Next(least, cap / RollsToFill + 1))) };
        })];
    }

    public static List<PKeyValue> Apply(List<PKeyValue> talents, List<PKeyValue> roll, uint[] caps) =>
        [.. talents.Select((talent, i) => new PKeyValue { key = talent.key, val = (uint)Math.Clamp((long)talent.val + roll[i].val - Unchanged, 0, caps[i]) })];

    public static void PayRebirth(Hero hero, uint soul, uint[] costs, int life, List<PKeyValue> talents, uint[] caps)
    {
        Need(life < costs.Length, Track.AtTheTop);
        Need(AreFull(talents, caps), Track.TooEarly);
        Need(hero.Count(soul) >= costs[life], TooFewSouls);
        hero.Pay(Item(soul, costs[life]));
    }

    /// <summary>What a talent gives, as panels show it, raised by the bonus of the stars. A pet's blows help whatever its master strikes with.</summary>
    public static (PropertyConst Attribute, long Value) Gift(PKeyValue talent, int bonus)
    {
        var value = talent.val * (FindRow<SysMountFactorVo>(talent.key)?.factor ?? FullFactor) / FullFactor;
        return ((PropertyConst)talent.key is PropertyConst.att_p_max ? PropertyConst.att_max : (PropertyConst)talent.key, value * (Whole + bonus) / Whole);
    }

    /// <summary>What the hero's own power gains.</summary>
    public static ulong Worth(Hero hero, IEnumerable<(PropertyConst Attribute, long Value)> gifts)
    {
        var sum = new Attributes(hero.Job, hero.Level);
        foreach (var (attribute, value) in gifts) sum.Add(attribute, value);
        return sum.Power;
    }

    private static bool AreFull(List<PKeyValue> talents, uint[] caps) => talents.Index().All(one => one.Item.val >= caps[one.Index]);
}
