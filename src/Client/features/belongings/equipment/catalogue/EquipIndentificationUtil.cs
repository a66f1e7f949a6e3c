using static com.game.consts.EquipIdentificationConst;

namespace com.game.module.EquipIdentification;

/// <summary>The lists of the equipment catalogue. Each is new, and keeps the order of what it was made from.</summary>
public static class EquipIndentificationUtil
{
    private static int Level => MeVo.instance.Level;

    public static List<SysEquipVo> getFilterAllEquipData() =>
        [.. BaseDataMgr.instance.GetDataListByType<SysEquipVo>().Where(static row => row is { type: 0, subtype: 0, color: not GoodsConst.RED } && Fits(row))];

    /// <summary>What is within reach at the last full ten of levels.</summary>
    public static List<SysEquipVo> getRecommendEquipData(List<SysEquipVo> allEquipList)
    {
        var level = Math.Max(POOR_GRADES_10, Level - Level % POOR_GRADES_10);
        return allEquipList.FindAll(row => row.lvl == level && row.color is not (GoodsConst.ORANGE or GoodsConst.RED));
    }

    /// <param name="type">The place on the body.</param>
    public static List<SysEquipVo> getEquipListData(int type, List<SysEquipVo> allEquipList) => allEquipList.FindAll(row => row.pos == type && Fits(row));

    public static List<SysEquipVo> getBetweenData(List<SysEquipVo> dataList, int start, int end) => dataList[start..end];

    /// <summary>A piece so far above the player is shown locked.</summary>
    public static bool getCurrentEquipIsGreaterTen(int lvl) => lvl > Level + POOR_GRADES_10;

    public static int setSortCompareList(SysEquipVo x, SysEquipVo y) => x.sort - y.sort;

    private static bool Fits(SysEquipVo row) => row.job == 0 || row.job == MeVo.instance.job;
}
