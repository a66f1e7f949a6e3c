namespace com.game.module.Copy;

/// <summary>The difficulty of a chapter, and the place of its node in the chapter's list.</summary>
public enum CopyType : byte { Common, Elite, Hard }

/// <summary>Chapters, their nodes of each difficulty, and the points of those. A row that is missing lists nothing.</summary>
public static class DungeonTree
{
    private const uint Root = 0;

    public static uint[] Chapters => Below(Root);

    public static SysDungeonTreeVo? Row(uint id) => BaseDataMgr.instance.GetSysDungeonTree(id);

    public static uint[] Below(uint id) => Array.ConvertAll(StringUtils.GetStringToInt(Row(id)?.list), static child => (uint)child);

    public static uint Above(uint id) => (uint)(Row(id)?.parentId ?? 0);

    /// <summary>0 where the chapter does not have that difficulty.</summary>
    public static uint NodeOf(uint chapter, CopyType type) => Below(chapter).ElementAtOrDefault((int)type);

    /// <summary>The place of a point or node among those of its parent; the first one's where it is not listed.</summary>
    public static int PlaceOf(uint id) => Math.Max(0, Array.IndexOf(Below(Above(id)), id));

    /// <summary>Diamonds for twice the reward of a point: later ones cost more.</summary>
    public static uint PriceOfDouble(uint point) => Price(PriceConst.MATERIALSCOPY_DOUBLE_COST, PlaceOf(point));

    /// <summary>An entry of a row of diamond prices; the last one holds for all further places.</summary>
    public static uint Price(uint row, int place = 0) =>
        BaseDataMgr.instance.GetSysPriceVos(row)?.diam is { Length: > 0 } prices ? prices[Math.Min(place, prices.Length - 1)] : 0;
}
