/*
 * Declares three fame messages and one writer, write_84_2, whose matching message holds a code but
 * no new level.
 */
namespace Proto;

// Module 84: fame

public partial class FamePointMsg_84_1 : BaseProto { public uint point; }
public partial class FameUpgradeMsg_84_2 : BaseProto { public ushort code; }
public partial class FameUpdateLvlMsg_84_3 : BaseProto { public ulong id; public byte lvl; }

public static partial class Module_84
{
    public static partial ProtoStream write_84_2();
}
