namespace com.game.module.Constellation;

[Unbuilt]
public sealed partial class ChangeElementView : BaseView<ChangeElementView>
{
    public void OpenView(uint id) => OpenView();
}
