/*
 * Holds the mall's window, with MallView in one area for the goods pages and ConversionView in
 * another for the stores. The OpenView overloads only note the request in fields and then open the
 * window. HandleAfterOpenView turns the noted page into a tab, and the tab's action hands sub-tab
 * and page on to MallMode and MallView. A request must therefore be complete in the fields before
 * the window opens.
 */
using static com.game.consts.StoreShopConst;

namespace com.game.module.Mall;

/// <summary>The mall's window: four pages of goods, and the stores that take other currencies.</summary>
public sealed partial class MallShopView : BaseView<MallShopView>
{
    public enum OpenType { Item = 1, Limit, VIP, Conversion, BindDiamond, Vip_new, ActivityGiftBag = 9 }

    public const string Url = "UI/Mall/MallShopView.assetbundle";
    private const string Menu = "function/grid/";

    /// <summary>
    /// The index in this array is the tab's number, so it must keep the order of the tabs built in
    /// Init: BindDiamond has index 2 and is the third tab there.
    /// </summary>
    private static readonly OpenType[] Order = [OpenType.Item, OpenType.Limit, OpenType.BindDiamond, OpenType.Conversion, OpenType.VIP];

    [Child(Menu + "0btn_menu_item")] private Toggle btn_item;
    [Child(Menu + "1btn_menu_limit")] private Toggle btn_limit;
    [Child(Menu + "2btn_menu_bind")] private Toggle btn_bind;
    [Child(Menu + "3btn_menu_duihuan")] private Toggle btn_dh;
    [Child(Menu + "4btn_menu_vip")] private Toggle btn_vip;
    [Child("function/grid")] private Grid menu;
    [Child] private Button btn_close, btn_goldbox;
    [Child] private SceneObject mall, duihuan;

    private TabHost tabs;
    private OpenType openType = OpenType.Item;
    private StoreType ConversionViewOpenType = StoreType.SHOPTYPE_PVPDUEL;
    /// <summary>
    /// It counts for one showing of a page. ShowPage uses it up and sets it back to 1.
    /// </summary>
    private byte subType = 1;
    private bool isredtowerview;

    /// <summary>Opens the purchase on the goods that the caller came for. It is called once, as soon as the page is there.</summary>
    public Action? openShopViewcallback;

    public override string url => Url;
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM;

    private static bool IsInReview => GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK;

    public void OpenView(OpenType openType, byte subType, Action? callback, bool isredtowerview = false)
    {
        this.subType = subType;
        OpenView(openType, callback, StoreType.SHOPTYPE_PVPDUEL);
        this.isredtowerview = isredtowerview;
    }

    public void OpenView(OpenType openType, StoreType conversionViewOpenType = StoreType.SHOPTYPE_PVPDUEL)
    {
        // During review only the Item page can be reached, to match the toggles that Init hides.
        this.openType = IsInReview ? OpenType.Item : openType;
        ConversionViewOpenType = conversionViewOpenType;
        OpenView();
    }

    public void OpenView(OpenType openType, Action? callback, StoreType conversionViewOpenType)
    {
        // It is stored before the window opens, because drawing the page takes it and clears it. A
        // null here also drops a callback still waiting from an earlier request.
        openShopViewcallback = callback;
        OpenView(openType, conversionViewOpenType);
    }

    public void OpenLimitView(byte subType)
    {
        this.subType = subType;
        OpenView(OpenType.Limit);
    }

    public void OpenPushGoods()
    {
        var (mode, page) = (MallMode.Instance, MallMode.Instance.PushGoodsPage);
        // If the pushed goods are still listed, the window opens on their sub-tab and the callback
        // opens their purchase. Otherwise just the page opens.
        if (mode.GetLimitGoods(page, mode.PushGoodsID) is { } offer) OpenView((OpenType)page, offer.subType, () => MallView.Instance.buyView.OpenView(offer, page));
        else OpenView((OpenType)page);
    }

    protected override void Init()
    {
        btn_close.onClick = _ => Leave();
        btn_goldbox.onClick = _ => GoldBoxView.Instance.OpenView();
        MallView.Instance.HostIn(mall);
        mall.SetActive(false);
        var stores = TabPage.Of<ConversionView>(duihuan, view =>
        {
            mall.SetActive(false);
            // The store is read when the tab is shown, not when it is built, so the latest request
            // counts.
            view.OpenView(ConversionViewOpenType);
        });
        tabs = new(WhileOpen, null,
            Goods(btn_item, OpenType.Item), Goods(btn_limit, OpenType.Limit), Goods(btn_bind, OpenType.BindDiamond), new(btn_dh, stores), Goods(btn_vip, OpenType.VIP));
        foreach (var other in (UIWidgetContainer[])[btn_limit, btn_bind, btn_dh, btn_vip, btn_goldbox]) other.SetActive(!IsInReview);
        // The grid is laid out after toggles were hidden, so that they leave no gaps.
        menu.Reposition();

        Tab Goods(Toggle toggle, OpenType page) => new(toggle, new(() => ShowPage(page)));
    }

    protected override void HandleAfterOpenView()
    {
        var mode = MallMode.Instance;
        mode.CheckVipRedPoint();
        mode.IsChangeList = false;
        // Vip_new and ActivityGiftBag are not in Order. IndexOf gives -1 for them and no tab is
        // chosen here.
        if (Array.IndexOf(Order, openType) is >= 0 and var tab) tabs.Show(tab);
    }

    protected override void HandleBeforeCloseView()
    {
        MallView.Instance.buyView.CloseView();
        MallView.Instance.CloseView();
    }

    public override void Destroy()
    {
        // Existing may be null, so a view that was not made is passed over.
        ConversionView.Existing?.Clear();
        MallView.Existing?.Destroy();
        MallView.Existing?.Clear();
    }

    private void ShowPage(OpenType page)
    {
        var (mode, goods) = (MallMode.Instance, MallView.Instance);
        // MallView picks its list by mode.subType, so this must come before OpenViewForShop. After
        // OpenLimitView(3) the page shows sub-tab 3, and the next tab clicked starts at 1 again.
        mode.subType = subType;
        subType = 1;
        mall.SetActive(true);
        goods.guideGoodsId = 0;
        if (page == OpenType.VIP) mode.IsOpenVIP = true;
        goods.OpenViewForShop(page);
    }

    private void Leave()
    {
        CloseView();
        // Only a visit that was opened with this flag leads back to RedTowerView, and only when
        // left by the close button.
        if (!isredtowerview) return;
        RedTowerView.Instance.UpdateNum();
        RedTowerView.Instance.gameObject?.SetActive(true);
    }
}
