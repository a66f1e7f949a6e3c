/*
 * Records for the module 80 messages: PResourceRob nests its needed items and rewards, while
 * PResourceRobItemState groups cur and sum pairs under an id and a type.
 */
namespace PCustomDataType;

// Module 80: what its messages carry

public partial class PResourceRob : BaseProto
{
    public byte id, count;
    public List<PResourceRobItem> needResource;
    public List<PGoodsSimple> reward;
}

public partial class PResourceRobItem : BaseProto { public uint id; public byte num; public List<uint> list; }
public partial class PResourceRobItemState : BaseProto { public byte id, type; public List<PResourceRobItemStateInfo> state; }
public partial class PResourceRobItemStateInfo : BaseProto { public uint id; public byte cur, sum; }
