namespace com.game.module.Chat;

// Beginning a private talk, sending its lines, and their bubbles.
public sealed partial class ChatMode
{
    public const int UPDATE_OTHER_INFO = 7;
    private const int BubbleSides = 28, BubbleEnds = 20, LowestBubble = 44, BetweenBubbles = 14;

    /// <summary>The names of the emoticons, such as "001"; the number of frames of each, by "bq001".</summary>
    public readonly Dictionary<string, bool> emoDic = [];
    public readonly Dictionary<string, int> emotionFrameDic = [];

    /// <summary>Goods that go with the next line.</summary>
    public List<PChatGoods> goods = [];

    /// <summary>Scripts may forbid dealings with other players here.</summary>
    public bool CheckCanInteractive(bool showTips) => true;

    public void requestChatRoleInfo(ulong roleId) => AppNet.gameNet.send(Module_10.write_10_10(roleId));

    [At(RoleEntered.Strangers)]
    public void SendStrangerInfo() => AppNet.gameNet.send(Module_10.write_10_22());

    public void UpdateOtherInfo(ChatBasicInfoReqMsg_10_10 role)
    {
        if (!ViewManager.hasOpen) FriendView.Instance.OpenView(role);
        DataUpdateWithParam(UPDATE_OTHER_INFO, role);
    }

    public void SendPrivateMsg(SendMesVo line)
    {
        if (line.privateChatName == null) MessageManager.Show(Word("ChatMode_400"));
        else AppNet.gameNet.send(Module_10.write_10_2(line.privateChatRoleId, line.content, line.soundKey ?? "", line.soundLen, goods));
    }

    /// <summary>Fills the piece "talk-bubble", and tells how much height it needs.</summary>
    public int setChatPrivateItem(SceneObject line, PrivChatRecord record)
    {
        var (words, bubble) = (line.Get<Label>("Panel/content")!, line.Get<Sprite>("bg")!);
        if (BaseDataMgr.instance.Find<SysWardrobeVo>(record.chatBubble) is { } worn) bubble.SetBubblesIcon(worn.resource_id);
        DrawEmoticonsIn(words);
        words.Text = record.soundLen > 0 ? "" : $"[5b3818]{record.content}[-]";
        var size = words.PrintedSize;
        (bubble.Width, bubble.Height) = ((int)size.X + BubbleSides, Math.Max((int)size.Y + BubbleEnds, LowestBubble));
        if (record.isSelf) words.Transform.LocalPosition += new System.Numerics.Vector3(words.Width - (int)size.X, 0, 0);
        DressPrivateItem(line, record);
        return bubble.Height + BetweenBubbles;
    }

    /// <summary>From now on the label shows "/001" as that emoticon's first frame.</summary>
    public void DrawEmoticonsIn(Label label)
    {
        var faces = label.Object.GetOrAdd<BitmapFont>();
        (faces.Atlas, faces.Texts) = (AtlasManager.Instance.GetAtlas(AtlasManager.Chat), [.. emoDic.Keys.Select(static name => $"/{name}=bq{name} (1)")]);
        label.Symbols = faces;
    }

    /// <summary>The writer's text effect, moving emoticons, and the button of a spoken line.</summary>
    [Unbuilt] private void DressPrivateItem(SceneObject line, PrivChatRecord record) { }
}

public sealed partial class ChatView
{
    public readonly SendMesVo sendMessage = new();

    /// <summary>Stars in the place of every forbidden word.</summary>
    public static string FilterContent(string str) =>
        ChatMode.Instance.FilterString.Where(static word => word != "").Aggregate(str, static (text, word) => text.Replace(word, new('*', word.Length)));

    public void SetPrivateChatObject(string name, ulong Id) => (sendMessage.privateChatName, sendMessage.privateChatRoleId) = (name, Id);

    /// <summary>So far it sends written private lines only.</summary>
    [Unbuilt]
    public void DoSend(string content, byte[]? sound, byte soundLen)
    {
        (sendMessage.content, sendMessage.sound, sendMessage.soundLen) = (content, sound, soundLen);
        if (content != "" && sendMessage.sendChatType == (byte)ChatType.SiLiao) ChatMode.Instance.SendPrivateMsg(sendMessage);
    }

    [Unbuilt] public void ContentOnClick(SceneObject go) { }
    [Unbuilt] public void setGNViewVisible(bool visible, bool isChatMsg) { }
    [Unbuilt] public void RecordOnDrag(SceneObject go, float dx, float dy, Label beginLabel) { }
}
