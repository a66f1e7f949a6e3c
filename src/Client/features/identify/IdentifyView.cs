namespace com.game.module.Identify;

[Unbuilt]
public sealed partial class IdentifyView : BaseView<IdentifyView>
{
    public PGoods? curEquip => null;
    public void OpenView(IdentifyViewType type, uint id) => OpenView();
}
