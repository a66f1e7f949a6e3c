/*
 * Takes an item id in OpenView and does nothing with it.
 */
namespace com.game.module.Goods;

[Unbuilt]
public sealed partial class GoodsSourceView : BaseView<GoodsSourceView>
{
    public void OpenView(uint goodsId) { }
}
