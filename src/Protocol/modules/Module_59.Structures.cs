/*
 * Holds the PvP melee records: PPvpLdRank for 59_2, PPvpLdLog for 59_4 and PPvpLdUpdate for 59_6.
 */
namespace PCustomDataType;

// Module 59: what its messages carry

public partial class PPvpLdRank : BaseProto { public byte pos; public string name; public uint score; public ushort kill; }
public partial class PPvpLdUpdate : BaseProto { public byte type; public ushort val; }

public partial class PPvpLdLog : BaseProto
{
    public ushort time;
    public byte type;
    public string name;
    public uint titleId;
    public ushort score;
    public uint titleId1;
}
