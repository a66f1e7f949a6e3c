/*
 * Covers browsing, selling, buying, watching and password handling for the auction house. Here
 * each message number has a write method with the same number. Filter data from 71_20 supplies the
 * type, subtype and filter bytes that write_71_1 takes. Most actions answer with a code alone, so
 * item lists have to be read again through their own messages.
 */
namespace Proto;

// Module 71: auction house

public partial class AuctionHouseInfoMsg_71_1 : BaseProto { public byte page, pageSum; public List<PAuctionHouse> items; }
public partial class AuctionHouseBoothMsg_71_2 : BaseProto { public List<PAuctionHouse> items; }

public partial class AuctionHouseSaleInfoMsg_71_3 : BaseProto
{
    /// <summary>
    /// The reply does not name the goods it prices, so the caller must remember the goodsId given
    /// to write_71_3.
    /// </summary>
    public ushort num;
    public uint minPrice, maxPrice, avePrice, priceLimit;
}

public partial class AuctionHouseSaleMsg_71_4 : BaseProto { public ushort code; }
public partial class AuctionHouseBuyMsg_71_5 : BaseProto { public ushort code; }
public partial class AuctionHouseAttentionMsg_71_6 : BaseProto { public ushort code; public uint itemId; public byte type; }
// 71_6 is read as AuctionHouseAttentionMsg_71_6.
public partial class AuctionHouseAttemtionMsg_71_6;
public partial class AuctionHouseAttentionInfoMsg_71_7 : BaseProto { public List<PAuctionHouse> items; }
public partial class AuctionHouseTradeLogMsg_71_8 : BaseProto { public List<PTradeLog> saleLog, buyLog; }
public partial class AuctionHouseClearLogMsg_71_9 : BaseProto;
public partial class AuctionHouseSaleOffMsg_71_10 : BaseProto { public ushort code; }

public partial class AuctionHouseSearchMsg_71_11 : BaseProto
{
    /// <summary>
    /// These selectors come back with the items although write_71_11 sends only tag and goodsId, so
    /// the category of a hit is learned from the reply.
    /// </summary>
    public byte tag, type, subtype, filter;
    public List<PAuctionHouse> items;
}

public partial class AuctionHouseSaleAgainMsg_71_12 : BaseProto { public ushort code; }

public partial class AuctionHouseFilterInfoMsg_71_20 : BaseProto
{
    /// <summary>
    /// PAuctionHouseFilter has its own type byte, which ties it to an entry here rather than by
    /// nesting.
    /// </summary>
    public List<PAuctionHouseType> typeInfo;
    public List<PAuctionHouseFilter> filter;
}

public partial class AuctionHouseGoodsIdsMsg_71_21 : BaseProto { public List<uint> list; }
public partial class AuctionHouseAmountMsg_71_22 : BaseProto { public uint num; }
public partial class AuctionHousePasswdInfoMsg_71_30 : BaseProto { public byte isSet; }
public partial class AuctionHousePasswdSetMsg_71_31 : BaseProto { public ushort code; }
public partial class AuctionHousePasswdDelMsg_71_32 : BaseProto { public ushort code; }
public partial class AuctionHousePasswdModifyMsg_71_33 : BaseProto { public ushort code; }

public static partial class Module_71
{
    /// <summary>
    /// Filters, order and page travel together, so each page request must repeat the same filters
    /// to stay in one listing.
    /// </summary>
    public static partial ProtoStream write_71_1(byte tag, byte type, byte subtype, byte filter, byte order, byte job, byte page);
    public static partial ProtoStream write_71_2();
    public static partial ProtoStream write_71_3(uint goodsId);
    /// <summary>
    /// Takes a goods instance as id, while the calls on an existing auction entry take itemId.
    /// </summary>
    public static partial ProtoStream write_71_4(uint id, uint price, string passwd);
    public static partial ProtoStream write_71_5(uint itemId, string passwd);
    /// <summary>
    /// The reply repeats itemId and type, so the matching row's attention state can be changed
    /// without reloading the list.
    /// </summary>
    public static partial ProtoStream write_71_6(uint itemId, byte type);
    public static partial ProtoStream write_71_7();
    public static partial ProtoStream write_71_8();
    public static partial ProtoStream write_71_9();
    /// <summary>
    /// Takes no password, unlike write_71_4, write_71_5 and write_71_12.
    /// </summary>
    public static partial ProtoStream write_71_10(uint itemId);
    public static partial ProtoStream write_71_11(byte tag, uint goodsId);
    public static partial ProtoStream write_71_12(uint itemId, uint price, string passwd);
    public static partial ProtoStream write_71_20();
    public static partial ProtoStream write_71_21();
    public static partial ProtoStream write_71_22();
    public static partial ProtoStream write_71_30();
    public static partial ProtoStream write_71_31(string passwd1, string passwd2);
    public static partial ProtoStream write_71_32(string passwd);
    /// <summary>
    /// The current password comes first, then the two strings that write_71_31 also takes; all
    /// three are strings, so swapped arguments still compile.
    /// </summary>
    public static partial ProtoStream write_71_33(string passwd, string passwd1, string passwd2);
}
