/*
 * Describes magic treasures in several forms: PTrump is the owned one with its training,
 * PTrumpActive the fighting one with attr, and PTrumpSnapshot a short form. Other records cover
 * sets, marks, pets and ranks. Like-named fields differ in width between forms, so copying needs
 * care: fightPoint is a ulong in the three named here but a uint in PTrumpSetInfo and
 * PActiveTrump.
 */
namespace PCustomDataType;

// Module 38: what its messages carry

/// <summary>An owned magic treasure.</summary>
[Checksum]
public partial class PTrump : BaseProto
{
    public uint trumpId;
    public byte star, grade, transLvl;
    public ulong fightPoint;
    /// <summary>
    /// One skill id here, but a list in PTrumpActive.talentSkills.
    /// </summary>
    public uint talentSkill;
    public List<uint> normalSkills;
    /// <summary>
    /// Kept apart from trainTmp, whose values count only once saved through write_38_6, so don't
    /// merge the two lists.
    /// </summary>
    public List<PKeyValue> train;
    /// <summary>The last training, not yet saved.</summary>
    public List<PKeyValue> trainTmp;
}

/// <summary>A magic treasure that fights beside a character.</summary>
public partial class PTrumpActive : BaseProto
{
    public uint trumpId;
    public byte star, grade;
    public ulong fightPoint;
    public List<uint> talentSkills, normalSkills;
    public PBaseAttr attr;
}

public partial class PTrumpSetInfo
{
    public byte set;
    public uint id, trumpId;
    public string name;
    public ushort level;
    public byte evolution, quality;
    public uint fightPoint;
    public List<uint> skills;
    public PBaseAttr attr;
}

public partial class PTrumpSet
{
    public byte set;
    /// <summary>
    /// The one main treasure; the others sit in assistList by slot.
    /// </summary>
    public uint mainId;
    /// <summary>Key: slot, value: treasure.</summary>
    public List<PKeyValue> assistList;
}

public partial class PTrumpSnapshot : BaseProto { public uint trumpId; public byte grade; public ulong fightPoint; }
public partial class PTrumpSetSnapshot { public byte set; public PTrumpSnapshot petSnapshot; }

public partial class PActiveTrump
{
    public uint trumpId;
    public byte star;
    public uint fightPoint;
    public List<uint> talentSkills, skills;
    public PBaseAttr attr;
}

public partial class PTrumpMark { public byte pos; public ushort markId; public byte lvl; }
public partial class PActivePet { public uint petId, modelId; public byte quality; public uint hp, hpFull; }

public partial class PPetBattleRank
{
    public ushort rank;
    public ulong roleId;
    public string name;
    public ushort servId;
    public uint score, kill;
}

public partial class PFightSpirit { public uint fsId; public byte state; public List<uint> skills; }
public partial class PPetHp : BaseProto { public ulong id, hp, hpFull; }
