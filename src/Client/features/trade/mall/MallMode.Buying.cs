namespace com.game.module.Mall;

// Purchases, gifts and offers.
public sealed partial class MallMode
{
    public const uint vipLeveUpitem = 100039;
    public const string LEVEL59_Str = "level59";

    /// <summary>It is used the moment that it is bought.</summary>
    private const uint ZoneGift = 400027;

    /// <summary>The offer that the server pushed last, and the game's time at which it ends.</summary>
    public uint PushGoodsID { get; private set; }
    public byte PushGoodsPage { get; private set; }
    public double PushGoodsCountdown { get; private set; }

    /// <summary>The discounted goods that the player has bought.</summary>
    public List<uint> MallDiscountGoodsMsgList { get; set; } = [];

    /// <summary>When the discount of level 59 ends; the main screen keeps it.</summary>
    public int LEVEL59_Time { get; set; }

    public void ApplyBuyGoods(byte page, uint id, uint num) => SendAndWait(Module_15.write_15_1(page, id, num));

    public void ApplyGiftGoods(ulong roleId, byte page, uint id, uint num) => SendOnce(Module_15.write_15_3(roleId, page, id, num));

    [At(FirstEntry.MallDiscounts)]
    public void ApplyMallDiscountGoodsMsg() => Send(Module_15.write_15_10());

    public void ApplyMallDiscountGoodsBuyMsg(uint goodsId) => SendAndWait(Module_15.write_15_11(goodsId));

    /// <summary>
    /// Asks whether a missing item may be bought on the way. It buys nothing itself: <paramref name="okFun"/> repeats the caller's request
    /// with its flag for that. Of an item that the mall does not sell, nothing is asked.
    /// </summary>
    /// <param name="confirmCommand">The key under which "don't ask again" is kept; one for each question.</param>
    public void ShowAutoBuyView(uint itemId, string confirmCommand, bool useBindDiamond, ClickCallback okFun, ClickCallback? cancelFun = null)
    {
        if (OfferOf(itemId) is not { } entry) return;
        var question = Word(MeVo.instance.bindingDiamond < entry.price ? "MallMode_200" : "MallMode_300", GoodsNames.Plain(itemId), entry.price);
        Lifetimes.Map.Choose(question, okFun, "", cancelFun, tick: confirmCommand);
    }

    /// <summary>The same for a whole run: it begins with the bound diamonds, however few are left.</summary>
    /// <returns>False if the mall does not sell the item: nothing is asked then.</returns>
    public bool AskForRun(uint itemId, string confirmCommand, ClickCallback okFun, ClickCallback? cancelFun)
    {
        if (OfferOf(itemId) is not { } entry) return false;
        var question = Word(MeVo.instance.bindingDiamond == 0 ? "MallMode_200" : "MallMode_300", GoodsNames.Plain(itemId), entry.price);
        Lifetimes.Map.Choose(question, okFun, "", cancelFun, tick: confirmCommand);
        return true;
    }

    /// <summary>From where a missing item is bought on the way.</summary>
    public PLimitGoods? OfferOf(uint itemId) => GetPLimitgoods(BoundPage, itemId) ?? GetPLimitgoods(ItemPage, itemId);

    public void Bought(byte page, uint id, uint num)
    {
        if (GetLimitGoods(page, id) is not { } entry) return;
        entry.count = MallEntries.Less(entry.count, num);
        if (entry.saleType == SaleType.ServerStock) entry.sum = MallEntries.Less(entry.sum, num);
        else if (page == VipPage) CheckVipRedPoint();

        if (entry.items is not [{ id: ZoneGift }]) ShowPurchase(entry, num);
        else if (GoodsMode.Instance.GetPGoodsByGoodsId(ZoneGift) is { } gifts) GoodsControl.Instance.UseGoodsMany(gifts.id, (ushort)num);
        else return;
        DataUpdate(UPDATE_GOODSINFO);
    }

    public void Given(MallGiveGoodsMsg_15_3 reply)
    {
        if (GetLimitGoods(reply.page, reply.id) is not { } entry) return;
        entry.giveMax = reply.giveMax;
        if (entry.saleType == SaleType.ServerStock) entry.sum = reply.restServerNum;
        DataUpdate(UPDATE_BUY_INFO);
    }

    public void Offered(MallPushGoodsMsg_15_5 offer)
    {
        if (offer.id != PushGoodsID || PushGoodsCountdown <= Clock.Time) MainTopRightView.Instance.isClickPushGoods = true;
        PushGoodsID = offer.id;
        PushGoodsPage = offer.page;
        PushGoodsCountdown = Clock.Time + offer.countdown;
    }

    public void UpdateMallDiscountGoodsBuyMsg(MallDiscountGoodsBuyMsg_15_11 reply)
    {
        MallDiscountGoodsMsgList.Add(reply.goodsId);
        if (reply.goodsId == vipLeveUpitem) GoodsMindUseView.Instance.Offer(GoodsMode.Instance.GetSameGoodsIdListByGoodsId(vipLeveUpitem));
    }

    [At(FirstScene.MallLevelTime)]
    private void RecallDiscount() => LEVEL59_Time = App.Settings.GetInt($"{MeVo.instance.Id}{LEVEL59_Str}");

    private static void ShowPurchase(PLimitGoods entry, uint num)
    {
        var alert = CommonNewItemsAlertView.Instance;
        foreach (var item in entry.items)
        {
            alert.addOneGoods(item.id, item.count * num);
            if (item.id == vipLeveUpitem)
                alert.CallBack = () => CommonGetTreasureView.Instance.OpenGetSpecialFromChoujiang(new() { id = item.id }, item.count, null, true, false);
        }
        alert.addComplete();
    }
}
