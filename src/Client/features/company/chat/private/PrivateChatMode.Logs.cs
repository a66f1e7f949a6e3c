namespace com.game.module.Chat;

// Each talk has a small file, so that its last lines outlast the run. A file is never written before it has been read.
public sealed partial class PrivateChatMode
{
    private const char Between = '\b';

    private readonly HashSet<ulong> hasLoadLogRoles = [], unreadableLogRoles = [];
    private readonly List<ulong> chatChangeRoles = [];

    public static string chatLogURL(ulong roleId) => $"{AssetManager.persistentDataPath}/PrivateChat/{MeVo.instance.Id}/{roleId}.txt";

    /// <summary>Writes one talk that has changed, or all of them.</summary>
    public void CheckWriteChatLog(bool all)
    {
        foreach (var roleId in chatChangeRoles.Take(all ? int.MaxValue : 1).ToList())
        {
            chatChangeRoles.Remove(roleId);
            if (PrivChatRecordDic.GetValueOrDefault(roleId) is { contentList: [_, ..] records })
                Files.Write(chatLogURL(roleId), string.Concat(records.Select(static record => LineOf(record) + Environment.NewLine)));
        }
    }

    /// <summary>Before the talks are forgotten: what was in their files has to be read again, or the next line would replace it.</summary>
    private void CloseLogs()
    {
        CheckWriteChatLog(all: true);
        hasLoadLogRoles.Clear();
        unreadableLogRoles.Clear();
    }

    private void MarkChanged(ulong roleId)
    {
        LoadLog(roleId);
        if (!unreadableLogRoles.Contains(roleId) && !chatChangeRoles.Contains(roleId)) chatChangeRoles.Add(roleId);
    }

    /// <summary>Puts the older lines before those of this run.</summary>
    private void LoadLog(ulong roleId)
    {
        if (!hasLoadLogRoles.Add(roleId) || !Files.Exists(chatLogURL(roleId))) return;
        try
        {
            var records = RecordsWith(roleId);
            var older = Files.ReadText(chatLogURL(roleId)).Split(['\n', '\r'], StringSplitOptions.RemoveEmptyEntries).Select(RecordOf).OfType<PrivChatRecord>();
            records.InsertRange(0, [.. older.TakeLast(ChatConfig.MSG_NUM_MAX_PRIVATE - records.Count)]);
            Timers.After(0, () => dispatchPrivChatUpdateEvent(roleId, UPDATE_PRIVATE_CHAT_MSG_ALL)); // a list may be in the middle of its order
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            unreadableLogRoles.Add(roleId);
            Log.Warning($"The talk with {roleId} is not saved, since its log could not be read: {error.Message}");
        }
    }

    /// <summary>What the partner has written cannot begin a field or a line of its own.</summary>
    private static string LineOf(PrivChatRecord record) => string.Join(Between, $"{(record.isSelf ? 1 : 0)}{record.time}", Plain(record.content),
        record.soundLen, record.chatBeautifyTime, record.photoFrame, record.chatBubble, Plain(record.senderCustomIcon));

    private static string Plain(string text) => text.ReplaceLineEndings(" ").Replace(Between, ' ');

    /// <summary>Old lines end after the third field; a damaged one is passed over.</summary>
    private static PrivChatRecord? RecordOf(string line)
    {
        if (line.Split(Between) is not [[var writer, .. var stamp], var content, _, ..] fields || !int.TryParse(stamp, out var time)) return null;
        return new()
        {
            isRead = true, isSelf = writer == '1', time = time, content = content, soundLen = (byte)Number(2), chatBeautifyTime = (byte)Number(3),
            photoFrame = Number(4), chatBubble = Number(5), senderCustomIcon = fields.ElementAtOrDefault(6) ?? "",
        };

        ushort Number(int index) => ushort.TryParse(fields.ElementAtOrDefault(index), out var number) ? number : default;
    }
}
