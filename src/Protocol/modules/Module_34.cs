/*
 * Fetches the daily reward list and claims one entry by its type and subtype, which the reply
 * doesn't repeat.
 */
namespace Proto;

// Module 34: daily reward

public partial class DailyRewardInfoMsg_34_1 : BaseProto { public List<PDailyRewardInfo> list; }
public partial class DailyRewardGetMsg_34_2 : BaseProto { public ushort code; }

public static partial class Module_34
{
    public static partial ProtoStream write_34_1();
    public static partial ProtoStream write_34_2(ushort type, uint subtype);
}
