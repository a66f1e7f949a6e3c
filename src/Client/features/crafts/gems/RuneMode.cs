namespace com.game.module.Gems;

/// <summary>What the gems set in a place add. The higher their levels together, the more each gives.</summary>
public sealed partial class RuneMode : BaseMode<RuneMode>
{
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_RED_TIPS = 10;

    /// <summary>For the five ordinary sockets: the player's level, and the piece's corner mark, that open each.</summary>
    public static readonly int[] slotUnLockLvl = [0, 0, 40, 50, 60], UnLockLvl = [1, 1, 7, 9, 11];

    private static IEnumerable<SysGemTarget> Targets => BaseDataMgr.instance.GetDataListByType<SysGemTarget>().OrderBy(static row => row.lvl);
    private static IEnumerable<PGoods> GemsInBag => GoodsMode.Instance.GemDic.Values.Where(static goods => RowOf(goods.goodsId)?.type == (int)GoodsMode.GoodsType.Gem);

    public static SysItemVo? RowOf(uint gem) => BaseDataMgr.instance.Find<SysItemVo>(gem);

    public static int LevelOf(uint gem) => int.TryParse(RowOf(gem)?.value, out var level) ? level : 0;

    public static Recipe? UpgradeOf(uint gem) => RowOf(gem) is { } row ? Recipe.Of(row) : null;

    public int getEquipTotalRuneLv(PEquipPos equipPos) => equipPos.gemList.Sum(LevelOf);

    public float getRuneAttrAddRatio(int totalLv) => (Targets.LastOrDefault(row => totalLv >= row.lvl)?.attr ?? 0) / 10000f;

    /// <summary>0 at the top.</summary>
    public int getRuneNextLvl(int totalLv) => (int)(Targets.FirstOrDefault(row => row.lvl > totalLv)?.lvl ?? 0);

    public Dictionary<PropertyConst, int> getEquiptGemProperDic(PEquipPos? equipPos)
    {
        var sum = new Dictionary<PropertyConst, int>();
        if (equipPos is not { gemList.Count: > 0 }) return sum;
        var factor = getRuneAttrAddRatio(getEquipTotalRuneLv(equipPos)) + 1;
        foreach (var pair in equipPos.gemList.SelectMany(static gem => StringUtils.GetArrayStringToInt2(RowOf(gem)?.attr ?? "")))
            if (pair is [var attribute, var value, ..]) GoodsConst.AddProperyDic(sum, (PropertyConst)attribute, (int)(factor * value));
        return sum;
    }

    public uint GetAllEquipGemFightPoint() =>
        (uint)WornPlaces.All.Where(static place => GoodsConst.IsCommonEquip(place.pos)).Sum(place => GoodsConst.CalcFightPoint(getEquiptGemProperDic(place), true));

    /// <summary>The bag's gems of these kinds, the best first.</summary>
    public List<PGoods> GetGemListByPart(int[] types) =>
        [.. GemsInBag.Where(gem => types.Contains(RowOf(gem.goodsId)!.subtype)).OrderByDescending(static gem => LevelOf(gem.goodsId))];

    /// <param name="isEquip">It is set, and so one of those needed.</param>
    public bool checkRuneCanUp(uint runeId, bool isEquip) =>
        UpgradeOf(runeId) is { } upgrade && Holdings.Count(runeId) + (isEquip ? 1 : 0) >= upgrade.Need && MeVo.instance.gold >= upgrade.Price;

    public bool checkEquipHasRuneCanUp(PEquipPos equipPos) => equipPos.gemList.Exists(gem => checkRuneCanUp(gem, true));

    public void runeTakeOnSuccse() => DataUpdate(UPDATE_CODE_1);

    public void runeTakeOffSuccse() => DataUpdate(UPDATE_CODE_2);

    public void runeUpSuccse() => DataUpdate(UPDATE_CODE_3);
}
