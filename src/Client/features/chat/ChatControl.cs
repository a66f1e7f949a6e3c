/*
 * Accepts calls to praise and to show equipment; these bodies do nothing.
 */
namespace com.game.module.Chat;

public sealed partial class ChatControl : BaseControl<ChatControl>
{
    [Unbuilt] public void ReqParise(ulong roleId, byte type, uint id) { }
    [Unbuilt] public void ReqShowEquip(uint id, byte chatType) { }
}
