/*
 * Holds the selected pay mode, while opening it with an OpenType does nothing.
 */
namespace com.game.module.Mall;

[Unbuilt]
public sealed partial class MallMainView : BaseView<MallMainView>
{
    public enum OpenType { Pay, FirstPay, onlyPay }
    public int currSelectPayMode { get; set; }
    public void OpenView(OpenType openType) { }
}
