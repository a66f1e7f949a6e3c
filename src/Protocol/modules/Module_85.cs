/*
 * Declares the convoy messages and the writers for refreshing, starting, quitting, committing and
 * asking for help. ConvoyInfoMsg_85_1 holds the widest set of state, and later messages repeat
 * parts of it, so a handler should update just the fields its message has. State messages such as
 * 85_1 and 85_10 have no writer of their number.
 */
namespace Proto;

// Module 85: fairy escort

public partial class ConvoyInfoMsg_85_1 : BaseProto
{
    public byte state;
    public uint restTime;
    /// <summary>
    /// Repeated piecemeal later: 85_3 has freeTimes and fairy, while 85_4 has fairy and
    /// restConvoyTimes.
    /// </summary>
    public byte freeTimes, restConvoyTimes, restRobTimes, fairy;
}

public partial class ConvoyDoubleStateMsg_85_2 : BaseProto { public ushort state; }
public partial class ConvoyRefreshFairyMsg_85_3 : BaseProto { public ushort code; public byte freeTimes, fairy; }
// 85_3 is read as ConvoyRefreshFairyMsg_85_3.
public partial class ConvoyRefreshColorMsg_85_3 { public ushort code; public byte freeTimes, color; }
public partial class ConvoyStartMsg_85_4 : BaseProto { public ushort code; public byte fairy, restConvoyTimes; }
public partial class ConvoyQuitMsg_85_5 : BaseProto { public ushort code; }
public partial class ConvoyCommitMsg_85_6 : BaseProto { public ushort code; }
public partial class ConvoyRobMsg_85_7 { public ushort code; public byte restRobTimes; }
public partial class ConvoyFailMsg_85_8 : BaseProto { public byte reason; }
public partial class ConvoyCallMsg_85_9 : BaseProto { public ushort code; public byte fairy; }

public partial class ConvoyUpdateBeRobbedTimesMsg_85_10 : BaseProto
{
    public ulong id;
    /// <summary>
    /// A field of its own, so it should not be assumed to equal robRoles.Count.
    /// </summary>
    public byte times;
    public List<ulong> robRoles;
}

public partial class ConvoySeekForHelpMsg_85_11 : BaseProto
{
    public ushort code;
    /// <summary>
    /// Has the type that write_85_12 takes, so it can be passed on without a cast.
    /// </summary>
    public ulong roleId;
    public string name;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class ConvoyFlyToMeMsg_85_12 : BaseProto { public ushort code; }
// 85_12 is read as ConvoyFlyToMeMsg_85_12.
public partial class ConvoyFairySyncPathMsg_85_12 { public ulong id; public List<PPath> paths; }
public partial class ConvoyFairyBeKilledMsg_85_13 : BaseProto { public ulong id; public string name; }

public static partial class Module_85
{
    /// <summary>
    /// The flag is not a field of message 85_3, which holds the code, the free count and the fairy.
    /// </summary>
    public static partial ProtoStream write_85_3(bool isAutoBuy);
    public static partial ProtoStream write_85_4(byte fairy);
    public static partial ProtoStream write_85_5();
    public static partial ProtoStream write_85_6();
    public static partial ProtoStream write_85_9();
    public static partial ProtoStream write_85_11();
    public static partial ProtoStream write_85_12(ulong roleId);
}
