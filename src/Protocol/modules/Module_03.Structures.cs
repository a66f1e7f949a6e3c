namespace PCustomDataType;

// Module 3: what its messages carry

[Checksum]
public partial class PRoleAttr : BaseProto
{
    public ulong id;
    public string name;
    public byte sex;
    public ushort level;
    public byte job;
    public ulong exp, expFull;
    public byte vip, nation;
    public ulong gold, diam, diamBind, magicCrystal;
    public ushort evil;
    public uint repu;
    public ushort vigour, vigourFull;
    public byte hasCombine;
    public string customFace;
    public List<uint> titleList;
    public PBaseAttr attr;
    public uint guildId;
    public string guildName;
    public byte guildPosition;
    public uint weapon, arena, expedition;
    public ushort stageLevel;
    public uint fashion, wing;
    public byte wingAwakeLevel;
    public uint weaponStar, fashionStar, charm;
    public byte guard, loveState;
    public ulong loveId;
    public string loveName;
    public uint loveIntimate, loveTime;
    public ushort loveFaithLvl;
    public uint mountId;
    public byte mountGrade, bagCount;
    public List<uint> skillRefine, skills;
    public ushort medal;
    public byte nameBeautify, storeCount;
    public string customIcon;
    public byte fameLvl, pkMode;
    public uint mountSpeed;
    public byte mountStar;
    public ushort suitRefine, servId;
    public List<uint> buffList;
    public byte achieveLvl, equipSet;
    public List<byte> equipSetList;
    public List<PWorkFightSpirit> fightSpirit;
    public byte campGroup;
    public ushort elfId;
    public byte dancerLvl, spellbookLvl;
    public string dancerName;
    public ushort rebirthLvl, photoFrame;
    public byte chatBeautify, rebirthMaskLvl;
}

[Checksum]
public partial class PBaseAttr : BaseProto
{
    public ulong hpCur, hpFull;
    public uint mpCur, mpFull;
    public byte attType;
    public uint attPMin, attPMax, attMMin, attMMax, luck, defP, defM, defRe, hit, dodge, crit, flex, hurtReP, hurtReM,
        hurtRe, hurtP, hurtM, hurt, hurtFinal, speed, attSpeed, ratioFireWall, ratioThunder, ratioIceFrost,
        hurtFireWall, hurtThunder, hurtIceFrost, skill1CdRe, skill2CdRe, skill3CdRe, skill4CdRe, defIgnore, mpRecover,
        mpBurn, revenge, combo, skillHurtRate, critHurt, defVertigo, defFireWall, defThunder, defIceFrost, hurtAddP,
        hurtAddM, vertigo, silence, defSilence, charm, defCharm, freeze, defFreeze, hurtReFireWall, hurtReThunder,
        hurtReIceFrost, slow, weak, armorBreak, restrain, blind, chain, distube, pierce, paralyze, sleep, immobilize,
        disarm, suppress, curse, noHeal, wound, spellBreak, seal, cut, burn, poison, defSlow, defWeak, defArmorBreak,
        defRestrain, defBlind, defChain, defDistube, defPierce, defParalyze, defSleep, defImmobilize, defDisarm,
        defSuppress, defCurse, defNoHeal, defWound, defSpellBreak, defSeal, defCut, defBurn, defPoison;
    public ulong fightPoint;
    public uint fatal, defFatal;
}

[Checksum]
public partial class POtherDefAttr : BaseProto
{
    public byte attType;
    public ulong hp;
    public uint mp;
    public ulong hpFull;
    public uint mpFull, defP, defM, dodge, flex, hurtReP, hurtReM, hurtRe, defVertigo, defFireWall, defThunder,
        defIceFrost, defSilence, defCharm, defFreeze, speed, hurtReFireWall, hurtReThunder, hurtReIceFrost, defSlow,
        defWeak, defArmorBreak, defRestrain, defBlind, defChain, defDistube, defPierce, defParalyze, defSleep,
        defImmobilize, defDisarm, defSuppress, defCurse, defNoHeal, defWound, defSpellBreak, defSeal, defCut, defBurn,
        defPoison;
    public ulong fightPoint;
    public uint fatal, defFatal;
}

public partial class PRobot : BaseProto
{
    public ulong userid;
    public string name;
    public byte job;
    public ushort lvl;
    public byte vip, sex;
    public ushort x, y;
    public ulong fightpoint;
    public uint weapon, fashion, wing;
    public byte weaponStar;
    public ushort suitRefine;
    public PBaseAttr attr;
    public List<uint> skills, skillRefine;
    public List<PTrumpActive> trumpList;
    public List<PWorkFightSpirit> fightSpirit;
}

public partial class PBattleInfo : BaseProto { public POtherDefAttr attr; }
public partial class PWorkFightSpirit : BaseProto { public byte lvl; public List<uint> skills; }
public partial class PAttrPiece : BaseProto { public byte type; public ulong val; }

public partial class PBuff : BaseProto
{
    public uint id;
    public byte lvl, isDebuff, type;
    public uint val, lastEffectTime;
    public byte overlap, isDisplay;
}

public partial class PBottle : BaseProto { public byte type; public ulong n, sum; }
public partial class PGmZhy : BaseProto { public ulong id; public byte type; }
public partial class PVigourGiftInfo : BaseProto { public byte type, status; }
public partial class PSkill : BaseProto { public uint skillId, nextiD; }
