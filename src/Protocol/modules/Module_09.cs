/*
 * Declares the nation messages and their request writers, paired by number from 9_1 to 9_4, with
 * PNationGwy entries nested inside the 9_2 answer.
 */
namespace Proto;

// Module 9: nation

public partial class NationSelectMsg_9_1 : BaseProto { public ushort code; public byte type, id; }

public partial class NationInfoMsg_9_2 : BaseProto
{
    public List<uint> power;
    public List<PNationGwy> gwy;
    public List<PBuff> buff;
}

public partial class NationDonateMsg_9_3 : BaseProto { public ushort code; public uint gold, diam; }
public partial class NationDonateInfoMsg_9_4 : BaseProto { public ushort code; public uint gold, diam; }

public static partial class Module_9
{
    public static partial ProtoStream write_9_1(byte type, byte id);
    public static partial ProtoStream write_9_2();
    /// <summary>
    /// The 9_3 answer returns gold and diam but not type or number, so the caller must remember
    /// what it donated.
    /// </summary>
    public static partial ProtoStream write_9_3(byte type, uint number, List<PGoodsSimple> goods);
    public static partial ProtoStream write_9_4();
}
