namespace com.game.module.Stores;

/// <summary>Where spare chips are traded in.</summary>
[Guide(UIGuideConst.UI_GUIDE_RECYCLEGOODS)]
public sealed partial class RecycleShopView : WindowView<RecycleShopView>
{
    private const int MostTrades = 12;
    private const string Counter = "duihuan/StoreView/mainView/", Trade = "duihuan/StoreView/alertView";

    [Child(Counter + "temp/rule")] private Button rule;
    [Child(Counter + "temp/btn_open")] private Button btn_open;
    [Child(Counter + "temp/btn_refresh")] private Button btn_refresh;
    [Child(Counter + "temp/txt_refresh")] private Label txt_refresh;
    [Child(Counter + "right/goodsListContainer/grid")] private RowList rows;
    [Child(Trade)] private SceneObject alertView;
    [Child(Trade + "/topleft")] private ItemContainer chip;
    [Child(Trade + "/name")] private Label name;
    [Child(Trade + "/des")] private Label des;
    [Child(Trade + "/count")] private Label count;
    [Child(Trade + "/price")] private Label price;
    [Child(Trade + "/text_panel/Label")] private Label rewardText;
    [Child(Trade + "/btn_buy")] private Button btn_buy;
    [Child(Trade + "/btn_close")] private Button btn_back;

    private PRecycleItem? buyShopInfo;

    public override string url => "UI/Mall/RecycleShopView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_RECYCLEGOODS;

    private static RecycleShopModle Mode => RecycleShopModle.Instance;

    protected override void Init()
    {
        rule.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btn_open.onClick = _ =>
        {
            ViewManager.CloseAllView(force: false);
            LuckDrawView.Instance.OpenView();
        };
        btn_refresh.onClick = _ => StoreCounter.Ask(Word("RecycleShopView_100", Mode.RefreshDiam), Mode.Request5_15);
        btn_back.onClick = _ => alertView.SetActive(false);
    }

    protected override void AskServer() => Mode.Request5_13();

    /// <summary>The panel goes with the list that it showed a trade of.</summary>
    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, () => alertView.SetActive(false), RecycleShopModle.UPDATESHOPLIST);
        WhileOpen.Listen(Mode, Traded, RecycleShopModle.UPDATEBUYGOODS);
        alertView.SetActive(false);
    }

    protected override void Fill()
    {
        txt_refresh.Text = StoreCounter.NextRestocking;
        if (Mode.listRecycleItem is not { } trades) return;
        rows.Show(trades.Take(MostTrades), (row, trade) =>
        {
            row.ShowGoods(trade.chipId, $"×{trade.chipNum}", trade.count == 0);
            row.Text("price", Reward(trade));
            row.OnClick(() => Offer((byte)(row.Index + 1), trade));
        });
    }

    private void Offer(byte buyPos, PRecycleItem trade)
    {
        if (trade.count == 0) return;
        buyShopInfo = trade;
        alertView.SetActive(true);
        chip.Show(trade.chipId);
        name.Text = $"{GoodsNames.Plain(trade.chipId)}×{trade.chipNum}";
        name.Color = GoodsConst.GetColor(trade.chipId);
        des.Text = StoreCounter.DescriptionOf(trade.chipId);
        price.Text = Word("RecycleShopView_200") + Reward(trade);
        rewardText.Text = StoreCounter.DescriptionOf(trade.rewardGoods);
        count.Text = Word("RecycleShopView_300", GoodsMode.Instance.getGoodsCountInBag(trade.chipId));
        btn_buy.onClick = _ => Mode.Request5_14(buyPos, trade.chipId);
    }

    private void Traded()
    {
        if (buyShopInfo is { } trade) MessageManager.Show($"{Word("RecycleShopView_400")}{GoodsNames.Plain(trade.rewardGoods)}[09C600]X{trade.rewardNum}");
        alertView.SetActive(false);
    }

    private static string Reward(PRecycleItem trade) => $"[dc36ff]{GoodsNames.Plain(trade.rewardGoods)}×{trade.rewardNum}[-]";
}
