/*
 * Records for the dungeon, trial, defence and duel features, nested in messages or in one another.
 * They only hold data: prizes and drops reuse PGoodsSimple, which names an item kind and not an
 * instance.
 */
namespace PCustomDataType;

// Module 8: what its messages carry

public partial class PDungeonMapInfo : BaseProto { public uint mapid; public byte grade, enterCount, resetCount; }
public partial class PDungeonDailyInfo : BaseProto { public uint mapid; public byte grade, enterCount; }
public partial class PDungeonReward : BaseProto { public uint exp, gold; public List<PGoodsSimple> goods; }
public partial class PAllstarInfo : BaseProto { public uint groupid; public List<byte> info; }
public partial class PDungeonLiveRank : BaseProto { public byte pos; public string name; public ushort record; }

public partial class PTrialInfo : BaseProto
{
    public uint mapid;
    public byte grade;
    public ushort energy, energyCost;
    /// <summary>
    /// The current wave and the total, both bytes, so neither can pass 255.
    /// </summary>
    public byte wave, waveSum;
}

public partial class PVipBossLog : BaseProto { public uint mTime; public string roleName; public uint mapId, goodsId; }
public partial class PPrivateDrop : BaseProto { public uint id; public ushort x, y; public PGoodsSimple item; }

public partial class PDefendTeammate : BaseProto
{
    /// <summary>
    /// Short form of a teammate, with name, level and looks; PDefendTeammateAllInfo adds position
    /// and skills.
    /// </summary>
    public ulong roleId;
    public ushort level;
    public byte job, sex, vip;
    public ulong fightPoint;
    public byte flag;
    public string name;
    public uint weapon, fashion;
    public byte weaponStar, fashionStar;
    public uint wing;
    public byte wingAwakeLevel;
    /// <summary>
    /// Snapshots here, but PTrumpSetInfo in the full form, so the two lists cannot be assigned to
    /// each other.
    /// </summary>
    public List<PTrumpSnapshot> trumpList;
}

public partial class PDefendTeammateAllInfo
{
    public ulong roleId;
    public ushort posX, posY;
    /// <summary>
    /// Takes the place of the separate level, job and name fields of the short form.
    /// </summary>
    public PBaseAttr role;
    public List<uint> skills, skillRefine;
    public uint weapon, fashion;
    public byte weaponStar, fashionStar;
    public uint wing;
    public byte wingAwakeLevel;
    public List<PTrumpSetInfo> trumpList;
}

public partial class PDuelRoleInfo : BaseProto
{
    public ulong id;
    public byte job;
    public string name;
    public ushort winSeq;
    public ulong fight;
    /// <summary>
    /// Absent from PDuelTop3, so a top entry cannot fill this record completely.
    /// </summary>
    public uint credit;
}

public partial class PDuelTop3 : BaseProto
{
    /// <summary>
    /// Place in the ranking; use it instead of the index in a list.
    /// </summary>
    public byte pos;
    public ulong id;
    public string name;
    public byte win;
    public ushort lvl;
    public byte job;
    public ulong fight;
    public ushort winSeq;
}
