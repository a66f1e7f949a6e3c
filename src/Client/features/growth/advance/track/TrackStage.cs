namespace com.game.module.Advance;

/// <summary>One stage of any track. Each track has a table of its own; this is what they have in common.</summary>
/// <param name="Stars">For each star, its pairs of attribute and value.</param>
/// <param name="WishCaps">For each star, the wish value at which it rises.</param>
/// <param name="Goods">The item that an attempt takes, and how many.</param>
/// <param name="Expires">The wish value lapses if the star does not rise in time.</param>
/// <param name="Rewards">For leaving this stage behind.</param>
public sealed record TrackStage(int Level, string Name, int Color, uint[][][] Stars, int[] WishCaps, int[] Goods, bool Expires, int[][] Rewards)
{
    /// <summary>A guardian's row names no attributes that count: they are these, in this order.</summary>
    private static readonly PropertyConst[] OfGuardians =
        [PropertyConst.att_max, PropertyConst.def_p, PropertyConst.def_m, PropertyConst.hp, PropertyConst.dodge, PropertyConst.flex];

    public int StarIcons { get; init; }
    public int[] Skills { get; init; } = [];

    /// <summary>The second skill, which also counts in the preview of the stage. A guardian's stage brings only this one, and has its slot first.</summary>
    public PKeyValue? Brings => Skills is [var slot, not 0 and var skill, ..] ? new() { key = (uint)slot, val = (uint)skill } : null;

    /// <summary>A pill's item id, and how many may have been taken at this stage.</summary>
    public int[] TalentPill { get; init; } = [];
    public int[] GrowthPill { get; init; } = [];

    public uint Item => (uint)Goods.FirstOrDefault();
    public int Need => Goods.ElementAtOrDefault(1);

    public static TrackStage Of(SysWeaponAadvance row, int job) =>
        new(row.level, row.name.ElementAtOrDefault(job - 1) ?? "", row.color, row.att, row.bless_value, row.goods, row.clear, row.rewards)
        {
            StarIcons = (int)row.level_2 - 1, Skills = row.skill, TalentPill = row.aptitude_max, GrowthPill = row.grow_max,
        };

    /// <param name="color">That of the piece of equipment which the wings look like.</param>
    public static TrackStage Of(SysWingGrowVo row, int color) =>
        new(row.level, row.name, color, row.att, row.bless_value, row.goods, row.clear, row.rewards)
        {
            StarIcons = (int)row.level_2 - 1, Skills = row.skill, TalentPill = row.aptitude_max, GrowthPill = row.grow_max,
        };

    public static TrackStage Of(SysMountAdvance row) =>
        new(row.level, row.name, row.color, row.att, row.bless_value, row.goods, row.clear, row.rewards)
        {
            StarIcons = (int)row.level_2 - 1, Skills = row.skill, TalentPill = row.aptitude_max, GrowthPill = row.grow_max,
        };

    /// <summary>A guardian's stage is one star.</summary>
    public static TrackStage Of(SysGuardAdvance row)
    {
        uint[][] attributes = [.. OfGuardians.Zip(row.att, static (key, pair) => new[] { (uint)key, (uint)pair[1] })];
        return new(row.level, row.name, row.color, [attributes], [row.bless_value], row.goods, row.clear, row.rewards)
        {
            Skills = row.skill, TalentPill = row.aptitude_max, GrowthPill = row.grow_max,
        };
    }

    /// <summary>Stars count from 1; one that the stage lacks is taken for the nearest.</summary>
    public uint[][] Attributes(int star) => Stars is [] ? [] : Stars[Math.Clamp(star, 1, Stars.Length) - 1];

    public int WishCap(int star) => WishCaps is [] ? 1 : Math.Max(1, WishCaps[Math.Clamp(star, 1, WishCaps.Length) - 1]);
}
