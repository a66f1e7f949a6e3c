using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>What the windows of the stores have in common: the rows, and the question for new goods.</summary>
internal static class StoreCounter
{
    /// <summary>A good of this type tells how often it can still be bought.</summary>
    private const byte Limited = 2;

    public static string NextRestocking => Word("StoreShopView.nextAutoRefresh") + StoreMode.Instance.GetNexRefreshTimeStr();

    public static void ShowGoods(this ListRow row, uint goodsId, string times, bool isSoldOut)
    {
        var slot = row.Get<ItemContainer>("item");
        slot.Show(goodsId);
        slot.IsGray = isSoldOut;
        row.Show("sellout", isSoldOut);
        row.Text("mz", GoodsNames.Plain(goodsId) + times);
        row.Get<Label>("mz").Color = GoodsConst.GetColor(goodsId);
    }

    public static void ShowPrice(this ListRow row, PShopItem good, ulong balance, string limitKey)
    {
        row.Text("allNum", $"{Word(limitKey)}[09C600]{good.count}/{good.countLimit}");
        row.Show("allNum", good is { type: Limited, count: not 0 });
        row.Text("price", good.price);
        row.Get<Label>("price").Color = balance < good.price ? ColorConst.RED_COLOR : ColorConst.GREEN_COLOR;
        row.Icon("jb", getMoneyIconByMoneyType((MoneyType)good.priceType));
    }

    public static void AskToRefresh(StoreType store, Action? agreed = null)
    {
        if (StoreMode.Instance.GetRefreshInfo(store) is not { moneyType: not 0 } offer)
        {
            MessageManager.Show(Word("StoreShopView.refreshOver"));
            return;
        }
        Ask(Word("StoreShopView.refreshTip1") + $"{offer.money} " + VoUtils.GetMoneyType(offer.moneyType)
            + Word("StoreShopView.refreshTip21") + offer.num + Word("StoreShopView.refreshTip22"), () =>
        {
            agreed?.Invoke();
            StoreControl.Instance.RefreshStore(store);
        });
    }

    public static void Ask(string question, Action agreed) => Lifetimes.Map.Ask(question, agreed);

    public static string DescriptionOf(uint goodsId) =>
        (GoodsConst.IsEquip(goodsId) ? BaseDataMgr.instance.getEquipVo(goodsId)?.desc : BaseDataMgr.instance.getGoodsVo(goodsId)?.desc) ?? "";
}
