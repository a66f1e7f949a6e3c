/*
 * Defines the forging traffic: message classes for what is read, and static writers that return
 * the ProtoStream for a request, matched by the second number. Equipment is addressed by pos in
 * some calls and by id in others, often with repos beside the id, so check which one a call
 * expects. Numbers 2, 10, 12 and 24 have more than one class, and the one derived from BaseProto
 * is the one read. Many results carry only a code, so the caller must remember what it asked for.
 * Numbers 25, 41 and 42 have no writer.
 */
namespace Proto;

// Module 14: forging

public partial class SmeltStrenMsg_14_1 : BaseProto
{
    public ushort code;
    public byte pos;
    /// <summary>
    /// Separate from code, so a handler must read both; code alone does not tell what this bool
    /// reports.
    /// </summary>
    public bool result;
    public ushort stren;
    public byte strenRate;
}

public partial class SmeltGetEquipInfoMsg_14_2 : BaseProto { public List<PEquipPos> info; }
// 14_2 is read as SmeltGetEquipInfoMsg_14_2.
public partial class SmeltGetEquipRateMsg_14_2 { public ushort code; public uint id; public byte rate; }

public partial class SmeltRefineMsg_14_3 : BaseProto
{
    public ushort code;
    /// <summary>
    /// A uint here and in 14_46, while write_14_3 and write_14_46 take pos as a byte, so sending it
    /// back needs a cast.
    /// </summary>
    public uint pos;
    public ushort refineStar;
    public byte state;
    public uint addRate;
}

public partial class SmeltInheritMsg_14_4 : BaseProto { public ushort code; }
public partial class SmeltDestroyMsg_14_5 : BaseProto { public ushort code; public List<PGoodsSimple> goods; }
public partial class SmeltStrenUpgradeMsg_14_6 : BaseProto { public ushort code; public byte pos; }
public partial class SmeltColorMsg_14_7 : BaseProto { public ushort code; public uint id; }
public partial class SmeltUpgradeStarMsg_14_8 : BaseProto { public ushort code; public uint id; }
public partial class SmeltActiveEquipMsg_14_9 : BaseProto { public ushort code; }
// 14_10 is read as SmeltPolishUpgradeMsg_14_10.
public partial class SmeltPolishAttrsMsg_14_10 { public List<PEquipAttrs> attrs; }
public partial class SmeltPolishUpgradeMsg_14_10 : BaseProto { public ushort code; }
public partial class SmeltPolishMsg_14_11 : BaseProto { public ushort code; }
public partial class SmeltPolishSaveMsg_14_12 : BaseProto { public ushort code; }
// 14_12 is read as SmeltPolishSaveMsg_14_12.
public partial class SmeltPolishUpgradeMsg_14_12 { public ushort code; public byte pos, polishLvl; }
// 14_12 is read as SmeltPolishSaveMsg_14_12.
public partial class SmeltSavePolishMsg_14_12 { public ushort code; public uint id; }
public partial class SmeltMarksMsg_14_13 : BaseProto { public ushort remainTime, price; public List<PEquipMark> marks; }

public partial class SmeltCallMarkMsg_14_14 : BaseProto
{
    public ushort code;
    public uint id;
    public ushort markId, remainTime, price;
}

public partial class SmeltRecycleMarkMsg_14_15 : BaseProto { public ushort code; public uint id; }
public partial class SmeltInlayMarkMsg_14_16 : BaseProto { public ushort code; public uint id; }
public partial class SmeltUpgradeMarkMsg_14_17 : BaseProto { public ushort code; }
public partial class SmeltSoulMsg_14_18 : BaseProto { public uint soul; }
public partial class SmeltTransMsg_14_19 : BaseProto { public ushort code; public uint equipId; public byte transLvl, transExp; }

public partial class SmeltAppraiseMsg_14_20 : BaseProto
{
    public ushort code;
    public uint equipId;
    public byte repos;
    /// <summary>
    /// Lists nest two deep: each PEquipAppraiseArray wraps its own PEquipAppraise list, so one
    /// reply can hold several attribute sets.
    /// </summary>
    public List<PEquipAppraiseArray> appraiseAttr;
}

public partial class SmeltInlayMsg_14_21 : BaseProto { public ushort code; public uint id; }
public partial class SmeltRemoveMsg_14_22 : BaseProto { public ushort code; public uint id; }
public partial class SmeltGemUpgradeMsg_14_23 : BaseProto { public ushort code; public uint id; }
public partial class SmeltOneKeyGemMsg_14_24 : BaseProto { public ushort code; public uint id; public byte opt; }
// 14_24 is read as SmeltOneKeyGemMsg_14_24.
public partial class SmeltOneKeyInlayMsg_14_24 { public ushort code; public uint id; }
public partial class SmeltLuckExpChangeMsg_14_25 : BaseProto { public byte luck; public uint luckExp; }

public partial class SmeltCallMarkTenMsg_14_30 : BaseProto
{
    public ushort code;
    public uint id;
    /// <summary>
    /// Repeats the fields of 14_14 instead of inheriting them, so a type change in one class does
    /// not reach the other. time and markSoul exist only in this one.
    /// </summary>
    public ushort markId, remainTime, price;
    public byte time;
    public uint markSoul;
}

public partial class SmeltOneKeyMergeMsg_14_31 : BaseProto { public ushort code; }
public partial class SmeltChangeGroupMsg_14_32 : BaseProto { public ushort code; public byte repos; public uint id, goodsId; }
public partial class SmeltAppraiseInfoMsg_14_33 : BaseProto { public List<PEquipAppraiseList> list; }
public partial class SmeltAppraiseSaveMsg_14_34 : BaseProto { public ushort code; public uint id; }
public partial class SmeltRefineAddRateMsg_14_35 : BaseProto { public List<PKeyValue> list; }
public partial class SmeltChangeJobMsg_14_36 : BaseProto { public ushort code; public byte repos; public uint id, goodsId; }
public partial class SmeltGemCarveMsg_14_40 : BaseProto { public ushort code; public uint newid; }
public partial class SmeltRingStrenTimesMsg_14_41 : BaseProto { public uint n; }
public partial class SmeltRefreshRingStrenAttrMsg_14_42 { public ushort code; public PEquipAppraise list; }
public partial class SmeltRingStrenRefreshAttrMsg_14_42 : BaseProto { public byte pos; public List<PEquipAppraise> list; }
public partial class SmeltStrenRingMsg_14_43 : BaseProto { public ushort code; }
public partial class SmeltRefeshRingAttrMsg_14_44 : BaseProto { public ushort code; }
public partial class SmeltDrawRingAttrMsg_14_45 : BaseProto { public ushort code; }
public partial class SmeltUpgradeRefineMsg_14_46 : BaseProto { public ushort code; public uint pos; public byte refineGrade; }
public partial class SmeltCombineMsg_14_47 : BaseProto { public ushort code; public uint id; }
public partial class SmeltTransElemMsg_14_48 : BaseProto { public ushort code; }
public partial class SmeltPrefixMsg_14_49 : BaseProto { public ushort code; }
public partial class SmeltUnbindMsg_14_50 : BaseProto { public ushort code; }

public partial class SmeltStarSoulSmeltMsg_14_51 : BaseProto
{
    public ushort code;
    public uint id;
    public byte state;
    public uint addRate;
}

public partial class SmeltStarSoulPutOnOffMsg_14_52 : BaseProto { public ushort code; }
public partial class SmeltStarSoulOneKeyPutOnOffMsg_14_53 : BaseProto { public ushort code; }

public partial class SmeltStarSoulStrenMsg_14_54 : BaseProto
{
    public ushort code;
    public byte pos;
    public ushort lvl;
    public uint exp;
}

public partial class SmeltStarSoulLockMsg_14_55 : BaseProto { public ushort code; public uint id; public bool isLock; }
public partial class SmeltStarSoulMovePosMsg_14_56 : BaseProto { public ushort code; }

public partial class SmeltStarSoulEnchantMsg_14_57 : BaseProto
{
    public ushort code;
    public uint id;
    public byte replacePos;
    public uint addRate;
    /// <summary>
    /// Uses the same PEquipAppraise entries as the ring message 14_42, so a change to that type
    /// affects both features.
    /// </summary>
    public List<PEquipAppraise> newAttr;
}

public partial class SmeltStarSoulCarveMsg_14_58 : BaseProto { public ushort code; public uint id; public byte carveColor; }

public static partial class Module_14
{
    public static partial ProtoStream write_14_1(byte pos, byte n, bool isAutoBuy);
    /// <summary>
    /// The class read for 14_2 returns a list of PEquipPos, so a handler must find the entry for
    /// the pos it asked about.
    /// </summary>
    public static partial ProtoStream write_14_2(byte pos);
    public static partial ProtoStream write_14_3(byte pos, bool isAutoBuy, bool useBlessStone);
    /// <summary>
    /// Both ids are uint, so the compiler does not catch a swap, and the reply has only a code and
    /// would not show it either.
    /// </summary>
    public static partial ProtoStream write_14_4(uint prevId, uint nextId);
    /// <summary>
    /// Entries are PKeyValue pairs, so one call can cover several items; the reply lists the
    /// resulting goods as PGoodsSimple.
    /// </summary>
    public static partial ProtoStream write_14_5(List<PKeyValue> list);
    /// <summary>
    /// isAutoBuy is a byte here and in write_14_40, write_14_43 and write_14_48, but a bool in
    /// write_14_1 and others. C# converts neither to the other, so a caller that holds a bool must
    /// choose the byte itself.
    /// </summary>
    public static partial ProtoStream write_14_6(byte pos, byte isAutoBuy);
    public static partial ProtoStream write_14_7(uint id);
    /// <summary>
    /// id comes first here, while write_14_20, write_14_32 and write_14_34 put repos first. Swapped
    /// variables fail to compile, as a uint does not narrow to a byte, but small constants such as
    /// 1 and 2 fit either type and would pass.
    /// </summary>
    public static partial ProtoStream write_14_8(uint id, byte repos);
    public static partial ProtoStream write_14_9(uint goodsId);
    public static partial ProtoStream write_14_10(byte pos, byte slot);
    /// <summary>
    /// isautobuy is all lower case here, which matters to calls that use named arguments.
    /// </summary>
    public static partial ProtoStream write_14_11(byte pos, byte slot, bool isautobuy, List<uint> locks);
    /// <summary>
    /// Takes the same pos and slot as write_14_11, so a caller that polishes and then saves must
    /// keep both.
    /// </summary>
    public static partial ProtoStream write_14_12(byte pos, byte slot);
    public static partial ProtoStream write_14_13(uint id);
    public static partial ProtoStream write_14_14(uint id);
    public static partial ProtoStream write_14_15(uint id);
    public static partial ProtoStream write_14_16(uint id, byte pos);
    public static partial ProtoStream write_14_17(uint id, byte pos);
    public static partial ProtoStream write_14_18();
    /// <summary>
    /// The reply has a single equipId beside transLvl and transExp, so a handler must compare it
    /// with both ids sent.
    /// </summary>
    public static partial ProtoStream write_14_19(uint equipId1, uint equipId2, byte attrEquip);
    public static partial ProtoStream write_14_20(byte repos, uint equipId, bool isAutoBuy, byte time);
    public static partial ProtoStream write_14_21(uint id, uint stoneid);
    public static partial ProtoStream write_14_22(uint id, uint stoneid);
    /// <summary>
    /// Three uint ids in a row compile in any order; naming the arguments at the call guards
    /// against a swap.
    /// </summary>
    public static partial ProtoStream write_14_23(uint id, uint stoneid, uint upgradeid);
    /// <summary>
    /// gemList nests two deep, since each POneKeyGemUpgrade holds its own PKeyValue list: two
    /// groups of three pairs make two entries, not six. write_14_31 takes the same type without id
    /// or opt.
    /// </summary>
    public static partial ProtoStream write_14_24(uint id, byte opt, List<POneKeyGemUpgrade> gemList);
    public static partial ProtoStream write_14_30(uint id);
    public static partial ProtoStream write_14_31(List<POneKeyGemUpgrade> list);
    public static partial ProtoStream write_14_32(byte repos, uint id);
    public static partial ProtoStream write_14_33();
    /// <summary>
    /// An appraisal reply can hold several attribute sets, and index tells which one to save; as a
    /// byte it ends at 255.
    /// </summary>
    public static partial ProtoStream write_14_34(byte repos, uint id, byte index);
    public static partial ProtoStream write_14_35();
    public static partial ProtoStream write_14_36(byte repos, uint id);
    public static partial ProtoStream write_14_40(uint id, uint stoneid, byte isAutoBuy);
    public static partial ProtoStream write_14_43(byte repos, uint id, byte isAutoBuy);
    /// <summary>
    /// Takes no argument, like write_14_45, so neither call can say which ring is meant, whereas
    /// write_14_43 names one by repos and id.
    /// </summary>
    public static partial ProtoStream write_14_44();
    public static partial ProtoStream write_14_45();
    public static partial ProtoStream write_14_46(byte pos);
    /// <summary>
    /// Takes a list of pairs, so several items can go into one combine, while the reply has a
    /// single id.
    /// </summary>
    public static partial ProtoStream write_14_47(List<PKeyValue> equipList, byte no);
    public static partial ProtoStream write_14_48(byte repos, uint id, byte isAutoBuy);
    public static partial ProtoStream write_14_49(byte repos, uint id);
    public static partial ProtoStream write_14_50(byte repos, uint id);
    public static partial ProtoStream write_14_51(uint id, bool isAutoBuy);
    /// <summary>
    /// One writer serves both directions, chosen by isOn. The reply has only a code, so the caller
    /// must remember which way it asked; write_14_53 works the same way with pos alone.
    /// </summary>
    public static partial ProtoStream write_14_52(bool isOn, byte pos, uint id);
    public static partial ProtoStream write_14_53(bool isOn, byte pos);
    /// <summary>
    /// The whole list goes toward one pos, and the reply gives one lvl and exp for it, not a result
    /// per entry.
    /// </summary>
    public static partial ProtoStream write_14_54(byte pos, List<uint> list);
    public static partial ProtoStream write_14_55(uint id, bool isLock);
    public static partial ProtoStream write_14_56(byte pos, uint id, byte shape);
    /// <summary>
    /// color is sent here, after isAutoBuy, whereas write_14_58 takes no colour and its reply
    /// brings carveColor instead.
    /// </summary>
    public static partial ProtoStream write_14_57(uint id, byte pos, bool isAutoBuy, byte color);
    public static partial ProtoStream write_14_58(uint id, byte pos, bool isAutoBuy);
}
