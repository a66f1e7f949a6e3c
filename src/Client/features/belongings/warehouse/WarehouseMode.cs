namespace com.game.module.Warehouse;

/// <summary>What the player keeps in the warehouse.</summary>
public sealed class WarehouseMode : BaseMode<WarehouseMode>
{
    public const int UPDATE_GOODS = 100, UPDATE_BAG_COUNT = 101;

    /// <summary>The cells that are open before any is unlocked, and all that there are.</summary>
    public const int CapacityStart = 20, CapacityMax = 140;

    public readonly Dictionary<uint, PGoods> AllGoods = [];
    public int capacity = CapacityStart;

    private readonly Dictionary<int, PGoods> goodsPosDic = [];

    public Dictionary<int, PGoods> GoodsPosDic
    {
        get
        {
            goodsPosDic.Clear();
            foreach (var goods in AllGoods.Values) goodsPosDic[goods.pos] = goods;
            return goodsPosDic;
        }
    }

    /// <summary>Merges a list of new and changed stacks; a count of 0 takes one away.</summary>
    public void UpdateGoodsInfo(List<PGoods> goodsInfo)
    {
        foreach (var goods in goodsInfo)
        {
            if (goods.count == 0) AllGoods.Remove(goods.id);
            else AllGoods[goods.id] = goods;
        }
        DataUpdate(UPDATE_GOODS);
    }

    public void DeleteGoods(List<uint> ids)
    {
        foreach (var id in ids) AllGoods.Remove(id);
        DataUpdate(UPDATE_GOODS);
    }

    public void UpdateWarehoseCount(byte count)
    {
        capacity = count;
        DataUpdate(UPDATE_BAG_COUNT);
    }

    /// <summary>Offers to open all cells up to this one.</summary>
    public void ReqUnLockBag(int pos) => CellPrice.Warehouse.Offer(this, UPDATE_BAG_COUNT, GoodsConst.REPOS_STORE, capacity, pos);
}
