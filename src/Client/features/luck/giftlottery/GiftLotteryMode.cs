namespace com.game.module.GiftLottery;

/// <summary>Up to two lotteries in which players buy numbers, and one number of each period wins the big prize.</summary>
public sealed partial class GiftLotteryMode : BaseMode<GiftLotteryMode>
{
    /// <summary>The current lottery was set; its state came; numbers were bought; a page of participants came.</summary>
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_2 = 2, UPDATE_CODE_3 = 3, UPDATE_CODE_4 = 4;

    /// <summary>The lottery on the chosen tab, which all requests are about.</summary>
    public uint curId;

    /// <summary>The first lottery of the server's list is running.</summary>
    public bool isactivity;

    public PLottery GiftLotteryBasicInfoMsg = new();
    public GiftLotteryBasicInfoMsg_29_96 GiftLotteryBasicInfo = new();
    public GiftLotteryDrawInfoMsg_29_97? GiftLotteryDrawInfoMsg;

    /// <summary>The pages so far; none while the list of participants is closed.</summary>
    public GiftLotteryJoinInfoMsg_29_99? GiftLotteryJoinInfoMsg;

    public bool ShowGiftLottery =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GIFTLOTTERY, false) && isactivity && ServerTime.Instance.Timestamp < GiftLotteryBasicInfoMsg.expire;

    public bool IsOpen(byte type) => GiftLotteryBasicInfo.list.Exists(lottery => lottery.type == type);

    public void UpdateGiftLotteryBasicInfoMsg(GiftLotteryBasicInfoMsg_29_96 msg)
    {
        GiftLotteryBasicInfo = msg;
        if (msg.list is [var first, ..]) SetGiftLotteryBasicInfo(first);
    }

    public void SetGiftLotteryBasicInfo(PLottery pl)
    {
        isactivity = pl.id != 0 && ServerTime.Instance.Timestamp < pl.expire;
        if (isactivity) GiftLotteryBasicInfoMsg = pl;
        else
        {
            GiftLotteryBasicInfoMsg.id = pl.id;
            GiftLotteryBasicInfoMsg.expire = pl.expire;
        }
        DataUpdate(UPDATE_CODE_1);
    }

    public void SetCurInfo(byte type)
    {
        if (GiftLotteryBasicInfo.list.Find(lottery => lottery.type == type) is { } found)
        {
            GiftLotteryBasicInfoMsg = found;
            curId = found.id;
        }
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateGiftLotteryDrawInfoMsg(GiftLotteryDrawInfoMsg_29_97 msg)
    {
        msg.myNumList.Sort();
        GiftLotteryDrawInfoMsg = msg;
        DataUpdate(UPDATE_CODE_2);
    }

    public void UpdateGiftLotteryDrawMsg() => DataUpdate(UPDATE_CODE_3);

    public void UpdateGiftLotteryJoinInfoMsg(GiftLotteryJoinInfoMsg_29_99 msg)
    {
        if (GiftLotteryJoinInfoMsg is { } pages && msg.page > 1)
        {
            if (msg.page <= pages.page) return; // it was asked for twice
            msg.drawLog.InsertRange(0, pages.drawLog);
        }
        GiftLotteryJoinInfoMsg = msg;
        DataUpdate(UPDATE_CODE_4);
    }
}
