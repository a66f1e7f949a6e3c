/*
 * Adds the constant UPDATE_EQUIP_SUCC, with the value 2, to Equip1Mode.
 */
namespace com.game.module.Equipment;

[Unbuilt]
public sealed partial class Equip1Mode : BaseMode<Equip1Mode>
{
    public const int UPDATE_EQUIP_SUCC = 2;
}
