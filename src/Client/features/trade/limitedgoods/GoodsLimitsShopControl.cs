namespace com.game.module.LimitedGoods;

/// <summary>Asks for the running offer, and buys from it.</summary>
public sealed partial class GoodsLimitsShopControl : BaseControl<GoodsLimitsShopControl>
{
    public void Sen_5_40() => Send(Module_5.write_5_40());

    public void Sen_5_41(byte pos) => SendAndWait(Module_5.write_5_41(pos));

    private void Fun_5_40(INetData data) => GoodsLimitsShopMode.Instance.UpdateLimitShop(data.Read<GoodsLimitShopMsg_5_40>());

    private void Fun_5_41(INetData data)
    {
        if (Refused(data.Read<GoodsLimitShopBuyMsg_5_41>().code)) return;
        Sen_5_40();
        GoodsLimitsShopMode.Instance.DataUpdate(GoodsLimitsShopMode.UPDATE_LIMITSHOPBUY);
    }
}
