namespace com.game.module.Recharge;

/// <summary>The event that rewards all that is topped up while it runs. The server's tiers and the table's rows belong together by their places.</summary>
public sealed partial class RechangeAddMode : BaseMode<RechangeAddMode>
{
    public const int UPDATERECHANGE_INFO = 1, UPDATENEW_INFO = 2, UPDATEMODEL = 3;

    /// <summary>None until the server has told.</summary>
    public List<PGiftRecharge>? InfoList { get; private set; }

    /// <summary>The seconds that were left when the server last told.</summary>
    public long CloseTime { get; private set; }

    public Deadline Closes { get; private set; }
    public uint ChargeValue { get; private set; }

    /// <summary>The tier that <see cref="GetNowCanReward"/> found last.</summary>
    public int CanReward { get; private set; }

    /// <summary>The mall's; kept here for scripts.</summary>
    public int isGetFirstPay { get; set; }

    public List<SysRechargeVo> AllInfo => BaseDataMgr.instance.GetDataListByType<SysRechargeVo>();
    public bool isShowHHHd => InfoList?.Exists(static tier => tier.state == OfferState.Claimable) == true;

    public bool isOpenRecharge => CloseTime >= 1 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_RECHANGEADD, false)
        && InfoList?.Exists(static tier => tier.state != OfferState.Claimed) == true;

    public List<SysRechargeVo> GetAllInfo() => AllInfo;

    public byte StateOf(int index) => InfoList?.ElementAtOrDefault(index)?.state ?? OfferState.Locked;

    /// <summary>The place of the first tier that is not reached; the first of all if there is none.</summary>
    public int GetCanNotRewardCount() => Math.Max(0, InfoList?.FindIndex(static tier => tier.state == OfferState.Locked) ?? 0);

    public bool GetNowCanReward(List<PGiftRecharge>? list)
    {
        if (list?.FindIndex(static tier => tier.state == OfferState.Claimable) is not (>= 0 and var first)) return false;
        CanReward = first;
        return true;
    }

    public void UpdateAllInfo(GiftRechargeInfoMsg_29_85 message)
    {
        InfoList = message.list;
        CloseTime = message.time;
        ChargeValue = message.value;
        Closes = Deadline.At(ServerTime.Instance.Timestamp + CloseTime);
        DataUpdate(UPDATERECHANGE_INFO);
    }

    public void UpdateInfoInALL(GiftRechargeRewardMsg_29_86 reply)
    {
        if (InfoList == null) return;
        foreach (var tier in InfoList.Where(tier => tier.id == reply.id)) tier.state = OfferState.Claimed;
        DataUpdate(UPDATENEW_INFO);
    }
}
