using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>Asks for a store's goods, buys one, and pays for new ones.</summary>
public sealed partial class StoreControl : BaseControl<StoreControl>
{
    private Action? next;

    public void GetStoreInfo(StoreType storeType) => Send(Module_5.write_5_9((byte)storeType));

    public void BuyGoods(StoreType storeType, byte pos, uint goodsId) => BuyGoods(storeType, pos, goodsId, 1);

    /// <summary>The server sells one at a time: the next is asked for when it has sold one, and no more after a refusal.</summary>
    public void BuyGoods(StoreType storeType, byte pos, uint goodsId, int count)
    {
        next = count > 1 ? () => BuyGoods(storeType, pos, goodsId, count - 1) : null;
        SendAndWait(Module_5.write_5_10((byte)storeType, pos, goodsId));
    }

    public void RefreshStore(StoreType storeType) => SendOnce(Module_5.write_5_11((byte)storeType));

    private void Fun_5_9(INetData data)
    {
        var stock = data.Read<GoodsShopInfoMsg_5_9>();
        StoreMode.Instance.UpdateStoreItems((StoreType)stock.type, stock.items, stock.moneyType, stock.money, stock.refreshCount);
    }

    private void Fun_5_10(INetData data)
    {
        var reply = data.Read<GoodsBuyShopGoodsMsg_5_10>();
        if (Refused(reply.code)) return;
        StoreMode.Instance.UpdateBuy((StoreType)reply.type, reply.pos);
        next?.Invoke();
    }

    /// <summary>The new goods come as a list of their own.</summary>
    private void Fun_5_11(INetData data) => Refused(data.Read<GoodsRefreshShopMsg_5_11>().code);
}
