/*
 * Records for module 90: one resource with its level, state and a nested list of typed stars.
 */
namespace PCustomDataType;

// Module 90: what its messages carry

public partial class PResource : BaseProto
{
    public byte resId;
    public ushort lvl;
    public uint exp;
    public byte state;
    public uint restTime;
    public List<PResourceStar> starList;
}

public partial class PResourceStar : BaseProto { public byte type, star; }
