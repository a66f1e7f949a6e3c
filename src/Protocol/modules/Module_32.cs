/*
 * Covers VIP state, rewards and enjoyment: write_32_2 sends a vip level, which returns beside
 * code, while the other two requests take no arguments.
 */
namespace Proto;

// Module 32: VIP

public partial class VipInfoMsg_32_1 : BaseProto { public byte vip; public uint exp; public List<byte> lvl; }
public partial class VipGetRewardMsg_32_2 : BaseProto { public ushort code; public byte vip; }
public partial class VipGetEnjoyMsg_32_3 : BaseProto { public ushort code; public uint remianTime; }

public static partial class Module_32
{
    public static partial ProtoStream write_32_1();
    public static partial ProtoStream write_32_2(byte vip);
    public static partial ProtoStream write_32_3();
}
