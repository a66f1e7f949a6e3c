namespace com.game.module.Cornucopia;

/// <summary>Two events: the cornucopia with its boxes, and the recharge gift with its tiers by days. Of several that run, the first counts.</summary>
public sealed partial class GitCornucopiaMode : BaseMode<GitCornucopiaMode>
{
    public const int UPDATE_IINFO = 1, UPDATE_REWARD = 2, UPDATE_RECHARGE = 4, UPDATE_RECHARGE_REWARD = 5;

    /// <summary>Here its time is the moment of its end; 0 while it does not run.</summary>
    public GiftCornucopiaInfoMsg_29_70? m_Info { get; private set; }
    public GiftRechargeGiftMsg_29_74? m_RechargeInfo { get; private set; }

    public PGiftCornucopiaInfo? Horn => m_Info?.list.FirstOrDefault();
    public PRechargeGift? Gift => m_RechargeInfo?.list.FirstOrDefault();

    public override bool ShowTips => Horn is { time: not 0 };
    public bool IsOpen => ShowTips;
    public bool ShowRechargeOTips => ServerTime.Instance.Timestamp < Gift?.endTime;
    public bool IsRechargeOpen => ShowRechargeOTips;
    public bool ShowGitCornucopiaHHHd => Horn is { } horn && horn.indexList.Exists(box => StateOf(horn, box) == ClaimState.Claimable);
    public bool ShowGitRechargeHHHd => Gift?.list.Exists(HasReward) == true;

    public static ClaimState StateOf(PGiftCornucopiaInfo horn, PKeyList box) =>
        ClaimRow.StateOf(box.key <= horn.value, box.key <= horn.value && horn.indexGet.Contains(box.key));

    public static bool HasReward(PRechargeGiftDay day) => day.list.Exists(static tier => tier.state == OfferState.Claimable);

    public PRechargeGiftDay? GetRechargeInfo(int day) => Gift?.list.Find(entry => entry.day == day);

    public void UpdateInfo(GiftCornucopiaInfoMsg_29_70 message)
    {
        foreach (var horn in message.list)
            if (horn.time != 0) horn.time += (uint)ServerTime.Instance.Timestamp;
        m_Info = message;
        DataUpdate(UPDATE_IINFO);
    }

    public void UpdateReward(GiftCornucopiaRewardMsg_29_71 reply)
    {
        foreach (var horn in m_Info?.list.Where(horn => horn.id == reply.id) ?? []) horn.indexGet.Add(reply.index);
        DataUpdate(UPDATE_IINFO);
    }

    public void UpdateRecharge(GiftRechargeGiftMsg_29_74 message)
    {
        m_RechargeInfo = message;
        DataUpdate(UPDATE_RECHARGE);
    }

    /// <summary>The reply's type is the day.</summary>
    public void UpdateRechargeReward(GiftRechargeGiftRewardMsg_29_75 reply)
    {
        foreach (var tier in GetRechargeInfo(reply.type)?.list.Where(tier => tier.index == reply.index) ?? []) tier.state = OfferState.Claimed;
        DataUpdate(UPDATE_RECHARGE_REWARD);
    }
}
