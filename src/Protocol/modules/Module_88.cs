/*
 * Declares the module 88 messages for state, task, score and rewards, with writers matched by
 * number. Messages 88_5 and 88_7 have no writer of their number.
 */
namespace Proto;

// Module 88: red tower

public partial class CastleStateMsg_88_1 : BaseProto { public byte state; public uint time; }
public partial class CastleRoleNumMsg_88_2 : BaseProto { public byte num; }
public partial class CastleTaskMsg_88_3 : BaseProto { public byte phase; public uint monId; public ushort cur, num; }
public partial class CastleScoreMsg_88_4 : BaseProto { public uint score; }
public partial class CastleRewardMsg_88_5 : BaseProto { public List<PGoodsSimple> reward; }
public partial class CastleGetRewardMsg_88_6 : BaseProto { public ushort code; }

public partial class CastleFirstFinishHookMsg_88_7 : BaseProto
{
    public ulong roleId;
    public string name;
    public byte hook;
    public uint score;
}

public static partial class Module_88
{
    public static partial ProtoStream write_88_1();
    public static partial ProtoStream write_88_2();
    public static partial ProtoStream write_88_3();
    public static partial ProtoStream write_88_4();
    /// <summary>
    /// Message 88_6 holds just a code, so the caller must remember which type it asked for; reward
    /// goods are listed in message 88_5.
    /// </summary>
    public static partial ProtoStream write_88_6(byte type);
}
