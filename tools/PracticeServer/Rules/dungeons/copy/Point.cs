namespace Lanternvale.PracticeServer.Rules;

/// <summary>A map that has its place in the dungeon tree, below a node.</summary>
public sealed record Point(SysMapVo Row, SysDungeonTreeVo Node)
{
    public uint Id => (uint)Row.id;

    /// <summary>Its node belongs to no chapter.</summary>
    public bool IsMaterial => Node.parentId == 0;

    /// <summary>Common, elite or hard, from 0.</summary>
    public int Difficulty => Row.subtype - 1;

    /// <summary>The day's activity for which an entry counts; none for the story's own.</summary>
    public int? Activity => (IsMaterial, Difficulty) switch
    {
        (true, _) => UIGuideConst.UI_JUQINGFUBEN,
        (_, 1) => UIGuideConst.UI_GUIDE_ELITE_COPY,
        (_, 2) => UIGuideConst.UI_GUIDE_DIFFICULT_COPY,
        _ => null,
    };

    public uint PriceOfDouble => Price(PriceConst.MATERIALSCOPY_DOUBLE_COST, Numbers(Node.list).ToList().IndexOf(Id));

    public static Point? Of(uint map) =>
        FindRow<SysMapVo>(map) is { } row && FindRow<SysDungeonTreeVo>(map) is { parentId: not 0 and var node } ? new(row, Row<SysDungeonTreeVo>(node)) : null;

    /// <summary>The last price of a row holds for all further places.</summary>
    public static uint Price(uint row, int place)
    {
        var prices = Row<SysPriceVo>(row).diam;
        return prices[Math.Clamp(place, 0, prices.Length - 1)];
    }
}
