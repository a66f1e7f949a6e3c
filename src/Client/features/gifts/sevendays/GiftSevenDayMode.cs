namespace com.game.module.SevenDays;

/// <summary>The event of the first week: tasks for each day, a reward for each day's tasks, and one for all of them.</summary>
public sealed partial class GiftSevenDayMode : BaseMode<GiftSevenDayMode>
{
    public const byte UPDATE_IINFO = 1, UPDATE_DAILY_REWARD = 2;

    /// <summary>The day of the reward for all days, on which the event is over.</summary>
    public const int AllDays = 8;

    public GiftSevenDayAchieveMsg_29_63? Info { get; set; }

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GIFT_SEVENDAY, false) && Info is { openDays: < AllDays };

    public override bool ShowTips => Info != null && (Enumerable.Range(1, AllDays).Any(HasReward) || Info.dailyReward.Exists(CanClaim));

    /// <summary>The contest of a day; 0 if it has none.</summary>
    public static uint ContestOf(int day) => RankMode.Instance.specialArr.ElementAtOrDefault(day - 1);

    public bool HasBegun(int day) => day <= Info?.openDays;

    public PAchieve? Find(int day, uint category) => Info?.list.Find(record => record.type == day && record.subtype == category);

    public bool CanClaim(PSevenDayDailyReward reward) => reward.state == ActivityConstant.Claimable && HasBegun(reward.day);

    /// <summary>A task of this day is done, or the goal of its contest is met.</summary>
    public bool HasReward(int day) =>
        HasBegun(day) && (Info!.list.Exists(record => record.type == day && record.doList.Count > 0) || HasReward(day, ContestOf(day)));

    /// <param name="key">A category of tasks, or a contest.</param>
    public bool HasReward(int day, uint key) => key > RankMode.Contests
        ? RankMode.Instance.m_AcitivitysDicSpecial.GetValueOrDefault(key) is { goalState: RankMode.GoalMet }
        : HasBegun(day) && Find(day, key) is { doList.Count: > 0 };

    public void OnInfo(GiftSevenDayAchieveMsg_29_63 msg)
    {
        Info = msg;
        ExperienceMode.Instance.Watch(UIGuideConst.UI_GIFT_SEVENDAY, () => IsOpen);
        DataUpdateWithParam(UPDATE_IINFO, Info);
        DataUpdateWithParam(UPDATE_DAILY_REWARD, Info);
    }

    public void UpdateInfo(GiftSevenDayUpdateMsg_29_65 msg)
    {
        if (Info == null) return;
        if (Find(msg.type, msg.subtype) is not { } record) Info.list.Add(record = new() { type = msg.type, subtype = msg.subtype });
        record.n = msg.n;
        record.doList = msg.doList;
        DataUpdateWithParam(UPDATE_IINFO, Info);
    }

    public void UpdateReward(ushort id)
    {
        if (Info?.list.Find(other => other.doList.Contains(id)) is not { } record) return;
        record.doList.Remove(id);
        record.doneList.Add(id);
        DataUpdateWithParam(UPDATE_IINFO, Info);
    }

    public void UpdateDailyReward(GiftSevenDayDailyRewardUpdateMsg_29_67 msg) => SetDaily(msg.day, msg.rewardState, msg.n);

    public void OnGetDailyReward(byte days) => SetDaily(days, ActivityConstant.Claimed);

    private void SetDaily(byte day, byte state, uint? progress = null)
    {
        if (Info?.dailyReward.Find(other => other.day == day) is not { } reward) return;
        reward.state = state;
        reward.n = progress ?? reward.n;
        DataUpdateWithParam(UPDATE_DAILY_REWARD, Info);
    }
}
