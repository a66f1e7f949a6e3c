/*
 * Defines the skill and combat traffic: message classes hold what is read, and static writers
 * build the ProtoStream for a request with the same second number. Not all numbers have both
 * sides: 13_2, 13_3 and 13_8, for example, have a class and no writer. Where two classes share
 * number 6, the one derived from BaseProto is the one read. Some writers send a single action and
 * others, such as write_13_12, a list of results.
 */
namespace Proto;

// Module 13: skills and combat

public partial class SkillUseMsg_13_0 { public ushort code; }
public partial class SkillWorkMsg_13_1 { public ushort code; }

public partial class SkillDamageMsg_13_2 : BaseProto
{
    public byte seq;
    public uint skillId;
    public byte type;
    public ulong actId;
    /// <summary>
    /// actId and skillId appear once for the message, and each entry has its own id, type, dmg and
    /// hp, so one skill use can report many hits.
    /// </summary>
    public List<PDamage> damage;
}

public partial class SkillPointMsg_13_3 : BaseProto { public uint restPoint; }
public partial class SkillInfoMsg_13_4 : BaseProto { public List<uint> skillids; public uint restPoint; }
public partial class SkillStudyMsg_13_5 : BaseProto { public ushort code; public uint skillId, nextId; }
// 13_6 is read as SkillOneKeyStudyMsg_13_6.
public partial class SkillAllStudyMsg_13_6 { public ushort code; public List<uint> skillids; }
public partial class SkillOneKeyStudyMsg_13_6 : BaseProto { public ushort code; public uint skillId, newId; }
public partial class SkillResetMsg_13_7 { public ushort code; public List<uint> skillids; }
public partial class SkillWarnMsg_13_8 : BaseProto { public byte type; public ulong actId; public uint skillId; }
public partial class SkillMonUseMsg_13_9 : BaseProto { public uint id, skillId; public ushort x, y, targetX, targetY; }

public partial class SkillMonWorkMsg_13_10 : BaseProto
{
    public byte seq;
    public uint skillId;
    public byte dir;
    /// <summary>
    /// Entries give only id and type, so damage numbers cannot be taken from this message as they
    /// can from 13_2.
    /// </summary>
    public List<PTarget> target;
}

public partial class SkillUseSyncMsg_13_11 : BaseProto
{
    public ulong id;
    public byte type;
    public uint petId, skillId;
    /// <summary>
    /// These have the same ushort types as the parameters of write_13_11, which expect values
    /// multiplied by 100: 12.34 goes in as 1234, and 655.35 is the most that fits.
    /// </summary>
    public ushort x, y, angle, targetX, targetY;
}

public partial class SkillHurtMsg_13_12 : BaseProto;

public partial class SkillDropHpMsg_13_13 : BaseProto
{
    public ulong roleId;
    public byte type;
    public uint petId;
    /// <summary>
    /// roleId, type and petId describe the side that loses hp; actorType, actorId and actorPet
    /// repeat the same three for the acting side.
    /// </summary>
    public ulong dropHp;
    public byte actorType;
    public ulong actorId;
    public uint actorPet;
    public byte missTimes;
}

public partial class SkillPetBuffMsg_13_14 : BaseProto
{
    public ulong rid;
    public uint buffId;
    public ushort level;
    public byte actorType;
    public ulong actorId;
    /// <summary>
    /// write_13_14 has actorPet, a uint, where this message has petStar, so the fields cannot be
    /// copied one for one into a writer call.
    /// </summary>
    public byte petStar;
}

public partial class SkillAbsorbHpMsg_13_15 : BaseProto { public byte type; public ulong rid, addHp; }

public partial class SkillAddShieldMsg_13_16 : BaseProto
{
    public ulong id;
    public uint skillId;
    public ushort x, y;
    public ulong hp;
}

public partial class SkillRemoveShieldMsg_13_17 : BaseProto;
public partial class SkillSyncMpMsg_13_18 : BaseProto { public ulong id; public ushort mp; }
public partial class SkillChangeOtherMpMsg_13_19 : BaseProto { public ulong rid; public byte op; public ushort mp; }
public partial class SkillRefineInfoMsg_13_21 : BaseProto { public List<uint> list; }
public partial class SkillUpgradeRefineMsg_13_22 : BaseProto { public ushort code; public uint refineId, newRefineId; }
public partial class SkillRefinePointMsg_13_23 : BaseProto { public bool hint; public uint point; }
public partial class SkillBuyRefinePointMsg_13_24 : BaseProto { public ushort code; public uint point; }
public partial class SkillMpBottleInfoMsg_13_25 : BaseProto { public uint num; }
public partial class SkillUseMpBottleMsg_13_26 : BaseProto { public ushort code; public uint restNum; }
public partial class SkillBuyMpBottleMsg_13_27 : BaseProto { public ushort code; public uint restNum; }
public partial class SkillMonHurtToMeMsg_13_28 : BaseProto;
public partial class SkillPullToMySideMsg_13_29 : BaseProto { public List<PPullObject> list; }
public partial class SkillSeqKillMsg_13_30 : BaseProto { public ushort count, cd; }
public partial class SkillUseRecoverDrugMsg_13_31 : BaseProto { public ushort code; public uint goodsId; public bool isAuto; }
public partial class SkillDeleteRecoverDrugMsg_13_32 : BaseProto { public List<byte> list; }
public partial class SkillRecoverDrugInfoMsg_13_33 : BaseProto { public List<PRecoverDrug> list; }
public partial class SkillBackKillFlagMsg_13_34 : BaseProto { public byte type; public ulong id; }
public partial class SkillOneKeyUpAllMsg_13_35 : BaseProto { public ushort code; }

public static partial class Module_13
{
    public static partial ProtoStream write_13_4();
    public static partial ProtoStream write_13_5(uint skillId, uint nextId);
    /// <summary>
    /// Takes one skillId, and the class read for 13_6 answers with skillId and newId, not with a
    /// list.
    /// </summary>
    public static partial ProtoStream write_13_6(uint skillId);
    /// <summary>Positions and angle are multiplied by 100.</summary>
    public static partial ProtoStream write_13_11(
        ulong id, byte type, uint petId, uint skillId, ushort x, ushort y, ushort angle, ushort targetX,
        ushort targetY, ulong milliSec);
    /// <summary>
    /// Sends a batch in one stream. Each PHurt names its own actor and skill, so hits from
    /// different actors can share a list.
    /// </summary>
    public static partial ProtoStream write_13_12(List<PHurt> damage);
    public static partial ProtoStream write_13_14(ulong rid, uint buffId, ushort level, byte actorType, ulong actorId, uint actorPet);
    public static partial ProtoStream write_13_15(byte type, ulong addHp);
    /// <summary>
    /// No id is passed here or in write_13_18, though both messages carry one; write_13_19 is the
    /// call that names another rid for an mp change.
    /// </summary>
    public static partial ProtoStream write_13_16(uint skillId, ushort x, ushort y, ulong hp);
    public static partial ProtoStream write_13_17();
    public static partial ProtoStream write_13_18(ushort mp);
    public static partial ProtoStream write_13_19(ulong rid, byte op, ushort mp);
    public static partial ProtoStream write_13_21();
    public static partial ProtoStream write_13_22(uint refineId, bool autoBuyPoint);
    public static partial ProtoStream write_13_24(uint point);
    /// <summary>
    /// num is a byte, as in write_13_27, so one call covers at most 255, while restNum in both
    /// messages is a uint.
    /// </summary>
    public static partial ProtoStream write_13_26(byte num);
    public static partial ProtoStream write_13_27(byte num);
    /// <summary>
    /// Takes PMonHurt rather than PHurt, so an entry has just an id and a hurt, with no actor or
    /// skill.
    /// </summary>
    public static partial ProtoStream write_13_28(List<PMonHurt> damage);
    /// <summary>
    /// x and y in PPullObject are uint, so moving them into the ushort positions of write_13_11
    /// needs a cast.
    /// </summary>
    public static partial ProtoStream write_13_29(uint skillId, List<PPullObject> list);
    public static partial ProtoStream write_13_31(uint goodsId, bool isAuto);
    /// <summary>
    /// Takes one type per call, while 13_32 brings a list of them.
    /// </summary>
    public static partial ProtoStream write_13_32(byte type);
    public static partial ProtoStream write_13_33();
    public static partial ProtoStream write_13_35(List<uint> list);
}
