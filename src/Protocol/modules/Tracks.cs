/*
 * Gives the growth tracks common base messages, so that code can handle any track through
 * TrackInfo, TrackAdvance and their siblings. All are abstract, so only derived classes can be
 * instantiated.
 */
namespace Proto;

// What the modules of the tracks of growth tell alike.

public abstract partial class TrackInfo : BaseProto
{
    public byte lvl, star;
    public uint talent, grow, bless, blessCount, blessExpire;
}

public abstract partial class HeroTrackInfo : TrackInfo { public List<PKeyValue> skillList; }
public abstract partial class CompanionInfo : TrackInfo { public uint talentSkill; public List<PKeyValue> normalSkills; }

public abstract partial class TrackAdvance : BaseProto
{
    public ushort code;
    /// <summary>
    /// These repeat fields of TrackInfo without a common base, and blessExpire and blessCount stand
    /// in the opposite order, so copy them by name.
    /// </summary>
    public byte lvl, star;
    public uint bless, blessExpire, blessCount;
    /// <summary>
    /// A byte, not a bool, so a condition must compare it with a number.
    /// </summary>
    public byte isDouble;
}

public abstract partial class TrackTalent : BaseProto { public ushort code; public uint talent; }
public abstract partial class TrackGrowth : BaseProto { public ushort code; public uint grow; }
public abstract partial class TrackSkills : BaseProto { public List<PKeyValue> skillList; }
