namespace com.game.module.Constellation;

[At(FirstConnect.ConstellationControl)]
public sealed partial class ConstellationControl : BaseControl<ConstellationControl>
{
    public const byte Hang = 1, TakeBack = 2;

    private static ConstellationMode Mode => ConstellationMode.Instance;

    public void SetGoods(byte actionType, uint id, byte pos) => SendAndWait(Module_5.write_5_20(actionType, id, pos));

    /// <summary>The goods' own control hears a refusal.</summary>
    public void BuySlot() => SendOnce(Module_5.write_5_16(GoodsConst.REPOS_CONSTELLATION, 1));

    private void Fun_5_1(INetData data)
    {
        if (data.Read<GoodsInfoMsg_5_1>() is { repos: GoodsConst.REPOS_CONSTELLATION } message) Mode.UpdateEquipsInfo(message.goodsInfo);
    }

    private void Fun_5_2(INetData data) => Delete(data.Read<GoodsDeleteMsg_5_2>());

    internal void Delete(GoodsDeleteMsg_5_2 message)
    {
        if (message.repos == GoodsConst.REPOS_CONSTELLATION) Mode.RemoveEquips(message.id);
    }

    private void Fun_5_20(INetData data)
    {
        if (Refused(data.Read<GoodsConstellationActionMsg_5_20>().code)) return;
        Mode.DataUpdate(ConstellationMode.UPDATE_LIST);
        Mode.DataUpdate(ConstellationMode.UPDATE_EXTRA_COUNT);
    }

    private void Fun_5_24(INetData data) => Mode.UpdateExtraCount(data.Read<GoodsConstellationExtraCountMsg_5_24>().count);
}
