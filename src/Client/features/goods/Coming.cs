/*
 * Gives callers the goods panels as types with empty methods, so that calls to them compile and
 * return without effect. What is kept is plain data: the goods fields that callers may set, and
 * the id that GoodsGuideToGetView stores in OpenTheView.
 */
namespace com.game.module.Goods;

[Unbuilt] public sealed partial class GoodsView : BaseView<GoodsView> { public PGoods? currentGoods; }
[Unbuilt] public sealed partial class WarehouseView : BaseView<WarehouseView>;
[Unbuilt] public sealed partial class GoodsSellView : BaseView<GoodsSellView> { public void updateSellCount() { } }
[Unbuilt] public sealed partial class SelectGiftView : BaseView<SelectGiftView> {
    public void RequestGiftContent(uint goodsId, uint id, string name) { }
    /// <summary>
    /// An overload beside the parameterless OpenView of BaseView, which it does not override.
    /// </summary>
    public void OpenView(List<PGoodsSimple> goodsList) { } }
[Unbuilt] public sealed partial class GoodsGuideToGetView : BaseView<GoodsGuideToGetView> { public uint goodsId; public void OpenTheView(uint goodsId) => this.goodsId = goodsId; }

[Unbuilt]
public sealed partial class GoodsDetailView : BaseView<GoodsDetailView>
{
    public PGoods? cureentGoods;
    /// <summary>
    /// Also an overload: a call without arguments still reaches the OpenView of BaseView.
    /// </summary>
    public void OpenView(PGoods? goods, bool isGuideCompound = false) { }
    public void showGoodsDetail(PGoods goods) { }
}

[Unbuilt]
public sealed partial class CommonGetTreasureView : BaseView<CommonGetTreasureView>
{
    /// <summary>
    /// This method and the Show methods below leave openType and shownId alone; the private Open of
    /// this class sets those.
    /// </summary>
    public void OpenGetTrump(uint trumpId, Action? callBack) { }
    public void ShowMount(uint mountId, uint star) { }
    public void ShowWing(uint id) { }
    public void ShowGuardSprite(uint id) { }
    public void ShowFashion(uint id) { }
    public void ShowShenBing(uint id) { }
    public void ShowElfN(uint id) { }
    public void ShowHoly(uint id) { }
    public void ShowDancer(uint id) { }
    public void ShowSpellbook(uint id) { }
    public void ShowAmulet(uint id) { }
    public void ShowTitle(uint id) { }
    public void ShowPhotoFrame(uint id) { }
    public void ShowChatBubble(uint id) { }
}
