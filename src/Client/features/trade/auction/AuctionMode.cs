namespace com.game.module.Auction;

/// <summary>What is known of the price of one kind of goods.</summary>
public sealed class SellVo
{
    public ushort num;
    public uint minPrice, maxPrice, avePrice, priceLimit;
}

public sealed class AttentionVo(uint itemId, byte type)
{
    public uint itemId = itemId;
    public byte type = type;
}

/// <summary>All offers of one kind of goods, and where they stand among the categories.</summary>
public sealed class SearchVo
{
    public byte type, subType, filter, tag;
    public List<PAuctionHouse> items = [];
}

/// <summary>What the auction house said last. Prices, limits and durations are all the server's business.</summary>
public sealed partial class AuctionMode : BaseMode<AuctionMode>
{
    public const uint StallPrivilege = 46;

    public enum Tag { Buy = 1, Publicity }

    public enum AttentionType : byte { Attention = 1, Cancel }

    public enum Opr : byte { On, Off, OnAgain }

    public enum GoodsStatus : byte { Forsale = 1, Off }

    public const int
        UPDATE_AUCTION_INFO = 0,
        UPDATE_MY_STALL = 1,
        UPDATE_SELL_INFO = 2,
        UPDATE_ATTENTION_INFO = 3,
        UPDATE_RECORD_INFO = 4,
        UPDATE_SCREENING_INFO = 5,
        UPDATE_SELL_ID = 6,
        UPDATE_ATTENTION = 7,
        UPDATE_BUY_SUCCESS = 8,
        UPDATE_SELL_SUCCESS = 9,
        UPDATE_SEARCH = 10,
        UPDATE_OFF_STALL = 11,
        UPDATE_BUY_LIMIT = 12;

    /// <summary>Seconds for which goods bought here cannot be put up again.</summary>
    public const int NOT_SELL_TIME = 15 * 24 * 3600;

    /// <summary>Offers on one page of a search result.</summary>
    public const int LIMIT = 8;

    public byte pageCur, pageSum;
    public List<PAuctionHouse> listAuction = [], listMyStall = [], listAttention = [];
    public List<PTradeLog> listRecordBuy = [], listRecordSell = [];
    public List<PAuctionHouseType> listTypeInfo = [];
    public List<PAuctionHouseFilter> listScreeningInfo = [];

    /// <summary>The kinds of goods that can be searched for.</summary>
    public List<uint> listId = [];

    /// <summary>What is being bought: the reply does not say.</summary>
    public uint buyGoodsId;

    public uint BuyLimit;

    /// <summary>Seconds until goods that were bought here may be sold again; 0 when they may.</summary>
    public static int LockLeft(PGoods goods) => Deadline.At((long)goods.auctionTime + NOT_SELL_TIME).SecondsLeft;

    public List<PGoods> GetEquipsSellFromBag() => [.. GoodsMode.Instance.AllDic.Values.Where(static goods => goods.bind == 0 && IsTraded(goods.goodsId))];

    public void UpdateInfo(byte page, byte pageSum, List<PAuctionHouse> list)
    {
        pageCur = Math.Min(page, pageSum);
        this.pageSum = Math.Max(pageSum, (byte)1);
        listAuction = list;
        DataUpdate(UPDATE_AUCTION_INFO);
    }

    public void UpdateMyStallInfo(List<PAuctionHouse> list)
    {
        listMyStall = list;
        DataUpdate(UPDATE_MY_STALL);
    }

    public void UpdateSellInfo(SellVo vo) => DataUpdateWithParam(UPDATE_SELL_INFO, vo);

    public void UpdateAttentionInfo(List<PAuctionHouse> list)
    {
        listAttention = list;
        DataUpdate(UPDATE_ATTENTION_INFO);
    }

    public void UpdateAttentionInfo(uint itemId, byte type) => DataUpdateWithParam(UPDATE_ATTENTION, new AttentionVo(itemId, type));

    public void UpdateRecordInfo(List<PTradeLog> sales, List<PTradeLog> purchases)
    {
        listRecordSell = sales;
        listRecordBuy = purchases;
        DataUpdate(UPDATE_RECORD_INFO);
    }

    public void ClearRecord()
    {
        listRecordSell.Clear();
        listRecordBuy.Clear();
        DataUpdate(UPDATE_RECORD_INFO);
    }

    public void UpdateScreeningInfo(List<PAuctionHouseType> types, List<PAuctionHouseFilter> filters)
    {
        listTypeInfo = types;
        listScreeningInfo = filters;
        DataUpdate(UPDATE_SCREENING_INFO);
    }

    public void UpdateSellIds(List<uint> list)
    {
        listId = list;
        DataUpdate(UPDATE_SELL_ID);
    }

    public void UpdateSearchInfos(SearchVo vo) => DataUpdateWithParam(UPDATE_SEARCH, vo);

    public void UpdateBuyLimit(uint num)
    {
        BuyLimit = num;
        DataUpdate(UPDATE_BUY_LIMIT);
    }

    public void SellSuccess() => Traded(UPDATE_SELL_SUCCESS);

    public void BuySuccess() => Traded(UPDATE_BUY_SUCCESS);

    public void OffStallSuccess() => DataUpdate(UPDATE_OFF_STALL);

    private static bool IsTraded(uint goodsId) => (GoodsConst.IsEquip(goodsId)
        ? BaseDataMgr.instance.Find<SysEquipVo>(goodsId)?.auction_type
        : BaseDataMgr.instance.Find<SysItemVo>(goodsId)?.auction_type) is [_, ..];
}
