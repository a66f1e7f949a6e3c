/*
 * Declares the muse messages and their writers, paired by number from 0 to 26 with 22 unused.
 * People are addressed by ulong id, which lists such as messages 1, 5 and 15 supply and the action
 * writers take back. Messages 4, 6 to 9 and 11 hold just a code without that id, so the caller has
 * to remember whom the request was about. MuseKnightInviteTipsMsg_117_10 is the one message
 * without a writer.
 */
namespace Proto;

// Module 117: muse

public partial class MuseStateMsg_117_0 : BaseProto { public byte state; public ulong id; }
public partial class MuseListMsg_117_1 : BaseProto { public List<PMuseInfo> list; }

public partial class MuseInfoMsg_117_2 : BaseProto
{
    /// <summary>
    /// These fields repeat PMuseInfo, except that knightList replaces knightNum; the number of
    /// knights is knightList.Count once the list is assigned.
    /// </summary>
    public ulong id;
    public string name;
    public byte job;
    public string customIcon;
    public byte hotLvl;
    public uint hot, hotSum, hotWeek;
    public List<PMuseFan> knightList;
}

public partial class MuseApplyMsg_117_3 : BaseProto { public ushort code; }
public partial class MuseKnightApplyMsg_117_4 : BaseProto { public ushort code; }
public partial class MuseKnightApplyListMsg_117_5 : BaseProto { public List<PMuseKnightApply> list; }
public partial class MuseKnightApplyHandleMsg_117_6 : BaseProto { public ushort code; }
public partial class MuseKnightDelMsg_117_7 : BaseProto { public ushort code; }
public partial class MuseKnightUpMsg_117_8 : BaseProto { public ushort code; }
public partial class MuseKnightInviteMsg_117_9 : BaseProto { public ushort code; }
public partial class MuseKnightInviteTipsMsg_117_10 : BaseProto { public ulong id; public string name; }
public partial class MuseKnightInviteReplyMsg_117_11 : BaseProto { public ushort code; }
public partial class MuseKnightQuitMsg_117_12 : BaseProto { public ushort code; }
public partial class MuseGiftMsg_117_13 : BaseProto { public ushort code; }
public partial class MuseGiftLogMsg_117_14 : BaseProto { public List<PMuseGiftLog> list; }
public partial class MuseFansMsg_117_15 : BaseProto { public ushort page, pageSum; public List<PMuseFan> list; }
public partial class MusePassRewardMsg_117_16 : BaseProto { public List<PKeyValue> muse, knight; }
public partial class MuseDisbandKnightMsg_117_17 : BaseProto { public ushort code; }
public partial class MuseCreateKnightMsg_117_18 : BaseProto { public ushort code; }
public partial class MuseSearchMsg_117_19 : BaseProto { public List<PMuseInfo> list; }
public partial class MuseLastRankMsg_117_20 : BaseProto { public byte type; public List<PMuseRank> list; }
public partial class MuseRankMsg_117_21 : BaseProto { public byte type, page, pageSum; public List<PMuseRank> list; }
public partial class MuseGiftCountMsg_117_23 : BaseProto { public uint count; public List<ulong> rewardRole; }
public partial class MuseBugGiftCountMsg_117_24 : BaseProto { public ushort code; }
public partial class MuseGiftBackMsg_117_25 : BaseProto { public ushort code; }
public partial class MuseInviteMsg_117_26 : BaseProto { public ushort code; }

public static partial class Module_117
{
    public static partial ProtoStream write_117_0();
    public static partial ProtoStream write_117_1();
    public static partial ProtoStream write_117_2(ulong id);
    public static partial ProtoStream write_117_3();
    public static partial ProtoStream write_117_4(ulong id);
    public static partial ProtoStream write_117_5();
    /// <summary>
    /// id corresponds to PMuseKnightApply.id from message 5, and the type byte says how that
    /// application is handled.
    /// </summary>
    public static partial ProtoStream write_117_6(ulong id, byte type);
    public static partial ProtoStream write_117_7(ulong id);
    public static partial ProtoStream write_117_8(ulong id);
    public static partial ProtoStream write_117_9(ulong id);
    /// <summary>
    /// Takes just the id, of the same type as in MuseKnightInviteTipsMsg_117_10; unlike write_117_6
    /// there is no second argument to express a choice.
    /// </summary>
    public static partial ProtoStream write_117_11(ulong id);
    public static partial ProtoStream write_117_12();
    /// <summary>
    /// The list lets several key and value entries go to one id in a single call.
    /// </summary>
    public static partial ProtoStream write_117_13(ulong id, List<PKeyValue> list);
    public static partial ProtoStream write_117_14(ulong id);
    /// <summary>
    /// page is a ushort here but a byte in write_117_21. Page 300 can therefore be asked for here,
    /// while an unchecked cast to byte for the other call would give 44.
    /// </summary>
    public static partial ProtoStream write_117_15(ulong id, ushort page);
    public static partial ProtoStream write_117_16();
    public static partial ProtoStream write_117_17();
    public static partial ProtoStream write_117_18();
    /// <summary>
    /// Message 19 uses PMuseInfo entries, as message 1 does, so both lists can be read by the same
    /// code.
    /// </summary>
    public static partial ProtoStream write_117_19(string name);
    /// <summary>
    /// type comes back in MuseLastRankMsg_117_20, which lets a reader file the list under the right
    /// ranking when more than one was requested.
    /// </summary>
    public static partial ProtoStream write_117_20(byte type);
    /// <summary>
    /// Message 21 repeats type and page and adds pageSum, so a reader can place the page and tell
    /// whether more remain.
    /// </summary>
    public static partial ProtoStream write_117_21(byte type, byte page);
    public static partial ProtoStream write_117_23();
    public static partial ProtoStream write_117_24();
    public static partial ProtoStream write_117_25();
    public static partial ProtoStream write_117_26();
}
