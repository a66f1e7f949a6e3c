namespace com.game.module.Chat;

public sealed partial class ChatMode
{
    /// <summary>An arrow key was pressed while the chat is closed.</summary>
    public const int UPDATE_UPARROW = 5, UPDATE_DOWNARROW = 6;
}

[Unbuilt]
public sealed partial class ChatView : BaseView<ChatView>
{
    /// <summary>Whether a name holds a word that no name may hold, in whatever letters.</summary>
    public static bool ContainsFilterName(string str) =>
        Array.Exists(ChatMode.Instance.FilterStringName, word => str.Contains(word, StringComparison.OrdinalIgnoreCase));

    /// <summary>Puts the last line back into the input.</summary>
    public void SetLastSendMsg() { }

    public void RemoveBlock(ulong roleId) { }
}
