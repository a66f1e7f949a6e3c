namespace com.game.module.Ranks;

/// <summary>One row of a contest: a place and its reward, or the player's own goal with its state.</summary>
public sealed record ContestPrize(string Title, Color Ink, List<PKeyValue> Goods, byte? GoalState = null);

/// <summary>What the panels of all contests have: the time that is left, the rewards of the places, and the goal to claim.</summary>
public abstract partial class ContestPanel<T> : BaseView<T> where T : ContestPanel<T>, new()
{
    protected const int MostRewards = 4;

    [Child] private Label lab_time;
    [Child("scrollview/grid")] private RowList m_ItemList;

    public uint m_RainID { get; private set; }

    protected static RankMode Mode => RankMode.Instance;

    /// <summary>The keys of the countdown, and of what stands in its place before the contest begins.</summary>
    protected abstract (string Running, string NotBegun) TimeKeys { get; }

    public void OpenView(uint id)
    {
        m_RainID = id;
        OpenView();
    }

    protected override void HandleAfterOpenView() => WhileOpen.Every(1, UpdateTime);

    /// <summary>Fills in what is the panel's own, and answers the rows.</summary>
    protected abstract IEnumerable<ContestPrize> Show(PRankActivity contest);

    /// <summary>A contest that the server no longer lists stays as it was.</summary>
    protected override void Fill()
    {
        if (Mode.ContestOf(m_RainID) is not { } contest) return;
        UpdateTime();
        m_ItemList.Show(Show(contest), (row, prize) =>
        {
            var (title, button) = (row.Get<Label>("lab_title"), row.Get<Button>("btn_reward"));
            title.Text = prize.Title;
            title.Color = prize.Ink;
            row.Get<RewardStrip>("grid").Show(prize.Goods.Take(MostRewards));
            row.Show("value", prize.GoalState == null);
            button.SetActive(prize.GoalState != null);
            if (prize.GoalState is not { } state) return;
            button.isEnabled = state == RankMode.GoalMet;
            button.onClick = _ => RankControl.Instance.Send20_4(m_RainID);
            row.Text("btn_reward/label", Word(state switch
            {
                RankMode.GoalOpen => "TopListActivitiesInfoView_100",
                RankMode.GoalMet => "TopListActivitiesInfoView_200",
                _ => "TopListActivitiesInfoView_300",
            }));
        });
        m_ItemList.ScrollToStartIfNew();
    }

    private void UpdateTime()
    {
        if (Mode.ContestOf(m_RainID) is not { } contest) return;
        lab_time.Text = contest.state == RankMode.NotBegun ? Word(TimeKeys.NotBegun) : Word(TimeKeys.Running, TimeUtil.GetCountdown(Mode.SecondsLeft(contest)));
    }
}
