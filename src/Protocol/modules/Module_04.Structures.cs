namespace PCustomDataType;

// Module 4: what its messages carry

public partial class PMapRole : BaseProto
{
    public ulong id;
    public string name;
    public byte sex;
    public ushort level;
    public byte job;
    public uint mapId;
    public ushort x, y;
    public ulong hp, hpFull;
    public List<uint> buffList;
    public uint state, weapon;
    public List<uint> titleList;
    public byte camp, vip;
    public ulong fightPoint;
    public uint fashion;
    public byte weaponStar, fashionStar;
    public uint wing;
    public byte wingAwakeLevel;
    public List<PMapPet> petList;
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
    public List<PMapLove> loveInfo;
    public byte fameLvl;
    public uint collect, score, mountSpeed;
    public byte mountStar;
    public ushort suitRefine, servId;
    public byte achieveLvl;
    public uint cbPet;
    public List<PWorkFightSpirit> fightSpirit;
    public ushort evil;
    public byte campGroup;
    public ushort elfId;
    public byte dancerLvl;
    public List<uint> elfSkill;
    public string dancerName;
    public byte rebirthMaskLvl;
}

public partial class PMapPet : BaseProto { public ulong roleId; public uint trumpId; public byte grade; public uint hp, hpFull; }
public partial class PMapNpc : BaseProto { public uint id, npcId; public ushort x, y; public byte enterNum; }
public partial class PMonShield : BaseProto { public uint id, shield, shieldFull; }
public partial class PPath : BaseProto { public ushort x, y; }

public partial class PMapObjHp : BaseProto
{
    public ulong id;
    public byte type;
    public uint petId;
    public ulong hp, hpFull;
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
