using static com.game.module.Mall.MallMode;

namespace com.game.module.Mall;

/// <summary>Gold on the spot, for whoever is short of it.</summary>
internal static class MoneyBags
{
    [At(Moment.BaseLoaded)]
    private static void OfferAsPurchase() => CommonMode.Purchases[UIGuideConst.UI_FAST_BUY] = Offer;

    /// <summary>For bound diamonds while the mall has some left at those, else for diamonds.</summary>
    private static void Offer()
    {
        GoodsGuideToGetView.Existing?.CloseView();
        if (MallMode.Instance.GetLimitGoods(BoundPage, GoodsConst.QIAN_DAI_ZI_BANGZUAN_SHOP_ID) is { count: > 0 } bound)
            Sell(bound, BoundPage, GoodsConst.QIAN_DAI_ZI_BANGZUAN_SHOP_ID, StoreShopConst.MoneyType.Diam_Bind);
        else Sell(MallMode.Instance.GetPLimitgoods(LimitPage, GoodsConst.QIAN_DAI_ZI), LimitPage, GoodsConst.QIAN_DAI_ZI_SHOP_ID, StoreShopConst.MoneyType.Diamond);
    }

    private static void Sell(PLimitGoods? ware, byte page, uint id, StoreShopConst.MoneyType money) =>
        FastBuyView.Instance.Open(GoodsConst.QIAN_DAI_ZI, ware?.count ?? 0, ware?.price ?? 0, money, count => MallMode.Instance.ApplyBuyGoods(page, id, count));
}
