namespace com.game.module.Advance;

[Unbuilt]
public sealed partial class WingEquipView : BaseView<WingEquipView>
{
    public void OpenView(PGoods pgoods, bool b) { }
}
