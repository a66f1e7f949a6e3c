namespace com.game.module.Festival;

/// <summary>The keys of the festival's rows, one for each tab of its window.</summary>
public enum FestivalTab : byte { Login = 1, Recharge, GiftPack, Ranking, Points, Exchange, DoubleDungeons = 8 }

/// <summary>The festival's board of points, and how long the festival lasts. Most of its activities are kept by other features.</summary>
public sealed partial class HolidayCelebrationsMode : BaseMode<HolidayCelebrationsMode>
{
    public const int UPDATE_CODE_GiftHolidayTaskMsg = 1, UPDATE_CODE_GiftHolidayTaskRewardMsg = 2;
    private const byte Claimed = 1;

    /// <summary>The end of the running board; 0 without one.</summary>
    private uint _timestamp;

    /// <summary>Here its time is the moment of its end. It is kept when the server lists no board any more.</summary>
    public PHolidayTask? GiftHolidayTaskMsg { get; private set; }

    /// <summary>The latest end of any activity of the festival. Each of them tells its own; an earlier one changes nothing.</summary>
    public uint endTime { get; set => field = Math.Max(field, value); }

    public int HolidayCelebrationsTimeday { get; private set; }

    public bool isOpenHolidayCelebrations => _timestamp != 0;

    public bool ShowHHHdHolidayCelebrationsCrazy
    {
        get
        {
            if (Now >= _timestamp) return false;
            foreach (var tier in GiftHolidayTaskMsg!.list)
                if (StateOf(tier) == ClaimState.Claimable) return true;
            return false;
        }
    }

    public override bool ShowTips =>
        ActivityMode.Instance.ShowHHHdHolidayCelebrations || InvestPlanMode.Instance.ShowHHHdHolidayCelebrations
        || ExchangeMode.Instance.ShowHHHdHolidayCelebrations || ShowHHHdHolidayCelebrationsCrazy;

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_HOLIDAY_CELEBRATIONS, false) && (Now < endTime || DungeonsAreDoubled);

    /// <summary>The only activity that the server does not tell of: its row says when it runs.</summary>
    public static bool DungeonsAreDoubled => SpanOf(RowOf(FestivalTab.DoubleDungeons)) is var (start, end) && start < Now && Now < end;

    private static uint Now => (uint)ServerTime.Instance.Timestamp;

    public static SysHoliday? RowOf(FestivalTab tab) => BaseDataMgr.instance.Find<SysHoliday>((uint)tab);

    public static (uint Start, uint End) SpanOf(SysHoliday? row) => row?.time is [var start, var end] ? (Stamp(start), Stamp(end)) : default;

    /// <summary>The order of days and of tiers alike: what can be claimed, what is still to come, what has been claimed.</summary>
    public static void SortForClaiming<T>(List<T> entries, Func<T, ClaimState> state, Func<T, uint> step) =>
        entries.Sort((a, b) => (state(a), step(a)).CompareTo((state(b), step(b))));

    public ClaimState StateOf(PHolidayTaskReward tier) => ClaimRow.StateOf(GiftHolidayTaskMsg?.point >= tier.needPoint, tier.state == Claimed);

    [At(FirstEntry.Festival)]
    public void RequestData()
    {
        ActivityMode.Instance.ApplyLoginLimitTimeInfo();
        InvestPlanControl.Instance.RequestActivitiesInfo();
        MallMode.Instance.ApplyLimitInfo(MallMode.FestivalPage, force: true);
        InvestPlanControl.Instance.GetPayTopListInfo();
        HolidayCelebrationsControl.Instance.requestGiftHolidayTaskMsg();
        ExchangeMode.Instance.RequestActExchange();
    }

    public void ShowHolidayCelebrationsTime() => HolidayCelebrationsTimeday = TimeUtil.GetServerDateTime().DayOfYear;

    public void UpdateGiftHolidayTaskMsg(GiftHolidayTaskMsg_29_100 msg)
    {
        _timestamp = 0;
        if (msg.list is not [] && (GiftHolidayTaskMsg = msg.list.Find(static board => board.time != 0)) is { } running)
        {
            endTime = _timestamp = running.time += Now;
            SortTiers(running);
        }
        DataUpdate(UPDATE_CODE_GiftHolidayTaskMsg);
    }

    public void UpdateGiftHolidayTaskRewardMsg(GiftHolidayTaskRewardMsg_29_101 msg)
    {
        if (GiftHolidayTaskMsg?.list.Find(tier => tier.index == msg.index) is not { } claimed) return;
        claimed.state = Claimed;
        SortTiers(GiftHolidayTaskMsg);
        DataUpdate(UPDATE_CODE_GiftHolidayTaskRewardMsg);
    }

    private static uint Stamp(int[] date) => TimeUtil.ConvertDateTimeInt(new(date[0], date[1], date[2], date[3], date[4], date[5]));

    private void SortTiers(PHolidayTask board) => SortForClaiming(board.list, StateOf, static tier => tier.needPoint);

    [At(MainDot.Holiday)]
    private bool HasNews() => MainTopRightView.Shows(BarButton.btn_HolidayCelebrations) && ShowTips;
}
