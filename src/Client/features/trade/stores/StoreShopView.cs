using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>One store in the mall's window: its goods, the player's balance of its currency, and the purchase of the chosen good.</summary>
[InTemplate(MallShopView.Url, "duihuan/StoreView")]
public sealed partial class StoreShopView : BaseView<StoreShopView>
{
    private const ulong LongBalance = 100000;
    private const float TalkLasts = 2;

    [Child("mainView/btn_refresh")] private Button btn_refresh;
    [Child("mainView/txt_refresh")] private Label txt_refresh;
    [Child("mainView/npctalk")] private SceneObject npctalk;
    [Child("mainView/jb")] private Sprite currency;
    [Child("mainView/moneyValue")] private Label moneyValue;
    [Child("mainView/lab_source")] private Label lab_source;
    [Child("mainView/right/goodsListContainer/grid")] private RowList rows;
    [Child] private SceneObject alertView;

    private StorePurse purse;

    /// <summary>The slot that was clicked or pointed at, from 1; 0 for none.</summary>
    private int indexpos;

    /// <summary>The item to choose when the goods are drawn next; 0 for the first.</summary>
    public uint goodsid;

    /// <summary>A purchase is on its way: the list stays where it is.</summary>
    public bool isClickBuy;

    private static StoreMode Mode => StoreMode.Instance;
    private static List<PShopItem>? Goods => Mode.GetStoreItems(Mode.shopType);

    /// <summary>It has no frame of its own: outside the mall's window, that opens for it.</summary>
    public void OpenView(StoreType shopType)
    {
        if (gameObject == null)
        {
            MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, shopType);
            return;
        }
        (indexpos, Mode.shopType, purse) = (0, shopType, StorePurse.Of(shopType));
        Mode.CheckAndGetStoreItems();
        OpenView();
    }

    public void closeOnClick(SceneObject go) => CloseView();

    /// <summary>For scripts that let the shopkeeper talk: the bubble fades and goes.</summary>
    public void fadeOutSayContent()
    {
        WhileOpen.After(TalkLasts, hideSayContent);
        changeContentAlpha(TalkLasts, 1, 0);
    }

    public void hideSayContent() => npctalk.SetActive(false);

    public void changeContentAlpha(float time, float fromAlpha, float toAlpha)
    {
        var fade = AlphaTween.Begin(npctalk, time, toAlpha);
        (fade.From, fade.Easing) = (fromAlpha, Easing.QuintEaseInOut);
    }

    protected override void Init() => btn_refresh.onClick = _ => StoreCounter.AskToRefresh(Mode.shopType, () => (goodsid, indexpos) = (0, 0));

    protected override void HandleAfterOpenView()
    {
        StoreShopAlertView.Instance.Init(alertView);
        WhileOpen.Listen(Mode, StoreChanged);
        WhileOpen.Listen(RoleMode.Instance, ShowBalance, RoleMode.UPDATE_FORTUNE);
        if (purse.Keeper is { } keeper) WhileOpen.Listen(keeper, ShowBalance, purse.Code);
        rows.ScrollToStart();
        ShowBalance();
        ShowRestocking();
        currency.SpriteName = getMoneyIconByStoreType(Mode.shopType);
        lab_source.Text = purse.SourceKey is { } source ? $"[9d7354]{Word("StoreShopView_800")}[5b3818]{Word(source)}" : "";
        purse.Ask?.Invoke();
    }

    protected override void HandleBeforeCloseView() => (goodsid, isClickBuy) = (0, false);

    private void StoreChanged(object sender, int code)
    {
        ShowRestocking();
        if (code == StoreMode.UPDATE_BUYGOODS) (isClickBuy, indexpos) = (true, Mode.buyPos);
        if (code is StoreMode.UPDATE_GOODS or StoreMode.UPDATE_BUYGOODS) ShowGoods();
    }

    private void ShowRestocking() => txt_refresh.Text = $"[9d7354]{Word("StoreShopView.nextAutoRefresh")}[5b3818]{Mode.GetNexRefreshTimeStr()}";

    private void ShowBalance()
    {
        var myMoney = purse.Balance();
        moneyValue.Text = Mode.shopType == StoreType.SHOPTYPE_MOJING && myMoney > LongBalance ? StringUtils.InTenThousands(myMoney, "StoreShopView_1200") : $"{myMoney}";
        ShowGoods();
    }

    private void ShowGoods()
    {
        if (Goods is not { } goods)
        {
            rows.Clear();
            return;
        }
        rows.Show(goods.Take(ITEMNUMBER_12), (row, good) =>
        {
            row.ShowGoods(good.goodsId, $" ×{good.num}", good.count == 0);
            row.ShowPrice(good, purse.Balance(), "StoreShopView_200");
            row.OnClick(() => Choose(indexpos = row.Index + 1));
        });
        if (rows.Count > 0) ChooseAgain([.. goods.Take(rows.Count)]);
        isClickBuy = false;
    }

    /// <summary>What the player has clicked stays chosen while the balance or the list changes. Else it is the item in focus, or the first of all.</summary>
    private void ChooseAgain(List<PShopItem> goods)
    {
        if (indexpos == 0 || indexpos > goods.Count) indexpos = goods.FindIndex(good => good.goodsId == goodsid) + 1;
        Choose(Math.Max(indexpos, 1));
        if (!isClickBuy) rows.ScrollTo(rows.Selected);
    }

    private void Choose(int slot)
    {
        rows.Selected = slot - 1;
        StoreShopAlertView.Instance.setCurrentGoods((byte)slot, Goods![slot - 1]);
    }
}
