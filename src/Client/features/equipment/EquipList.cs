namespace com.game.module.Equipment;

/// <summary>The panel of worn equipment.</summary>
[Unbuilt]
public sealed partial class EquipList : BaseView<EquipList>
{
    public void DestroyRole() { }
}
