/*
 * Declares the flower messages and writers. Counts, charm and effects have messages without
 * writers, while presenting, reading, catching and the histories have both. 52_5 has two classes,
 * and the one with the BaseProto base is read; the same PFlowerRecv list is also available through
 * 52_7.
 */
namespace Proto;

// Module 52: flowers

public partial class FlowerRecvCountMsg_52_1 : BaseProto { public uint count; }
public partial class FlowerCharmMsg_52_2 : BaseProto { public uint charm; }
public partial class FlowerPresentMsg_52_3 : BaseProto { public ushort code; }

public partial class FlowerRoleFlowerInfoMsg_52_4 : BaseProto
{
    public ushort code;
    public ulong roleId;
    public byte job, sex;
    public ushort lvl;
    /// <summary>
    /// The role's details are separate fields here, where FlowerReadMsg_52_6 nests them in a
    /// PFlowerRole.
    /// </summary>
    public string name;
    public uint flower, charm;
}

public partial class FlowerRecvMsgNumMsg_52_5 : BaseProto { public ushort num, eggNum; }
// 52_5 is read as FlowerRecvMsgNumMsg_52_5.
public partial class FlowerReceiveMsg_52_5 { public List<PFlowerRecv> list; }

public partial class FlowerReadMsg_52_6 : BaseProto
{
    public ushort code;
    public uint presentTime;
    public byte type;
    public ushort times;
    public PFlowerRole sender;
}

public partial class FlowerSelfHistoryMsg_52_7 : BaseProto { public List<PFlowerRecv> list; }
public partial class FlowerGlobalHistoryMsg_52_8 : BaseProto { public List<PFlowerGlobal> list; }

public partial class FlowerEffectMsg_52_9 : BaseProto
{
    public uint effectId;
    public byte type;
    public uint num;
    public ulong sendId;
    public string sendName;
    public ulong recvId;
    public string recvName, words;
    public byte bigFlower;
    /// <summary>
    /// write_52_10 takes an effectId and a goodsId, the former matching this message's effectId in
    /// type.
    /// </summary>
    public List<PGoodsSimple> awardGoods;
}

public partial class FlowerCatchFlowerMsg_52_10 : BaseProto { public ushort code; public uint goodsId; }
public partial class FlowerFlowerLogMsg_52_11 : BaseProto { public byte type, page, totalPage; public List<PFlowerLog> list; }
public partial class FlowerRecvLogUnreadMsg_52_13 : BaseProto { public byte state; }
public partial class FlowerRecvEggMsg_52_14 : BaseProto { public uint num; }

public static partial class Module_52
{
    public static partial ProtoStream write_52_3(ulong roleId, bool useGoods, byte type, uint num, string words);
    public static partial ProtoStream write_52_4(ulong roleId);
    public static partial ProtoStream write_52_6(byte type);
    public static partial ProtoStream write_52_7();
    public static partial ProtoStream write_52_8();
    /// <summary>
    /// FlowerCatchFlowerMsg_52_10 holds goodsId but not effectId, so a caller handling several
    /// effects must remember which one it used.
    /// </summary>
    public static partial ProtoStream write_52_10(uint effectId, uint goodsId);
    /// <summary>
    /// page is a byte, as are page and totalPage in 52_11, so numbers stop at 255.
    /// </summary>
    public static partial ProtoStream write_52_11(byte type, byte page);
}
