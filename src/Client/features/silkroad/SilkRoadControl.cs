/*
 * Takes calls about the silk road and sends nothing for them.
 */
namespace com.game.module.SilkRoad;

[Unbuilt]
public sealed partial class SilkRoadControl : BaseControl<SilkRoadControl>
{
    public void GetInfo(ulong roleId, byte flag) { }
    public void BeginLoad() { }
}
