/*
 * Holds preSelectPos as static state, so it outlives any single view.
 */
namespace com.game.module.Equipment;

[Unbuilt]
public sealed partial class SimpleEquipList : BaseView<SimpleEquipList>
{
    public static int preSelectPos { get; set; }
}
