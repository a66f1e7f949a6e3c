namespace com.game.module.Stores;

/// <summary>The merchants' shop.</summary>
[Unbuilt]
public sealed partial class ShopMode : BaseMode<ShopMode>
{
    public List<PNpcShopGoods> Infos { get; } = [];
}
