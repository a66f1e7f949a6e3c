using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>The stall of the merchant in the town: a store like the others, for diamonds and gold.</summary>
[Guide(UIGuideConst.UI_GUIDE_NPCSHOP)]
public sealed partial class NPCShopView : WindowView<NPCShopView>
{
    private const StoreType Stall = StoreType.SHOPTYPE_NPCSHOP;
    private const string Counter = "duihuan/StoreView/mainView/";

    [Child] private Button btn_close;
    [Child(Counter + "temp/btn_refresh")] private Button btn_refresh;
    [Child(Counter + "temp/txt_refresh")] private Label txt_refresh;
    [Child(Counter + "temp/moneyValue")] private Label moneyValue;
    [Child(Counter + "right/goodsListContainer/grid")] private RowList rows;
    [Child("duihuan/StoreView/alertView")] private SceneObject alertView;

    public override string url => "UI/Mall/NPCShopView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_NPCSHOP;

    public ulong GetMyMoneyByType(MoneyType moneyType) => moneyType switch { MoneyType.Diamond => MeVo.instance.diamond, MoneyType.Gold => MeVo.instance.gold, _ => 0 };

    public void closeOnClick(SceneObject go) => CloseView();

    protected override void Init()
    {
        btn_close.onClick = closeOnClick;
        btn_refresh.onClick = _ => StoreCounter.AskToRefresh(Stall);
    }

    protected override void AskServer() => StoreMode.Instance.CheckAndGetStoreItems(Stall);

    protected override void HandleAfterOpenView()
    {
        StoreMode.Instance.shopType = Stall;
        StoreShopAlertView.Instance.Init(alertView);
    }

    protected override void Fill()
    {
        moneyValue.Text = $"{MeVo.instance.diamond}";
        txt_refresh.Text = StoreCounter.NextRestocking;
        if (StoreMode.Instance.GetStoreItems(Stall) is not { } goods) return;
        rows.Show(goods.Take(ITEMNUMBER_12), (row, good) =>
        {
            row.ShowGoods(good.goodsId, $"×{good.num}", good.count == 0);
            row.ShowPrice(good, GetMyMoneyByType((MoneyType)good.priceType), "NPCShopView_100");
            row.OnClick(() =>
            {
                if (good.count != 0) StoreShopAlertView.Instance.Offer(Stall, alertView, row.Index + 1, good);
            });
        });
    }
}
