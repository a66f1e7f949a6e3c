/*
 * Holds the nested records of the mask messages: a mask by level, with chips and typed attributes.
 */
namespace PCustomDataType;

// Module 128: what its messages carry

public partial class PRebirthMask : BaseProto
{
    public byte lvl, state, isOn;
    public List<uint> chipList;
    public List<PRebirthMaskAttr> attr;
}

public partial class PRebirthMaskAttr : BaseProto { public byte type; public uint value, max; }
