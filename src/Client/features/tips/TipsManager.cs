namespace com.game.module.Tips;

/// <summary>Opens the tip that fits a thing.</summary>
[Unbuilt]
public sealed partial class TipsManager : Singleton<TipsManager>
{
    public void ShowGoodsTips(uint goodsId, ItemContainer itemContainer, PopupRule popupRule, object? data, int istyle) { }
    public void openTipsByGoodsId(uint goodsId, ItemContainer itemContainer, PopupRule popupRule, PGoods? pgoods) { }
    public void openTipsByMonsterId(uint monsterId, MonsterContainer monsterContainer, PopupRule popupRule, ViewLayer layerType) { }
}
