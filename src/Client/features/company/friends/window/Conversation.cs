namespace com.game.module.Friends;

/// <summary>A private talk as a column of bubbles, the newest in view. After a pause, a line tells the time.</summary>
internal sealed class Conversation(SceneObject talkPanel)
{
    private const int PauseSeconds = 300, TimeHeight = 20;

    private readonly ScrollView scroll = talkPanel.Get<ScrollView>("TXT")!;
    private readonly SceneObject theirs = talkPanel.Find("zy")!, mine = talkPanel.Find("zy2")!, time = talkPanel.Find("time")!;
    private readonly List<SceneObject> lines = [];
    private readonly List<(Label Line, int Moment)> times = [];
    private PrivChatRecord? lastDrawn;
    private float height;
    private int lastTime;

    public void Clear()
    {
        foreach (var line in lines)
        {
            line.SetActive(false);
            line.Destroy();
        }
        lines.Clear();
        times.Clear();
        lastDrawn = null;
        height = 0;
        lastTime = 0;
    }

    /// <summary>Draws the records that follow the last one drawn.</summary>
    public void Continue(TalkVo partner, List<PrivChatRecord> records)
    {
        foreach (var record in records.Skip(lastDrawn == null ? 0 : records.IndexOf(lastDrawn) + 1))
        {
            if (lastTime == 0 || record.time - lastTime > PauseSeconds) AddTime(record.time);
            AddBubble(partner, lastDrawn = record);
        }
        scroll.ResetPosition();
        if (lines is not [.., var newest]) return;
        scroll.MoveRelative(scroll.Panel!.OffsetIntoView(newest));
        scroll.RestrictWithinBounds(instant: true);
        scroll.UpdateScrollBars();
    }

    /// <summary>Those of today have no date.</summary>
    public void TellTimes()
    {
        foreach (var (line, moment) in times) line.Text = TimeUtil.GetTimeYyyymmddHhmmss3((uint)moment);
    }

    private void AddTime(int moment)
    {
        times.Add((Add(time).Get<Label>("label")!, lastTime = moment));
        TellTimes();
        height += TimeHeight;
    }

    private void AddBubble(TalkVo partner, PrivChatRecord record)
    {
        var (line, me) = (Add(record.isSelf ? mine : theirs), MeVo.instance);
        line.Get<UIWidgetContainer>("Panel/content")!.onClick = ChatView.Instance.ContentOnClick;
        height += ChatMode.Instance.setChatPrivateItem(line, record);
        if (record.isSelf) FramedHead.Show(line.Find("head")!, me.Id, me.job, me.custom_icon, me.photoFrameID);
        else FramedHead.Show(line.Find("head")!, partner.roleId, partner.job, record.senderCustomIcon, record.photoFrame);
    }

    private SceneObject Add(SceneObject pattern)
    {
        var line = SceneObject.Copy(pattern, scroll.Object);
        line.Transform.LocalPosition = new(0, -height, 0);
        line.SetActive(true);
        lines.Add(line);
        return line;
    }
}
