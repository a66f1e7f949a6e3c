namespace Lanternvale.PracticeServer.Map;

// How strong its monsters are.
public partial class Instance
{
    private const double Whole = 10_000;

    private static readonly PropertyConst[] Attacks = [PropertyConst.att_p_min, PropertyConst.att_p_max, PropertyConst.att_m_min, PropertyConst.att_m_max];

    private (double Attack, double Health)? _might;

    /// <summary>The story's monsters come back here, as strong as the map's advised power asks. The tables' README tells how strong that is.</summary>
    public bool IsInEarnest { get; init; }

    public override double HealthFactor => IsInEarnest ? Might.Health : 1;

    private (double Attack, double Health) Might => _might ??= Measure();

    /// <summary>The client works out what its monsters' blows cost, and has to know before they come.</summary>
    private void TellMight(Hero hero)
    {
        if (IsInEarnest)
            hero.Send(new MapMonAdpatRatioMsg_4_16 { list = [.. Attacks.Select(one => new PKeyValue { key = (uint)one, val = (uint)(Might.Attack * Whole) })] });
    }

    /// <summary>By the master of the place; the others keep their distance from him.</summary>
    private (double Attack, double Health) Measure()
    {
        const double blowOfALevel = 12; // more than a boss's: whom the client leads is staggered, and strikes seldom
        const double usualCount = 10; // where more of them come, each strikes more softly
        var packs = Waves.SelectMany(static wave => wave.Packs).ToList();
        var kinds = packs.ConvertAll(static pack => Row<SysMonsterVo>(pack.Kind));
        if (Row is not { fight_capacity: > 0 and var power } || kinds is []) return (1, 1);
        var level = (Math.Sqrt(40 * 40 + 4 * 1.2 * Math.Max(0, power - 200)) - 40) / (2 * 1.2); // the power is 200 + 40 L + 1.2 L²
        var master = kinds.MaxBy(static kind => (kind.quality, kind.lvl))!;
        var blow = Math.Max(master.att_p_min + master.att_p_max, master.att_m_min + master.att_m_max) / 2.0;
        var share = Math.Min(1, usualCount / packs.Sum(static pack => pack.Count));
        return (Math.Max(1, share * blowOfALevel * level / Math.Max(1, blow)), Math.Max(1, Math.Pow((level + 10) / (master.lvl + 10), 2)));
    }
}
