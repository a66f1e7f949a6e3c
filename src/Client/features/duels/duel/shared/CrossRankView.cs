namespace com.game.module.Duel;

/// <summary>The ranking of all worlds, page by page: the piece "cross-ranks".</summary>
public abstract partial class CrossRankView<T> : BaseView<T> where T : CrossRankView<T>, new()
{
    private const int LastListed = 100;

    protected readonly record struct Line(ushort Rank, ulong RoleId, string Name, uint Score, ushort Server);

    [Child("desclbls/lab_myRank")] private Label lab_myRank;
    [Child("titlelbls/lab4")] private Label serverHeading;
    [Child("panel/grid")] protected RowList itemGrid;

    public override bool isDestroy => true;

    /// <summary>The key of the heading of the servers' column in traditional Chinese.</summary>
    protected abstract string FantiHeading { get; }

    protected virtual void Adorn(ListRow row, Line line) { }

    protected override void Init()
    {
        if (GameConst.IsFantiVer) serverHeading.Text = Word(FantiHeading);
    }

    protected void Show(IEnumerable<Line> lines, int myRank, Action? more)
    {
        lab_myRank.Text = RewardBands.OwnRank(myRank > LastListed ? 0 : myRank);
        itemGrid.Show(lines.OrderBy(static line => line.Rank), (row, line) =>
        {
            row.Stripe();
            row.Show("select", line.RoleId == MeVo.instance.Id);
            row.Place(line.Rank, "icon", "rank");
            row.Text("name", Verbatim(line.Name));
            row.Text("jifen", line.Score);
            row.Text("fwq", RoleMode.Instance.GetServerName(line.Server));
            Adorn(row, line);
        }, more);
    }
}
