namespace com.game.module.Auction;

public sealed partial class AuctionControl : BaseControl<AuctionControl>
{
    private static AuctionMode Mode => AuctionMode.Instance;

    public void GetAuctionInfo(byte tag, byte type, byte subType, byte screening, byte order, byte job, byte page) =>
        Send(Module_71.write_71_1(tag, type, subType, screening, order, job, page));

    public void GetStallInfo() => Send(Module_71.write_71_2());

    /// <summary>The reply proposes a price, in the place of what the player might have typed by then.</summary>
    public void GetSellItemInfo(uint goodsId) => SendAndWait(Module_71.write_71_3(goodsId));

    /// <param name="id">Of the stack in the bag.</param>
    public void Sell(uint id, uint price) => WithPassword(passwd => SendOnce(Module_71.write_71_4(id, price, passwd)));

    public void Buy(uint itemId) => WithPassword(passwd => SendOnce(Module_71.write_71_5(itemId, passwd)));

    public void Attention(uint itemId, byte type) => SendAndWait(Module_71.write_71_6(itemId, type));

    public void GetAttentionInfo() => Send(Module_71.write_71_7());

    public void GetAuctionRecord() => Send(Module_71.write_71_8());

    public void ClearRecord() => Send(Module_71.write_71_9());

    public void OffStall(uint id) => SendOnce(Module_71.write_71_10(id));

    public void Search(byte tag, uint goodsId) => SendAndWait(Module_71.write_71_11(tag, goodsId));

    public void OnAgain(uint id, uint price) => WithPassword(passwd => SendOnce(Module_71.write_71_12(id, price, passwd)));

    public void GetScreening() => Send(Module_71.write_71_20());

    public void GetSellIds() => Send(Module_71.write_71_21());

    public void GetBuyLimit() => Send(Module_71.write_71_22());

    private void Fun_71_1(INetData data)
    {
        var message = data.Read<AuctionHouseInfoMsg_71_1>();
        Mode.UpdateInfo(message.page, message.pageSum, message.items);
    }

    private void Fun_71_2(INetData data) => Mode.UpdateMyStallInfo(data.Read<AuctionHouseBoothMsg_71_2>().items);

    private void Fun_71_3(INetData data)
    {
        var told = data.Read<AuctionHouseSaleInfoMsg_71_3>();
        Mode.UpdateSellInfo(new() { num = told.num, minPrice = told.minPrice, maxPrice = told.maxPrice, avePrice = told.avePrice, priceLimit = told.priceLimit });
    }

    private void Fun_71_4(INetData data)
    {
        if (Refused(data.Read<AuctionHouseSaleMsg_71_4>().code)) return;
        MessageManager.Show(Word("AuctionControl_100"));
        Mode.SellSuccess();
    }

    private void Fun_71_5(INetData data)
    {
        if (Refused(data.Read<AuctionHouseBuyMsg_71_5>().code)) return;
        MessageManager.Show(Word("AuctionControl_200", GoodsNames.Plain(Mode.buyGoodsId)));
        Mode.BuySuccess();
    }

    private void Fun_71_6(INetData data)
    {
        var message = data.Read<AuctionHouseAttentionMsg_71_6>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word(message.type == (byte)AuctionMode.AttentionType.Attention ? "AuctionControl_300" : "AuctionControl_400"));
        Mode.UpdateAttentionInfo(message.itemId, message.type);
    }

    private void Fun_71_7(INetData data) => Mode.UpdateAttentionInfo(data.Read<AuctionHouseAttentionInfoMsg_71_7>().items);

    private void Fun_71_8(INetData data)
    {
        var message = data.Read<AuctionHouseTradeLogMsg_71_8>();
        Mode.UpdateRecordInfo(message.saleLog, message.buyLog);
    }

    private void Fun_71_9(INetData data) => Mode.ClearRecord();

    private void Fun_71_10(INetData data)
    {
        if (Refused(data.Read<AuctionHouseSaleOffMsg_71_10>().code)) return;
        MessageManager.Show(Word("AuctionControl_500"));
        Mode.OffStallSuccess();
    }

    private void Fun_71_11(INetData data)
    {
        var found = data.Read<AuctionHouseSearchMsg_71_11>();
        Mode.UpdateSearchInfos(new() { tag = found.tag, type = found.type, subType = found.subtype, filter = found.filter, items = found.items });
    }

    private void Fun_71_12(INetData data)
    {
        if (Refused(data.Read<AuctionHouseSaleAgainMsg_71_12>().code)) return;
        MessageManager.Show(Word("AuctionControl_600"));
        Mode.SellSuccess();
    }

    private void Fun_71_20(INetData data)
    {
        var message = data.Read<AuctionHouseFilterInfoMsg_71_20>();
        Mode.UpdateScreeningInfo(message.typeInfo, message.filter);
    }

    private void Fun_71_21(INetData data) => Mode.UpdateSellIds(data.Read<AuctionHouseGoodsIdsMsg_71_21>().list);

    private void Fun_71_22(INetData data) => Mode.UpdateBuyLimit(data.Read<AuctionHouseAmountMsg_71_22>().num);
}
