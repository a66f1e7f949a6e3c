/*
 * Shows the stacks kept in WarehouseMode and takes a clicked one out to the bag. The base class
 * decides what a click means and ends in Move or OfferCells here; the followed updates then bring
 * the change back to the cells. The button sets the mode of this side first and hands it to
 * WarehouseRight, so that both sides agree.
 */
namespace com.game.module.Warehouse;

/// <summary>The warehouse's own side, with the button that switches both sides between moving and looking.</summary>
[InTemplate(WarehouseView.Template, "left")]
public sealed partial class WarehouseLeft : WarehouseHalf<WarehouseLeft>
{
    [Child] private Button btn_get;

    /// <summary>
    /// 140 cells at 20 a page make 7 pages.
    /// </summary>
    public override int PageNumMax => WarehouseMode.CapacityMax / PageItemNum;

    protected override Dictionary<int, PGoods> GoodsDic => WarehouseMode.Instance.GoodsPosDic;
    protected override int Capacity => WarehouseMode.Instance.capacity;
    protected override byte Location => GoodsConst.REPOS_STORE;

    public override void RegisterUpdateHandler() => Follow(WarehouseMode.Instance, WarehouseMode.UPDATE_GOODS, WarehouseMode.UPDATE_BAG_COUNT);

    public void SetBtnName() => btn_get.FindInChild<Label>("label")!.Text = Word(isSaveMode ? "WarehouseLeft_100" : "WarehouseLeft_200");

    public void OnGetBtnClick(SceneObject go)
    {
        // The flip comes first, because the label and the other side both take the new isSaveMode.
        ChangeSaveMode(!isSaveMode);
        SetBtnName();
        WarehouseRight.Instance.ChangeSaveMode(isSaveMode);
    }

    protected override void Init()
    {
        base.Init();
        btn_get.onClick = OnGetBtnClick;
        SetBtnName();
    }

    protected override void OfferCells(int pos) => WarehouseMode.Instance.ReqUnLockBag(pos);

    protected override void Move(BagItemView cell, uint id)
    {
        cell.HideNewMark();
        WarehouseControl.Instance.GetFromWarehouse(id);
    }
}
