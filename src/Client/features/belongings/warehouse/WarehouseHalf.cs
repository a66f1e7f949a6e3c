namespace com.game.module.Warehouse;

/// <summary>One side of the warehouse's window. A click sends a stack to the other side; or, if the player prefers, a press only tells of it.</summary>
public abstract class WarehouseHalf<T> : BagBaseView<T> where T : WarehouseHalf<T>, new()
{
    /// <summary>A click moves things.</summary>
    public bool isSaveMode { get; private set; } = true;

    public override int PageItemNum => 20;

    protected abstract byte Location { get; }

    public void ChangeSaveMode(bool isSaveMode)
    {
        this.isSaveMode = isSaveMode;
        FindChild("highlight")?.SetActive(false);
        UpdateGoodsInfo();
    }

    public override void OnSortBtnClick(SceneObject go) => GoodsControl.Instance.ReqSort(Location);

    protected override void Init()
    {
        base.Init();
        FindInChild<Button>("btn_sort")!.onClick = OnSortBtnClick;
        FindChild("highlight")?.SetActive(false);
    }

    protected override void OnAddCompleteEx(BagItemView cell)
    {
        cell.item.equipTipsModeClick = false;
        if (isSaveMode) cell.item.onPress = null;
        else if (cell.pGoods is { } goods) TipsManager.Instance.openTipsByGoodsId(goods.goodsId, cell.item, PopupRule.A_AutoRule, goods);
    }

    protected override void OnItemClick(BagItemView cell)
    {
        if (cell.isLock) OfferCells(cell.pos);
        else if (isSaveMode && cell.pGoods is { } goods) Move(cell, goods.id);
    }

    protected abstract void OfferCells(int pos);

    protected abstract void Move(BagItemView cell, uint id);
}
