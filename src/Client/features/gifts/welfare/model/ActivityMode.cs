namespace com.game.module.Welfare;

/// <summary>What the server has said of the welfare hub's gifts. This file has the update codes, the notices and the small offers.</summary>
public sealed partial class ActivityMode : BaseMode<ActivityMode>
{
    public const byte
        UPDATE_AWARD_INFO = 1,
        UPDATE_GET_AWARD = 2,
        ONLINE_GIFT_INFO = 3,
        ONLINE_GIFT_AWAR = 4,
        LEVEL_GIFT_INFO = 5,
        LEVEL_GIFT_AWAR = 6,
        GONGGAO_INFO = 7,
        ZHANLI_GIFT_INFO = 8,
        ZHANLI_GIFT_AWAR = 9,
        BIND_AWARDS = 11,
        UPDATE_FACEBOOK_INVITE = 12,
        UPDATE_FACEBOOK_INVITE_AWARD = 13,
        UPDATE_INVITATIONCODE = 14,
        UPDATE_CODETARGETS = 15,
        UPDATE_HPFL = 17,
        UPDATE_LOGIN_REWARD_ID = 18,
        UPDATE_GIFT_RETURN = 19,
        UPDATE_RETURN_LANDING = 20,
        UPDATE_GIFT_RETURN_LANDING = 21,
        UPDATE_HUNDRED_GIFT = 23,
        UPDATE_LOGIN_LIMIT_TIME = 100,
        UPDATE_LOGIN_LIMIT_TIME2 = 200;

    /// <summary>The two kinds of notice: announcements are tabs of the hub, the others come one by one from the main screen.</summary>
    public const byte Announcements = 1, ActivityNotices = 2;

    public const byte NotRated = 0, Rated = 1;

    public GiftActivityNoticeMsg_29_40? gongGaoMsg, activityNoticeMode;
    public bool isGongGao, ShowGongGaoTips;

    /// <summary>The place of the next activity notice to show.</summary>
    public int activityNum;

    public BindAcountAwardType BindAccountRewardState;

    /// <summary>The reward for rating the game; any state but <see cref="NotRated"/> and <see cref="Rated"/> hides it.</summary>
    public byte hpflState = 2;
    public string hpflUrl = "";
    public List<PGoodsSimple>? list_hpflReward;

    /// <summary>On a test server payments are promised back.</summary>
    public bool isTestMode, isTestModeSee;

    public PHundredGift? hundredGift;

    /// <summary>This hero has had the offer for the first time; the recharge window shows it once and clears this.</summary>
    public bool firsthundredGift;

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUILD_FULIDUO, false);

    /// <summary>There is no hundred gift to buy.</summary>
    public bool isGetHundred => hundredGift == null || ServerTime.Instance.Timestamp >= hundredGift.endTime;

    public PActivityNotice? GetGongGaoInfo(int type) => gongGaoMsg?.info.Find(notice => notice.order == (ushort)type);

    /// <summary>Hands out each activity notice once.</summary>
    public PActivityNotice? GetActivityNotice()
    {
        if (activityNoticeMode is not { info: var notices }) return null;
        var notice = notices.ElementAtOrDefault(activityNum++);
        ShowGongGaoTips = activityNum < notices.Count;
        return notice;
    }

    public void UpdateSDKBindRewardState(byte state)
    {
        BindAccountRewardState = (BindAcountAwardType)state;
        DataUpdate(BIND_AWARDS);
    }

    public void UpdateHundredGiftInfo(GiftHundredInfoMsg_29_72 msg)
    {
        hundredGift = msg.list.FirstOrDefault();
        if (hundredGift != null)
        {
            if (!FirstShow.WasShown(nameof(firsthundredGift)))
            {
                FirstShow.Remember(nameof(firsthundredGift));
                firsthundredGift = true;
            }
        }
        DataUpdate(UPDATE_HUNDRED_GIFT);
    }

    /// <summary>The hundred gift has been bought.</summary>
    public void UpdateActivityId()
    {
        hundredGift = null;
        DataUpdate(UPDATE_HUNDRED_GIFT);
    }
}
