/*
 * Declares the spirit messages and three writers without arguments; 41_1 and 41_2 both carry a
 * spiritId, but only 41_2 adds a code.
 */
namespace Proto;

// Module 41: spirit

public partial class SpiritInfoMsg_41_1 : BaseProto { public ushort spiritId; }
public partial class SpiritUpgradeMsg_41_2 : BaseProto { public ushort code, spiritId; }
public partial class SpiritSpiritPointMsg_41_3 : BaseProto { public uint spiritPoint; }

public static partial class Module_41
{
    public static partial ProtoStream write_41_1();
    public static partial ProtoStream write_41_2();
    public static partial ProtoStream write_41_3();
}
