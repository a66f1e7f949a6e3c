/*
 * Declares a view that can be given a parent and one of two open modes; its methods return at
 * once.
 */
namespace com.game.module.Equipment;

/// <summary>The panel of worn equipment.</summary>
[Unbuilt]
public sealed partial class EquipList : BaseView<EquipList>
{
    public void DestroyRole() { }

    public enum OpenMode { RoleViewMode, BagMode }

    public void setParent(Transform transform, OpenMode openMode) { }

    public override void OpenView() { }
}
