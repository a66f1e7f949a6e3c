/*
 * Declares the lucky wand messages and one writer for each number from 25_0 to 25_4. Only the
 * draw, write_25_4, takes an argument.
 */
namespace Proto;

// Module 25: lucky wand

public partial class WandOpenMsg_25_0 : BaseProto { public byte free; public ushort diam; public List<PWandType> spriteList; }

public partial class WandInfoMsg_25_1 : BaseProto
{
    /// <summary>
    /// WandOpenMsg_25_0 has free, diam and spriteList too; this message adds the gold total and the
    /// two counts.
    /// </summary>
    public byte free;
    public ushort diam;
    public uint totalGold;
    public byte canBuyTimes, canUseTimes;
    public List<PWandType> spriteList;
}

public partial class WandCommonPrizeMsg_25_2 : BaseProto { public List<PWandInfo> commonList; }
public partial class WandGrandPrizeMsg_25_3 : BaseProto { public List<PWandInfo> grandList; }
public partial class WandDrawMsg_25_4 : BaseProto { public ushort code; public uint subType, count; }

public static partial class Module_25
{
    public static partial ProtoStream write_25_0();
    public static partial ProtoStream write_25_1();
    public static partial ProtoStream write_25_2();
    public static partial ProtoStream write_25_3();
    /// <summary>
    /// index has the name and type of PWandType.index; the outcome comes back in WandDrawMsg_25_4
    /// as code, subType and count.
    /// </summary>
    public static partial ProtoStream write_25_4(byte index);
}
