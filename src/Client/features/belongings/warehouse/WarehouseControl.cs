namespace com.game.module.Warehouse;

/// <summary>Moves stacks between bag and warehouse. A move changes nothing here: the server lists both sides afterwards.</summary>
[At(FirstConnect.WarehouseControl)]
public sealed partial class WarehouseControl : BaseControl<WarehouseControl>
{
    public void PutInWarehouse(uint id) => Send(Module_5.write_5_22(id));

    public void GetFromWarehouse(uint id) => Send(Module_5.write_5_23(id));

    private void Fun_5_1(INetData data)
    {
        if (data.Read<GoodsInfoMsg_5_1>() is { repos: GoodsConst.REPOS_STORE } message) WarehouseMode.Instance.UpdateGoodsInfo(message.goodsInfo);
    }

    private void Fun_5_22(INetData data) => Refused(data.Read<GoodsPutinStoreMsg_5_22>().code);

    private void Fun_5_23(INetData data) => Refused(data.Read<GoodsTakeoutStoreMsg_5_23>().code);
}
