/*
 * Declares the red-packet relay messages and writers for rooms, player state and packets. A
 * round's data is spread over several messages: 91_7 and 91_9 carry its number and silver, 91_10
 * the sender's words, 91_11 the amount grabbed and 91_13 the result. Messages such as 91_13 and
 * 91_14 have no writer of their number.
 */
namespace Proto;

// Module 91: red-packet relay

public partial class ChainExchangeMsg_91_1 : BaseProto { public ushort code; public byte type; public uint gotNum; }
public partial class ChainSilverInfoMsg_91_2 : BaseProto { public uint num; }
// 91_2 is read as ChainSilverInfoMsg_91_2.
public partial class ChainInfoInfoMsg_91_2 { public uint num; }
// 91_2 is read as ChainSilverInfoMsg_91_2.
public partial class ChainIngotInfoMsg_91_2 { public uint num; }
// 91_2 is read as ChainSilverInfoMsg_91_2.
public partial class ChainSilverCoinInfoMsg_91_2 { public uint num; }
public partial class ChainRoomListMsg_91_3 : BaseProto { public List<PChainRoom> list; }
public partial class ChainJoinRoomMsg_91_4 : BaseProto { public ushort code, roomId; public List<PChainPlayer> list; }

public partial class ChainInviteMsg_91_5 : BaseProto
{
    public ushort code;
    public ulong roleId;
    public string name;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// A ushort like the argument of write_91_4, while PChainRoom.id is a uint.
    /// </summary>
    public ushort roomId;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class ChainUpdateStateMsg_91_6 : BaseProto { public ushort code; public ulong roleId; public byte state; }
public partial class ChainNotifyToSendPacketMsg_91_7 : BaseProto { public ushort round; public byte num; public uint silver; }
public partial class ChainSendRedPacketMsg_91_8 : BaseProto { public ushort code; }

public partial class ChainWaitPacketMsg_91_9 : BaseProto
{
    public ushort round;
    public ulong roleId;
    public string name;
    public uint silver;
}

public partial class ChainPacketInfoMsg_91_10 : BaseProto { public ulong roleId; public byte job; public string name, words; }
public partial class ChainGrabPacketMsg_91_11 : BaseProto { public ushort code; public uint silver; }
public partial class ChainQuitMsg_91_12 : BaseProto { public ushort code; public ulong rid; public string name; }
// 91_12 is read as ChainQuitMsg_91_12.
public partial class ChainPacketMsg_91_12 { public ushort code; public uint silver; }

public partial class ChainRoundResultMsg_91_13 : BaseProto
{
    public ushort round;
    public ulong sendId;
    public string sendName;
    public byte num;
    public uint totalAmount;
    /// <summary>
    /// Has no name beside it, unlike sendId; the name has to be looked up by PChainPlayer.id in
    /// list, and that search may find nothing.
    /// </summary>
    public ulong bestId;
    public List<PChainPlayer> list;
}

public partial class ChainStaticMsg_91_14 : BaseProto
{
    public ushort round, bestLuck, sendTimes;
    /// <summary>
    /// Both are uint, so a net result needs a wider signed type first: unchecked, 100 - 250 gives
    /// 4294967146.
    /// </summary>
    public uint gotSilver, lostSilver;
}

public partial class ChainKickMsg_91_15 : BaseProto { public ushort code; public ulong rid; }
public partial class ChainStartMsg_91_16 : BaseProto { public ushort code; }
public partial class ChainSilverLackMsg_91_17 : BaseProto { public uint silver; }
public partial class ChainDailyRestCanExchangeMsg_91_18 : BaseProto { public uint rest; }

public static partial class Module_91
{
    /// <summary>
    /// Message 91_1 repeats type but not useNum; its gotNum is a separate amount.
    /// </summary>
    public static partial ProtoStream write_91_1(byte type, uint useNum);
    public static partial ProtoStream write_91_3();
    /// <summary>
    /// Passing PChainRoom.id needs a cast from uint, and an unchecked one would turn 70000 into
    /// 4464.
    /// </summary>
    public static partial ProtoStream write_91_4(byte joinType, ushort roomId);
    public static partial ProtoStream write_91_5(ushort roomId);
    public static partial ProtoStream write_91_6(byte opt);
    public static partial ProtoStream write_91_8(string words);
    /// <summary>
    /// Takes no packet or sender id, so the caller cannot choose a packet here.
    /// </summary>
    public static partial ProtoStream write_91_11();
    public static partial ProtoStream write_91_12();
    /// <summary>
    /// Takes the ulong type of PChainPlayer.id, and message 91_15 repeats it beside the code.
    /// </summary>
    public static partial ProtoStream write_91_15(ulong rid);
    public static partial ProtoStream write_91_16();
}
