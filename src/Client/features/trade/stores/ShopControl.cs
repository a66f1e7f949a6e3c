namespace com.game.module.Stores;

/// <summary>Buys from the pedlar. What is bought reaches the bag by the bag's own messages.</summary>
public sealed partial class ShopControl : BaseControl<ShopControl>
{
    public void GetInfo(ShopMode.Type type) => Send(Module_5.write_5_18((byte)type));

    public void Buy(ushort id, uint goodsId, ushort num) => SendOnce(Module_5.write_5_19(id, goodsId, num));

    /// <summary>Potions are restocked from this list without the window ever being opened.</summary>
    [At(RoleEntered.NormalShop)]
    private void AskForList() => GetInfo(ShopMode.Type.Normal);

    private void Fun_5_18(INetData data) => ShopMode.Instance.UpdateInfos(data.Read<GoodsNpcShopInfoMsg_5_18>().list);

    private void Fun_5_19(INetData data)
    {
        var message = data.Read<GoodsBuyNpcShopGoodsMsg_5_19>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word("ShopControl_100"));
        ShopMode.Instance.Bought(message.id);
    }
}
