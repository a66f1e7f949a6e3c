using static com.game.consts.PropertyConst;

namespace com.game.module.Equipment;

/// <summary>What pieces of equipment give together: of each attribute an amount, and a share in ten-thousandths.</summary>
public static class GearAttributes
{
    public static GearSums Sum(IEnumerable<PGoods> pieces)
    {
        var sums = new GearSums();
        foreach (var piece in pieces)
        {
            foreach (var (attribute, value) in GoodsConst.GetEquipProperty(piece)) Add(attribute, value, isShare: false);
            foreach (var found in piece.equip.FirstOrDefault()?.appraiseAttr ?? []) Add((PropertyConst)found.type, (int)found.val, found.isPerc);
        }
        return sums;

        void Add(PropertyConst attribute, int value, bool isShare)
        {
            if (value == 0) return;
            sums.TryAdd(attribute, new());
            if (isShare) sums[attribute].item2 += (uint)value;
            else sums[attribute].item1 += value;
        }
    }

    /// <summary>First the amounts, then the shares.</summary>
    /// <param name="exactShares">Otherwise they are cut to whole percent.</param>
    public static IEnumerable<(string Name, string Value)> Lines(GearSums sums, bool exactShares = false) =>
        sums.Where(static sum => sum.Value.item1 != 0 && sum.Key is not (att_p_max or att_m_max)).Select(sum => AmountLine(sums, sum.Key, sum.Value.item1))
            .Concat(from sum in sums where sum.Value.item2 != 0 select (Name(sum.Key), exactShares ? ExactPercent(sum.Value.item2) : Percent(sum.Value.item2)));

    public static string ExactPercent(uint tenThousandths) => FormattableString.Invariant($"{tenThousandths / 100f}%");

    private static (string, string) AmountLine(GearSums sums, PropertyConst attribute, int value) => attribute switch
    {
        att_p_min or att_m_min =>
            (PlayerConst.getPropertyNameById(attribute, true), sums.GetValueOrDefault(attribute + 1) is { item1: not 0 and var most } ? $"{value}-{most}" : $"{value}"),
        >= hit and <= hurt_re_m or def_ignore or fatal or defFatal => (Name(attribute), Percent(value)),
        >= cd_reduce_1 and <= cd_reduce_4 => (
            StringUtils.Format(Name(attribute), SkillMode.Instance.GetSkillName(MeVo.instance.job, (byte)(attribute - cd_reduce_1 + 1))),
            FormattableString.Invariant($"{value / 1000f:0.0}") + Word("ConstellationView_200")),
        _ => (Name(attribute), $"{value}"),
    };

    private static string Name(PropertyConst attribute) => PlayerConst.getPropertyNameById(attribute, false);

    private static string Percent(long tenThousandths) => $"{tenThousandths / 100}%";
}
