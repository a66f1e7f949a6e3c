/*
 * Show has an empty body, so calling it opens nothing.
 */
namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpExpView : BaseView<TrumpExpView>
{
    public const int BY_GOODSID = 1;
    public void Show(uint id, int openType) { }
}
