/*
 * Room and player entries for the module 82 messages; rooms have uint ids and players have ulong
 * ids.
 */
namespace PCustomDataType;

// Module 82: what its messages carry

public partial class PPkRoom : BaseProto { public uint id; public string name; public ulong fightPoint; }

public partial class PPkPlayer : BaseProto
{
    public ulong id;
    public string name;
    public ushort lvl;
    public byte job;
    public uint weapon, fashion, wing;
    public ulong fightPoint;
    public uint win;
}
