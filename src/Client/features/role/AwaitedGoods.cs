namespace com.game.module.Goods;

// What the role asks of the bag, until that has it.

public sealed partial class GoodsMode
{
    [Unbuilt] public int capacity { get; set; }
    [Unbuilt] public bool isCheckDurable { get; set; }
    [Unbuilt] public OrderedDictionary<uint, PGoods> GoodsDic => AllDic;

    [Unbuilt] public void UpdateEquipReMind() { }
}

[Unbuilt]
public sealed partial class GoodsControl : BaseControl<GoodsControl>
{
    public void UseGoodsMany(uint id, ushort count) { }
}

[Unbuilt]
public sealed partial class WarehouseMode : BaseMode<WarehouseMode>
{
    public int capacity { get; set; }
}
