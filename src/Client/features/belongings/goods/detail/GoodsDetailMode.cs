namespace com.game.module.Goods;

/// <summary>Tells scripts that the player looks at another stack.</summary>
public sealed class GoodsDetailMode : BaseMode<GoodsDetailMode>
{
    public const int UPDATE_GOODS_DETAIL = 1000;

    public void UpdateGoodsDetail() => DataUpdate(UPDATE_GOODS_DETAIL);
}
