/*
 * Holds the words to filter and the calls for sending, adding, blocking and reporting.
 * ChatView.ContainsFilterName searches FilterStringName. The calls have empty bodies, and
 * FindBlockListById finds nobody.
 */
namespace com.game.module.Chat;

public sealed partial class ChatMode : BaseMode<ChatMode>, ISurvivesRelogin
{
    /// <summary>Words that are hidden in the chat, and words that no name may hold.</summary>
    public string[] FilterString = [], FilterStringName = [];
    /// <summary>
    /// Both come with a type and an id in a uint array; the second follows the player's own praise
    /// of someone else.
    /// </summary>
    [Unbuilt] public const int UPDATE_PRAISE = 1221, UPDATE_PRAISE2 = 1222;

    [Unbuilt] public void SendPublicMsg(byte sendChatType, string content) { }
    [Unbuilt] public void AddMsg(ulong roleId, string name, byte sex, byte job, ushort lvl, byte vip, string text, byte channel, string customIcon, bool isSpecial, byte chatBeautify, ushort photoFrame, ushort chatBubble) { }

    [Unbuilt] public object? FindBlockListById(ulong roleId) => null;

    [Unbuilt] public void SendBlockPlayer(ulong roleId, string name, bool showsAnswer) { }
    [Unbuilt] public void SendRemoveBlockPlayer(ulong roleId, bool showsAnswer) { }
    [Unbuilt] public void SendReportPlayer(ulong roleId, string text) { }
}
