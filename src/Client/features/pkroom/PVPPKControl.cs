/*
 * Accepts a room's id for joining, but sends nothing.
 */
namespace com.game.module.PVPPK;

[Unbuilt]
public sealed partial class PVPPKControl : BaseControl<PVPPKControl>
{
    public void ReqJoinRoom(uint roomId) { }
}
