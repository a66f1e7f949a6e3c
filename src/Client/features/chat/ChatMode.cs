namespace com.game.module.Chat;

public sealed partial class ChatMode : BaseMode<ChatMode>, ISurvivesRelogin
{
    /// <summary>Words that are hidden in the chat, and words that no name may hold.</summary>
    public string[] FilterString = [], FilterStringName = [];
}
