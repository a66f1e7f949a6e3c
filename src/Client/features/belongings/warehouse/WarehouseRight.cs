/*
 * Shows the bag's items beside the warehouse and puts a clicked stack into it. Cells, capacity and
 * updates come from GoodsMode, while the mode of moving or looking is set by WarehouseLeft's
 * button.
 */
namespace com.game.module.Warehouse;

/// <summary>The bag's items beside the warehouse.</summary>
public sealed class WarehouseRight : WarehouseHalf<WarehouseRight>
{
    public override int PageNumMax => GoodsMode.CapacityMax / PageItemNum;

    protected override Dictionary<int, PGoods> GoodsDic => GoodsMode.Instance.GetPGoodsByCategory(GoodsMode.BagCategory.Item);
    protected override int Capacity => GoodsMode.Instance.capacity;
    protected override byte Location => GoodsMode.GOODS_REPOS;

    public override void RegisterUpdateHandler() => Follow(GoodsMode.Instance, GoodsMode.UPDATE_GOODS, GoodsMode.UPDATE_BAG_COUNT);

    protected override void OfferCells(int pos) => GoodsControl.Instance.ReqUnLockBag(pos);

    /// <summary>
    /// Only asks the server; the stack keeps its cell until the bag's data changes.
    /// </summary>
    protected override void Move(BagItemView cell, uint id) => WarehouseControl.Instance.PutInWarehouse(id);
}
