/*
 * Runs gathering in numbered steps, start, end and quit, where the end message repeats the type
 * and id of the start message and adds elemId and two goods lists.
 */
namespace Proto;

// Module 62: gathering

public partial class CollectStartMsg_62_1 : BaseProto { public ushort code; public byte type; public uint id; }

public partial class CollectEndMsg_62_2 : BaseProto
{
    public ushort code;
    public byte type;
    public uint id, elemId;
    public List<PGoodsSimple> goods, other;
}

public partial class CollectQuitMsg_62_3 : BaseProto;

public static partial class Module_62
{
    public static partial ProtoStream write_62_1(byte type, uint id);
    /// <summary>
    /// Takes no arguments, so type and id are given only in write_62_1, which has to come first.
    /// </summary>
    public static partial ProtoStream write_62_2();
    public static partial ProtoStream write_62_3();
}
