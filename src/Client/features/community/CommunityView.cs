/*
 * Accepts calls to open by guest book or by moment; both bodies are empty.
 */
namespace com.game.module.Community;

/// <summary>A player's own corner.</summary>
[Unbuilt]
public sealed partial class CommunityView : BaseView<CommunityView>
{
    public void OpenView(ulong roleId, bool isGuestBook) { }
    public void OpenView(ulong roleId, uint momentId) { }
}
