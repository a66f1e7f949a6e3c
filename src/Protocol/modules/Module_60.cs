/*
 * Carries the refining place exchange. 60_1 gives the broad state, and later messages repeat parts
 * of it, such as state, refineNum, refreshCost or posList. An attack takes two calls: write_60_10
 * names the role and the trumps, and write_60_11 passes the result as a byte. These Msg classes
 * name no base, unlike the records they carry from module 60, which derive from BaseProto.
 */
namespace Proto;

// Module 60: refining place

public partial class ZifuInfoMsg_60_1
{
    public ushort code, lvl;
    public uint exp;
    /// <summary>
    /// Comes again in 60_2, 60_3 and 60_4, so whoever holds this value has to update it from those
    /// messages too.
    /// </summary>
    public byte state;
    public uint expReward, goldReward;
    public byte refineNum, refineMax, attackNum, attackMax;
    public ushort refreshCost;
    public List<PZifuPos> posList;
}

public partial class ZifuStateMsg_60_2 { public byte state; public ushort remainTime; }

public partial class ZifuRefineMsg_60_3
{
    public ushort code;
    public byte state;
    public ushort remainTime;
    public byte refineNum;
    public ushort refreshCost;
}

public partial class ZifuFinishRefineMsg_60_4 { public ushort code; public byte state; }

public partial class ZifuGetRewardMsg_60_5
{
    public ushort code;
    public uint expReward, goldReward;
    public List<PGoodsSimple> goods;
}

public partial class ZifuRefreshPosMsg_60_6 { public ushort code, refreshCost; public List<PZifuPos> posList; }
public partial class ZifuUnlockPosMsg_60_7 { public ushort code; public List<PZifuPos> posList; }
public partial class ZifuAttackListMsg_60_8 { public byte attackNum, attackMax; public List<PZifuAttack> list; }
public partial class ZifuRefreshAttackListMsg_60_9 { public ushort code; public List<PZifuAttack> list; }

public partial class ZifuAttackMsg_60_10
{
    public ushort code;
    public string name;
    public byte job;
    public ushort lvl;
    /// <summary>
    /// PTrumpSetInfo here, PTrumpSnapshot in PZifuAttack and PTrumpSet in the writers are separate
    /// types, so none of these lists can be passed where another is expected.
    /// </summary>
    public List<PTrumpSetInfo> trumpList;
}

public partial class ZifuAttackResultMsg_60_11 { public byte result; public List<PGoodsSimple> reward; }
public partial class ZifuLogInfoMsg_60_12 { public byte type, page, pageSum; public List<PZifuLog> info; }
public partial class ZifuLogStateMsg_60_13;
public partial class ZifuBuyAttackNumMsg_60_14 { public ushort code; public byte attackMax; }

public static partial class Module_60
{
    public static partial ProtoStream write_60_1();
    public static partial ProtoStream write_60_3(List<PTrumpSet> trumpList);
    public static partial ProtoStream write_60_4();
    public static partial ProtoStream write_60_5();
    public static partial ProtoStream write_60_6();
    public static partial ProtoStream write_60_7(byte num);
    public static partial ProtoStream write_60_8();
    public static partial ProtoStream write_60_9();
    public static partial ProtoStream write_60_10(ulong roleId, List<PTrumpSet> trumpList);
    public static partial ProtoStream write_60_11(byte result);
    /// <summary>
    /// The 60_12 message repeats type and page beside pageSum, so a log page can be matched to the
    /// call that asked for it.
    /// </summary>
    public static partial ProtoStream write_60_12(byte type, byte page);
    public static partial ProtoStream write_60_13();
    /// <summary>
    /// The 60_14 message gives attackMax but not attackNum, so the latter is kept from 60_1 or
    /// 60_8.
    /// </summary>
    public static partial ProtoStream write_60_14();
}
