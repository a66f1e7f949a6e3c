/*
 * Declares the treasure hunt messages and a writer for each; only write_27_1 takes an argument,
 * and its message returns two goods ids next to the code.
 */
namespace Proto;

// Module 27: treasure hunt

public partial class TreasInfoMsg_27_0 : BaseProto { public byte remainTimes, refresh1, refresh2, refresh3, take1, take2, take3; }
public partial class TreasTakeMsg_27_1 : BaseProto { public ushort code; public uint goodsId, goodsIdFinal; }
public partial class TreasRefreshMsg_27_2 : BaseProto { public ushort code; }

public static partial class Module_27
{
    public static partial ProtoStream write_27_0();
    public static partial ProtoStream write_27_1(byte takeid);
    public static partial ProtoStream write_27_2();
}
