/*
 * Declares a view whose OpenView takes goods and returns at once.
 */
namespace com.game.module.Equipment;

[Unbuilt]
public sealed partial class SmeltUnbindView : BaseView<SmeltUnbindView>
{
    public void OpenView(PGoods goods) { }
}
