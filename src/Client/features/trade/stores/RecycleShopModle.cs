namespace com.game.module.Stores;

/// <summary>Trades of spare chips for something useful, each to be had once until the list is renewed.</summary>
public sealed class RecycleShopModle : BaseMode<RecycleShopModle>
{
    public const int UPDATESHOPLIST = 1, UPDATEBUYGOODS = 2, UPDATEREFRESH = 3;

    /// <summary>None before the first has come. A trade's slot is its place here, from 1.</summary>
    public List<PRecycleItem>? listRecycleItem { get; private set; }

    public uint RefreshDiam { get; private set; }

    /// <summary>The slot of the last trade.</summary>
    public byte pos { get; private set; }

    public void Request5_13() => Send(Module_5.write_5_13());

    public void Request5_14(byte pos, uint goodsId) => SendAndWait(Module_5.write_5_14(pos, goodsId));

    public void Request5_15() => SendOnce(Module_5.write_5_15());

    public void GetRecycleShopInfo(GoodsRecycleInfoMsg_5_13 message)
    {
        listRecycleItem = message.list;
        RefreshDiam = message.price;
        DataUpdate(UPDATESHOPLIST);
    }

    public void GetRecycleBuyGoodsInfo(GoodsDoRecycleMsg_5_14 message)
    {
        if (listRecycleItem?.ElementAtOrDefault(message.pos - 1) is not { } trade) return;
        pos = message.pos;
        trade.count = 0;
        DataUpdate(UPDATEBUYGOODS);
    }
}

public sealed partial class RecycleShopControl : BaseControl<RecycleShopControl>
{
    private void Fun_5_13(INetData data) => RecycleShopModle.Instance.GetRecycleShopInfo(data.Read<GoodsRecycleInfoMsg_5_13>());
    private void Fun_5_14(INetData data) => IfGranted(data.Read<GoodsDoRecycleMsg_5_14>(), RecycleShopModle.Instance.GetRecycleBuyGoodsInfo);

    /// <summary>The new list comes by itself.</summary>
    private void Fun_5_15(INetData data)
    {
        if (!Refused(data.Read<GoodsRefreshRecycleMsg_5_15>().code)) RecycleShopModle.Instance.DataUpdate(RecycleShopModle.UPDATEREFRESH);
    }
}
