using com.game.module.LevelUp;
using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.DailyGoals;

/// <summary>The hours of a timed goal, as hour * 100 + minute; both ends count.</summary>
public readonly record struct DGTime(int startTime, int endTime)
{
    public static DGTime? Of(SysDailyGoalVo row) => row.start_time.Length > 2 ? new(Read(row.start_time), Read(row.end_time)) : null;

    public bool Holds(int time) => startTime <= time && time <= endTime;

    private static int Read(string pair) => StringUtils.GetArrayStringToInt(pair) is [var hour, var minute, ..] ? hour * 100 + minute : -1;
}

/// <summary>Small goals for each day, tasks for growing up, and experience that was missed.</summary>
public sealed partial class DailyGoalMode : BaseMode<DailyGoalMode>
{
    public const uint StepsPerKind = 100;
    public const byte
        UPDATE_INFO = 1,
        UPDATE_DG = 2,
        UPDATE_GROW_INFO = 3,
        UPDATE_GROW_REWARD = 4,
        UPDATE_GETEXP = 5,
        UPDATE_MOUTHCARD = 114;

    /// <summary>The daily rewards of the two cards, which have a panel and a dot of their own.</summary>
    public const byte MonthCard = 17, UnlimitedCard = 18;

    /// <summary>The ways to pay for missed experience.</summary>
    public const byte ForGold = 1, ForDiamonds = 2;

    public const byte NotReached = 0;
    private const double DotSeconds = 3;

    public List<PDailyGoal>? dailyGoalList;
    public List<PGrowTask>? growTaskList;

    /// <summary>What was claimed last.</summary>
    public byte RewardId;
    public uint GrowRewardId;

    public uint GetExp_Exp, GetExp_Coin, GetExp_Diam;
    public bool ShowTipsDaily, showExpTips;

    private double updateTime;

    public Dictionary<int, DGTime> DGTimes => field ??=
        BaseDataMgr.instance.GetDailyGoalVoList()
            .Where(static row => DGTime.Of(row) != null).ToDictionary(static row => row.id, static row => DGTime.Of(row)!.Value);

    public bool ShowTipsGrow => growTaskList?.Exists(static task => task.state == Claimable) == true;

    public override bool ShowTips
    {
        get
        {
            if (Clock.Time > updateTime)
            {
                UpdateTips();
                updateTime = Clock.Time + DotSeconds;
            }
            return ShowTipsDaily || ShowTipsGrow || showExpTips;
        }
    }

    public PDailyGoal? GetPDailyGoal(int id) => dailyGoalList?.Find(goal => goal.id == id);

    public int GetSeverTime(long t) => TimeUtil.GetTime(t) is var time ? time.Hour * 100 + time.Minute : 0;

    [At(FirstEntry.DailyGoals)]
    public void GetInfoFromSever()
    {
        dailyGoalList = null;
        Send(Module_44.write_44_1());
    }

    [At(FirstEntry.GrowthGoals)]
    public void GetGrowInfoFromSever()
    {
        if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_DAILY_WELFARE, false)) return;
        growTaskList = null;
        Send(Module_48.write_48_1());
    }

    public void GetReward(byte id) => SendOnce(Module_44.write_44_3(id));

    public void GetGrowReward(uint id) => SendOnce(Module_48.write_48_3(id));

    public void GetExp(byte type) => SendAndWait(Module_44.write_44_5(type));

    public void UpdateInfo(List<PDailyGoal> list)
    {
        dailyGoalList ??= [];
        foreach (var news in list)
        {
            if (GetPDailyGoal(news.id) is { } goal)
            {
                goal.state = news.state;
                goal.value = news.value;
            }
            else dailyGoalList.Add(news);
        }
        UpdateTips();
        DataUpdate(UPDATE_INFO);
        InvestPlanMode.Instance.CheckMouthCardTips();
    }

    public void UpdateGrowInfo(List<PGrowTask> list)
    {
        growTaskList ??= [];
        foreach (var news in list)
        {
            if (growTaskList.Find(other => other.id == news.id) is { } task)
            {
                task.state = news.state;
                task.n = news.n;
                task.sum = news.sum;
            }
            else growTaskList.Add(news);
        }
        DataUpdate(UPDATE_GROW_INFO);
    }

    public void UpdateReward(byte id)
    {
        RewardId = id;
        if (GetPDailyGoal(id) is { } goal)
        {
            goal.state = Claimed;
            UpdateTips();
            DataUpdate(UPDATE_DG);
        }
        InvestPlanMode.Instance.CheckMouthCardTips();
    }

    public void UpdateGrowReward(uint id)
    {
        GrowRewardId = id;
        growTaskList?.RemoveAll(task => task.id == id);
        DataUpdate(UPDATE_GROW_REWARD);
    }

    public void OnGetExp(byte type, uint cost, uint exp)
    {
        if (LevelUpEffect.Existing is not { IsOpened: true }) CommonNewItemsAlertView.Instance.Show([Rewards.One(GoodsConst.EXP_GOODS_ID, exp)]);
        GetExp_Exp = 0;
        DataUpdate(UPDATE_GETEXP);
    }

    public void OnMouthCard() => DataUpdate(UPDATE_MOUTHCARD);

    /// <summary>Also opens and shuts the timed goals, of which the server says nothing.</summary>
    public void UpdateTips()
    {
        if (dailyGoalList == null) return;
        var (now, hasTurned) = (GetSeverTime(ServerTime.Instance.Timestamp), false);
        foreach (var goal in dailyGoalList.Where(goal => goal.state <= Claimable && DGTimes.ContainsKey(goal.id)))
        {
            var state = DGTimes[goal.id].Holds(now) ? Claimable : NotReached;
            hasTurned |= goal.state != state;
            goal.state = state;
        }
        ShowTipsDaily = dailyGoalList.Exists(static goal => goal.id is not (MonthCard or UnlimitedCard) && goal.state == Claimable);
        if (hasTurned) DataUpdate(UPDATE_INFO);
    }
}
