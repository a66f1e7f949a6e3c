/*
 * Describes the role data that the messages of module 3 carry, from the complete player record
 * down to single buffs and bottles. PRoleAttr and PRobot hold a PBaseAttr as a nested part, while
 * PBattleInfo wraps the shorter POtherDefAttr. A part that may be absent is a list of none or one,
 * such as fightSpirit. Similar structures differ in the names, widths and order of their fields,
 * so copy between them field by field and not by position.
 */
namespace PCustomDataType;

// Module 3: what its messages carry

/// <summary>The complete record of a player.</summary>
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
    /// <summary>
    /// The nested set carries the Checksum mark, as this record does itself. IsChecksumValid
    /// compares only a value at the very start of a stream, so one read at this depth is passed
    /// over.
    /// </summary>
    public PBaseAttr attr;
    public uint guildId;
    public string guildName;
    public byte guildPosition;
    public uint weapon, arena, expedition;
    public ushort stageLevel;
    public uint fashion, wing;
    public byte wingAwakeLevel;
    /// <summary>
    /// weaponStar is 32 bits wide here but a single byte in PRobot, so a copy to it needs a cast
    /// and loses anything above 255.
    /// </summary>
    public uint weaponStar, fashionStar, charm;
    public byte guard, loveState;
    public ulong loveId;
    public string loveName;
    public uint loveIntimate, loveTime;
    public ushort loveFaithLvl;
    public uint mountId;
    public byte mountGrade, bagCount;
    /// <summary>
    /// PRobot has these two lists in the opposite order, and both are of one type, so a mix-up
    /// would compile.
    /// </summary>
    public List<uint> skillRefine, skills;
    public ushort medal;
    public byte nameBeautify, storeCount;
    public string customIcon;
    public byte fameLvl, pkMode;
    /// <summary>Ten-thousandths of the base speed.</summary>
    public uint mountSpeed;
    public byte mountStar;
    public ushort suitRefine, servId;
    public List<uint> buffList;
    public byte achieveLvl, equipSet;
    public List<byte> equipSetList;
    /// <summary>Empty, or the one in use.</summary>
    public List<PWorkFightSpirit> fightSpirit;
    public byte campGroup;
    public ushort elfId;
    /// <summary>The dancer's id; 0 for none.</summary>
    public byte dancerLvl;
    public byte spellbookLvl;
    public string dancerName;
    public ushort rebirthLvl, photoFrame;
    public byte chatBeautify, rebirthMaskLvl;
}

/// <summary>A full attribute set.</summary>
[Checksum]
public partial class PBaseAttr : BaseProto
{
    public ulong hpCur, hpFull;
    public uint mpCur, mpFull;
    public byte attType;
    /// <summary>
    /// Attack values such as attPMin, hit and crit have no counterpart in POtherDefAttr, so they
    /// cannot be filled from it.
    /// </summary>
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

/// <summary>The attributes of another player, as the map shows them. The order differs from PBaseAttr.</summary>
[Checksum]
public partial class POtherDefAttr : BaseProto
{
    public byte attType;
    /// <summary>
    /// Current and full values alternate here, whereas PBaseAttr puts both HP values before both MP
    /// values. In declared order the type, HP and MP fields fill 25 bytes in either structure,
    /// 1+8+4+8+4 here and 8+8+4+4+1 there, so a mix-up of the two layouts gives wrong numbers
    /// without a wrong length.
    /// </summary>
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

/// <summary>An opponent made from a player's record.</summary>
public partial class PRobot : BaseProto
{
    public ulong userid;
    public string name;
    public byte job;
    public ushort lvl;
    public byte vip, sex;
    public ushort x, y;
    /// <summary>
    /// The nested attr has a fightPoint of its own, spelled with a capital P; setting one does not
    /// change the other.
    /// </summary>
    public ulong fightpoint;
    public uint weapon, fashion, wing;
    public byte weaponStar;
    public ushort suitRefine;
    public PBaseAttr attr;
    public List<uint> skills, skillRefine;
    public List<PTrumpActive> trumpList;
    /// <summary>Empty, or the one in use.</summary>
    public List<PWorkFightSpirit> fightSpirit;
}

public partial class PBattleInfo : BaseProto { public POtherDefAttr attr; }
public partial class PWorkFightSpirit : BaseProto { public byte lvl; public List<uint> skills; }

/// <summary>One changed attribute and its new value.</summary>
public partial class PAttrPiece : BaseProto { public byte type; public ulong val; }

public partial class PBuff : BaseProto
{
    public uint id;
    /// <summary>
    /// The type sets the unit of val, so look at it first: a val of 30 is thirty seconds for type 2
    /// or 5, but thirty milliseconds for type 1.
    /// </summary>
    public byte lvl, isDebuff, type;
    /// <summary>Time left in milliseconds; in seconds for the types 2 and 5.</summary>
    public uint val;
    public uint lastEffectTime;
    /// <summary>Stack count.</summary>
    public byte overlap;
    public byte isDisplay;
}

/// <summary>The pool of HP (type 1) or MP (type 2): n of sum is left.</summary>
public partial class PBottle : BaseProto { public byte type; public ulong n, sum; }

public partial class PGmZhy : BaseProto { public ulong id; public byte type; }
public partial class PVigourGiftInfo : BaseProto { public byte type, status; }
public partial class PSkill : BaseProto { public uint skillId, nextiD; }
