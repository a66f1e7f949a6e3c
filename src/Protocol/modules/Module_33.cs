/*
 * Handles draws and a score shop. A draw goes by type through write_33_2 or from a chest through
 * write_33_4; both replies repeat the request's arguments and list the reward as PGift. Chest ids
 * come from write_33_3 and shop entries from write_33_7, so those requests come first.
 */
namespace Proto;

// Module 33: lucky draw

public partial class ChoujiangInfoMsg_33_1 : BaseProto
{
    public ushort goldFreeTimes;
    /// <summary>
    /// gold and elf have both a FreeTimes and a FreeCd, while diam and imprint have only a FreeCd,
    /// so the four can't share one routine that expects both.
    /// </summary>
    public uint goldFreeCd, diamFreeCd;
    public ushort elfFreeTimes;
    public uint elfFreeCd, diamDiscountsDeadline, imprintFreeCd;
}

public partial class ChoujiangDoMsg_33_2 : BaseProto
{
    public ushort code;
    public byte type, drawType;
    public List<PGift> reward;
}

public partial class ChoujiangSoulChestInfoMsg_33_3 : BaseProto { public List<PSoulChest> list; }

public partial class ChoujiangSoulChestMsg_33_4 : BaseProto
{
    public ushort code;
    public uint id;
    public bool singleDraw;
    public List<PGift> reward;
}

public partial class ChoujiangFirstTenTimesMsg_33_5 : BaseProto { public byte state; }

// 33_5 is read as ChoujiangFirstTenTimesMsg_33_5.
public partial class ChoujiangRankMsg_33_5
{
    public uint sec, diam, wing;
    public string oldFirst;
    public List<PDrawRank> rankList;
}

public partial class ChoujiangScoreMsg_33_6 : BaseProto { public uint score; }
public partial class ChoujiangShopMsg_33_7 : BaseProto { public List<PBetExchangeItem> list; }
public partial class ChoujiangExchangeMsg_33_8 : BaseProto { public ushort code; public uint goodsId, num; }

public static partial class Module_33
{
    public static partial ProtoStream write_33_1();
    public static partial ProtoStream write_33_2(byte type, byte drawType);
    public static partial ProtoStream write_33_3();
    public static partial ProtoStream write_33_4(uint id, bool singleDraw);
    public static partial ProtoStream write_33_7();
    /// <summary>
    /// Take id and goodsId from the same PBetExchangeItem. The reply has goodsId and num but no id.
    /// </summary>
    public static partial ProtoStream write_33_8(ushort id, uint goodsId);
}
