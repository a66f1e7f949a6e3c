using static com.game.module.Goods.GoodsMode;

namespace com.game.module.Goods;

/// <summary>The bag: one tab of goods at a time, beside what the player wears.</summary>
public sealed partial class GoodsView : BagBaseView<GoodsView>
{
    /// <summary>What the tabs without locked cells say that they hold.</summary>
    public const int GridNumMax = 200;

    private const int WarehouseVip = 1;
    private const float ShadePace = 0.2f;

    /// <summary>The stack that was clicked last, unless it is equipment.</summary>
    public PGoods? currentGoods;

    [Child("togCanUse/togCanUse")] public Toggle tog_canUse;
    [Child("togCanUse/togCanUse/label")] private Label lab_canUseName;
    [Child("function/ckb_item")] private Toggle ckb_item;
    [Child("function/ckb_debris")] private Toggle ckb_debris;
    [Child("function/ckb_gem")] private Toggle ckb_gem;
    [Child("function/ckb_equip")] private Toggle ckb_equip;
    [Child("function/ckb_store")] private Toggle ckb_store;
    [Child("function/ckb_debris/hhhd")] private SceneObject debrisTipsGo;
    [Child("btn_compose/hhhd")] private SceneObject hhhd_compose;
    [Child] private Button btn_sort, btn_forge, btn_market, btn_compose, btn_catalogue;
    [Child] private Transform equipment;

    private BagCategory bagtype;

    public override string url => "UI/Bag/BagView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_GOODS;
    public override int PageItemNum => 25;
    public override int PageNumMax => 6;

    public BagCategory currentShowedCategory { get; private set; }

    protected override Dictionary<int, PGoods> GoodsDic => Bag.GetPGoodsByCategory(currentShowedCategory);
    protected override int Capacity => currentShowedCategory == BagCategory.Item ? Bag.capacity : GridNumMax;

    private static GoodsMode Bag => GoodsMode.Instance;

    /// <summary>By category.</summary>
    private Toggle[] bagToggles => field ??= [ckb_item, ckb_debris, ckb_gem, ckb_equip, ckb_store];

    public void OpenView(BagCategory bagtype)
    {
        this.bagtype = bagtype;
        OpenView();
    }

    /// <summary>Back to the first tab.</summary>
    public void OpenAll() => ckb_item?.Value = true;

    public void UpdateComposeTips()
    {
        if (gameObject != null) hhhd_compose.SetActive(ComposeMode.Instance.HasEnough);
    }

    public override void ChangePage(int page)
    {
        if (gameObject == null)
        {
            WhileOpen.After(0.5f, () => ChangePage(page)); // its template is still on the way
            return;
        }
        base.ChangePage(page);
        UpdateItemUpTips();
    }

    public override void OnSortBtnClick(SceneObject go)
    {
        base.OnSortBtnClick(go);
        Bag.SortEquip();
        Bag.SortGem();
        CloseXinTip();
        UpdateGoodsInfo(); // the server may find nothing to move
    }

    public override void RegisterUpdateHandler()
    {
        Follow(Bag, UPDATE_GOODS, UPDATE_BAG_COUNT);
        WhileOpen.Listen(Bag, UpdateItemUpTips, UPDATE_EQUIP_FIGHT);
    }

    public override void Update() => debrisTipsGo.SetActive(Bag.ShowTips);

    public override void Clear()
    {
        if (EquipList.Existing is { } doll && HasBorrowed(doll))
        {
            doll.gameObject?.SetParent(ViewTree.go);
            doll.CloseView();
        }
        base.Clear();
    }

    protected override void Init()
    {
        if (bagtype < BagCategory.Store) currentShowedCategory = bagtype;
        base.Init();
        btn_sort.onClick = OnSortBtnClick;
        btn_compose.onClick = _ => IdentifyMainView.Instance.OpenViewCompseFromBag();
        btn_forge.onClick = _ => EquipDestroyView.Instance.OpenView(true);
        btn_market.onClick = _ => MagicCrystalExchange.ExchangeView.Instance.OpenViewFromBag(1);
        btn_catalogue.onClick = _ => EquipIdentificationView.Instance.OpenView();
        tog_canUse.OnChange.Add(UpdateGoodsInfo);
        foreach (var (i, tab) in bagToggles.Index()) tab.OnChange.Add(() => onToggleChangedHandler((BagCategory)i, tab.Value));
        InitUnlocking();
    }

    protected override void InitFirstPage(ItemAsynCreater page)
    {
        page.interval = 2;
        page.asynCount = 30;
    }

    protected override void HandleAfterOpenView()
    {
        Bag.mergeGoodsId = 0;
        currentGoods = null; // the offer to use something may have left it here
        bagToggles[(int)bagtype].Value = true;
        UpdateCapacity();
        checkNeedUseMoneyItem();
        showRolePropEquipList();
        WhileOpen.Every(ShadePace, ShadeWhatWaits);
    }

    protected override void Fill() => UpdateComposeTips();

    protected override void HandleBeforeCloseView()
    {
        CloseDetails();
        GuideGoodsId = 0;
    }

    /// <summary>For a window that has been opened from here, until that closes.</summary>
    public void StepAside()
    {
        CloseDetails();
        gameObject?.SetActive(false);
    }

    /// <summary>It hangs here, or is still on its way.</summary>
    private bool HasBorrowed(EquipList doll) => doll.gameObject is { } hung
        ? gameObject is { } root && hung.IsUnder(root)
        : doll.IsOpened && doll.GetOpenMode() == EquipList.OpenMode.BagMode;

    private static void CloseDetails()
    {
        GoodsDetailView.Existing?.CloseView();
        GoodsSellView.Existing?.CloseView();
        WingEquipView.Existing?.CloseView();
    }

    private void onToggleChangedHandler(BagCategory tab, bool isOn)
    {
        if (!isOn) return;
        tog_canUse.SetActive(tab is BagCategory.Item or BagCategory.Equip);
        lab_canUseName.Text = Word(tab == BagCategory.Equip ? "GoodsView_600" : "GoodsView_500");
        CloseDetails();
        if (tab == BagCategory.Store) OpenWarehouse();
        else ChangeBagCategory(tab);
        if (tab == BagCategory.Debris) CloseXinTip();
        Bag.mergeGoodsId = 0;
    }

    private void ChangeBagCategory(BagCategory type)
    {
        currentShowedCategory = type;
        ChangePage(GuidedPage());
        UpdateGoodsInfo();
        UpdateCapacity();
        Highlight(null);
    }

    /// <summary>What was stored while VIP was only being tried can still be taken out.</summary>
    private void OpenWarehouse()
    {
        if (MeVo.instance.vip < WarehouseVip && WarehouseMode.Instance.AllGoods.Count == 0) MessageManager.Show(Word("GoodsView_400", WarehouseVip));
        else
        {
            CloseXinTip();
            WarehouseView.Instance.OpenView();
        }
        if (!WarehouseView.Instance.IsOpened) bagToggles[(int)currentShowedCategory].Value = true;
    }

    /// <summary>There is one doll, which the character window borrows: it comes back here when that closes.</summary>
    public void showRolePropEquipList()
    {
        if (gameObject is not { ActiveInWorld: true }) return;
        var worn = EquipList.Instance;
        worn.setParent(equipment, EquipList.OpenMode.BagMode);
        ViewManager.UnRegister(worn);
        worn.OpenView();
    }

    [Guide(UIGuideConst.UI_GUIDE_GOODS)]
    private static void OpenOnItems() => Instance.OpenView(BagCategory.Item);
}
