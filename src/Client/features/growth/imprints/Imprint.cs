namespace com.game.module.FightAwake;

/// <summary>What the tables say of a kind of imprint: it gives one attribute, which grows with its level.</summary>
public static class Imprint
{
    private const int ItemType = 25, ItemSubtype = 1;

    public static IEnumerable<SysItemVo> Kinds =>
        BaseDataMgr.instance.GetDataListByType<SysItemVo>().Where(static item => item is { type: ItemType, subtype: ItemSubtype });

    public static string AttributeOf(uint kind) => Growth(kind) is [var key, ..] ? VoUtils.GetRoleAttr((int)key) : "";

    public static uint ValueAt(uint kind, int level) => level < 1 ? 0 : Growth(kind).ElementAtOrDefault(level);

    public static bool IsHighest(PImprint worn) => worn.lvl >= Growth(worn.goodsId).Length - 1;

    /// <summary>The essence that its next level takes; none for a level without a price.</summary>
    public static uint? CostOf(PImprint worn) => Row(worn.goodsId)?.exp is { } costs && worn.lvl >= 1 && worn.lvl <= costs.Length ? costs[worn.lvl - 1] : null;

    public static string Line(uint kind, int level) => $"[5b3818]{AttributeOf(kind)}[-][09C600] +{ValueAt(kind, level)}[-]";

    public static int QualityOf(PGoods goods) => BaseDataMgr.instance.getGoodsVo(goods.goodsId)?.color ?? 0;

    /// <summary>What a stack gives when it is resolved.</summary>
    public static long EssenceOf(PGoods goods) => int.TryParse(BaseDataMgr.instance.getGoodsVo(goods.goodsId)?.value, out var each) ? (long)each * goods.count : 0;

    public static void ShowIconOf(this Sprite icon, uint item) => icon.SetItemIcon(BaseDataMgr.instance.getGoodsVo(item)?.icon ?? 0, SlotParts.Placeholder);

    /// <summary>The attribute, and then its value at each level.</summary>
    private static uint[] Growth(uint kind) => Row(kind)?.grow.FirstOrDefault() ?? [];

    private static SysImprinting? Row(uint kind) => BaseDataMgr.instance.Find<SysImprinting>(kind);
}
