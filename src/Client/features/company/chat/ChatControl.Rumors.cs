/*
 * Turns the server's announcements and rumours into texts and spreads them over the chat, the
 * running line and the ticker. An announcement goes to the chat and the running line as it came. A
 * rumour is first filled from its table row, and then its showType and the row's pos decide where
 * it is told. Lines for the chat are built by CreateSystemMsgChatVo and end in SendChatMsg, as the
 * players' lines do.
 */
namespace com.game.module.Chat;

// Announcements and rumours: into the chat, the running line and the ticker.
public sealed partial class ChatControl
{
    private const byte OnlyInChat = 1, NotInChat = 2, Urgent = 4;
    private const uint InTicker = 1, InRunningLine = 2;

    public static ChatVo CreateSystemMsgChatVo(string text, byte channel)
    {
        var line = ChatVoFactory.GetChatVo();
        line.senderId = ChatVo.SystemSender;
        line.chatType = channel;
        line.content = text;
        return line;
    }

    public static string GetRumorText(ChatRumorMsg_10_7 rumor) =>
        BaseDataMgr.instance.GetSysRumor(rumor.typeId) is { } row ? RumorText.Fill(row.format, rumor.content.FirstOrDefault()?.element ?? []) : "";

    public void SendNoticeMsg(string text) => SendChatMsg(CreateSystemMsgChatVo(text, (byte)ChatType.System));

    private void Fun_10_6(INetData data)
    {
        var text = data.Read<ChatSysAnounceMsg_10_6>().content;
        SendNoticeMsg(text);
        Mode.UpdateMainChatSys(text);
    }

    private void Fun_10_7(INetData data)
    {
        var rumor = data.Read<ChatRumorMsg_10_7>();
        // An unknown type is dropped here, since GetRumorText would give no more than an empty
        // text for it.
        if (BaseDataMgr.instance.GetSysRumor(rumor.typeId) is not { } row) return;
        var text = GetRumorText(rumor);
        // A player without a camp group hears nothing of the faction's rumours, in whatever place.
        if (rumor.channel == (byte)ChatType.TeamSiLiao && MeVo.instance.campGroup == 0) return;
        if (rumor.showType == Urgent) Mode.UpdateMainChatSys(text);
        // The map has a say over these two places only; the chat further down gets the rumour all
        // the same.
        if (rumor.showType != OnlyInChat && BelongsHere(rumor.typeId))
            foreach (var place in row.pos)
            {
                if (place == InRunningLine) Mode.UpdateMainChatSys(text);
                if (place == InTicker) NoticeMode.Instance.AddNotice((int)NoticeType.Rumor, text);
            }
        if (rumor.showType != NotInChat) SendRumorMsg(text, rumor);
    }

    public void SendRumorMsg(string text, ChatRumorMsg_10_7 rumor)
    {
        var line = CreateSystemMsgChatVo(text, rumor.channel);
        line.senderName = BaseDataMgr.instance.GetSysRumor(rumor.typeId)?.title ?? "";
        SendChatMsg(line);
    }

    /// <summary>The great battles hear only of themselves, and nobody else hears of them.</summary>
    private static bool BelongsHere(uint typeId)
    {
        const uint killingStreak = 52001, streakEnded = 52002;
        var isBattle = MapParser.Instance is { IsLuanDou: true } or { IsKingWarFinals: true } or { IsGuildPreBattleMap: true };
        // Both sides must agree: 52001 passes on a battle map, but not elsewhere, and 52003 passes
        // elsewhere, but not in battle.
        return isBattle == typeId is killingStreak or streakEnded;
    }
}
