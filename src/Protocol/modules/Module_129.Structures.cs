/*
 * Holds the list records of the holy war messages, one ranking row and one draw entry.
 */
namespace PCustomDataType;

// Module 129: what its messages carry

public partial class PHolyWarRank : BaseProto
{
    public byte pos;
    public string name;
    public byte layer;
    public ushort time;
    public byte drawNum;
}

public partial class PHolyWarDraw : BaseProto { public byte pos; public uint goodsId, num; }
