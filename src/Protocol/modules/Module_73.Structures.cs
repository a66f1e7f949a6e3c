/*
 * Supplies one role's silk road state: PSilkRoads holds the boxes, and each box holds its own
 * reward.
 */
namespace PCustomDataType;

// Module 73: what its messages carry

public partial class PSilkRoads : BaseProto
{
    public ulong roleId;
    public byte status;
    public uint time;
    public List<PSilkRoadsBox> boxes;
    public List<PGoodsSimple> startReward;
}

public partial class PSilkRoadsBox : BaseProto
{
    public byte pos;
    /// <summary>
    /// All are unsigned, so num minus a larger nowNum wraps instead of going negative.
    /// </summary>
    public uint goodsId, num, nowNum;
    public byte isHelp;
    public PGoodsSimple reward;
}
