/*
 * Holds the records nested in module 49's messages. PTeamMember is also the member type of PTeam
 * in module 50, and PMemberDamage serves both message 49_7 and write_49_21, so changing either
 * reaches beyond one message.
 */
namespace PCustomDataType;

// Module 49: what its messages carry

public partial class PFirstKiller : BaseProto
{
    public ulong id;
    public string name;
    public byte job, sex;
    public ushort lvl;
    /// <summary>
    /// A ulong, wider than the uint myFight in TeamDungeonInviteMsg_49_8.
    /// </summary>
    public ulong fight;
    public string customIcon;
}

public partial class PMemberDamage : BaseProto { public ulong id; public string name; public ulong damage; }
public partial class PMemberGrade : BaseProto { public ulong id; public string name; public ulong damage; public byte grade; }
public partial class PTeamDungeon : BaseProto { public uint id; public byte useTimes, totalTimes, star; }

public partial class PTeamMember : BaseProto
{
    public byte pos;
    public ulong id;
    public string name;
    public uint mapId;
    public byte sex, job;
    public ushort lvl;
    public byte sn;
}

public partial class PTeamTaskTrack : BaseProto { public uint id; public ushort n, sum; }
