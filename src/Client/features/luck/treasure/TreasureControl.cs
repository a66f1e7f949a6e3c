namespace com.game.module.Treasure;

public sealed partial class TreasureControl : BaseControl<TreasureControl>
{
    private void Fun_27_0(INetData data) => TreasureMode.Instance.UpdateTreasureInfo(data.Read<TreasInfoMsg_27_0>());

    private void Fun_27_1(INetData data)
    {
        var reply = data.Read<TreasTakeMsg_27_1>();
        if (!Refused(reply.code)) TreasureMode.Instance.GetNewTreasure(reply.goodsId, reply.goodsIdFinal);
    }

    /// <summary>The new offers come by themselves.</summary>
    private void Fun_27_2(INetData data) => Refused(data.Read<TreasRefreshMsg_27_2>().code);
}
