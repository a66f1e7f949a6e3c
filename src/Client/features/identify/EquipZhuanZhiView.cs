namespace com.game.module.Identify;

[Unbuilt]
public sealed partial class EquipZhuanZhiView : BaseView<EquipZhuanZhiView>
{
    public void OpenView(uint id) => OpenView();
}
