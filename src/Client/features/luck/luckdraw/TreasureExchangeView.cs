namespace com.game.module.LuckDraw;

/// <summary>The shop that takes the score of the lucky draw.</summary>
[Guide(UIGuideConst.UI_TaoBaoJiFen)]
public sealed partial class TreasureExchangeView : BaseView<TreasureExchangeView>
{
    [Child("myScore")] private Label labelMyScore;
    [Child("items/grid")] private RowList grid;

    /// <summary>Offered as soon as the list is there; 0 for none.</summary>
    private uint goodsid;

    public override string url => "UI/LuckDraw/TreasureExchangeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private static LuckDrawMode Mode => LuckDrawMode.Instance;

    public void OpenView(uint goodsid)
    {
        this.goodsid = goodsid;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, updateItems, LuckDrawMode.UPDATE_EXCHANGE_SHOP);
    }

    protected override void AskServer() => Mode.GetExchangeShopInfos();

    protected override void HandleBeforeCloseView() => LuckDrawView.ComeBack();

    private void updateItems()
    {
        grid.Show(Mode.listExchangeInfo, setInfo);
        if (goodsid != 0 && Mode.listExchangeInfo.Find(offer => offer.goodsId == goodsid) is { } wanted) onExchange(wanted);
        goodsid = 0;
    }

    protected override void Fill()
    {
        labelMyScore.Text = ColorUtils.GetColorText("[ffffff]", Word("TreasureExchangeView_300")) + ColorUtils.GetColorText("[5b3818]", $" {Mode.ChoujiangScore}");
        if (grid.Count > 0) grid.Show(Mode.listExchangeInfo, setInfo);
    }

    private void setInfo(ListRow row, PBetExchangeItem offer)
    {
        row.Get<ItemContainer>("icon").Show(offer.goodsId, offer.num);
        row.Text("name", NameOf(offer));
        row.Text("cost", offer.price);
        row.Get<Label>("cost").Color = Mode.ChoujiangScore >= offer.price ? ColorConst.GREEN_COLOR : ColorConst.RED_COLOR;
        row.OnClick(() => onExchange(offer));
    }

    private void onExchange(PBetExchangeItem offer) => WhileOpen.Ask(Word("TreasureExchangeView_200", NameOf(offer)), () => Mode.exchange(offer.id, offer.goodsId));

    private static string NameOf(PBetExchangeItem offer)
    {
        GoodsConst.GetNameColor(offer.goodsId, out var name, out string color);
        return ColorUtils.GetColorText(color, $"{name} x{offer.num}");
    }

    [At(Moment.Ready)]
    private static void OfferAsSource() => CommonMode.Sources[UIGuideConst.UI_TaoBaoJiFen] = static (goodsId, _, _) => Instance.OpenView(goodsId);
}
