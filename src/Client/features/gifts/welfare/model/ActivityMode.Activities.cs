using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

// Login activities: rewards day by day, or on a timer, for as long as the server runs them. One of them may be the festival's.
public sealed partial class ActivityMode
{
    /// <summary>Never emptied. Here a timed one's <c>restTime</c> is a moment on the real clock: a pause holds no gift up.</summary>
    public Dictionary<uint, PLoginActivity>? loginActivityList;

    /// <summary>The day claimed last.</summary>
    public PLoginActivityState? loginLimitTimeReward;

    /// <summary>When the festival's activity ends; 0 without one.</summary>
    public uint timestamp;
    public bool showHHHdHolidayCelebrations, LoginReturnTips;

    public static uint? HolidayActivityId => BaseDataMgr.instance.Find<SysHoliday>(1)?.type_id;

    public bool isOpenHolidayCelebrations => timestamp != 0;

    public bool ShowHHHdHolidayCelebrations => showHHHdHolidayCelebrations && Now < timestamp;

    private static long Now => ServerTime.Instance.Timestamp;

    public bool CheckLoginActInTimeSpan(uint id) =>
        loginActivityList?.GetValueOrDefault(id) is { } activity && activity.startTime < Now && Now < activity.endTime;

    public bool CheckActTips(uint id) => loginActivityList?.GetValueOrDefault(id) is { } activity && HasReward(activity);

    /// <summary>Counts those that have ended too.</summary>
    public bool CheckLoginTips() => LoginReturnTips = loginActivityList?.Values.Any(HasReward) == true;

    public void UpdateActivity()
    {
        timestamp = 0;
        showHHHdHolidayCelebrations = false;
        if (HolidayActivityId is { } id && IsLoginActivity(id) && CheckLoginActInTimeSpan(id))
        {
            var activity = loginActivityList![id];
            timestamp = activity.endTime;
            showHHHdHolidayCelebrations = HasOpenDay(activity);
            HolidayCelebrationsMode.Instance.endTime = timestamp;
        }
        DataUpdate(UPDATE_LOGIN_LIMIT_TIME);
    }

    public void UpdateReward(PLoginActivity activity)
    {
        if (activity.id == HolidayActivityId) showHHHdHolidayCelebrations = Now < activity.endTime && HasOpenDay(activity);
        DataUpdate(UPDATE_LOGIN_LIMIT_TIME2);
    }

    private static bool HasReward(PLoginActivity activity) => activity.type == Timed ? new Deadline(ClockKind.Real, activity.restTime).IsOver : HasOpenDay(activity);

    private static bool HasOpenDay(PLoginActivity activity) => activity.status.Exists(static day => day.state == Claimable);
}
