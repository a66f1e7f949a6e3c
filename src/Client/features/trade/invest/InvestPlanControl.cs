namespace com.game.module.Invest;

public sealed partial class InvestPlanControl : BaseControl<InvestPlanControl>
{
    private const uint ShareReward = 100001, ShareCount = 20;

    private string? buyPlanName;

    private static InvestPlanMode Mode => InvestPlanMode.Instance;

    [At(FirstEntry.InvestPlan)]
    public void RequestInvestPlanInfo() => Send(Module_29.write_29_11());

    public void BuyInvestPlan(ushort id)
    {
        SendOnce(Module_29.write_29_12(id));
        buyPlanName = InvestPlanMode.RowOf(id)?.title ?? buyPlanName;
    }

    public void GetInvestPlanReward(ushort id) => SendOnce(Module_29.write_29_13(id));

    [At(FirstEntry.InvestActivities)]
    public void RequestActivitiesInfo() => Send(Module_29.write_29_14());

    public void GetActivitiesReward(uint id, byte index) => SendOnce(Module_29.write_29_16(id, index));

    [At(FirstEntry.InvestGifts)]
    public void RequestHaoliInfo() => Send(Module_29.write_29_30());

    /// <summary>Claims a tier that was paid for, or buys one for diamonds.</summary>
    public void GetHaoliReward(uint id, byte index) => SendOnce(Module_29.write_29_32(id, index));

    public void GetFacebookReward(byte type) => Send(Module_29.write_29_37(type));

    public void GetPayTopListInfo() => Send(Module_29.write_29_51());

    private void Fun_29_11(INetData data)
    {
        var message = data.Read<GiftInvestmentPlanInfoMsg_29_11>();
        Mode.UpdateInvestInfo(message.isUpdate, message.info);
    }

    private void Fun_29_12(INetData data)
    {
        if (Refused(data.Read<GiftBuyInvestmentPlanMsg_29_12>().code)) return;
        MessageManager.Show(Word("InvestPlanControl_400") + (buyPlanName ?? Word("InvestPlanControl_800")) + Word("InvestPlanControl_500"));
    }

    private void Fun_29_13(INetData data)
    {
        var reply = data.Read<GiftGetInvestmentPlanRewardMsg_29_13>();
        if (!Refused(reply.code)) Mode.UpdateInvestInfoByBuy(reply.id);
    }

    private void Fun_29_14(INetData data) => Mode.SetPayActivityInfo(data.Read<GiftPayActivityInfoMsg_29_14>().info);

    private void Fun_29_15(INetData data) => Mode.UpdatePayActivityInfo(data.Read<GiftUpdatePayActivityInfoMsg_29_15>().info);

    private void Fun_29_16(INetData data)
    {
        var reply = data.Read<GiftGetPayActivityRewardMsg_29_16>();
        if (!Refused(reply.code)) Mode.GetPayActivityReward(reply.id, reply.index);
    }

    private void Fun_29_30(INetData data) => Mode.UpdateHaoliList(data.Read<GiftSuperGiftInfoMsg_29_30>().info);

    private void Fun_29_31(INetData data)
    {
        var tier = data.Read<GiftUpdateSuperGiftInfoMsg_29_31>();
        Mode.UpdateHaoliInfo(tier.id, tier.index, tier.count, tier.state);
    }

    private void Fun_29_32(INetData data)
    {
        var reply = data.Read<GiftGetSuperGiftRewardMsg_29_32>();
        if (!Refused(reply.code)) Mode.UpdateHaoliReward(reply.id, reply.index);
    }

    private void Fun_29_33(INetData data) => Mode.UpdateHaoliLimit(data.Read<GiftUpdateSuperGiftLimitMsg_29_33>().data);

    /// <summary>The reward for sharing is always the same, and there is none to miss when it is refused.</summary>
    private void Fun_29_37(INetData data)
    {
        if (data.Read<GiftFbShareMsg_29_37>().code == 0) CommonNewItemsAlertView.Instance.Show([Rewards.One(ShareReward, ShareCount)]);
    }

    private void Fun_29_51(INetData data) => Mode.UpdatePayTopList(data.Read<GiftPayRankInfoMsg_29_51>().list);
}
