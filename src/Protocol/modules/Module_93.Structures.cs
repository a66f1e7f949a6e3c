/*
 * Describes a player in two shapes, as a place in a match and as a line of a battle's result; both
 * carry roleId as ulong, so entries can be joined on it.
 */
namespace PCustomDataType;

// Module 93: what its messages carry

public partial class PMdMatchPlayer : BaseProto { public byte pos; public ulong roleId; public string name; public byte job; }

public partial class PMdResult : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public byte kill, die;
    public uint crossCoin;
    public byte coinTimes;
}
