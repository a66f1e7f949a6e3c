/*
 * Holds the records nested in module 20's messages. RankInfoMsg_20_1 carries PRank entries, each
 * with its PRankRole list, while RankOpenActivityMsg_20_2 carries PRankActivity entries with their
 * own roles and rewards. The types here declare only public fields, so whoever fills or reads a
 * message handles them directly.
 */
namespace PCustomDataType;

// Module 20: what its messages carry

public partial class PRank : BaseProto
{
    public ushort pos;
    public uint guildId;
    public string guildName;
    public List<PRankRole> role;
    public List<ulong> data;
    public List<PGoods> goodsList;
    public List<PTrump> trump;
}

public partial class PRankRole : BaseProto
{
    public ulong userid;
    public string name;
    public byte job;
    public ushort lvl;
    public byte sex;
    public ulong fightpoint;
    public byte vip;
    public ushort medal;
    public uint weapon, fashion, wing;
    public byte weaponStar;
}

public partial class PRankActivity : BaseProto
{
    public List<PRankActivityRole> role;
    /// <summary>
    /// RankUpdateGoalStateMsg_20_3 and write_20_4 use the same uint rankType, which lets a goal
    /// state or a claim be matched to one activity.
    /// </summary>
    public uint rankType;
    public string rankName, goalName;
    public uint curValue;
    public byte goalState;
    public uint condition;
    public byte state;
    public uint restTime;
    public List<PRankReward> rankReward;
    public List<PKeyValue> goalReward;
}

public partial class PRankActivityRole : BaseProto { public ulong topRoleId; public byte topJob; public string topRoleName; }
public partial class PRankReward : BaseProto { public ushort pos; public List<PKeyValue> reward, rewardExtra; }
