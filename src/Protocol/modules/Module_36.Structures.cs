/*
 * Holds a fighter's battle data and two kinds of rank row: PCrossPvpDuelRank has a serverId, while
 * PPvpDuelRank has vip and winTimes, so the rows aren't interchangeable.
 */
namespace PCustomDataType;

// Module 36: what its messages carry

public partial class PBattleRole
{
    public ulong id;
    public uint petHp;
    public List<PBaseAttr> role;
    public List<PTrump> trumpList;
}

public partial class PCrossPvpDuelRank : BaseProto
{
    public ushort rank;
    public ulong roleId;
    public string name;
    public uint score;
    public ushort serverId;
}

public partial class PPvpDuelRank : BaseProto
{
    public ushort rank;
    public ulong roldId;
    public string name;
    public byte vip;
    public ushort winTimes;
    public uint score;
}
