using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.DailyGoals;

/// <summary>The row of one daily goal. Its name puts it in its place: claimable ones first, then by id.</summary>
public sealed class DailyGoalObj
{
    private const int
        LastTimed = 3,
        ClaimableFirst = 1000,
        OthersAfter = 2000,
        NoReward = 3,
        Tiered = 20,
        DaysLeftGap = 30;

    public readonly SceneObject item;
    public readonly SysDailyGoalVo dailyGoal;

    private readonly ListRow row;

    public DailyGoalObj(SceneObject item, SysDailyGoalVo dailyGoal)
    {
        this.item = item;
        this.dailyGoal = dailyGoal;
        row = item.GetOrAdd<ListRow>();
        row.Text("name", dailyGoal.name);
        row.Text("info", dailyGoal.desc.Replace("|", ", ")); // the two cards' panel breaks its lines there
        SetRewardLab(dailyGoal);
        row.OnClick("join", Take);
        row.OnClick("btn_go", Go);
        row.Show("btn_go", dailyGoal.direction > 0);
        if (dailyGoal.icon is not [var icon, var colour, ..]) return;
        row.Icon("icon", $"{icon}");
        row.Icon("frame", UIUtils.getItemFrameNameByColor(colour));
        row.Icon("effect", UIUtils.getItemFrameNameByColor(colour) + "1");
    }

    /// <summary>What a goal gives a player of this VIP level; two zeros for nothing.</summary>
    public static void getReward(int id, out uint itemId, out uint itemNum) =>
        (itemId, itemNum) = RewardOf(BaseDataMgr.instance.Find<SysDailyGoalVo>((uint)id)?.item_reward ?? "", MeVo.instance.vip);

    /// <summary>A short text is an item and a count. A long one has such a pair for each tier, after the highest VIP level that gets it.</summary>
    public static (uint Id, uint Count) RewardOf(string text, int vip)
    {
        if (text.Length < NoReward) return default;
        var numbers = StringUtils.GetArrayStringToInt(text);
        var pair = text.Length < Tiered ? numbers : numbers.Chunk(3).FirstOrDefault(tier => tier[0] >= vip)?[1..];
        return pair is [var id, var count, ..] ? ((uint)id, (uint)count) : default;
    }

    public void SetRewardLab(SysDailyGoalVo goal)
    {
        if (RewardOf(goal.item_reward, MeVo.instance.vip) is (not 0 and var id, var count))
            row.Text("reward", $"{Word(goal.item_reward.Length < Tiered ? "DailyGoalObj_100" : "DailyGoalObj_200")}{GoodsNames.Plain(id)} X {count}");
    }

    public void SetItem(SysDailyGoalVo goal)
    {
        if (RewardOf(goal.item_reward, MeVo.instance.vip) is (not 0 and var id, var count)) row.Get<ItemContainer>("item").Show(id, count);
    }

    public void SetReRewardView(SysDailyGoalVo goal)
    {
        row.Text("name", goal.name);
        SetItem(goal);
    }

    public void SetActive(bool flag) => item.SetActive(flag);

    /// <summary>A timed goal is there only within its hours.</summary>
    public void Update(PDailyGoal goal)
    {
        var isTimed = goal.id <= LastTimed;
        var (isDue, leadsOn) = (goal.state == Claimable, dailyGoal.direction > 0);
        SetActive(isDue || goal.state == DailyGoalMode.NotReached && !isTimed);
        item.Name = $"{goal.id + (isDue ? ClaimableFirst : OthersAfter)}";
        row.Icon("bg", isDue ? "diban07" : "diban06");
        row.Show("join", isDue);
        row.Show("btn_go", !isDue && leadsOn);
        row.Show("num", !isDue && (leadsOn || dailyGoal.need_times > 0));
        row.Show("no", !isDue && !leadsOn);
        row.Text("no", Word(isTimed ? "DailyGoalObj_600" : "DailyGoalObj_700"));
        row.Text("num", dailyGoal.need_times > 0 ? $"{goal.value}/{dailyGoal.need_times}"
            : Word(isTimed ? "DailyGoalObj_400" : goal.id == DailyGoalMode.MonthCard ? "DailyGoalObj_300" : "DailyGoalObj_500"));
        ShowDaysLeft(isDue && goal.id == DailyGoalMode.MonthCard);
    }

    private void ShowDaysLeft(bool isShown)
    {
        var (name, days) = (row.Get<Label>("name"), row.Get<Label>("lastDay"));
        days.Object.SetActive(isShown);
        if (!isShown) return;
        days.Text = Word("DailyGoalObj_800") + MallMode.Instance.mouthCardLeftDay + Word("DailyGoalObj_900");
        days.Transform.LocalPosition = name.Transform.LocalPosition with { X = name.Transform.LocalPosition.X + name.PrintedSize.X + DaysLeftGap };
    }

    private void Take() => DailyGoalMode.Instance.GetReward((byte)dailyGoal.id);

    private void Go()
    {
        DailyGoalView.Instance.CloseView();
        if (dailyGoal.direction == UIGuideConst.UI_GUIDE_NPCSHOP) MallControl.Instance.AutoRunOpenNpcShop();
        else UIGuideConst.openByUIGuideID(dailyGoal.direction);
    }
}

/// <summary>The row of a task for growing up. The server names only its id; the hundreds of that tell what it asks for.</summary>
public sealed class GrowGoalObj : ClaimRow
{
    public void Update(PGrowTask task)
    {
        Text("title", Word($"GrowGoalObj.{task.id / DailyGoalMode.StepsPerKind}", task.sum));
        Progress(task.n, task.sum);
        Show(StateOf(task.state == Claimable, false), () => DailyGoalMode.Instance.GetGrowReward(task.id));
    }
}
