namespace com.game.module.Chat;

// What the loudspeaker's line on the main screen hears of the chat.
public sealed partial class ChatMode
{
    /// <summary>There is a new line in <see cref="smallChatVo"/>; a ready text for the loudspeaker comes as the parameter.</summary>
    public const int UPDATE_MAIN_CHAT_CONTENT = 1, UPDATE_MAIN_CHAT_LABA = 4;

    /// <summary>The link to the gift of a hundred.</summary>
    public const string Shieldingwords1 = "[url=openview#311]";

    [Unbuilt] public ChatVo? smallChatVo { get; set; }
}

public sealed partial class ChatVo
{
    public byte chatType;
    public string content = "";
}
