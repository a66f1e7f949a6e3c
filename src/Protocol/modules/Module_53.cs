/*
 * Carries liveness data both ways: the Msg classes hold the fields of incoming messages, and the
 * write methods return a ProtoStream to their caller. The number pair in a name ties the two
 * sides, so write_53_3 goes with LivenessGetRewardMsg_53_3. The 53_2 update has a message class
 * but no writer in Module_53.
 */
namespace Proto;

// Module 53: liveness

public partial class LivenessCoinMsg_53_0 : BaseProto { public uint value; }

public partial class LivenessInfoMsg_53_1 : BaseProto
{
    public ushort value;
    public List<ushort> rewardInfo;
    public List<PLiveness> info;
}

public partial class LivenessInfoUpdateMsg_53_2 : BaseProto { public ushort value; public PLiveness info; }
public partial class LivenessGetRewardMsg_53_3 : BaseProto { public ushort code, id; }
public partial class LivenessGodStoneMsg_53_4 : BaseProto { public ushort id; public uint value; }
public partial class LivenessGodStoneUpgradeMsg_53_5 : BaseProto { public ushort code; }
public partial class LivenessDailyRewardMsg_53_6 : BaseProto { public ushort code; public uint id; }

public static partial class Module_53
{
    public static partial ProtoStream write_53_0();
    public static partial ProtoStream write_53_1();
    /// <summary>
    /// The id is ushort while PLiveness.id is uint, so passing one on takes a cast, and an
    /// unchecked cast keeps only the low 16 bits: 65537 becomes 1.
    /// </summary>
    public static partial ProtoStream write_53_3(ushort id);
    public static partial ProtoStream write_53_4();
    public static partial ProtoStream write_53_5();
    public static partial ProtoStream write_53_6(uint id);
}
