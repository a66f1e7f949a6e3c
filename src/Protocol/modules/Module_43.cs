/*
 * Declares the state level messages and writers, whose numbers do not pair one to one: 43_2 is
 * only a message and 43_4 only a writer.
 */
namespace Proto;

// Module 43: state level

public partial class LevelInfoMsg_43_1 : BaseProto { public ushort id; public List<PLevelType> typeInfo; }
public partial class LevelInfoUpdateMsg_43_2 : BaseProto { public PLevelType typeInfo; }
public partial class LevelGetRewardMsg_43_3 : BaseProto { public ushort code; public byte type, state; }

public static partial class Module_43
{
    public static partial ProtoStream write_43_1();
    public static partial ProtoStream write_43_3(byte type);
    public static partial ProtoStream write_43_4(uint mapid);
}
