namespace com.game.module.SevenDays;

// Below the tabs: the tasks or the contest, and the strip of daily rewards.
public sealed partial class GiftSevenDayView
{
    private const uint PrizeRowsPerContest = 100;

    [Child("tasks")] private SceneObject dayList;
    [Child("tasks/list/grid")] private RowList itemsGrid;
    [Child("activities")] private SceneObject activity;
    [Child("model")] private ModelStage prize;
    [Child("reachs/{0}", GiftSevenDayMode.AllDays, From = 1)] private DailyRewardItem[] dailyRewards;

    public void OnTypeChange(uint type)
    {
        var isContest = type > RankMode.Contests;
        curType = type;
        types.Selected = Categories.IndexOf(type);
        dayList.SetActive(!isContest);
        prize.Object.SetActive(isContest);
        if (isContest)
        {
            TopListActivitiesInfoView.Instance.OpenView(type);
            SetSelectedRoleInfo(type);
            return;
        }
        TopListActivitiesInfoView.Instance.CloseView();
        UpdateSevenDayShow();
        itemsGrid.ScrollToStartIfNew();
    }

    /// <summary>Claimed tasks come last.</summary>
    public void UpdateSevenDayShow()
    {
        if (curType is 0 or > RankMode.Contests) return;
        var record = Mode.Find(curDay, curType) ?? new();
        var tasks = sDayVos.Where(row => row.type == curDay && row.subtype == curType);
        itemsGrid.Show(tasks.OrderBy(row => record.doneList.Contains(row.id)).ThenBy(static row => row.condition),
            (GiftSevenDayItem row, SysSevenDayVo task) => row.SetData(task, record, !Mode.HasBegun(curDay)));
    }

    public void DailyRewards()
    {
        foreach (var (i, slot) in dailyRewards.Index())
        {
            var day = (byte)(i + 1);
            if (BaseDataMgr.instance.GetDataById<SysSevenDayRewardVo>(day) is { } row)
                slot.SetData(row, Mode.Info?.dailyReward.Find(reward => reward.day == day) ?? new() { day = day });
        }
    }

    public void SetSelectedRoleInfo(uint type)
    {
        if (BaseDataMgr.instance.Find<SysListActivityVo>(type * PrizeRowsPerContest) is not { } row) prize.Clear();
        else prize.Exhibit(Prizes.KindOf(row.mode_type), Prizes.OfJob(row.model), Showpieces.Pose(row.model_ratio, row.show_angle, row.model_hight));
    }
}
