/*
 * Sums the attributes of a set's pieces and prints them as lines of text. The constructor feeds
 * AddProperty, which keeps plain amounts and shares in two separate sums; Text then prints the
 * amounts and after them the shares, both in the numeric order of PropertyConst because the
 * dictionaries are sorted.
 */
using static com.game.consts.PropertyConst;

namespace com.game.module.Equipment;

/// <summary>What the pieces of a set give together, as lines of text: first the amounts, then the shares.</summary>
public sealed class SetAttributes
{
    private readonly SortedDictionary<PropertyConst, int> amounts = [], shares = [];

    public SetAttributes(IEnumerable<PGoods> pieces)
    {
        // Fashion, wings and marriage rings are left out of the sums.
        foreach (var piece in pieces.Where(static piece => piece.pos is not (GoodsConst.POS_FASHION or GoodsConst.POS_WING or GoodsConst.POS_MARRY_RING)))
        {
            foreach (var (attribute, value) in GoodsConst.GetEquipProperty(piece)) AddProperty(attribute, value, isShare: false);
            foreach (var found in piece.equip.FirstOrDefault()?.appraiseAttr ?? []) AddProperty((PropertyConst)found.type, (int)found.val, found.isPerc);
        }
    }

    /// <summary>
    /// The two maxima get no line of their own, because AmountLine prints each as the upper end of
    /// its minimum's range.
    /// </summary>
    public string Text => string.Concat(
        amounts.Where(static sum => sum.Key is not (att_p_max or att_m_max)).Select(sum => AmountLine(sum.Key, sum.Value))
            .Concat(shares.Select(static sum => Line(Name(sum.Key), Percent(sum.Value)))));

    private void AddProperty(PropertyConst attribute, int value, bool isShare)
    {
        var sums = isShare ? shares : amounts;
        // Zero is not stored, so an attribute that nothing adds to gets no line.
        if (value != 0) sums[attribute] = sums.GetValueOrDefault(attribute) + value;
    }

    /// <summary>
    /// A minimum finds its maximum at the next enum value: 10 and 15 print as "10-15", and without
    /// a maximum just "10". The range arms likewise depend on the enum's order.
    /// </summary>
    private string AmountLine(PropertyConst attribute, int value) => attribute switch
    {
        att_p_min or att_m_min =>
            Line(PlayerConst.getPropertyNameById(attribute, true), amounts.TryGetValue(attribute + 1, out var most) ? $"{value}-{most}" : $"{value}"),
        >= hit and <= hurt_re_m or def_ignore or fatal or defFatal => Line(Name(attribute), Percent(value)),
        >= cd_reduce_1 and <= cd_reduce_4 => Line(
            StringUtils.Format(Name(attribute), SkillMode.Instance.GetSkillName(MeVo.instance.job, (byte)(attribute - cd_reduce_1 + 1))),
            FormattableString.Invariant($"{value / 1000f:0.0}") + Word("ConstellationView_200")),
        _ => Line(Name(attribute), $"{value}"),
    };

    private static string Name(PropertyConst attribute) => PlayerConst.getPropertyNameById(attribute, false);

    /// <summary>
    /// Whole division drops the fraction: 1250 gives 12%.
    /// </summary>
    private static string Percent(int tenThousandths) => $"{tenThousandths / 100}%";

    private static string Line(string name, string value) => $"{name}：{value}\n";
}
