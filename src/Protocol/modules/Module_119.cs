/*
 * Declares surprise chest messages and writers, with a byte pos as the key of a chest. Messages 2,
 * 3 and 4 share one shape, a code and a PSurpriseChest list, so one routine can refresh chests
 * after those actions. Message 5 holds just a code.
 */
namespace Proto;

// Module 119: surprise chest

public partial class SurpriseChestInfoMsg_119_1 : BaseProto
{
    public List<PSurpriseChest> box;
    public List<PSurpriseChestLog> log;
}

public partial class SurpriseChestOpenPosMsg_119_2 : BaseProto { public ushort code; public List<PSurpriseChest> box; }
public partial class SurpriseChestRewardMsg_119_3 : BaseProto { public ushort code; public List<PSurpriseChest> box; }
public partial class SurpriseChestUseMsg_119_4 : BaseProto { public ushort code; public List<PSurpriseChest> box; }
public partial class SurpriseChestHelpMsg_119_5 : BaseProto { public ushort code; }

public static partial class Module_119
{
    public static partial ProtoStream write_119_1();
    public static partial ProtoStream write_119_2(byte pos);
    /// <summary>
    /// isForce is a byte, and C# has no implicit conversion from bool, so a caller holding a flag
    /// must convert it.
    /// </summary>
    public static partial ProtoStream write_119_3(byte pos, byte isForce);
    public static partial ProtoStream write_119_4(byte pos, uint goodsId);
    public static partial ProtoStream write_119_5(ulong roleId, byte pos);
}
