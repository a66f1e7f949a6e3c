namespace PCustomDataType;

// Module 4: what its messages carry

/// <summary>A player in sight.</summary>
public partial class PMapRole : BaseProto
{
    public ulong id;
    public string name;
    public byte sex;
    public ushort level;
    public byte job;
    public uint mapId;
    /// <summary>Cell of the tile grid, like y.</summary>
    public ushort x;
    public ushort y;
    public ulong hp, hpFull;
    public List<uint> buffList;
    /// <summary>One bit for each condition, such as hidden or asleep.</summary>
    public uint state;
    public uint weapon;
    public List<uint> titleList;
    public byte camp, vip;
    public ulong fightPoint;
    public uint fashion;
    public byte weaponStar, fashionStar;
    public uint wing;
    public byte wingAwakeLevel;
    public List<PMapPet> petList;
    /// <summary>Empty, or one attribute set, whose HP replaces the HP above.</summary>
    public List<PBattleInfo> battleInfo;
    public byte guard, loveState;
    public ulong loveId;
    public string loveName;
    public uint mountId;
    public byte mountGrade;
    public uint guildId;
    public string guildName;
    public byte guildPosition;
    public ushort stageLevel, medal;
    public byte nameBeautify;
    /// <summary>Empty, or the partner who rides along.</summary>
    public List<PMapLove> loveInfo;
    public byte fameLvl;
    public uint collect, score;
    /// <summary>Ten-thousandths of the base speed.</summary>
    public uint mountSpeed;
    public byte mountStar;
    public ushort suitRefine, servId;
    public byte achieveLvl;
    /// <summary>The treasure whose model the player has taken; 0 for none.</summary>
    public uint cbPet;
    /// <summary>Empty, or the one shown.</summary>
    public List<PWorkFightSpirit> fightSpirit;
    public ushort evil;
    public byte campGroup;
    public ushort elfId;
    /// <summary>The dancer's id; 0 for none.</summary>
    public byte dancerLvl;
    public List<uint> elfSkill;
    public string dancerName;
    public byte rebirthMaskLvl;
}

public partial class PMapPet : BaseProto { public ulong roleId; public uint trumpId; public byte grade; public uint hp, hpFull; }
public partial class PMapNpc : BaseProto { public uint id, npcId; public ushort x, y; public byte enterNum; }
public partial class PMonShield : BaseProto { public uint id, shield, shieldFull; }

/// <summary>A point of a path, in hundredths of a world unit.</summary>
public partial class PPath : BaseProto { public ushort x, y; }

public partial class PMapObjHp : BaseProto
{
    public ulong id;
    public byte type;
    public uint petId;
    public ulong hp, hpFull;
    /// <summary>The HP went up; a late message must not raise it otherwise.</summary>
    public bool isInc;
}

public partial class PMonument : BaseProto
{
    public byte type;
    public ulong id;
    public string name;
    public byte sex;
    public ushort level;
    public byte job;
    public uint weapon;
    public List<uint> titleList;
    public byte vip;
    public ulong fightPoint;
    public uint fashion;
    public byte weaponStar, fashionStar;
    public uint wing;
    public byte wingAwakeLevel, guard, loveState;
    public ulong loveId;
    public string loveName;
    public uint mountId;
    public byte mountGrade;
    public string guildName;
    public byte guildPosition;
    public ushort stageLevel;
    public uint medal;
    public ushort suitRefine;
    public byte rebirthMaskLvl;
}

public partial class PMapElem : BaseProto { public uint id, elemId; public ushort x, y; }
public partial class PMapEmbrave : BaseProto { public byte id, num; public uint hurtAdd; }

public partial class PMapFairy : BaseProto
{
    public ulong roleId;
    public uint guildId;
    public string name;
    public byte fairyId;
    public ushort x, y;
    public byte robbedTimes;
    public uint hp, hpFull;
    public List<ulong> robRoles;
}

public partial class PMapLove : BaseProto
{
    public ulong id;
    public string name;
    public byte vip, job;
    public List<uint> titleList;
    public uint weapon, fashion, wing;
    public byte wingAwakeLevel, guard;
    public string guildName;
    public byte guildPosition;
    public ushort medal;
    public byte nameBeautify;
}

public partial class PMapMon : BaseProto
{
    public uint id;
    public ushort x, y;
    public uint monid;
    public ushort lvl;
    public byte dir;
    public ulong hp, hpFull;
    public ushort speed;
    public List<uint> buffList;
    public uint state, guildId;
    public List<PRobot> robot;
    public uint serverId, shield, shieldFull;
}
