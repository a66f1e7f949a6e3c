/*
 * Holds a friends list that starts empty; findFriend answers null.
 */
namespace com.game.module.Friends;

/// <summary>Friends and enemies.</summary>
[Unbuilt]
public sealed partial class FriendMode : BaseMode<FriendMode>
{
    public PRelationInfo? findFriend(ulong roleId) => null;
    public List<PRelationInfo> friendsList { get; } = [];
}
