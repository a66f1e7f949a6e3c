/*
 * Records for the module 91 messages: rooms, players, and round logs that nest the grabs of a
 * round.
 */
namespace PCustomDataType;

// Module 91: what its messages carry

public partial class PChainGrab { public string name; public uint grabIngot; }
public partial class PChainRoundLog { public ushort round; public ulong bestId; public List<PChainGrab> list; }
public partial class PChainRoom : BaseProto { public uint id; public byte num, maxNum; }

public partial class PChainPlayer : BaseProto
{
    public ulong id;
    public byte job;
    public string name;
    public byte state;
    public uint grabSilver;
}
