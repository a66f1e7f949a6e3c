/*
 * Holds the fields of the goods and shop messages that are read and declares the functions that
 * write the matching requests. A reply shares its number with its writer: write_5_9 asks for a
 * shop by type, GoodsShopInfoMsg_5_9 lists its items, and write_5_10 then buys one by the pos and
 * goodsId found in that list. Item ids come in two kinds, the instance (id in PGoods) and the kind
 * of item (goodsId), and both are uint, so the compiler does not catch a mix-up. Many replies hold
 * only a code, and the caller must then remember what it asked for.
 */
namespace Proto;

// Module 5: goods and shops

public partial class GoodsInfoMsg_5_1 : BaseProto { public byte repos; public List<PGoods> goodsInfo; }
public partial class GoodsDeleteMsg_5_2 : BaseProto { public byte repos, set; public List<uint> id; }

public partial class GoodsUseMsg_5_3 : BaseProto
{
    public ushort code;
    /// <summary>
    /// With restCount, this lets a handler correct the one stack that was used without a new item
    /// list.
    /// </summary>
    public uint id;
    /// <summary>
    /// Has the same ushort range as PGoods.count, so the rest of any stack fits.
    /// </summary>
    public ushort restCount;
    /// <summary>
    /// These are kinds and counts for display; full PGoods records travel in GoodsInfoMsg_5_1.
    /// </summary>
    public List<PGoodsSimple> rewardGoods;
}

public partial class GoodsBatchUseMsg_5_4 : BaseProto
{
    /// <summary>
    /// Has the same fields as GoodsUseMsg_5_3, but the two types are unrelated, so shared handling
    /// must take the fields and not the message.
    /// </summary>
    public ushort code;
    public uint id;
    public ushort restCount;
    public List<PGoodsSimple> rewardGoods;
}

public partial class GoodsSaleMsg_5_5 : BaseProto { public ushort code; public uint id; public ushort restCount; }
public partial class GoodsPutonMsg_5_6 : BaseProto { public ushort code; }
public partial class GoodsTakeoffMsg_5_7 : BaseProto { public ushort code; }

public partial class GoodsCombineMsg_5_8 : BaseProto
{
    public ushort code;
    /// <summary>
    /// The kind of item, as in write_5_8. With num and isBind it repeats the whole request, so the
    /// result can be shown from the reply alone.
    /// </summary>
    public uint goodsId;
    public ushort num;
    public bool isBind;
}

public partial class GoodsShopInfoMsg_5_9 : BaseProto
{
    /// <summary>
    /// Tells the shops apart, since one message class serves every type that write_5_9 can ask for.
    /// </summary>
    public byte type;
    public ushort refreshCount;
    /// <summary>
    /// Stands apart from the items' prices: each PShopItem has its own priceType and price.
    /// </summary>
    public byte moneyType;
    public uint money;
    public List<PShopItem> items;
}

public partial class GoodsBuyShopGoodsMsg_5_10 : BaseProto { public ushort code; public byte type, pos; }
public partial class GoodsRefreshShopMsg_5_11 : BaseProto { public ushort code; public byte type; }
public partial class GoodsBuyQuicklyMsg_5_12 : BaseProto { public ushort code; public uint goodsId; public ushort num; }
public partial class GoodsRecycleInfoMsg_5_13 : BaseProto { public uint price; public List<PRecycleItem> list; }
public partial class GoodsDoRecycleMsg_5_14 : BaseProto { public ushort code; public byte pos; }
public partial class GoodsRefreshRecycleMsg_5_15 : BaseProto { public ushort code; }
public partial class GoodsOpenPosMsg_5_16 : BaseProto { public ushort code; public byte repos, count; public uint bagCd; }
public partial class GoodsTidyMsg_5_17 : BaseProto { public ushort code; }
public partial class GoodsNpcShopInfoMsg_5_18 : BaseProto { public byte type; public List<PNpcShopGoods> list; }
public partial class GoodsBuyNpcShopGoodsMsg_5_19 : BaseProto { public ushort code, id; public uint goodsId; public ushort num; }

public partial class GoodsConstellationActionMsg_5_20 : BaseProto
{
    public ushort code;
    /// <summary>
    /// Repeats the argument of write_5_20, so one handler can branch on the action that was asked
    /// for.
    /// </summary>
    public byte actionType;
    public uint id;
    public byte pos;
}

public partial class GoodsRewardPopUpMsg_5_21 : BaseProto { public ushort type; public List<PGoodsSimple> reward; }
public partial class GoodsPutinStoreMsg_5_22 : BaseProto { public ushort code; }
public partial class GoodsTakeoutStoreMsg_5_23 : BaseProto { public ushort code; }
public partial class GoodsConstellationExtraCountMsg_5_24 : BaseProto { public byte count; }
public partial class GoodsOpenAsOneWishGiftMsg_5_25 : BaseProto { public ushort code; }
public partial class GoodsShowWishGiftGoodsMsg_5_26 : BaseProto { public ushort code; public List<PGoodsSimple> list; }
public partial class GoodsSynthetiseMsg_5_27 : BaseProto { public ushort code, id, num; public bool isSuccess; }
public partial class GoodsTreasurePopUpMsg_5_28 : BaseProto { public byte type; public uint id; }
public partial class GoodsFixDurabilityMsg_5_30 : BaseProto { public ushort code; }
public partial class GoodsUseDrawGiftMsg_5_31 : BaseProto { public ushort code; public List<PGoodsSimple> list; }
public partial class GoodsGetDrawGiftGoodsMsg_5_32 : BaseProto { public ushort code; }
// 5_32 is read as GoodsGetDrawGiftGoodsMsg_5_32.
public partial class GoodsSwitchEquipMsg_5_32 { public ushort code; public byte set; }
public partial class GoodsCalcFightMsg_5_33 : BaseProto { public ushort code; public byte repos; public List<PKeyValue64> list; }
// 5_33 is read as GoodsCalcFightMsg_5_33.
public partial class GoodsBuyEquipSetMsg_5_33 { public ushort code; public List<byte> setList; }

public partial class GoodsDragonSpiritActionMsg_5_34 : BaseProto
{
    /// <summary>
    /// Same four fields as GoodsConstellationActionMsg_5_20; only the message number separates the
    /// two systems, so do not route one to the other's handler.
    /// </summary>
    public ushort code;
    public byte actionType;
    public uint id;
    public byte pos;
}

public partial class GoodsExpireUseTipsMsg_5_35 : BaseProto { public List<uint> goodsId; }

public partial class GoodsCalcSmeltFightMsg_5_36 : BaseProto
{
    public ushort code;
    /// <summary>
    /// smeltYpe is spelled the same way in write_5_36; a rename there would break callers that use
    /// named arguments.
    /// </summary>
    public byte repos, smeltYpe;
    public uint id;
    /// <summary>
    /// Bare values without keys, unlike the PKeyValue64 list of 5_33, so a value is known only by
    /// its index; do not sort or filter before reading it.
    /// </summary>
    public List<ulong> list;
}

public partial class GoodsSwitchEquipMsg_5_37 : BaseProto { public ushort code; public byte set; }
public partial class GoodsBuyEquipSetMsg_5_38 : BaseProto { public ushort code; public List<byte> setList; }
public partial class GoodsLimitShopMsg_5_40 : BaseProto { public List<PLimitShop> list; }
public partial class GoodsLimitShopBuyMsg_5_41 : BaseProto { public ushort code; public byte pos; }
public partial class GoodsDragonEvinMsg_5_42 : BaseProto { public ushort id; public byte isRebirth; }
public partial class GoodsDragonEvinUpMsg_5_43 : BaseProto { public ushort code; }

public static partial class Module_5
{
    public static partial ProtoStream write_5_1(byte repos);
    /// <summary>
    /// Takes a name and no count; to use several at once, write_5_4 takes the count instead.
    /// </summary>
    public static partial ProtoStream write_5_3(uint id, string name);
    public static partial ProtoStream write_5_4(uint id, ushort count);
    public static partial ProtoStream write_5_5(uint id, ushort num);
    /// <summary>
    /// repos and set are both bytes, so swapping them compiles. The reply has only a code.
    /// </summary>
    public static partial ProtoStream write_5_6(uint id, byte repos, byte set);
    public static partial ProtoStream write_5_7(uint id, byte set);
    public static partial ProtoStream write_5_8(uint goodsId, ushort num, bool isBind);
    public static partial ProtoStream write_5_9(byte type);
    /// <summary>
    /// pos picks the item and goodsId names what the caller expects there. The reply repeats type
    /// and pos but not goodsId.
    /// </summary>
    public static partial ProtoStream write_5_10(byte type, byte pos, uint goodsId);
    public static partial ProtoStream write_5_11(byte type);
    public static partial ProtoStream write_5_12(uint goodsId, ushort num);
    public static partial ProtoStream write_5_13();
    /// <summary>
    /// Both values come from one PRecycleItem; the reply returns only pos.
    /// </summary>
    public static partial ProtoStream write_5_14(byte pos, uint chipId);
    public static partial ProtoStream write_5_15();
    public static partial ProtoStream write_5_16(byte repos, byte num);
    public static partial ProtoStream write_5_17(byte repos);
    public static partial ProtoStream write_5_18(byte type);
    /// <summary>
    /// id is the ushort PNpcShopGoods.id and not an item instance, which is a uint.
    /// </summary>
    public static partial ProtoStream write_5_19(ushort id, uint goodsId, ushort num);
    public static partial ProtoStream write_5_20(byte actionType, uint id, byte pos);
    public static partial ProtoStream write_5_22(uint id);
    public static partial ProtoStream write_5_23(uint id);
    public static partial ProtoStream write_5_25(uint id, uint goodsId);
    public static partial ProtoStream write_5_26(uint goodsId);
    /// <summary>
    /// The reply has isSuccess as well as code, so a handler must look at both.
    /// </summary>
    public static partial ProtoStream write_5_27(ushort id, ushort num, bool bindFirst);
    public static partial ProtoStream write_5_30(uint id, byte repos, byte type);
    public static partial ProtoStream write_5_31(uint id);
    /// <summary>
    /// Switching sets goes through write_5_37, whose reply carries the set.
    /// </summary>
    public static partial ProtoStream write_5_32();
    public static partial ProtoStream write_5_33(byte repos, List<uint> list);
    public static partial ProtoStream write_5_34(byte actionType, uint id, byte pos);
    /// <summary>
    /// slot has no field in the reply, so the caller must keep it to know what the values were
    /// worked out for.
    /// </summary>
    public static partial ProtoStream write_5_36(byte repos, byte smeltYpe, uint id, byte slot);
    public static partial ProtoStream write_5_37(byte set);
    /// <summary>
    /// Sends one set, while the reply carries a list of sets.
    /// </summary>
    public static partial ProtoStream write_5_38(byte set);
    public static partial ProtoStream write_5_40();
    /// <summary>
    /// pos has the type of PLimitShopItem.pos, and the reply repeats it.
    /// </summary>
    public static partial ProtoStream write_5_41(byte pos);
    public static partial ProtoStream write_5_42();
    public static partial ProtoStream write_5_43();
}
