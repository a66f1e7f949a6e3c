namespace com.game.module.Goods;

/// <summary>
/// A store of goods as pages of cells, on the piece "goods-pages". Cells past its capacity are locked. A page's cells are made when it,
/// or the page before it, is first turned to.
/// </summary>
public abstract partial class BagBaseView<T> : BaseView<T> where T : BagBaseView<T>, new()
{
    /// <summary>The cells made so far, by position.</summary>
    protected readonly Dictionary<int, BagItemView> posDic = [];

    /// <summary>Lies on the first locked cell.</summary>
    protected SceneObject btn_extend = null!;

    private Label lab_capacity = null!;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool isDestroy => true;

    public abstract int PageItemNum { get; }
    public abstract int PageNumMax { get; }
    public virtual int PageItemNumMax => PageItemNum * PageNumMax;

    /// <summary>The store's goods by position.</summary>
    protected abstract Dictionary<int, PGoods> GoodsDic { get; }

    protected abstract int Capacity { get; }

    protected BagItemView? firstLockItem => posDic.GetValueOrDefault(Capacity + 1);

    public void UpdateCapacity() => lab_capacity.Text = $"{GoodsDic.Count}/{Capacity}";

    /// <summary>Fills every cell anew.</summary>
    public void UpdateGoodsInfo()
    {
        var goods = GoodsDic;
        guideButton = null;
        foreach (var cell in posDic.Values)
        {
            Fill(cell, goods);
            if (cell.pGoods != null) guideButton ??= cell.item;
        }
        UpdateUnLockText();
        var updated = updateCallback;
        updateCallback = null;
        updated?.Invoke();
    }

    public void UpdateLockState()
    {
        foreach (var cell in posDic.Values) cell.isLock = cell.pos > Capacity;
        UpdateUnLockText();
    }

    public void UpdateUnLockText()
    {
        btn_extend.SetActive(firstLockItem != null);
        if (firstLockItem is { } cell) btn_extend.Transform.Position = cell.Transform.Position;
    }

    public virtual void OnSortBtnClick(SceneObject go) => GoodsControl.Instance.ReqSort(0);

    protected override void Init()
    {
        btn_extend = FindChild("content/extend")!;
        lab_capacity = FindInChild<Label>("lab_capacity") ?? FindInChild<Label>("lab_capacity/lab_capacity")!;
        btn_extend.SetActive(false);
        InitPage();
    }

    protected override void HandleAfterOpenView() => UpdateCapacity();

    /// <summary>Follows a mode that tells of changed goods and of a changed capacity.</summary>
    protected void Follow(IMode mode, int goodsChanged, int capacityChanged)
    {
        WhileOpen.Listen(mode, UpdateGoodsInfo, goodsChanged);
        WhileOpen.Listen(mode, UpdateCapacity, goodsChanged, capacityChanged);
        WhileOpen.Listen(mode, UpdateLockState, capacityChanged);
    }

    /// <summary>Gives a new cell its click.</summary>
    protected virtual void SetUp(BagItemView cell) => cell.onClick = _ => OnItemClick(cell);

    protected abstract void OnItemClick(BagItemView cell);

    /// <summary>After every filling of a cell.</summary>
    protected virtual void OnAddCompleteEx(BagItemView cell) { }

    private void Fill(BagItemView cell, Dictionary<int, PGoods> goods)
    {
        cell.isLock = cell.pos > Capacity;
        cell.SetInfo(goods.GetValueOrDefault(cell.pos));
        OnAddCompleteEx(cell);
    }
}
