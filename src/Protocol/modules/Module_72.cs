/*
 * Carries the wardrobe's listing, wearing, renewing, strengthening, enchanting and pouring. Each
 * number from 1 to 8 has both a message and a write method. Replies return the changed fields of
 * one item by id, so a handler updates its stored PWardrobe instead of reloading it.
 */
namespace Proto;

// Module 72: wardrobe

public partial class WardrobeInfoMsg_72_1 : BaseProto { public byte type; public List<PWardrobe> list; }
public partial class WardrobePutonMsg_72_2 : BaseProto { public ushort code; public uint id, takeoffId; }
public partial class WardrobeTakeoffMsg_72_3 : BaseProto { public ushort code; public uint id; }
public partial class WardrobeRenewMsg_72_4 : BaseProto { public ushort code; public uint id, expire; }

public partial class WardrobeStrenMsg_72_5 : BaseProto
{
    public ushort code;
    public uint id;
    public byte times, strenLvl;
    public uint strenExp, expire;
    public byte isDouble;
}

public partial class WardrobeEnchantMsg_72_6 : BaseProto
{
    public ushort code;
    public uint id;
    /// <summary>
    /// A slot with isPerc holds hundredths of a percent, so val 1500 is 15%. Its pour bonus scales
    /// that value: pour 2000 adds 20% of it, which makes 18%.
    /// </summary>
    public List<PWardrobeEnchant> enchantAttr;
}

public partial class WardrobePourMsg_72_7 : BaseProto { public ushort code; public uint id; public List<ushort> pourList; }
public partial class WardrobePourCostMsg_72_8 : BaseProto { public List<PWardrobePourCost> list; }

public static partial class Module_72
{
    public static partial ProtoStream write_72_1(byte type);
    public static partial ProtoStream write_72_2(uint id);
    public static partial ProtoStream write_72_3(uint id);
    public static partial ProtoStream write_72_4(uint id);
    public static partial ProtoStream write_72_5(uint id, byte times, bool isAutoBuy);
    /// <summary>
    /// lockPos is a list of positions and goodsCost a list of pairs, so either can hold several
    /// entries.
    /// </summary>
    public static partial ProtoStream write_72_6(uint id, List<byte> lockPos, List<PKeyValue> goodsCost);
    public static partial ProtoStream write_72_7(uint id, byte type);
    public static partial ProtoStream write_72_8();
}
