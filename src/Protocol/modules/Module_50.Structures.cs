/*
 * Holds the team records: PTeam is the full form, used in 50_2 and 50_16, and PTeamSnapshot the
 * short one.
 */
namespace PCustomDataType;

// Module 50: what its messages carry

public partial class PTeamListInfo
{
    public uint teamId, mapId;
    public string name;
    public uint fightPoint;
    public byte memberNum, memberSum;
}

public partial class PTeam : BaseProto
{
    public uint teamId, mapId;
    public ushort minLvl, maxLvl;
    public bool autoJoin;
    public byte state;
    public List<PTeamMember> list;
}

public partial class PTeamApply : BaseProto { public ulong id; public string name; public byte sex, job; public ushort lvl; }

public partial class PTeamSnapshot : BaseProto
{
    /// <summary>
    /// The snapshot has no mapId of its own; TeamViewListMsg_50_15 gives one for the whole list.
    /// </summary>
    public uint id;
    public string name;
    public byte job;
    public ushort lvl;
    public byte memberNum, memberSum;
}
