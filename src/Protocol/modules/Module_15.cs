/*
 * Pairs the mall's buy, list, give and discount requests with their results. Numbers 4 and 5 have
 * no writer, so nothing here asks for a gift notice or a pushed offer. page goes with the goods id
 * in 15_1, 15_3 and 15_5, so keep the two together.
 */
namespace Proto;

// Module 15: mall

public partial class MallBuyGoodsMsg_15_1 : BaseProto { public ushort code; public byte page; public uint id, num; }

public partial class MallLimitInfoMsg_15_2 : BaseProto
{
    public byte page;
    public List<PSubTypeInfo> list;
    /// <summary>
    /// Each entry has a subType byte that matches the one in PSubTypeInfo, where its name is found.
    /// </summary>
    public List<PLimitGoods> limit;
}

public partial class MallGiveGoodsMsg_15_3 : BaseProto
{
    public ushort code;
    public ulong roleId;
    public byte page;
    public uint id, num, giveMax, restServerNum;
}

public partial class MallNoticeGiveMsg_15_4 : BaseProto { public ulong friendId; public string friendName; }
public partial class MallPushGoodsMsg_15_5 : BaseProto { public uint id; public byte page; public uint countdown; }
public partial class MallDiscountGoodsMsg_15_10 : BaseProto { public List<uint> list; }
public partial class MallDiscountGoodsBuyMsg_15_11 : BaseProto { public ushort code; public uint goodsId; }

public static partial class Module_15
{
    public static partial ProtoStream write_15_1(byte page, uint id, uint num);
    public static partial ProtoStream write_15_2(byte page);
    /// <summary>
    /// After roleId come the same three arguments as in write_15_1, in the same order.
    /// </summary>
    public static partial ProtoStream write_15_3(ulong roleId, byte page, uint id, uint num);
    public static partial ProtoStream write_15_10();
    public static partial ProtoStream write_15_11(uint goodsId);
}
