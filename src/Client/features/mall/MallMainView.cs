namespace com.game.module.Mall;

[Unbuilt]
public sealed partial class MallMainView : BaseView<MallMainView>
{
    public enum OpenType { Pay, FirstPay }
    public int currSelectPayMode { get; set; }
    public void OpenView(OpenType openType) { }
}
