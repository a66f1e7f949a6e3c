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

    private StoreType store;
    private StorePurse purse;

    /// <summary>The slot that was clicked or pointed at, from 1; 0 for none.</summary>
    private int indexpos;

    /// <summary>The item to choose when goods are shown of which none is chosen; 0 for the first.</summary>
    public uint goodsid;

    /// <summary>The list stays where it is when an item is chosen next.</summary>
    public bool isClickBuy;

    private static StoreMode Mode => StoreMode.Instance;

    /// <summary>It has no frame of its own: outside the mall's window, that opens for it.</summary>
    public void OpenView(StoreType shopType)
    {
        if (gameObject == null)
        {
            MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, shopType);
            return;
        }
        indexpos = 0;
        store = shopType;
        purse = StorePurse.Of(shopType);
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
        fade.From = fromAlpha;
        fade.Easing = Easing.QuintEaseInOut;
    }

    protected override void Init() => btn_refresh.onClick = _ => StoreCounter.AskToRefresh(store, () =>
    {
        goodsid = 0;
        indexpos = 0;
    });

    protected override void AskServer()
    {
        Mode.CheckAndGetStoreItems(store);
        purse.Ask?.Invoke();
    }

    protected override void HandleAfterOpenView()
    {
        Mode.shopType = store;
        StoreShopAlertView.Instance.Init(alertView);
        currency.SpriteName = getMoneyIconByStoreType(store);
        lab_source.Text = purse.SourceKey is { } source ? $"[9d7354]{Word("StoreShopView_800")}[5b3818]{Word(source)}" : "";
    }

    protected override void Fill()
    {
        var balance = purse.Balance();
        moneyValue.Text = store == StoreType.SHOPTYPE_MOJING && balance > LongBalance ? StringUtils.InTenThousands(balance, "StoreShopView_1200") : $"{balance}";
        txt_refresh.Text = $"[9d7354]{Word("StoreShopView.nextAutoRefresh")}[5b3818]{Mode.GetNexRefreshTimeStr()}";
        if (Mode.GetStoreItems(store)?.Take(ITEMNUMBER_12).ToList() is not { } goods)
        {
            rows.Clear();
            return;
        }
        rows.Show(goods, (row, good) =>
        {
            row.ShowGoods(good.goodsId, $" ×{good.num}", good.count == 0);
            row.ShowPrice(good, balance, "StoreShopView_200");
            row.OnClick(() => Choose(row.Index + 1, good));
        });
        if (rows.Count > 0 && Mode.shopType == store) FollowChoice(goods); // else another store's window lies over this one
    }

    protected override void HandleBeforeCloseView()
    {
        goodsid = 0;
        isClickBuy = false;
    }

    /// <summary>What the player has clicked stays chosen while the balance or the list changes. Else it is the item in focus, or the first of all.</summary>
    private void FollowChoice(List<PShopItem> goods)
    {
        if (indexpos > 0 && indexpos <= rows.Count)
        {
            rows.Selected = indexpos - 1;
            StoreShopAlertView.Instance.Follow(goods[rows.Selected]);
            isClickBuy = false;
            return;
        }
        var first = Math.Max(goods.FindIndex(good => good.goodsId == goodsid), 0);
        Choose(first + 1, goods[first]);
        if (!isClickBuy) rows.ScrollTo(rows.Selected);
        isClickBuy = false;
    }

    private void Choose(int slot, PShopItem good)
    {
        indexpos = slot;
        rows.Selected = slot - 1;
        StoreShopAlertView.Instance.Offer(store, alertView, slot, good);
    }
}
