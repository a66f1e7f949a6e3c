namespace com.game.module.Friends;

/// <summary>Asks for friendships and ends them.</summary>
[Unbuilt]
public sealed partial class FriendControl : BaseControl<FriendControl>
{
    public void SendFriendAskInfo(ulong roleId) { }

    public void SendDeleteFriendInfo(ulong roleId) { }
}
