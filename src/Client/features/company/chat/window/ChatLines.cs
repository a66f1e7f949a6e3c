using System.Numerics;

namespace com.game.module.Chat;

/// <summary>
/// A channel's lines as a column. Only a new line is drawn; the others move. A reader who has scrolled up stays there, and sees the newest line in short.
/// </summary>
internal sealed class ChatLines
{
    private const int PauseSeconds = 300, TimeHeight = 24, Margin = 160;

    private sealed class Row(SceneObject root)
    {
        public SceneObject Root { get; } = root;
        public Label Time { get; } = root.Get<Label>("time")!;
        public ChatVo Line = null!;
        public float Top, Height;
    }

    private readonly ScrollView scroll;
    private readonly SceneObject pattern, preview, none;
    private readonly Action<SceneObject> linkClicked;
    private readonly Action<ChatVo> senderClicked;
    private readonly (Vector2 Centre, Vector2 Size) usualWindow;
    private readonly List<Row> rows = [];
    private readonly Stack<Row> spare = [];
    private Vector3? seenAt;

    public ChatLines(SceneObject chat, Action<SceneObject> linkClicked, Action<ChatVo> senderClicked)
    {
        scroll = chat.Get<ScrollView>("TXT")!;
        pattern = chat.Find("zy")!;
        preview = chat.Find("previewMsg")!;
        none = chat.Find("none")!;
        this.linkClicked = linkClicked;
        this.senderClicked = senderClicked;
        usualWindow = (scroll.Panel!.ClipCenter, scroll.Panel.ClipSize);
        preview.Get<UIWidgetContainer>()!.onClick = _ => ScrollToBottom();
    }

    private float Hidden => rows is [.., var last] ? Math.Max(0, last.Top + last.Height - scroll.Panel!.ClipSize.Y) : 0;

    private bool IsScrolledUp => rows.Count >= 2 && (1 - scroll.Position.Y) * Hidden > rows[^1].Height * 1.2f;

    /// <summary>Takes the room of the line to write in, where there is none.</summary>
    public void Lengthen(int by)
    {
        scroll.Panel!.ClipCenter = usualWindow.Centre - new Vector2(0, by / 2f);
        scroll.Panel.ClipSize = usualWindow.Size + new Vector2(0, by);
    }

    /// <param name="scrollToBottom">The channel is turned to: all is drawn anew, as a clip may have been heard elsewhere, or an offer be over.</param>
    public void Show(List<ChatVo> lines, bool scrollToBottom)
    {
        var stays = !scrollToBottom && IsScrolledUp;
        var gone = !scrollToBottom && lines.Count > 0 && rows.FindIndex(row => row.Line == lines[0]) is >= 0 and var kept ? kept : rows.Count;
        var lostHeight = gone < rows.Count ? rows[gone].Top - rows[0].Top : 0;
        foreach (var row in rows[..gone]) Release(row);
        rows.RemoveRange(0, gone);
        var hasNews = lines.Count > rows.Count;
        while (rows.Count < lines.Count) rows.Add(Draw(lines[rows.Count]));
        Arrange();
        none.SetActive(rows.Count == 0);
        if (!stays) ScrollToBottom();
        else scroll.MoveRelative(new(0, -lostHeight, 0));
        scroll.UpdateScrollBars();
        if (stays && hasNews) ShowPreViewMsg(lines[^1]);
    }

    /// <summary>The first and the last line stay, since the list is measured by them.</summary>
    public void ShowOnlyWhatIsNear()
    {
        if (seenAt == scroll.Transform.LocalPosition) return;
        seenAt = scroll.Transform.LocalPosition;
        var top = scroll.Position.Y * Hidden;
        var bottom = top + scroll.Panel!.ClipSize.Y;
        foreach (var row in rows) row.Root.SetActive(row == rows[0] || row == rows[^1] || row.Top + row.Height > top - Margin && row.Top < bottom + Margin);
        if (!IsScrolledUp) preview.SetActive(false);
    }

    private void ScrollToBottom()
    {
        scroll.Stop();
        scroll.Position = new(0, Hidden > 0 ? 1 : 0);
        preview.SetActive(false);
        seenAt = null;
        ShowOnlyWhatIsNear();
    }

    private void ShowPreViewMsg(ChatVo line)
    {
        preview.SetActive(true);
        ChatMode.Instance.setChatItem(preview.Find("zy")!, line);
    }

    private Row Draw(ChatVo line)
    {
        var row = spare.TryPop(out var free) ? free : Make();
        row.Root.SetActive(true);
        row.Line = line;
        row.Root.Name = $"{line.id}";
        row.Height = ChatMode.Instance.setChatItem2(row.Root, line);
        return row;
    }

    private Row Make()
    {
        var row = new Row(SceneObject.Copy(pattern, scroll.Object));
        row.Root.Get<UIWidgetContainer>("Panel/content")!.onClick = go => linkClicked(go);
        row.Root.Get<UIWidgetContainer>("head/name")!.onClick = row.Root.Get<UIWidgetContainer>("photo")!.onClick = _ => senderClicked(row.Line);
        return row;
    }

    private void Release(Row row)
    {
        row.Root.SetActive(false);
        spare.Push(row);
    }

    /// <summary>After a pause, the time stands over a line.</summary>
    private void Arrange()
    {
        var (top, lastTime) = (0f, (int?)null);
        foreach (var row in rows)
        {
            var isDated = lastTime == null || row.Line.time - lastTime > PauseSeconds;
            row.Time.Object.SetActive(isDated);
            if (isDated)
            {
                row.Time.Text = TimeUtil.GetTimeYyyymmddHhmmss3((uint)row.Line.time); // after midnight it needs its date
                lastTime = row.Line.time;
                top += TimeHeight;
            }
            row.Top = top;
            row.Root.Transform.LocalPosition = new(usualWindow.Centre.X - usualWindow.Size.X / 2, -top, 0);
            top += row.Height;
        }
        if (rows is [var first, ..]) first.Root.SetActive(true);
        seenAt = null;
    }
}
