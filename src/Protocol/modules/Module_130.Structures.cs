/*
 * Holds the imprint records: PImprintList groups PImprint entries under one fsLvl, and
 * PImprintFind describes one draw activity with its rewards.
 */
namespace PCustomDataType;

// Module 130: what its messages carry

public partial class PImprint : BaseProto { public byte pos; public uint goodsId; public ushort lvl; }
public partial class PImprintList : BaseProto { public byte fsLvl; public List<PImprint> list; }

public partial class PImprintFind : BaseProto
{
    public uint id, costGoods, costSingle, costTen, itemId, itemMin, itemMax, nextFreeTime, startTime, endTime;
    public List<PGoodsSimple> reward;
}
