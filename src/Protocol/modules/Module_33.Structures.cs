/*
 * Holds the records that the draw messages list: chests, gifts, ranks and exchange goods.
 * PSoulChest.id goes out again through write_33_4, and the id and goodsId of PBetExchangeItem
 * through write_33_8.
 */
namespace PCustomDataType;

// Module 33: what its messages carry

public partial class PBetExchangeItem : BaseProto { public ushort id; public uint goodsId; public ushort num; public uint price; }
public partial class PDrawRank : BaseProto { public byte pos; public string name; public uint diam; }

public partial class PSoulChest : BaseProto
{
    public uint id;
    public byte type;
    public uint startTime, endTime;
    public byte modelType;
    public uint modelRatio;
    public List<uint> showAngle;
    public string modelHight;
    public uint weekHot;
    public List<uint> todayHot;
    public byte moneyType;
    public uint singlePrice, seqPrice;
}

public partial class PGift : BaseProto { public byte type; public uint id, num, trumpId; public byte star, bind, elemType; }
