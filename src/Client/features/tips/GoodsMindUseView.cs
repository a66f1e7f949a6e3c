namespace com.game.module.Tips;

/// <summary>Suggests using what has just come into the bag.</summary>
[Unbuilt]
public sealed partial class GoodsMindUseView : BaseView<GoodsMindUseView>
{
    public readonly List<PGoods> pgoods = [];
    public void OpenView(PGoods goods) { }
    public void OpenListView() { }
}
