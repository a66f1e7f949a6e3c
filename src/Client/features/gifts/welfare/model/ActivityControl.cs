namespace com.game.module.Welfare;

/// <summary>Hears what the server says of the welfare hub's gifts.</summary>
public sealed partial class ActivityControl : BaseControl<ActivityControl>
{
    /// <summary>The activity notices are taken once in a login.</summary>
    private bool isLoadIng;

    private static ActivityMode Mode => ActivityMode.Instance;

    private void Fun_29_0(INetData data) => Mode.UpdateDayInfo(data.Read<GiftLoginGiftStatusMsg_29_0>());

    private void Fun_29_1(INetData data)
    {
        var message = data.Read<GiftGetLoginGiftMsg_29_1>();
        if (Refused(message.code)) return;
        Mode.UpdateAward(message);
        Mode.ApplyDayInfo();
    }

    private void Fun_29_5(INetData data) => Mode.UpdateOnlineGift(data.Read<GiftOnlineGiftMsg_29_5>());
    private void Fun_29_6(INetData data) => IfGranted(data.Read<GiftGetOnlineGiftMsg_29_6>(), Mode.UpdateGetOnlineGift);
    private void Fun_29_7(INetData data) => Mode.UpdateLevelGiftInfo(data.Read<GiftLevelGiftMsg_29_7>());
    private void Fun_29_8(INetData data) => IfGranted(data.Read<GiftGetLevelGiftMsg_29_8>(), Mode.UpdateGetLevelGift);
    private void Fun_29_20(INetData data) => Mode.isTestMode = data.Read<GiftIsTestModeMsg_29_20>().status;

    private void Fun_29_40(INetData data)
    {
        var message = data.Read<GiftActivityNoticeMsg_29_40>();
        if (message.type == ActivityMode.Announcements)
        {
            Mode.gongGaoMsg = message;
            Mode.isGongGao = message.info.Count > 0;
            Mode.DataUpdate(ActivityMode.GONGGAO_INFO);
        }
        else if (message.type == ActivityMode.ActivityNotices && !isLoadIng)
        {
            Mode.activityNoticeMode = message;
            Mode.ShowGongGaoTips = message.info.Count > 0;
            isLoadIng = true;
        }
    }

    private void Fun_29_41(INetData data) => Mode.UpdateZhanliGiftInfo(data.Read<GiftFightpointGiftMsg_29_41>());
    private void Fun_29_42(INetData data) => IfGranted(data.Read<GiftGetFightpointGiftMsg_29_42>(), Mode.UpdateGetZhanliGift);
    private void Fun_29_46(INetData data) => IfGranted(data.Read<GiftSdkBindRewardMsg_29_46>(), message => Mode.UpdateSDKBindRewardState(message.rewardState));

    private void Fun_29_52(INetData data)
    {
        var message = data.Read<GiftFiveStarInfoMsg_29_52>();
        Mode.hpflUrl = message.url;
        Mode.list_hpflReward = message.reward;
        SetRating(message.state);
    }

    private void Fun_29_53(INetData data) => SetRating(data.Read<GiftFiveStarClickMsg_29_53>().state);

    private static void SetRating(byte state)
    {
        Mode.hpflState = state;
        Mode.DataUpdate(ActivityMode.UPDATE_HPFL);
    }

    private void Fun_29_54(INetData data)
    {
        var message = data.Read<GiftLoginSumDaysInfoMsg_29_54>();
        Mode.UpdateLoginDay(message.sum);
        Mode.UpdateLoginRewardId(message.lastRewardId);
    }

    private void Fun_29_55(INetData data) => IfGranted(data.Read<GiftGetSumDaysRewardMsg_29_55>(), message => Mode.UpdateLoginRewardId(message.lastRewardId));

    private void Fun_29_72(INetData data) => Mode.UpdateHundredGiftInfo(data.Read<GiftHundredInfoMsg_29_72>());
    private void Fun_29_73(INetData data) => IfGranted(data.Read<GiftBuyHundredMsg_29_73>(), _ => Mode.UpdateActivityId());
}
