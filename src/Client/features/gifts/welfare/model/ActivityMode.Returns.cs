using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

// What a returning player gets, and what is given back for things spent.
public sealed partial class ActivityMode
{
    /// <summary>The tabs of the spending returns have dots until each has been looked at.</summary>
    [OfPlayer(true)] public static bool IsShowGiftReturnTips = true;

    public List<PReturnLandingActivity>? ReturnLandingList;

    /// <summary>The reward claimed last.</summary>
    public int ReturnLandingGiftDay, ReturnLandingGiftType;
    public bool ReturnTips;

    public List<PCostReturnGift>? ListGiftReturn { get; private set; }

    /// <summary>Only the first is shown.</summary>
    public PReturnLandingActivity? ReturnLanding => ReturnLandingList?.FirstOrDefault();

    public PReturnLandingActivityReward? ReturnDay(byte day) => ReturnLanding?.list.Find(row => row.day == day);

    public void UpdateReturnLangingInfo(GiftReturnLandingActivityMsg_29_59 msg)
    {
        ReturnLandingList = msg.list;
        CheckReturnLandingGiftTips();
        DataUpdate(UPDATE_RETURN_LANDING);
    }

    public void UpdateReturnLangingUpdate(GiftReturnLandingActivityUpdateMsg_29_61 msg)
    {
        foreach (var news in msg.list)
            if (ReturnDay(news.day) is { } row)
            {
                row.landStatus = news.landStatus;
                row.payStatus = news.payStatus;
            }
        CheckReturnLandingGiftTips();
        DataUpdate(UPDATE_RETURN_LANDING);
    }

    public void UpdateGetZhanliGift(GiftGetReturnLandingActivityRewardMsg_29_60 msg)
    {
        ReturnLandingGiftDay = msg.day;
        ReturnLandingGiftType = msg.type;
        DataUpdate(UPDATE_GIFT_RETURN_LANDING);
    }

    public bool CheckReturnLandingGiftTips() => ReturnTips =
        ReturnLandingList?.SelectMany(static activity => activity.list)
            .Any(static row => row.landStatus == Claimable || row.payStatus == Claimable) == true;

    public void UpdateGiftReturn(List<PCostReturnGift> list)
    {
        ListGiftReturn = list;
        if (list.Count == 0) IsShowGiftReturnTips = false;
        DataUpdate(UPDATE_GIFT_RETURN);
    }

    public void UpdateGiftReturnData(List<PCostReturnUpdate> list)
    {
        if (ListGiftReturn == null) return;
        foreach (var news in list)
            ListGiftReturn.Find(activity => activity.id == news.id)?.list.Find(goods => goods.pos == news.pos)?.rewardNum = news.rewardNum;
        DataUpdate(UPDATE_GIFT_RETURN);
    }
}
