namespace com.game.module.Chat;

/// <summary>The last lines of the chat on the main screen.</summary>
[Unbuilt]
public sealed partial class ChatSmallView : BaseView<ChatSmallView>
{
    public static bool firstLogin { get; set; }
    public static bool firstshowhhhd { get; set; }
}
