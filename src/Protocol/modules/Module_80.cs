/*
 * Declares the module 80 messages and a smaller set of writers, matched by number where both
 * exist. Messages such as 80_10 and 80_11 have no writer of their number.
 */
namespace Proto;

// Module 80: resource rob and sky drop

public partial class ResourceRobInfoMsg_80_1 : BaseProto { public List<PResourceRob> list; }

public partial class ResourceRobDrawMsg_80_2 : BaseProto
{
    public ushort code;
    /// <summary>
    /// The count is a field of the message but not an argument of write_80_2, so the caller learns
    /// it from here.
    /// </summary>
    public byte id, count;
    public List<PGoodsSimple> reward;
}

public partial class ResourceRobItemStateMsg_80_4 : BaseProto { public List<PResourceRobItemState> state; }
public partial class ResourceRobMapInfoMsg_80_5 : BaseProto { public byte id; public uint mapid; }
public partial class ResourceRobCrystalCountMsg_80_6 : BaseProto { public byte count; public List<PKeyValue> reward; }
public partial class ResourceRobCrystalDoubleMsg_80_7 : BaseProto { public byte state; }
public partial class ResourceRobStartMsg_80_10 : BaseProto { public byte id, type; public ushort remainTime; }
public partial class ResourceRobStopMsg_80_11 : BaseProto { public byte id, type; }
public partial class ResourceRobTreasureActivityMsg_80_12 : BaseProto { public ushort state; }
public partial class ResourceRobTreasureActivityCountMsg_80_13 : BaseProto { public byte count; }

public static partial class Module_80
{
    public static partial ProtoStream write_80_1();
    /// <summary>
    /// The type argument is not a field of message 80_2, so a caller that needs it later must keep
    /// it.
    /// </summary>
    public static partial ProtoStream write_80_2(byte id, byte type);
    /// <summary>
    /// No message class beside it is numbered 80_3, so matching by number does not work here.
    /// </summary>
    public static partial ProtoStream write_80_3();
    public static partial ProtoStream write_80_5(byte id);
    public static partial ProtoStream write_80_13();
}
