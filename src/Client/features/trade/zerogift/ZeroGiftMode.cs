namespace com.game.module.ZeroGift;

/// <summary>Three gifts that cost nothing in the end: one is free, and two pay their price back in daily instalments.</summary>
public sealed partial class ZeroGiftMode : BaseMode<ZeroGiftMode>
{
    public const int UPDATE_INFO = 1, UPDATE_INFO_RETURN = 2, UPDATE_GIFT_RECHARGE = 3;
    public const ushort FreeGift = 10001;
    public const uint Diamonds = 900001;

    public static readonly ushort[] GiftIds = [FreeGift, 20001, 20002];

    /// <summary>The server's word at first; once all instalments are known, whether any is left.</summary>
    public bool isShow { get; set; }

    public List<PZeroGift> giftInfo { get; private set; } = [];
    public Dictionary<int, List<PZeroReturn>> returnInfoDic { get; } = [];

    /// <summary>The instalments that came last, of whichever gift.</summary>
    public List<PZeroReturn> returnInfo { get; private set; } = [];

    /// <summary>The panel has not been opened since signing in.</summary>
    public bool IsFirstShowHHHD { get; set; } = true;

    /// <summary>Not all the gifts' instalments have come yet.</summary>
    public bool firstOpen => returnInfoDic.Count < GiftIds.Length;

    public bool IsOpenZeroGift => isShow && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_ZEROGIFT, false);
    public bool IsShowMainHHHD => giftInfo.Exists(static gift => gift.state == OfferState.Claimable) || returnInfoDic.Keys.Any(HasInstalmentDue);

    /// <summary>Kept for scripts: the dot is worked out whenever it is asked for.</summary>
    public void updateIsShowHHHd() { }

    public PZeroGift? GiftOf(int id) => giftInfo.Find(gift => gift.id == id);

    public List<PZeroReturn> InstalmentsOf(int id) => returnInfoDic.GetValueOrDefault(id) ?? [];

    public bool HasInstalmentDue(int id) => InstalmentsOf(id).Exists(static instalment => instalment.state == OfferState.Claimable);

    public void UpdateGiftInfo(GiftZeroInfoMsg_29_105 message)
    {
        giftInfo = message.giftInfo;
        updateInfo();
    }

    public void UpdateGiftReturnInfo(GiftZeroRewardInfoMsg_29_106 message)
    {
        returnInfo = returnInfoDic[message.id] = message.returnInfo;
        if (!firstOpen) UpdateShowIcon();
        updateReturnInfo();
    }

    /// <summary>An offer that ran out unbought does not count.</summary>
    public void UpdateShowIcon() => isShow = returnInfoDic.Any(gift =>
        GiftOf(gift.Key) is not { remianTime: 0, state: OfferState.Locked } && gift.Value.Exists(static instalment => instalment.state != OfferState.Claimed));

    /// <summary>A gift has been claimed.</summary>
    /// <param name="isMsg">Its goods are in the bag, and are shown.</param>
    public void updateActiveRewardInfo(ushort id, bool isMsg)
    {
        var gift = GiftOf(id);
        gift?.state = OfferState.Claimed;
        if (isMsg && gift != null) CommonNewItemsAlertView.Instance.Show(gift.zeroReward);
        updateInfo();
        updateReturnInfo();
    }

    public void updateReturnRewardInfo(GiftZeroGetReturnRewardMsg_29_109 reply)
    {
        if (InstalmentsOf(reply.id).Find(instalment => instalment.day == reply.day) is not { } claimed) return;
        claimed.state = OfferState.Claimed;
        CommonNewItemsAlertView.Instance.Show([Rewards.One(claimed.goodsId, claimed.num, claimed.goodsId == Diamonds ? (byte)0 : (byte)1)]);
        updateReturnInfo();
    }

    public void updateInfo() => DataUpdate(UPDATE_INFO);

    public void updateReturnInfo() => DataUpdate(UPDATE_INFO_RETURN);

    /// <summary>For a script that listens to this message; the client itself does not.</summary>
    public void UpdateGiftRechargeBuy(GiftRechargeBuyInfoMsg_29_110? message)
    {
        if (message != null) CommonNewItemsAlertView.Instance.Show(Rewards.Of(message.list));
        DataUpdate(UPDATE_GIFT_RECHARGE);
    }
}
