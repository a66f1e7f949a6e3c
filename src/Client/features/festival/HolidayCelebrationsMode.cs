/*
 * Holds endTime, which reads 0 until a caller sets it.
 */
namespace com.game.module.Festival;

[Unbuilt]
public sealed partial class HolidayCelebrationsMode : BaseMode<HolidayCelebrationsMode>
{
    public uint endTime { get; set; }
}
