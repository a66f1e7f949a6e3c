/*
 * Declares a view whose OpenView takes a flag and returns at once.
 */
namespace com.game.module.Equipment;

/// <summary>Takes equipment apart.</summary>
[Unbuilt]
public sealed partial class EquipDestroyView : BaseView<EquipDestroyView>
{
    public void OpenView(bool backToBag) { }
}
