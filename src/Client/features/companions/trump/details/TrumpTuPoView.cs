/*
 * Opens the break-through window for one treasure, which OpenView stores in curTrumpVo before
 * opening and ignores when null. Each opening empties the grid of costs through showItems and then
 * scrolls it to its start, while setItemData writes a single cost row when called.
 */
namespace com.game.module.Trump;

/// <summary>The frame of a break-through. What it costs, gives and sends comes with a script.</summary>
public sealed partial class TrumpTuPoView : BaseView<TrumpTuPoView>
{
    [Child] private Button btn_Tupo;
    [Child("right/grid")] private RowList grid;

    public override string url => "UI/Trump/TrumpTuPoView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    public TrumpVo? curTrumpVo { get; private set; }

    public void OpenView(TrumpVo? trumpVo)
    {
        if (trumpVo == null) return;
        curTrumpVo = trumpVo;
        OpenView();
    }

    public void showProperty() { }

    public void showItems() => grid.Show<uint>([], static (_, _) => { });

    /// <summary>Fills one row of the costs.</summary>
    public void setItemData(SceneObject itemObj, uint goodsId, uint count)
    {
        var held = Holdings.Count(goodsId);
        GoodsConst.GetNameColor(goodsId, out var name, out string color);
        itemObj.Get<Label>("name")!.Text = $"{color}{name}[-]";
        // Red while too few are held, green from the exact amount on: 4/5 is red and 5/5 is green.
        itemObj.Get<Label>("count")!.Text = $"[{(held < count ? "FF0001" : "09C600")}]{held}/{count}[-]";
        itemObj.Get<ItemContainer>("item")!.Show(goodsId);
        itemObj.Get<Button>("btn_go")!.onClick = _ => GoodsGuideToGetView.Instance.OpenTheView(goodsId);
    }

    /// <summary>
    /// The button only tells the player that this is untaught; no request is sent.
    /// </summary>
    protected override void Init() => btn_Tupo.onClick = static _ => TrumpControl.SayUntaught();

    protected override void HandleAfterOpenView()
    {
        showProperty();
        showItems();
        grid.ScrollToStartIfNew();
    }
}
