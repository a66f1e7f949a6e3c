namespace com.game.module.Advance;

/// <summary>What a companion's track gives. Unlike the hero's own it counts no skills.</summary>
public static class StageSum
{
    /// <summary>The elemental masteries that a companion begins with.</summary>
    public const int UsualMastery = 2000;

    /// <param name="present">The stage whose pills count, and whose star has been reached.</param>
    public static Dictionary<PropertyConst, int> Of(
        TrackStage shown, TrackStage present, TrackState now, IEnumerable<KeyValuePair<PropertyConst, int>> worn, int mastery = UsualMastery)
    {
        var sum = new Dictionary<PropertyConst, int>
        {
            [PropertyConst.ratio_ice_frost] = mastery, [PropertyConst.ratio_thunder] = mastery, [PropertyConst.ratio_fire_wall] = mastery,
        };
        foreach (var (attribute, value) in worn) sum[attribute] = sum.GetValueOrDefault(attribute) + value;
        var talent = TrackSum.TalentPairs((uint)present.TalentPill.FirstOrDefault());
        var rate = TrackSum.GrowthRate((uint)present.GrowthPill.FirstOrDefault());
        foreach (var pair in shown.Attributes(shown.Level == present.Level ? now.Star : 1))
        {
            float value = pair[1];
            foreach (var point in talent.Where(point => point[0] == pair[0]))
                value += TrackSum.Grown(rate, now.Grow, now.Talent, point[1]) + (long)point[1] * now.Talent;
            sum[(PropertyConst)pair[0]] = (int)(value + sum.GetValueOrDefault((PropertyConst)pair[0]));
        }
        return sum;
    }

    /// <summary>Towards the power, though not in the rows, the wish value counts as damage if the stage gives any.</summary>
    public static Dictionary<PropertyConst, int> WithWish(this Dictionary<PropertyConst, int> sum, TrackStage shown, uint wish)
    {
        if (Array.Exists(shown.Attributes(1), static pair => pair[0] == (uint)PropertyConst.hurt)) sum[PropertyConst.hurt] += (int)wish;
        return sum;
    }

    /// <summary>The stage's attributes as its rows show them.</summary>
    public static string[] Rows(this Dictionary<PropertyConst, int> sum, TrackStage shown) =>
        [.. shown.Attributes(1).Select(pair => VoUtils.GetAttrValue(pair[0], 0, (uint)Math.Max(0, sum[(PropertyConst)pair[0]])))];
}
