/*
 * Declares the role messages and requests of module 3, with the module and sub number in the class
 * and method names. RoleInfoMsg_3_1 brings a whole player record, while messages such as 3_4 and
 * 3_5 bring parts of the same data. Two classes, for 3_56 and 3_57, repeat a number that another
 * class has and do not derive from BaseProto. Module_3 offers the requests, of which 3_58 has no
 * message with the same number here.
 */
namespace Proto;

// Module 3: role

public partial class RoleInfoMsg_3_1 : BaseProto { public PRoleAttr role; }
public partial class RoleListMsg_3_2 : BaseProto { public List<PBuff> list; }

public partial class RoleInfoOtherMsg_3_3 : BaseProto
{
    public ushort code;
    /// <summary>
    /// A list here, where RoleInfoMsg_3_1 has a single record, so the message can carry a code and
    /// no role at all.
    /// </summary>
    public List<PRoleAttr> role;
    public List<PGoods> goodsList;
    public List<PEquipPos> equipList;
}

[Checksum] public partial class RoleAttrMsg_3_4 : BaseProto { public ulong id; public PBaseAttr attr; }

public partial class RoleFortuneMsg_3_5 : BaseProto
{
    /// <summary>
    /// The types match those in PRoleAttr but the order does not: there magicCrystal follows
    /// diamBind directly, here it comes last.
    /// </summary>
    public ulong gold, diam, diamBind;
    public uint repu, arena, expedition;
    public ulong magicCrystal;
}

public partial class RoleHpMpChangeMsg_3_6 : BaseProto;
public partial class RoleChangeNameMsg_3_7 : BaseProto { public ushort code; public ulong id; public string newName; }
public partial class RoleCheckChnameMsg_3_8 : BaseProto { public ushort code; }

public partial class RoleExpIncMsg_3_10 : BaseProto
{
    public uint inc;
    public byte hasWorldExp, type;
    /// <summary>Bonus in hundredths of a percent.</summary>
    public uint rate;
}

public partial class RoleUpgradeMsg_3_11 : BaseProto { public ushort lvl; public ulong exp, expFull; }
public partial class RolePrisonWantedMsg_3_12 : BaseProto { public ushort code; }
public partial class RoleReviveMsg_3_20 : BaseProto { public ushort code; public byte type; public ulong id; public ushort x, y; }
public partial class RoleOnlineTimeMsg_3_30 : BaseProto { public uint time; public byte cm; }
public partial class RoleVigourGiftInfoMsg_3_38 : BaseProto { public List<PVigourGiftInfo> list; }
public partial class RoleVigourGiftGetMsg_3_39 : BaseProto { public ushort code; }
public partial class RoleVigourBuyMsg_3_40 : BaseProto { public ushort code; public byte type; }
public partial class RoleVigourInfoMsg_3_41 : BaseProto { public ushort vigour, vigourFull, diam, buyTime, times; }

public partial class RoleGoldBuyInfoMsg_3_42 : BaseProto
{
    public ushort code, times, remainTimes, diam;
    public uint gold;
    public ushort batchDiam;
}

public partial class RoleGoldBuyMsg_3_43 : BaseProto { public ushort code; public List<PKeyValue> critList; }
public partial class RoleGmZhyListMsg_3_50 : BaseProto { public List<PGmZhy> zhyList; }
public partial class RolePointMsg_3_51 : BaseProto { public byte type; public uint point; }
public partial class RoleExpBuffMsg_3_52 : BaseProto { public ushort worldLvl; public uint addPercent; }
public partial class RoleChangePkModeMsg_3_53 : BaseProto { public ushort code; public byte pkMode; }
public partial class RoleRebirthMsg_3_54 : BaseProto { public ushort code, rebirthLvl; }

public partial class RoleOffHookUpdateMsg_3_56 : BaseProto
{
    /// <summary>Key 0: hang-up time left; else a boost's item id and its time left.</summary>
    public PKeyValue time;
}

// 3_56 is read as RoleOffHookUpdateMsg_3_56.
public partial class RoleOffHookTimeMsg_3_56 { public uint time; }

public partial class RoleOffHookInfoMsg_3_57 : BaseProto
{
    public uint hookTime, remainTime, exp, expBase;
    /// <summary>
    /// expPre and expNext hold at most 65535, far less than the 64-bit exp of PRoleAttr, so they
    /// cannot take every value of it.
    /// </summary>
    public ushort lvlPre, expPre, lvlNext, expNext;
    public bool isRemind;
    public List<PKeyValue> expAdd, goods;
}

// 3_57 is read as RoleOffHookInfoMsg_3_57.
public partial class RoleOffHookRewardMsg_3_57
{
    /// <summary>
    /// The layouts part at the third field: a 16-bit lvl here, a 32-bit exp in
    /// RoleOffHookInfoMsg_3_57. The same bytes therefore cannot be read as both, and handling of a
    /// received 3_57 belongs with the other class.
    /// </summary>
    public uint hookTime, remainTime;
    public ushort lvl;
    public uint exp;
    public List<PKeyValue> goods;
}

public partial class RoleGetOffHookRewardMsg_3_60 : BaseProto { public ushort code; }
public partial class RoleChangeHookRemindMsg_3_61 : BaseProto { public ushort code; public bool isRemind; }
public partial class RoleBottleInfoMsg_3_62 : BaseProto { public List<PBottle> list; }
public partial class RoleUseBottleMsg_3_63 : BaseProto;
[Checksum] public partial class RoleAttrUpdateMsg_3_64 : BaseProto { public List<PItem> changeList; }
public partial class RoleOnlineHookMsg_3_65 : BaseProto { public ushort code; public uint exp; }

public static partial class Module_3
{
    public static partial ProtoStream write_3_1();
    public static partial ProtoStream write_3_2();
    public static partial ProtoStream write_3_3(ulong id);
    public static partial ProtoStream write_3_5();
    /// <summary>
    /// hp is 64 bits wide and mp 32, as hpCur and mpCur are in PBaseAttr, so both can be passed
    /// without a cast. The message 3_6 declares no fields, so it brings no corrected values back.
    /// </summary>
    public static partial ProtoStream write_3_6(ulong hp, uint mp);
    public static partial ProtoStream write_3_7(string newName);
    /// <summary>
    /// Takes a name as write_3_7 does, but the message 3_8 holds only a code, whereas 3_7 also
    /// brings an id and the new name.
    /// </summary>
    public static partial ProtoStream write_3_8(string newName);
    public static partial ProtoStream write_3_12(string name);
    public static partial ProtoStream write_3_20(byte type);
    public static partial ProtoStream write_3_38();
    public static partial ProtoStream write_3_39();
    public static partial ProtoStream write_3_40(byte type);
    public static partial ProtoStream write_3_42();
    public static partial ProtoStream write_3_43(byte type);
    public static partial ProtoStream write_3_50();
    public static partial ProtoStream write_3_51(byte type);
    public static partial ProtoStream write_3_53(byte pkMode);
    public static partial ProtoStream write_3_54();
    public static partial ProtoStream write_3_57();
    public static partial ProtoStream write_3_58(byte sn);
    public static partial ProtoStream write_3_60();
    public static partial ProtoStream write_3_61(bool isRemind);
    /// <summary>
    /// The items are PKeyValue64 and not the PKeyValue that other lists of this module use, so a
    /// list such as goods cannot be passed here.
    /// </summary>
    public static partial ProtoStream write_3_63(List<PKeyValue64> list);
    public static partial ProtoStream write_3_65(byte hook);
}
