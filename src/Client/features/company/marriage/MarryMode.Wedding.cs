using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

// The booking, and the wedding that is on.
public sealed partial class MarryMode
{
    public const byte WeddingState_Ready = 1, WeddingState_Start = 2, WeddingState_Starting = 3, WeddingState_End = 4;
    public const uint WeddingMap = 41000;
    private const int HeatNoticeSeconds = 30;

    /// <summary>By their ids; none until the server has told.</summary>
    public List<PMarryRoom>? MarryRoomList { get; private set; }

    /// <summary>0 without a booking.</summary>
    public ushort MyRoomId { get; private set; }
    public bool IsOrder { get; private set; }

    /// <summary>It is too late to cancel.</summary>
    public bool IsOver { get; private set; }

    public MarryShowLogAndCurrentWeddingsMsg_61_11? MarryShowLogAndCurrentWeddingsMsg { get; private set; }

    /// <summary>Who is being married now.</summary>
    public ulong MarryIdA { get; set; }
    public ulong MarryIdB { get; set; }

    /// <summary>Its countdown has been turned into a moment of the real-time clock.</summary>
    public MarryWeddingStateMsg_61_29? MarryWeddingStateMsg { get; set; }

    public MarryCandyPriceInfoMsg_61_35? MarryCandyPriceInfoMsg { get; private set; }
    public MarryFireworksInfoMsg_61_37? MarryFireworksInfoMsg { get; private set; }
    public uint Gold { get; private set; }
    public uint hot { get; private set; }

    /// <summary>The server's time until which a new tier of heat is announced; 0 for none.</summary>
    public int HotTime { get; set; }

    /// <summary>The tiers that have been announced in this login.</summary>
    public List<int> ShowHotReward { get; } = [];

    public List<SysLoveWedding> MarryHotVO { get; } = BaseDataMgr.instance.GetDataListByType<SysLoveWedding>();

    public byte WeddingState => MarryWeddingStateMsg?.state ?? 0;
    public bool ShowWeddingBtn => WeddingState is >= WeddingState_Ready and <= WeddingState_Starting;
    public bool AreDoorsOpen => WeddingState is WeddingState_Start or WeddingState_Starting;
    public bool IsOwnWedding => Me.Id == MarryIdA || Me.Id == MarryIdB;

    public static void GoToWedding() => MapMode.Instance.changeScene(WeddingMap);

    public void ClearRoom()
    {
        MyRoomId = 0;
        MarryRoomList = null;
    }

    public void UpdateMarryRoomList(List<PMarryRoom> list)
    {
        MarryRoomList = [.. list.OrderBy(static room => room.roomId)];
        DataUpdate(UPDATE_ORDERROOM);
    }

    public void UpdateMyRoom(ushort id, uint countDown, byte isOrder)
    {
        MyRoomId = id;
        IsOver = countDown == 0;
        IsOrder = isOrder == 1;
        DataUpdate(UPDATE_ORDERROOM);
    }

    public void OnMarryShowLogAndCurrentWeddingsMsg(MarryShowLogAndCurrentWeddingsMsg_61_11 msg)
    {
        MarryShowLogAndCurrentWeddingsMsg = msg;
        DataUpdate(UPDATE_WEDDINGS);
    }

    public void MarryWeddingState(MarryWeddingStateMsg_61_29 msg)
    {
        msg.countdown += (uint)Clock.WallTime;
        MarryWeddingStateMsg = msg;
        MarryIdA = msg.aId;
        MarryIdB = msg.bId;
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_GUIDE_MARRY_READY, ShowWeddingBtn);
        if (msg.state == WeddingState_End) Gold = 0;
        if (AreDoorsOpen && !MapParser.Instance.IsMarryMap) CallToWedding(msg);
        DataUpdate(UPDATE_MARRY_STATE);
    }

    public void OnMarryWeddingClick()
    {
        if (!ShowWeddingBtn) return;
        if (IsOwnWedding) MarryInviteView.Instance.OpenView(); else MarryPrayView.Instance.OpenView();
    }

    public void RitualReady() => Ask(Word("MarryMode_1600"), MarryControl.Instance.StartWeddingRitual);

    /// <summary>
    /// A story that a lost link has ended does not tell of its end, and nobody repeats who has come or applied meanwhile. The purse is told of from
    /// its beginning.
    /// </summary>
    [At(Reconnecting.Marriage)]
    public void OnReConnect()
    {
        MarryWeddingStateMsg = null;
        onMarryStory = false;
        MarryGuests = null;
        MarryApplyList = null;
        Gold = 0;
    }

    public void UpdateFireworksInfo(MarryFireworksInfoMsg_61_37 msg)
    {
        MarryFireworksInfoMsg = msg;
        DataUpdate(UPDATE_FIREWORKSINFO);
    }

    public void UpdateFireworks(MarryUseFireworksMsg_61_32 msg)
    {
        if (msg.code == 0) DataUpdateWithParam(UPDATE_FIREWORKS, msg);
    }

    public void UpdateMarryCandyPriceInfo(MarryCandyPriceInfoMsg_61_35 msg)
    {
        MarryCandyPriceInfoMsg = msg;
        DataUpdate(UPDATE_CANDYPRICEINFO);
    }

    public void UpdateSprinkleTime() => DataUpdate(UPDATE_SPRINKLETIME);

    public void UpdateMarryGold(MarryAddGoldMsg_61_39 msg) => DataUpdateWithParam(UPDATE_MARRY_GOLD, Gold += msg.gold);

    /// <summary>Listeners hear of it while <see cref="hot"/> is still the old heat.</summary>
    public void UpdateMarryHot(MarryHotUpdateMsg_61_50 msg)
    {
        DataUpdateWithParam(UPDATE_MARRY_HOT, msg);
        hot = msg.hot;
        foreach (var (index, tier) in MarryHotVO.Index())
        {
            if (hot < tier.hot || index < ShowHotReward.Count) continue;
            HotTime = ServerTime.Instance.Timestamp + HeatNoticeSeconds;
            ShowHotReward.Add(index);
        }
    }

    private void CallToWedding(MarryWeddingStateMsg_61_29 wedding)
    {
        var partner = Me.Id == wedding.aId ? wedding.bName : wedding.aName;
        var call = IsOwnWedding ? Choose(Word("MarryMode_100", MarryWords.Name(partner)), "MarryMode_200", GoToWedding, "MarryMode_300")
            : wedding.haveInvited ? Choose(Word("MarryMode_400"), "MarryMode_500", GoToWedding, "MarryMode_600") : null;
        call?.While(() => AreDoorsOpen && !MapParser.Instance.IsMarryMap);
    }
}
