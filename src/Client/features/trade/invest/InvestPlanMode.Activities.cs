namespace com.game.module.Invest;

// Pay activities and pay ranks. One of each belongs to the festival, whose window shows it.
public sealed partial class InvestPlanMode
{
    public enum TopPayType { Recharge = 1, Cost }

    private const uint HolidayActivity = 2, HolidayRank = 4;

    private PPayActivityInfo? festival;

    /// <summary>None until the server has told.</summary>
    public List<PPayActivityInfo>? ActivitiesData { get; set; }
    public List<PPayRankActivity>? ListPayRank { get; set; }

    /// <summary>The activity and the row that were claimed last.</summary>
    public uint RewardId { get; set; }
    public byte RewardIndex { get; set; }

    /// <summary>The player has pressed the window's button since signing in.</summary>
    public bool isOpend { get; set; }

    public bool isOpenHolidayCelebrations => festival != null;
    public bool isOpenHolidayCelebrationsPayRank { get; private set; }
    public bool ShowHHHdHolidayCelebrations => festival is { data: [{ state: OfferState.Claimable }, ..] } && ServerTime.Instance.Timestamp < festival.endTime;

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUILD_CHONGZHIHUODONG, false);

    public override bool ShowTips =>
        IsOpen && (!isOpend || ActivitiesData?.Exists(static activity => !IsFestive(activity) && HasReward(activity)) == true || HaoliInfo?.Exists(HasReward) == true);

    /// <summary>The window has neither an activity nor a rank to show.</summary>
    public bool AllGet => (ActivitiesData is null or [] || ActivitiesData is [var only] && IsFestive(only)) && ListPayRank?.TrueForAll(IsFestive) != false;

    public static bool IsFestive(PPayActivityInfo activity) => activity.id == BaseDataMgr.instance.Find<SysHoliday>(HolidayActivity)?.type_id;

    public static bool IsFestive(PPayRankActivity rank) => rank.id == BaseDataMgr.instance.Find<SysHoliday>(HolidayRank)?.type_id;

    public PPayActivityInfo? ActivityOf(uint id) => ActivitiesData?.Find(activity => activity.id == id);

    public bool CheckActivityTips(uint id) => ActivitiesData?.Exists(activity => activity.id == id && HasReward(activity)) == true;

    public void SetPayActivityInfo(List<PPayActivityInfo> list)
    {
        ActivitiesData = list;
        UpdateActivityState();
        DataUpdate(UPDATE_ACTIVITY);
    }

    public void UpdatePayActivityInfo(List<PPayActivityUpdate> list)
    {
        foreach (var update in list)
        {
            if (ActivityOf(update.id) is not { } activity) continue;
            activity.value = update.value;
            foreach (var news in update.state)
            {
                if (activity.data.Find(row => row.index == news.index) is not { } row) continue;
                if (ActivitiesView.IsRepeatable((ActivitiesView.ActivitiesType)activity.type)) row.times = news.times;
                row.state = news.state;
            }
        }
        UpdateActivityState();
        DataUpdate(UPDATE_ACTIVITY);
    }

    public void GetPayActivityReward(uint id, byte index)
    {
        RewardId = id;
        RewardIndex = index;
        ActivityOf(id)?.data.Find(row => row.index == index)?.state = OfferState.Claimed;
        UpdateActivityState();
        DataUpdate(UPDATE_ACTIVITIES_REWARD);
    }

    public void UpdatePayTopList(List<PPayRankActivity> list)
    {
        ListPayRank = list;
        var running = list.Find(static rank => IsFestive(rank) && Runs(rank.startTime, rank.endTime));
        isOpenHolidayCelebrationsPayRank = running != null;
        if (running != null) HolidayCelebrationsMode.Instance.endTime = running.endTime;
        DataUpdate(UPDATE_PAYTOPLIST);
    }

    private static bool HasReward(PPayActivityInfo activity) => activity.data.Exists(static row => row.state == OfferState.Claimable);

    private static bool Runs(uint start, uint end) => start < ServerTime.Instance.Timestamp && ServerTime.Instance.Timestamp < end;

    private void UpdateActivityState()
    {
        festival = ActivitiesData?.Find(static activity => IsFestive(activity) && Runs(activity.startTime, activity.endTime));
        if (festival != null) HolidayCelebrationsMode.Instance.endTime = festival.endTime;
    }
}
