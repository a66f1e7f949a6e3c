/*
 * Holds one byte, curEquipSet, which is 0 until a caller sets it.
 */
namespace com.game.module.Equipment;

[Unbuilt]
public sealed partial class EquipSetView : BaseView<EquipSetView>
{
    public byte curEquipSet { get; set; }
}
