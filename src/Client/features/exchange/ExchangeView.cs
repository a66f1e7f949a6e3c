/*
 * Declares two ways of opening the view; both return at once.
 */
namespace com.game.module.Exchange;

[Unbuilt]
public sealed partial class ExchangeView : BaseView<ExchangeView>
{
    public void OpenView(int type, uint goodsId) { }

    public void OpenViewFromBag(int type) { }
}
