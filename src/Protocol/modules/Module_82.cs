/*
 * Declares the PK room messages and their writers. Between 82_3 and 82_9 some class names occur
 * under two neighbouring numbers, so check the full name, number included, before using a type.
 * Messages without fields, such as PvpPkPlayerFullMsg_82_10, tell their news just by arriving.
 */
namespace Proto;

// Module 82: PK rooms

public partial class PvpPkRoomListMsg_82_1 : BaseProto { public List<PPkRoom> list; }
public partial class PvpPkRoomInfoMsg_82_2 : BaseProto { public uint id; public List<PPkPlayer> players; }
public partial class PvpPkCreateMsg_82_3 : BaseProto { public ushort code; }
// 82_3 is read as PvpPkCreateMsg_82_3.
public partial class PvpPkJoinMsg_82_3 { public ushort code; }
public partial class PvpPkJoinMsg_82_4 : BaseProto { public ushort code; }
// 82_4 is read as PvpPkJoinMsg_82_4.
public partial class PvpPkJoinNotifyMsg_82_4;
public partial class PvpPkJoinNotifyMsg_82_5 : BaseProto;
// 82_5 is read as PvpPkJoinNotifyMsg_82_5.
public partial class PvpPkQuitMsg_82_5 { public ushort code; }
public partial class PvpPkQuitMsg_82_6 : BaseProto { public ushort code; }
// 82_6 is read as PvpPkQuitMsg_82_6.
public partial class PvpPkKickMsg_82_6 { public ushort code; }
public partial class PvpPkKickMsg_82_7 : BaseProto { public ushort code; }
// 82_7 is read as PvpPkKickMsg_82_7.
public partial class PvpPkKickNotifyMsg_82_7;
public partial class PvpPkKickNotifyMsg_82_8 : BaseProto;
// 82_8 is read as PvpPkKickNotifyMsg_82_8.
public partial class PvpPkStartMsg_82_8 { public ushort code; }
public partial class PvpPkStartMsg_82_9 : BaseProto { public ushort code; }
public partial class PvpPkPlayerFullMsg_82_10 : BaseProto;
public partial class PvpPkStartFightMsg_82_11 : BaseProto { public byte time; }
public partial class PvpPkFightResultMsg_82_12 : BaseProto { public byte result; }

public partial class PvpPkInviteMsg_82_20 : BaseProto
{
    public byte chatType;
    /// <summary>
    /// Has the same ulong type as PPkPlayer.id, while roomId below is a uint like PPkRoom.id.
    /// </summary>
    public ulong roleId;
    public string name;
    public ulong fightPoint;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// Fits the argument of write_82_4 without a cast, so an invitation holds what a join call
    /// needs.
    /// </summary>
    public uint roomId;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public static partial class Module_82
{
    public static partial ProtoStream write_82_1();
    /// <summary>
    /// Takes no room id, although message 82_2 carries one along with the players.
    /// </summary>
    public static partial ProtoStream write_82_2();
    public static partial ProtoStream write_82_3();
    /// <summary>
    /// Expects a room id; since uint widens to ulong implicitly, a room id passed to write_82_7 by
    /// mistake would compile.
    /// </summary>
    public static partial ProtoStream write_82_4(uint id);
    public static partial ProtoStream write_82_6();
    /// <summary>
    /// Expects a ulong like PPkPlayer.id, and message 82_7 does not repeat it.
    /// </summary>
    public static partial ProtoStream write_82_7(ulong id);
    public static partial ProtoStream write_82_9();
    public static partial ProtoStream write_82_20();
}
