namespace com.game.module.Gems;

/// <summary>Three groups of gems, each with one kind for every element.</summary>
public enum RuneSubType : byte
{
    MinFlag,
    gold_atack, wood_atack, water_atack, fire_atack, earth_atack,
    gold_def, wood_def, water_def, fire_def, earth_def,
    gold_effect, wood_effect, water_effect, fire_effect, earth_effect,
    MaxFlag,
}

// Gems by place and element, for scripts.
public sealed partial class RuneMode
{
    private const int Elements = 5;
    private static readonly string[] GroupTexts = ["RuneMode_100", "RuneMode_200", "RuneMode_300"];

    public string getRuneLimitDesc(int equipPos, int five) => GroupAt(equipPos) is { } group ? Word(GroupTexts[group], UIUtils.ElementName(five)) : "";

    /// <param name="five">An element from 1 to 5, or 0 for all.</param>
    public List<RuneSubType>? getCanUseRuneSubType(int equipPos, int five) =>
        GroupAt(equipPos) is not { } group ? []
        : five > Elements ? null
        : [.. Enumerable.Range(1, Elements).Where(element => five == 0 || element == five).Select(element => (RuneSubType)(group * Elements + element))];

    public Dictionary<PropertyConst, int> getRuneAttrDic(PEquipPos equipPos) => [];

    public int getRuneHoleIndex(SysItemVo row) => row.subtype is > 0 and < (int)RuneSubType.MaxFlag ? (row.subtype - 1) % Elements : 0;

    /// <summary>The higher level first, then the higher kind, then the larger stack.</summary>
    public int runeSort(PGoods a, PGoods b)
    {
        var (first, second) = (RowOf(a.goodsId)!, RowOf(b.goodsId)!);
        return (first.lvl, first.subtype) == (second.lvl, second.subtype) ? b.count - a.count : (second.lvl - first.lvl) * 100 + second.subtype - first.subtype;
    }

    private static int? GroupAt(int place) => place switch { 1 or 6 => 0, 2 or 3 => 1, 5 or 7 => 2, _ => null };
}
