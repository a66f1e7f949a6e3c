/*
 * Sends buff changes and receives buff state. The requests 35_2, 35_4, 35_6 and 35_7 carry data,
 * yet their reply types have no fields; state arrives in BuffUpdateStateMsg_35_5, which has no
 * writer.
 */
namespace Proto;

// Module 35: buffs

public partial class BuffSysBuffMsg_35_1 : BaseProto { public List<PSysBuff> list; }
public partial class BuffAddMsg_35_2 : BaseProto;
public partial class BuffRemoveMsg_35_4 : BaseProto;
public partial class BuffUpdateStateMsg_35_5 : BaseProto { public byte type; public ulong objectId; public uint state; }
public partial class BuffUpdateHpMpMsg_35_6 : BaseProto;
public partial class BuffHpMpDiffMsg_35_7 : BaseProto;

public static partial class Module_35
{
    public static partial ProtoStream write_35_1();
    public static partial ProtoStream write_35_2(
        byte type, ulong objectId, uint buffId, ushort lvl, uint skillId, byte actorType, ulong actorId);
    public static partial ProtoStream write_35_4(byte type, ulong objectId, uint buffId);
    public static partial ProtoStream write_35_6(uint buffId, ulong hp, uint mp);
    /// <summary>
    /// diff is unsigned, so a loss can't go in as a negative number: an unchecked cast of -5 gives
    /// 18446744073709551611.
    /// </summary>
    public static partial ProtoStream write_35_7(byte type, uint petId, byte opt, ulong diff);
}
