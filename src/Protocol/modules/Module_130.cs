/*
 * Reports essence and chip values and pairs the imprint requests with their results. Numbers 1 and
 * 2 have no writer, so nothing here asks for those values. Upgrade, put on and take off address a
 * slot by fsLvl and pos together, so a handler must match on both.
 */
namespace Proto;

// Module 130: imprints

public partial class ImprintEssenceMsg_130_1 : BaseProto { public uint val; }
public partial class ImprintChipMsg_130_2 : BaseProto { public uint val; }
public partial class ImprintResolveMsg_130_3 : BaseProto { public ushort code; public uint rewardEssence; }

public partial class ImprintUpgradeMsg_130_4 : BaseProto
{
    public ushort code;
    public uint fsLvl;
    public byte pos;
    public ushort lvl;
}

public partial class ImprintExchangeMsg_130_5 : BaseProto { public ushort code; public uint goodsId; }

public partial class ImprintPutonMsg_130_6 : BaseProto
{
    public ushort code;
    public uint fsLvl;
    public byte pos;
    public uint id;
    /// <summary>
    /// A list, although the request names one slot, so do not read it as the single entry for pos.
    /// </summary>
    public List<PImprint> imprint;
}

public partial class ImprintTakeoffMsg_130_7 : BaseProto
{
    public ushort code;
    public uint fsLvl;
    public byte pos;
    public List<PImprint> imprint;
}

public partial class ImprintActivityMsg_130_8 : BaseProto { public List<PImprintFind> list; }

public partial class ImprintDrawMsg_130_9 : BaseProto
{
    public ushort code;
    public uint id, type, itemId, itemNum, nextFreeTime;
    public List<PGoodsSimple> rewardList;
}

public partial class ImprintOnListMsg_130_10 : BaseProto { public List<PImprintList> list; }

public static partial class Module_130
{
    /// <summary>
    /// Several entries go in one request, and a single rewardEssence answers for them.
    /// </summary>
    public static partial ProtoStream write_130_3(List<uint> list);
    public static partial ProtoStream write_130_4(uint fsLvl, byte pos);
    public static partial ProtoStream write_130_5(uint goodsId);
    public static partial ProtoStream write_130_6(uint fsLvl, byte pos, uint id);
    public static partial ProtoStream write_130_7(uint fsLvl, byte pos);
    public static partial ProtoStream write_130_8();
    public static partial ProtoStream write_130_9(uint id, uint type);
    /// <summary>
    /// fsLvl is a byte here and in PImprintList but a uint in write_130_4, write_130_6 and
    /// write_130_7. A value from those needs a cast, and 256 would become 0 in an unchecked one.
    /// </summary>
    public static partial ProtoStream write_130_10(byte fsLvl);
}
