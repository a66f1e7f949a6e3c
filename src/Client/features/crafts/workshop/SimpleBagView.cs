namespace com.game.module.Workshop;

/// <summary>Which tabs a <see cref="SimpleBagView"/> has. With <c>BAG_BODY_GEM</c> the body's tab lists the gems that are set.</summary>
public enum SimpleBagState { BAG, BAG_BODY, BAG_STAR_BODY, BAG_BODY_GEM, BAG_BODY_DRAGON }

/// <summary>Lets the player pick a piece to work on. It hangs in the panel that asks, which says what is listed.</summary>
public sealed partial class SimpleBagView : BaseView<SimpleBagView>
{
    public enum ShowType : byte { Body, Bag, Constellation, Dragon }

    public delegate void SelectItemDelegate(PGoods pGoods);
    public delegate bool ShowRule(PGoods goods);
    public delegate void HandleAfterOpen();

    [Child] private Toggle onbody;
    [Child] private Toggle onbag;
    [Child("onConstellation")] private Toggle ConstellationBtn;
    [Child] private Toggle ondragon;
    [Child] private SceneObject wanting;
    [Child("wanting/words")] private Label wantingWords;
    [Child("wanting/btn_get")] private Button btnGet;
    private Toggle[] toggleArr = [];

    private SceneObject? parent;
    private SimpleBagState curState;
    private SelectItemDelegate? selectItemCallback;
    private ShowRule showRule = static _ => false;
    private ShowRule? showArrowRule;
    private HandleAfterOpen? handleAfterOpen;
    private Comparison<PGoods>? sort;
    private ShowType openType;
    private bool clickShowTips;
    private uint sources;

    /// <summary>The tab that is on, if any is.</summary>
    private ShowType? shown;

    public override string url => "UI/Alchemy/SimpleBag.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool isDestroy => true;
    public override bool waiting => false;

    public ShowType curType => shown ?? ShowType.Body;
    public bool HasShownList => shown != null;

    /// <summary>What the panel takes: said where nothing is listed. An empty text is for a panel that has all it takes.</summary>
    internal string Wanted { get; set; } = "";

    /// <summary>Where the last pick lies, as a REPOS number.</summary>
    public byte CurPos { get; private set; } = GoodsConst.REPOS_BAGEQUIP;

    /// <param name="clickShowTips">A click opens the piece's tip, whose button picks it.</param>
    /// <param name="handleAfterOpen">With one, the picker opens on <paramref name="openType"/> after calling it.</param>
    /// <param name="wanted"><see cref="Wanted"/>, with the way to the <paramref name="sources"/> of such things.</param>
    public void OpenView(
        SceneObject parent, SimpleBagState curState, SelectItemDelegate? selectItemCallback, ShowRule showRule, bool clickShowTips = false,
        HandleAfterOpen? handleAfterOpen = null, ShowRule? showArrowRule = null, ShowRule? showMaskRule = null, Comparison<PGoods>? sort = null,
        ShowType openType = ShowType.Bag, string wanted = "", uint sources = 0)
    {
        this.parent = parent;
        this.curState = curState;
        this.selectItemCallback = selectItemCallback;
        this.showRule = showRule;
        this.clickShowTips = clickShowTips;
        this.handleAfterOpen = handleAfterOpen;
        this.showArrowRule = showArrowRule;
        this.sort = sort;
        this.openType = openType;
        Wanted = wanted;
        this.sources = sources;
        OpenView();
    }

    public bool IsShowBody() => curType == ShowType.Body;

    public void SwitchToggle(ShowType st)
    {
        if (gameObject == null || !Enum.IsDefined(st) || shown == st) return;
        shown = st;
        toggleArr[(int)st].Value = true;
        Fill(GetListByType(st)!);
        cells.ScrollToStartIfNew();
    }

    /// <summary>Goes to a tab that lists such a piece, unless this one does.</summary>
    public void SwitchToggle(uint goodsId)
    {
        foreach (var type in (ShowType[])[curType, ShowType.Bag, ShowType.Body, ShowType.Constellation, ShowType.Dragon])
        {
            if (!GetListByType(type)!.Exists(goods => goods.goodsId == goodsId)) continue;
            if (type != curType) SwitchToggle(type);
            return;
        }
    }

    public void SetToggleWidht(Toggle btn, int width)
    {
        if (!btn.Object.ActiveInWorld) return;
        btn.FindInChild<Sprite>("bg")?.Width = width;
        btn.FindInChild<Sprite>("select")?.Width = width;
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Equip1Mode.Instance, FollowPieceOntoBody, Equip1Mode.UPDATE_EQUIP_SUCC);

    protected override void Init()
    {
        btnGet.onClick = _ => GoodsGuideToGetView.Instance.OpenTheView(sources);
        toggleArr = [onbody, onbag, ConstellationBtn, ondragon];
        foreach (var (index, toggle) in toggleArr.Index())
            toggle.OnChange.Add(() =>
            {
                if (toggle.Value) SwitchToggle((ShowType)index);
            });
    }

    protected override void HandleAfterOpenView()
    {
        if (parent.Exists) HangBelow(parent, default);
        ViewManager.UnRegister(this);
        onbag.Object.SetActive(Enum.IsDefined(curState));
        onbody.Object.SetActive(Enum.IsDefined(curState) && curState != SimpleBagState.BAG);
        ConstellationBtn.Object.SetActive(curState == SimpleBagState.BAG_STAR_BODY);
        ondragon.Object.SetActive(curState == SimpleBagState.BAG_BODY_DRAGON);
        if (shown == null) Fill([]);
        ReLoad(isLoadData: false);
        if (curState is SimpleBagState.BAG or SimpleBagState.BAG_BODY or SimpleBagState.BAG_BODY_GEM) SwitchToggle(ShowType.Bag);
        if (curState == SimpleBagState.BAG_STAR_BODY) SwitchToggle(ShowType.Body);
        if (handleAfterOpen == null) return;
        handleAfterOpen();
        SwitchToggle(openType == ShowType.Body ? ShowType.Body : ShowType.Bag);
    }

    /// <summary>The piece that is being identified has been put on: it stays the chosen one.</summary>
    private void FollowPieceOntoBody()
    {
        if (IdentifyView.Existing is not { IsOpened: true, curEquip: { } piece }) return;
        ReLoad(isLoadData: false);
        SwitchToggle(ShowType.Body);
        if (EquipList.Find(worn => worn.goodsId == piece.goodsId) is { } found) Pick(found);
    }
}
