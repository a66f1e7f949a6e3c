/*
 * Covers magic treasures: listing, raising, training, fighting, showing them to others, and an
 * advancement track from 38_49 on. write_38_1 fetches the owned list, which supplies the trumpId
 * that many later requests take. Several numbers have more than one type; where a comment names
 * the type that is read, the others of that number are not. Numbers 38_23 to 38_40 have neither a
 * BaseProto type nor a writer. TrumpAdvanceInfoMsg_38_49, TrumpTalentUpMsg_38_51 and
 * TrumpGrowUpMsg_38_52 inherit from the Track types, so look for their common fields there.
 */
namespace Proto;

// Module 38: magic treasures

public partial class TrumpInfoMsg_38_1 : BaseProto { public bool isUpdate; public List<PTrump> list; }
public partial class TrumpGenerateMsg_38_2 : BaseProto { public ushort code, trumpId; }

public partial class TrumpEvolveMsg_38_3 : BaseProto
{
    public ushort code;
    public uint trumpId;
    public byte star;
    /// <summary>
    /// A single rate for this trumpId; TrumpEvolveAddRateMsg_38_4 carries a list of pairs instead.
    /// </summary>
    public uint addRate;
}

// 38_3 is read as TrumpEvolveMsg_38_3.
public partial class TrumpPromoteStarMsg_38_3 { public ushort code; public uint id; public byte star; }
public partial class TrumpEvolveAddRateMsg_38_4 : BaseProto { public List<PKeyValue> list; }
public partial class TrumpImproveQualityMsg_38_4 { public ushort code; public uint id; public byte quality; }
public partial class TrumpBreakThroughMsg_38_4 { public ushort code; public uint id; public byte quality; }

public partial class TrumpTrainMsg_38_5 : BaseProto
{
    public ushort code;
    public uint trumpId;
    /// <summary>
    /// Repeats the argument of write_38_5, so the handler can tell an automatic run from a manual
    /// one without remembering the request.
    /// </summary>
    public bool isAuto;
    /// <summary>
    /// Two separate lists; only value has a counterpart in TrumpTrainSaveMsg_38_6.
    /// </summary>
    public List<PKeyValue> value, talent;
}

// 38_5 is read as TrumpTrainMsg_38_5.
public partial class TrumpUpgradeSkillMsg_38_5 { public ushort code; public uint id, skillId; }
// 38_6 is read as TrumpTrainSaveMsg_38_6.
public partial class TrumpEmbedItemMsg_38_6 { public ushort code; public uint id; public byte pos; public uint itemId; }
// 38_6 is read as TrumpTrainSaveMsg_38_6.
public partial class TrumpLevelUpMsg_38_6 { public ushort code; public uint id; public ushort level; }
public partial class TrumpTrainSaveMsg_38_6 : BaseProto { public ushort code; public uint trumpId; public List<PKeyValue> value; }
// 38_6 is read as TrumpTrainSaveMsg_38_6.
public partial class TrumpBreakThroughMsg_38_6 { public ushort code; public uint id; public ushort level; public byte quality; }

public partial class TrumpTransMsg_38_7 : BaseProto
{
    public ushort code;
    public uint trumpId;
    public byte transLvl;
    public List<PKeyValue> talent;
}

// 38_7 is read as TrumpTransMsg_38_7.
public partial class TrumpUnderstandSkillMsg_38_7 { public ushort code; public uint id, skillId, replaceSkillId; }

// 38_7 is read as TrumpTransMsg_38_7.
public partial class TrumpAdjustSetMsg_38_7
{
    public ushort code;
    public byte set;
    public uint mainId;
    /// <summary>
    /// mainId, set and this list have the same layout as PTrumpSet, where the key is the slot and
    /// the value the treasure.
    /// </summary>
    public List<PKeyValue> assistList;
}

public partial class TrumpSetInfoMsg_38_8 { public List<PTrumpSet> list; }
public partial class TrumpUpdateMsg_38_8 { public List<PTrump> updateList; }

// 38_9 is read as TrumpActiveMsg_38_9.
public partial class TrumpTrumpPointMsg_38_9
{
    public uint trumpPoint, countdown;
    public byte remainTimes;
    public ushort nextPrice;
}

public partial class TrumpActiveMsg_38_9 : BaseProto { public ushort code; public List<PTrumpActive> trumpList; }
public partial class TrumpAddTrumpPointMsg_38_10 { public ushort code; }
public partial class TrumpAddExpMsg_38_11 { public ushort code; public uint id; }
public partial class TrumpBuyPointMsg_38_12 { public ushort code; }

[Checksum]
public partial class TrumpBattleListMsg_38_13
{
    public uint mapId;
    public byte nowGroup;
    /// <summary>
    /// Entries hold their own set number, so don't infer it from the position in the list.
    /// </summary>
    public List<PTrumpSetInfo> list;
}

public partial class TrumpActiveMsg_38_14
{
    public ushort code;
    public byte type;
    /// <summary>
    /// Lists PTrumpSet, whereas TrumpActiveMsg_38_9 lists PTrumpActive. The two message names
    /// differ only in their number, so check it when choosing the type.
    /// </summary>
    public List<PTrumpSet> activeList;
    public List<PKeyValue> petHpInfo;
}

public partial class TrumpRentListMsg_38_15 { public List<PTrump> rentList; }
public partial class TrumpSetDefendMsg_38_16 { public ushort code; }
public partial class TrumpPetFollowMsg_38_17 { public ushort code; }
[Checksum] public partial class TrumpPetHpChangeMsg_38_18 : BaseProto { public ulong rid; public List<PPetHp> petList; }
public partial class TrumpPetReliveMsg_38_19 : BaseProto { public uint petId; public ushort code; }
public partial class TrumpChangeArrayMsg_38_20;

public partial class TrumpShowMsg_38_21 : BaseProto
{
    public ushort code;
    /// <summary>
    /// roleId and the trumpId below are what write_38_22 needs to fetch the full PTrump behind a
    /// shown treasure.
    /// </summary>
    public ulong roleId;
    public string name;
    public ulong fightPoint;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// star is a uint here but a byte in PTrump. Moving it there needs a cast, which unchecked
    /// keeps only the low eight bits: 300 would become 44.
    /// </summary>
    public uint star, trumpId;
    public byte chatType;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class TrumpGetShowMsg_38_22 : BaseProto { public ushort code; public PTrump trumpInfo; }
public partial class TrumpArrayOpenIdMsg_38_23 { public byte group, set; }
public partial class TrumpUseGroupMsg_38_24 { public ushort code; public byte group; }
public partial class TrumpUseSetMsg_38_24 { public ushort code; public byte group, set; }
public partial class TrumpChangeNameMsg_38_25 { public ushort code; public uint id; public string name; }
public partial class TrumpCheckChnameMsg_38_26 { public ushort code; }
public partial class TrumpMarksInfoMsg_38_27 { public ushort remainTime, price; }
public partial class TrumpCallMarkMsg_38_28 { public ushort code; public uint id; public ushort markId; }
public partial class TrumpRecycleMarkMsg_38_29 { public ushort code; public uint id; }
public partial class TrumpInlayMarkMsg_38_30 { public ushort code; public uint id; }
public partial class TrumpUpgradeMarkMsg_38_31 { public ushort code; }
public partial class TrumpSoulMsg_38_32 { public uint soul; }
public partial class TrumpCallMarkTenMsg_38_33 { public ushort code; public uint id; public ushort markId, time, markSoul; }
public partial class TrumpResetSkillMsg_38_34 { public ushort code; public uint id, skillId; }
public partial class TrumpInlayEquipMsg_38_35 { public ushort code; public uint id; }
public partial class TrumpRemoveEquipMsg_38_36 { public ushort code; public uint id; }
public partial class TrumpOneKeyInlayMsg_38_37 { public ushort code; public uint id; public byte opt; }
public partial class TrumpEquipUpgradeMsg_38_38 { public ushort code; public uint id; }
public partial class TrumpRebirthMsg_38_39 { public ushort code; public uint id; }

public partial class TrumpUpgradeRebirthSkillMsg_38_40
{
    public ushort code;
    public uint id;
    public byte type;
    /// <summary>
    /// Gives only the new skill id, so a handler that swaps skills has to find the old one itself.
    /// </summary>
    public uint newSkill;
}

public partial class TrumpAdvanceInfoMsg_38_49 : TrackInfo { public uint talentSkill; public List<uint> normalSkills; }

public partial class TrumpAdvanceMsg_38_50 : BaseProto { public ushort code; public byte isDouble; }

// 38_50 is read as TrumpAdvanceMsg_38_50.
public partial class TrumpAdvanceInfoMsg_38_50
{
    public byte lvl;
    /// <summary>
    /// normalSkills is one uint here but a List&lt;uint&gt; in TrumpAdvanceInfoMsg_38_49, so code
    /// that loops over one doesn't compile for the other.
    /// </summary>
    public uint talent, grow, bless, blessCount, blessExpire, talentSkill, normalSkills;
}

public partial class TrumpTalentUpMsg_38_51 : TrackTalent;
// 38_51 is read as TrumpTalentUpMsg_38_51.
public partial class TrumpAdvanceMsg_38_51 { public ushort code; public byte lvl; public uint bless, blessExpire, blessCount; }
public partial class TrumpGrowUpMsg_38_52 : TrackGrowth;
// 38_52 is read as TrumpGrowUpMsg_38_52.
public partial class TrumpTalentUpMsg_38_52 { public ushort code; public uint talent; }
public partial class TrumpBlessExpireMsg_38_53 : BaseProto { public uint bless, expire, count; }
public partial class TrumpGetAdvanceRewardMsg_38_54 : BaseProto { public ushort code; }
public partial class TrumpPutonEquipMsg_38_55 : BaseProto { public ushort code; }
public partial class TrumpPutoffEquipMsg_38_56 : BaseProto { public ushort code; }

public static partial class Module_38
{
    public static partial ProtoStream write_38_1();
    /// <summary>
    /// A uint goes out, but trumpId in the reply is a ushort; it widens by itself when compared
    /// with PTrump.trumpId.
    /// </summary>
    public static partial ProtoStream write_38_2(uint trumpId);
    /// <summary>
    /// autoBuy and useReplace are bytes, unlike the bool flags of write_38_5 and write_38_50, so a
    /// bool must be converted first.
    /// </summary>
    public static partial ProtoStream write_38_3(uint trumpId, byte autoBuy, byte useReplace);
    public static partial ProtoStream write_38_4();
    /// <summary>
    /// Comes before write_38_6: a training result stays unsaved, as in PTrump.trainTmp, until that
    /// request saves it.
    /// </summary>
    public static partial ProtoStream write_38_5(uint trumpId, bool isAuto);
    /// <summary>
    /// Sends only the trumpId, so the caller names the treasure but not the values to keep; the
    /// reply lists them in value.
    /// </summary>
    public static partial ProtoStream write_38_6(uint trumpId);
    public static partial ProtoStream write_38_7(uint trumpId);
    /// <summary>
    /// The reply repeats neither trumpId nor grade at its top level, so find the treasure in
    /// trumpList by the trumpId of each entry.
    /// </summary>
    public static partial ProtoStream write_38_9(uint trumpId, byte grade);
    /// <summary>
    /// petId is a uint but PPetHp.id is a ulong, so an id taken from petList needs a narrowing
    /// cast; petHp matches PPetHp.hp. The incoming message differs from this request: it has a rid
    /// and can list several pets.
    /// </summary>
    public static partial ProtoStream write_38_18(uint petId, ulong petHp);
    /// <summary>
    /// petId returns beside code, so the handler knows which pet the answer concerns.
    /// </summary>
    public static partial ProtoStream write_38_19(uint petId);
    /// <summary>
    /// chatType returns in TrumpShowMsg_38_21 with the player's name and look. Skills and training
    /// aren't in that message and need write_38_22.
    /// </summary>
    public static partial ProtoStream write_38_21(uint trumpId, byte chatType);
    /// <summary>
    /// The reply has no roleId, only code and trumpInfo, so remember whose treasure was asked for.
    /// trumpInfo has no initializer and stays null until assigned.
    /// </summary>
    public static partial ProtoStream write_38_22(ulong roleId, uint trumpId);
    /// <summary>
    /// No trumpId is passed, here or in the next three writers, so the caller doesn't choose a
    /// treasure for these advancement steps.
    /// </summary>
    public static partial ProtoStream write_38_49();
    /// <summary>
    /// The reply has only code and isDouble. The bless, expire and count figures come in
    /// TrumpBlessExpireMsg_38_53, which has no writer.
    /// </summary>
    public static partial ProtoStream write_38_50(bool isAutoBuy);
    public static partial ProtoStream write_38_51();
    public static partial ProtoStream write_38_52();
    /// <summary>
    /// lvl isn't repeated in the reply, so keep it to mark the right reward as taken.
    /// </summary>
    public static partial ProtoStream write_38_54(byte lvl);
    /// <summary>
    /// The reply is only a code, as with write_38_56, so remember id to update the equipment on
    /// display.
    /// </summary>
    public static partial ProtoStream write_38_55(uint id);
    public static partial ProtoStream write_38_56(uint id);
}
