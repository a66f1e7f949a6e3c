/*
 * Declares the resource domain messages and the writers that act on one resource, on workers or on
 * level rewards. Numbers 90_1, 90_2 and 90_8 have messages but no writer.
 */
namespace Proto;

// Module 90: resource domain

public partial class ResourceDomainInfoMsg_90_1 : BaseProto { public bool isUpdate; public List<PResource> list; }
public partial class ResourceDomainWorkerInfoMsg_90_2 : BaseProto { public byte workN, totalN; }
public partial class ResourceDomainHireWorkerMsg_90_3 : BaseProto { public ushort code; }
public partial class ResourceDomainRefreshStarMsg_90_4 : BaseProto { public ushort code; public byte resId; }
public partial class ResourceDomainExploitMsg_90_5 : BaseProto { public ushort code; public byte resId, type; }
public partial class ResourceDomainQuickFinishMsg_90_6 : BaseProto { public ushort code; public byte resId; }

public partial class ResourceDomainGetRewardMsg_90_7 : BaseProto
{
    public ushort code;
    public byte resId;
    public List<PGoodsSimple> goodsReward;
    /// <summary>
    /// A plain number beside goodsReward, so code that goes through the goods list alone will miss
    /// it.
    /// </summary>
    public uint buildExp;
}

public partial class ResourceDomainLvlRewardInfoMsg_90_8 : BaseProto { public List<ushort> list; }
public partial class ResourceDomainGetLvlRewardMsg_90_9 : BaseProto { public ushort code, lvl; }

public static partial class Module_90
{
    public static partial ProtoStream write_90_3();
    public static partial ProtoStream write_90_4(byte resId);
    /// <summary>
    /// Both arguments are bytes in the order resId, type, so swapped values would still compile.
    /// </summary>
    public static partial ProtoStream write_90_5(byte resId, byte type);
    public static partial ProtoStream write_90_6(byte resId);
    public static partial ProtoStream write_90_7(byte resId);
    /// <summary>
    /// Takes a ushort level, the element type of the list in 90_8, and message 90_9 repeats it
    /// beside the code.
    /// </summary>
    public static partial ProtoStream write_90_9(ushort lvl);
}
