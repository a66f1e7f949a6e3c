/*
 * Declares camp messages and writers under matching numbers, grouped as 1 to 9, 20 to 23 and 30 to
 * 33. The first group covers membership, ranks and scores, the second shop and kitchen, the third
 * tickets and breakfast. Several actions have a message with just a code, so updated values have
 * to come from an info message such as 1, 21 or 31. CampKitchenDoubleMsg_115_23 has no writer.
 */
namespace Proto;

// Module 115: camp

public partial class CampInfoMsg_115_1 : BaseProto
{
    public uint credit;
    public ushort rank;
    public byte jobId, standbyJobId;
    public uint giftId, giftExpCur, giftExpSum, score;
    public string note;
    public List<PCampRole> leader;
}

public partial class CampSelectMsg_115_2 : BaseProto { public ushort code; }
public partial class CampUpdateMsg_115_3 : BaseProto { public ulong roleId; public byte camp; }
public partial class CampRankMsg_115_4 : BaseProto { public List<PCampRole> list; }
public partial class CampModifyNoteMsg_115_5 : BaseProto { public ushort code; }
public partial class CampScoreInfoMsg_115_6 : BaseProto { public List<PKeyValue> list; }
public partial class CampChangeMsg_115_7 : BaseProto { public ushort code; }
public partial class CampCreditRankMsg_115_8 : BaseProto { public List<PCampCreditRank> list; }
public partial class CampLastResultMsg_115_9 : BaseProto { public byte winCamp; public List<PCampRole> list; }
public partial class CampShopBuyMsg_115_20 : BaseProto { public ushort code; }
public partial class CampKitchenInfoMsg_115_21 : BaseProto { public List<PKeyValue> reward, list; public uint time; }
public partial class CampKitchenCollectMsg_115_22 : BaseProto { public byte flag; public ushort num, credit; }
public partial class CampKitchenDoubleMsg_115_23 : BaseProto { public ushort time; }
public partial class CampTicketMsg_115_30 : BaseProto { public uint num; }

public partial class CampBreakfastInfoMsg_115_31 : BaseProto
{
    /// <summary>
    /// The order fields and the sign fields form two parallel sets, each with id, amount, num, max
    /// and state. C# subtracts ushorts as int, so an orderNum of 40 minus an orderMax of 100 gives
    /// -60 rather than wrapping round.
    /// </summary>
    public uint orderId, orderAmount;
    public ushort orderNum, orderMax;
    public byte orderState;
    public uint signId, signAmount;
    public ushort signNum, signMax;
    public byte signState;
    /// <summary>
    /// Each entry names its camp and has its own orderNum and signNum, apart from the fields of the
    /// same name above.
    /// </summary>
    public List<PCampBreakfast> signInfo;
}

public partial class CampOrderBreakfastMsg_115_32 : BaseProto { public ushort code; }
public partial class CampSignBreakfastMsg_115_33 : BaseProto { public ushort code; }

public static partial class Module_115
{
    public static partial ProtoStream write_115_1();
    /// <summary>
    /// Takes the camp to select, whereas write_115_7 takes no argument, so a change of camp cannot
    /// name its target.
    /// </summary>
    public static partial ProtoStream write_115_2(byte camp);
    public static partial ProtoStream write_115_3();
    public static partial ProtoStream write_115_4();
    public static partial ProtoStream write_115_5(string note);
    public static partial ProtoStream write_115_6();
    public static partial ProtoStream write_115_7();
    public static partial ProtoStream write_115_8();
    public static partial ProtoStream write_115_9();
    public static partial ProtoStream write_115_20(ushort id);
    public static partial ProtoStream write_115_21();
    public static partial ProtoStream write_115_22(byte type);
    public static partial ProtoStream write_115_30();
    public static partial ProtoStream write_115_31();
    /// <summary>
    /// money and price are both uint, so swapping them still compiles; keep this order. Message 32
    /// returns just a code.
    /// </summary>
    public static partial ProtoStream write_115_32(uint money, uint price);
    public static partial ProtoStream write_115_33();
}
