namespace PCustomDataType;

// Module 72: what its messages carry

public partial class PWardrobe : BaseProto
{
    public uint id;
    public byte type;
    public bool isEquip;
    public uint expire;
    public byte strenLvl;
    public uint strenExp;
    public List<PWardrobeEnchant> enchantAttr;
    /// <summary>Bonus of each enchant slot in hundredths of a percent of the slot's value.</summary>
    public List<ushort> pourList;
}

public partial class PWardrobeEnchant : BaseProto
{
    public byte type;
    public bool isPerc;
    /// <summary>Hundredths of a percent when isPerc.</summary>
    public uint val;
    public byte color;
}

public partial class PWardrobePourCost : BaseProto { public byte type; public uint goodsId, num; public ushort min, max; }
