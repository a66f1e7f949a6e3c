namespace com.game.module.Friends;

/// <summary>Looks for new friends.</summary>
[Unbuilt]
public sealed partial class AddFriendView : BaseView<AddFriendView>
{
    /// <summary>How often the suggestions have been refreshed.</summary>
    public static int times { get; set; }
}
