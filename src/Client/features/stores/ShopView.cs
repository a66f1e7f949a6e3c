/*
 * Carries the item to buy and its count, at most 255.
 */
namespace com.game.module.Stores;

[Unbuilt]
public sealed partial class ShopView : BaseView<ShopView>
{
    public uint BuyItem { get; set; }
    public byte BuyCount { get; set; }
}
