/*
 * Models the brave duel exchange: each message class holds the fields of one numbered message, and
 * Module_111 declares the writers that return a ProtoStream for a number. The number is what pairs
 * the two sides, so write_111_10 goes with BraveDuelUseGoodsMsg_111_10. Messages 6, 7, 11 and 12
 * have no writer.
 */
namespace Proto;

// Module 111: brave duel

public partial class BraveDuelStateMsg_111_1 : BaseProto { public ushort time; }

public partial class BraveDuelInfoMsg_111_2 : BaseProto
{
    public byte section;
    public ushort winPos, scorePos;
    public ulong hp;
    public uint mp, win, score, winMax, scoreSum;
    public byte rankId;
    /// <summary>
    /// Has no initialiser, so it is null until something assigns it, which is different from an
    /// empty list.
    /// </summary>
    public List<PKeyValue> goodsList;
}

public partial class BraveDuelRankMsg_111_3 : BaseProto { public List<PBraveDuelRank> list; }
public partial class BraveDuelStartMatchMsg_111_4 : BaseProto { public ushort code; }
public partial class BraveDuelStopMatchMsg_111_5 : BaseProto { public ushort code; }

public partial class BraveDuelMatchResultMsg_111_6 : BaseProto
{
    public byte group;
    public ulong otherId;
    public ushort serverId;
    public byte job;
    public string name;
}

public partial class BraveDuelStartFightMsg_111_7 : BaseProto { public byte time; }

public partial class BraveDuelBattleResultMsg_111_8 : BaseProto
{
    public byte result, win, winScore, killScore;
    public List<PKeyValue> goodsList;
}

public partial class BraveDuelResetMsg_111_9 : BaseProto;
public partial class BraveDuelUseGoodsMsg_111_10 : BaseProto { public ushort code; }
public partial class BraveDuelRobotMsg_111_11 : BaseProto { public List<PRobot> list; }
public partial class BraveDuelTimeoutTipsMsg_111_12 : BaseProto;

public static partial class Module_111
{
    public static partial ProtoStream write_111_1();
    public static partial ProtoStream write_111_2();
    public static partial ProtoStream write_111_3();
    public static partial ProtoStream write_111_4();
    public static partial ProtoStream write_111_5();
    /// <summary>
    /// Takes a different payload from the message of the same number, sharing just result; hp and
    /// mp keep the ulong and uint widths of BraveDuelInfoMsg_111_2, so no cast is needed.
    /// </summary>
    public static partial ProtoStream write_111_8(byte result, ulong hp, uint mp);
    public static partial ProtoStream write_111_9();
    public static partial ProtoStream write_111_10(byte id);
}
