/*
 * Shows one page of the mall: sub-tabs, the list of the current one, and the purchase of the
 * chosen entry. OpenViewForShop notes the page; a view already open redraws at once, while a
 * closed one opens hidden until MallMode reports UPDATE_LIMIT_INFO. updateView then rebuilds the
 * sub-tabs, lets a waiting caller choose goods, and passes the list to updateViewBySubType.
 * guideGoodsId carries the choice from one redraw to the next.
 */
namespace com.game.module.Mall;

/// <summary>A page of goods: its sub-tabs, the list of one of them, and the purchase of the chosen entry.</summary>
[InTemplate(MallShopView.Url, "mall")]
public sealed partial class MallView : BaseView<MallView>
{
    public const int Tutorial = 41;
    private const uint TutorialEntry = 60;

    [Child] public ScrollView scrollView;
    [Child("scrollView/grid")] private RowList grid;
    [Child("tab/scrollview/Grid")] private SceneObject leftParentObj;
    [Child("tab/scrollview/Grid/ckb0")] private SceneObject leftItem;
    [Child] private SceneObject buyMall;
    [Child("none")] public SceneObject NoneObj;
    [Child("tab")] public SceneObject TabObj;

    private MallShopView.OpenType openType = MallShopView.OpenType.Item;
    private List<PLimitGoods> listed = [];
    /// <summary>
    /// True once a list with goods was drawn. Until then the tutorial has no button and is not
    /// offered.
    /// </summary>
    private bool hasBeenDrawn;

    /// <summary>The chosen entry; with 0 the first one chooses itself.</summary>
    public uint guideGoodsId;

    public MallPuyView buyView { get; private set; }

    private byte Page => (byte)openType;
    private static MallMode Mode => MallMode.Instance;

    public void OpenViewForShop(MallShopView.OpenType openType)
    {
        // The enum starts at 1, so 0 means that no page was named.
        this.openType = openType == 0 ? MallShopView.OpenType.Item : openType;
        if (!IsOpened)
        {
            OpenView();
            return;
        }
        Mode.AskForPages(force: false);
        updateView(isreset: true);
    }

    public void updateView(bool isreset)
    {
        guideButton = null;
        // Without data for this page nothing is redrawn, and a waiting callback stays in place for
        // the next call.
        if (!Mode.limit.TryGetValue(Page, out var page)) return;
        UpdateLeftItem();
        TabObj.SetActive(page.Count > 0);
        UpdateViewByBuy();
        if (isreset && grid.Selected >= 0) grid.ScrollTo(grid.Selected);
    }

    public void updateViewBySubType(List<PLimitGoods> goods)
    {
        var now = ServerTime.Instance.Timestamp;
        // Entries with startTime 0 are kept at any time, others from start to end inclusive: with
        // 100 to 200, an entry shows at 200 and is gone at 201.
        listed = goods.FindAll(entry => entry.startTime == 0 || entry.startTime <= now && now <= entry.endTime);
        guideButton = null;
        grid.Show(listed, (MallCell cell, PLimitGoods entry) =>
        {
            cell.Fill(entry, () => Select(entry));
            if (entry.id == TutorialEntry && hasBeenDrawn) guideButton = cell.Get<Button>("");
        });
        // Choosing the first entry also opens its purchase; an existing choice is only marked. If
        // that choice is not in this list, the mark goes to -1, which is no row.
        if (guideGoodsId == 0 && listed is [var first, ..]) Select(first); else MarkChoice();
        if (goods.Count == 0) return;
        OfferTutorial();
        hasBeenDrawn = true;
    }

    private void Select(PLimitGoods entry)
    {
        guideGoodsId = entry.id;
        MarkChoice();
        buyView.OpenView(entry, Page);
    }

    protected override void Init() => buyView = new(buyMall);

    protected override void AskServer() => Mode.AskForPages(force: true);

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, Appear, MallMode.UPDATE_LIMIT_INFO);
        WhileOpen.Listen(Mode, ShowBought, MallMode.UPDATE_GOODSINFO);
        // Appear shows it again.
        gameObject!.SetActive(false);
    }

    protected override void Fill()
    {
        updateView(isreset: false);
        buyView.FollowPage();
    }

    /// <summary>
    /// buyView is made in Init and is null if that has not run.
    /// </summary>
    public override void Destroy() => buyView?.destroy();

    /// <summary>It is hidden until the server has told the prices of the day.</summary>
    private void Appear()
    {
        // Once the page is visible, later reports do not scroll it again. While the store view is
        // open, the page stays hidden.
        if (gameObject!.ActiveSelf || ConversionView.Existing is { IsOpened: true }) return;
        gameObject.SetActive(true);
        updateView(isreset: true);
    }

    private void ShowBought()
    {
        updateView(isreset: false);
        // The list was just rebuilt, so the purchase gets the entry as MallMode holds it now. If
        // the entry has left the list, the purchase panel is not reopened.
        if (listed.Find(entry => entry.id == guideGoodsId) is { } bought) buyView.OpenView(bought, Page);
    }

    private void UpdateLeftItem()
    {
        if (Mode.GetListSubTypeInfo(Page) is not { } tabs) return;
        tabs.Sort(MallMode.CompareListsubTypeFunc);
        Mode.MakeLeftItems(leftParentObj, Page, tabs.Count, leftItem, tabs);
    }

    private void UpdateViewByBuy()
    {
        if (MallShopView.Existing is { openShopViewcallback: { } showCallersGoods } window)
        {
            // It is cleared before the call, so that a redraw from within the callback cannot run
            // it twice.
            window.openShopViewcallback = null;
            showCallersGoods();
            // The choice follows what the callback opened. If it opened goods 1203, row 1203 is
            // marked and the first entry does not replace it; with no goods in the panel, 0 lets
            // the first entry choose itself.
            guideGoodsId = buyView.plGoods?.id ?? 0;
        }
        updateViewBySubType(Mode.getListPlimitgoods(Page, Mode.subType));
    }

    private void MarkChoice() => grid.Selected = listed.FindIndex(entry => entry.id == guideGoodsId);

    /// <summary>The tutorial has one chance: when the list is on show, and not drawn for the first time.</summary>
    private void OfferTutorial()
    {
        if (!hasBeenDrawn || !gameObject!.ActiveSelf || GuideScriptManager.Instance.GetGuideFlag(Tutorial)) return;
        if (guideButton != null) GuideScriptManager.Instance.BeginScript(Tutorial);
        // The flag is set even if the tutorial's entry was not in the list and no script began.
        GuideScriptManager.Instance.SetGuideFlag(Tutorial, true);
    }
}
