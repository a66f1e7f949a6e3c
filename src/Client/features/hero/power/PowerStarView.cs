namespace com.game.module.Power;

public enum PowerStarTipsType { STAR, ORDER }

/// <summary>The stars on show, to be struck in the order that is recommended below them.</summary>
public sealed partial class PowerStarView : WindowView<PowerStarView>
{
    [Child] private Button btn_refresh;
    [Child] private Button btn_buy;
    [Child] private RowList stars;
    [Child] private RowList order;
    [Child] private Label left;

    public override string url => "UI/PowerStar/PowerStarView.assetbundle";

    private static PowerStarControl Control => PowerStarControl.Instance;

    protected override void Init()
    {
        btn_refresh.onClick = _ => WhileOpen.Renew(btn_refresh, Control.Refresh);
        btn_buy.onClick = static _ => Control.BuyStarMap();
    }

    protected override void AskServer() => Control.GetInfo();

    protected override void Fill()
    {
        if (PowerStarMode.Instance.info is not { } info) return;
        left.Text = Word("PowerStarView.Left", info.remTimes, info.remBuyTimes);
        stars.Show(info.showList, static (row, star) =>
        {
            row.Text("name", PowerStarTips.NameOf(star));
            row.OnClick(() => Control.StarHit(star));
        });
        order.Show(info.recoList, (row, star) =>
        {
            var at = row.Transform.Position;
            row.Text("name", PowerStarTips.NameOf(star));
            row.OnClick(() => PowerStarTips.Instance.openViewByOrderID(row.Index + 1, (int)PopupRule.A_AutoRule, at.X, at.Y));
        });
        order.Selected = info.recoIndex;
    }
}

/// <summary>Tells of one star, or of one place in the recommended order.</summary>
public sealed partial class PowerStarTips : TipView<PowerStarTips>
{
    [Child] private UIWidgetContainer mask;
    [Child] private Sprite bg;
    [Child] private Label title;
    [Child] private Label desc;

    private PowerStarTipsType type;
    private int id;

    public override string url => "UI/PowerStar/PowerStarTips.assetbundle";
    public override bool isDestroy => true;
    protected override Sprite Frame => bg;

    public void openViewByStarID(int starId, int rule, float clickX, float clickY) => Open(PowerStarTipsType.STAR, starId, rule, clickX, clickY);

    public void openViewByOrderID(int orderId, int rule, float clickX, float clickY) => Open(PowerStarTipsType.ORDER, orderId, rule, clickX, clickY);

    internal static string NameOf(int star) => Word("PowerStar.Names").Split(',').ElementAtOrDefault(star - 1) ?? $"{star}";

    protected override void Init() => CloseOn(mask);

    protected override void HandleAfterOpenView() => (title.Text, desc.Text) = type == PowerStarTipsType.STAR
        ? (NameOf(id), Word("PowerStarTips.Star"))
        : (Word("PowerStarTips.Place", id), Word("PowerStarTips.Order"));

    private void Open(PowerStarTipsType type, int id, int rule, float x, float y)
    {
        this.type = type;
        this.id = id;
        OpenAt((PopupRule)rule, x, y);
    }
}
