namespace com.game.module.Stores;

/// <summary>What the pedlar sells.</summary>
public sealed class ShopMode : BaseMode<ShopMode>
{
    public enum Type : byte { Normal = 1 }

    public const int UPDATE_INFOS = 1, UPDATE_BUY = 2;

    public List<PNpcShopGoods> Infos { get; private set; } = [];

    /// <summary>The place in the list of what was bought last.</summary>
    public int ShopBuyIndex { get; private set; }

    public void UpdateInfos(List<PNpcShopGoods> list)
    {
        Infos = list;
        DataUpdate(UPDATE_INFOS);
    }

    public void Bought(ushort id)
    {
        if (Infos.FindIndex(ware => ware.id == id) is >= 0 and var index) ShopBuyIndex = index;
        DataUpdate(UPDATE_BUY);
    }

    /// <summary>Buys so many without asking, or as many as the money reaches for.</summary>
    public void AutoBuyByID(uint goodsId, ushort count)
    {
        if (Infos.Find(ware => ware.goodsId == goodsId) is not { } ware) return;
        var balance = MeVo.instance.GetMoneyByType((StoreShopConst.MoneyType)ware.priceType);
        if (balance < (ulong)ware.price * count) count = (ushort)(balance / ware.price);
        if (count > 0) ShopControl.Instance.Buy(ware.id, goodsId, count);
    }
}
