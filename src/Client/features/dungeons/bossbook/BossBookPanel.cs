namespace com.game.module.BossBook;

/// <summary>The book, or one of its pages: what its cards give together (the piece "book-bonus"), and the button that raises all that can be.</summary>
public abstract partial class BossBookPanel<T> : WindowView<T> where T : BossBookPanel<T>, new()
{
    private const string separator = "：";

    [Child("list/grid")] protected RowList rows;
    [Child] private Button btn_submit;
    [Child] private Label attr;

    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;

    protected static BossBookMode Mode => BossBookMode.Instance;
    protected abstract uint[] Cards { get; }

    public void onBtnUpClick(SceneObject? go)
    {
        foreach (var card in Cards.Where(Mode.IsFullToUp)) Mode.request87_2(card);
    }

    protected override void Init() => btn_submit.onClick = onBtnUpClick;

    protected void ShowSums(RowList labelGrid, OrderedDictionary<uint, uint> sums, string noneKey)
    {
        attr.Text = sums.Count == 0 ? Word(noneKey) : "";
        labelGrid.Show(sums, static (row, sum) =>
        {
            row.Text("left", VoUtils.GetRoleAttr((int)sum.Key) + separator);
            row.Text("right", VoUtils.IsPercent((int)sum.Key) ? VoUtils.GetAttrPercent(sum.Value) : sum.Value);
        });
        labelGrid.ScrollToStartIfNew();
    }
}
