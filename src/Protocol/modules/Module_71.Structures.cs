/*
 * Supplies the auction house records. PAuctionHouse is the item row in listings, booth, attention
 * and search messages, so a change to it touches all four. PAuctionHouseType nests its subtypes,
 * while filters form a flat list.
 */
namespace PCustomDataType;

// Module 71: what its messages carry

public partial class PAuctionHouse : BaseProto
{
    public uint id, goodsId, price;
    public byte status;
    /// <summary>
    /// remainTime is a length of time, so a display must count it down from arrival.
    /// </summary>
    public uint remainTime, attentionNum;
    public bool isAttention;
    public byte transLvl, transExp;
    public ushort durability;
    public List<PEquipAppraise> appraiseAttr;
    public byte elemType, prefix;
}

public partial class PAuctionHouseType : BaseProto
{
    public byte type;
    public string name;
    public List<PAuctionHouseSubtype> subtypes;
}

public partial class PAuctionHouseSubtype : BaseProto { public byte subtype; public string name; }
public partial class PAuctionHouseFilter : BaseProto { public byte type, filter; public string name; public byte job; }
public partial class PTradeLog : BaseProto { public string name; public uint price, time; }
