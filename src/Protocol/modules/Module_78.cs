/*
 * Declares the four module 78 messages and a writer for each number, matched by the number that
 * ends their names.
 */
namespace Proto;

// Module 78: goods send

public partial class GoodsSendInfoMsg_78_1 : BaseProto { public byte type; public List<PKeyValue> list; }
public partial class GoodsSendGetMsg_78_2 : BaseProto { public ushort code; public byte type, id; }
public partial class GoodsSendMaterialInfoMsg_78_3 : BaseProto { public List<PMaterialBack> info; }
public partial class GoodsSendMaterialGetMsg_78_4 : BaseProto { public ushort code; public byte type; }

public static partial class Module_78
{
    public static partial ProtoStream write_78_1(byte type);
    /// <summary>
    /// Both arguments are also fields of GoodsSendGetMsg_78_2, so its code can be matched to the
    /// entry asked for.
    /// </summary>
    public static partial ProtoStream write_78_2(byte type, byte id);
    public static partial ProtoStream write_78_3();
    public static partial ProtoStream write_78_4(byte type);
}
