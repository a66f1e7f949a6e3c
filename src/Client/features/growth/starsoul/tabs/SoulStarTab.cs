namespace com.game.module.StarSoul;

public interface ISoulStarSubView
{
    /// <param name="data">The chosen soul, for the tabs that work on one.</param>
    void updateView(object? data);
}

/// <param name="rulesId">The feature whose rules it shows.</param>
public abstract partial class SoulStarTab(int rulesId) : SimpleView, ISoulStarSubView
{
    [Child] private Button rules;

    public SoulStarView parentView { get; set; } = null!;

    protected static SoulStarMode Mode => SoulStarMode.Instance;
    protected static SoulStarControl Control => SoulStarControl.Instance;

    protected override ViewLayer layerType => ViewLayer.MiddleLayer;

    public abstract void updateView(object? data);

    protected override void Init() => rules.onClick = _ => RulesView.instance.ShowWindow(Word("RulesView_100"), rulesId);

    /// <summary>Each line of a text on a stripe of its own.</summary>
    protected static void ShowLines(RowList list, string text, int count, Action<ListRow>? more = null) => list.Show(text.Split('\n').Take(count), (row, line) =>
    {
        row.Stripe();
        row.Text("text", line);
        more?.Invoke(row);
    });
}
