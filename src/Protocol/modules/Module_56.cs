/*
 * Carries power gem data, with PPower lists arriving in 56_1 and 56_2 and actions going out
 * through the write methods, which return a ProtoStream. Module_56 has no writer for 56_2.
 */
namespace Proto;

// Module 56: power gems

public partial class PowerInfoMsg_56_1 : BaseProto { public byte type; public List<PPower> list; }
public partial class PowerUpdateMsg_56_2 : BaseProto { public List<PPower> list; public bool isSpec; }
public partial class PowerRemoveMsg_56_3 : BaseProto { public ushort code; public byte repos; public List<uint> list; }
public partial class PowerInlayMsg_56_4 : BaseProto { public ushort code; }
public partial class PowerOneKeyInlayMsg_56_5 : BaseProto { public ushort code; }
public partial class PowerEatMsg_56_6 : BaseProto { public ushort code; public byte repos; public uint id; }
public partial class PowerCombineMsg_56_7 : BaseProto { public ushort code; public uint powerId; public ushort num; }

public static partial class Module_56
{
    public static partial ProtoStream write_56_1(byte type);
    public static partial ProtoStream write_56_3(byte repos, List<uint> list);
    /// <summary>
    /// The 56_4 message holds only code, so a caller that needs repos or id when it arrives must
    /// remember them from this call. The same is true of repos in 56_5.
    /// </summary>
    public static partial ProtoStream write_56_4(byte repos, uint id);
    public static partial ProtoStream write_56_5(byte repos);
    /// <summary>
    /// The 56_6 message repeats repos and id but not list, so the pairs passed here do not come
    /// back.
    /// </summary>
    public static partial ProtoStream write_56_6(byte repos, uint id, List<PKeyValue> list);
    public static partial ProtoStream write_56_7(uint powerId, ushort num);
}
