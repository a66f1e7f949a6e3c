namespace com.game.module.Mall;

/// <summary>Hears of the mall's pages, purchases, gifts and offers.</summary>
public sealed partial class MallControl : BaseControl<MallControl>
{
    private static MallMode Mode => MallMode.Instance;

    /// <summary>Walks the hero to the merchant in the town.</summary>
    public void AutoRunOpenNpcShop() =>
        AutoRoad.moveTo(new RunPathVo(StoreShopConst.NPC_SHOP_MAP_ID, 0, 0, StoreShopConst.NPC_SHOP_NPC_ID, RunPathVo.TYPE_NPC));

    private void Fun_15_1(INetData data) => IfGranted(data.Read<MallBuyGoodsMsg_15_1>(), reply => Mode.Bought(reply.page, reply.id, reply.num));

    private void Fun_15_2(INetData data) => Mode.UpdateLimitInfo(Awaited<MallLimitInfoMsg_15_2>(data));

    private void Fun_15_3(INetData data)
    {
        var reply = data.Read<MallGiveGoodsMsg_15_3>();
        if (Refused(reply.code)) return;
        MessageManager.Show(Word("MallControl_200"));
        Mode.Given(reply);
    }

    private void Fun_15_4(INetData data) => MessageManager.Show(Word("MallControl_100", "[09C600]", Verbatim(data.Read<MallNoticeGiveMsg_15_4>().friendName)));
    private void Fun_15_5(INetData data) => Mode.Offered(data.Read<MallPushGoodsMsg_15_5>());
    private void Fun_15_10(INetData data) => Mode.MallDiscountGoodsMsgList = data.Read<MallDiscountGoodsMsg_15_10>().list;
    private void Fun_15_11(INetData data) => IfGranted(data.Read<MallDiscountGoodsBuyMsg_15_11>(), Mode.UpdateMallDiscountGoodsBuyMsg);
}
