/*
 * Declares the daily goal messages and writers. 44_1 and 44_2 have the same shape, a list of
 * PDailyGoal, so only the message type tells them apart.
 */
namespace Proto;

// Module 44: daily goals

public partial class DailyGoalInfoMsg_44_1 : BaseProto { public List<PDailyGoal> goalInfo; }
public partial class DailyGoalUpdateMsg_44_2 : BaseProto { public List<PDailyGoal> goalInfo; }
public partial class DailyGoalGetRewardMsg_44_3 : BaseProto { public ushort code; public byte id; }
public partial class DailyGoalFindBackInfoMsg_44_4 : BaseProto { public uint exp, coin, diam; }
public partial class DailyGoalDoFindBackMsg_44_5 : BaseProto { public ushort code; public byte type; public uint cost, exp; }

public static partial class Module_44
{
    public static partial ProtoStream write_44_1();
    /// <summary>
    /// id has the type of PDailyGoal.id and comes back in 44_3 with a code.
    /// </summary>
    public static partial ProtoStream write_44_3(byte id);
    public static partial ProtoStream write_44_4();
    public static partial ProtoStream write_44_5(byte type);
}
