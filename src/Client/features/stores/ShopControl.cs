/*
 * Sends a purchase as message 5_19 without looking at the money; ShopMode.AutoBuyByID lowers the
 * count beforehand.
 */
namespace com.game.module.Stores;

/// <summary>Buys from the merchants.</summary>
[Unbuilt]
public sealed partial class ShopControl : BaseControl<ShopControl>
{
    public void Buy(ushort id, uint goodsId, ushort num) => AppNet.gameNet.send(Module_5.write_5_19(id, goodsId, num));
}
