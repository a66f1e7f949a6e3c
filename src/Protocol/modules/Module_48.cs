/*
 * Declares the growth task messages: 48_1 and 48_2 both list PGrowTask records, and write_48_3
 * takes the id that 48_3 carries.
 */
namespace Proto;

// Module 48: growth tasks

public partial class GrowTaskInfoMsg_48_1 : BaseProto { public List<PGrowTask> taskList; }
public partial class GrowTaskUpdateMsg_48_2 : BaseProto { public List<PGrowTask> updateList; }
public partial class GrowTaskGetRewardMsg_48_3 : BaseProto { public ushort code; public uint id; }

public static partial class Module_48
{
    public static partial ProtoStream write_48_1();
    public static partial ProtoStream write_48_3(uint id);
}
