namespace com.game.module.Stores;

/// <summary>The merchants' shop.</summary>
public sealed partial class ShopMode : BaseMode<ShopMode>
{
    [Unbuilt]
    public List<PNpcShopGoods> Infos { get; } = [];

    /// <summary>Buys so many without asking, or as many as the money reaches for.</summary>
    public void AutoBuyByID(uint goodsId, ushort count)
    {
        if (Infos.Find(ware => ware.goodsId == goodsId) is not { } ware) return;
        var balance = MeVo.instance.GetMoneyByType((StoreShopConst.MoneyType)ware.priceType);
        if (balance < (ulong)ware.price * count) count = (ushort)(balance / ware.price);
        if (count > 0) ShopControl.Instance.Buy(ware.id, goodsId, count);
    }
}
