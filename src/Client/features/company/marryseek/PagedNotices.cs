namespace com.game.module.MarrySeek;

/// <summary>A list of the board that the server hands out page by page.</summary>
internal sealed class PagedNotices
{
    /// <summary>How many notices the board has room for.</summary>
    public const int Room = 6;

    private readonly RowList rows;
    private readonly Label number;
    private readonly Action<byte> ask;
    private int page = 1, pages = 1;

    public PagedNotices(SceneObject root, Action<byte> ask)
    {
        rows = root.Get<RowList>("grid")!;
        number = root.Get<Label>("num")!;
        this.ask = ask;
        root.Get<Button>("btn_left")!.onClick = _ => Turn(-1);
        root.Get<Button>("btn_right")!.onClick = _ => Turn(1);
        rows.Clear();
    }

    public void Restart() => page = 1;

    public void Turn(int by)
    {
        if (page + by >= 1 && page + by <= pages) ask((byte)(page += by));
    }

    public void Show<T>(int page, int pageSum, List<T> entries, Action<ListRow, T> fill)
    {
        this.page = page;
        pages = Math.Max(1, pageSum);
        number.Text = $"{page} / {pages}";
        rows.Show(entries.Take(Room), fill);
    }
}
