namespace com.game.module.Invest;

/// <summary>A tab for each pay rank, pay activity and super gift, and beside them the panel of the chosen one.</summary>
public sealed partial class InvestPlanMainView : WindowView<InvestPlanMainView>
{
    public enum OpenType { Investplan, Activities, Haoli, MouthCard, ZSWJX }

    public const string Url = "UI/InvestPlan/InvestPlanView.assetbundle";

    /// <summary>The daily goal of the unlimited card, and the activity that a store's reviewers do not see.</summary>
    public const string DAILY_GOAL_ZSWJX_ID = "18", DAILY_GOAL_MRXF_ID = "200";

    [Child("function/grid")] private RowList grid;
    [Child] private SceneObject payTopList, investplan, activities, haoli;

    private readonly List<OfferTab> tabs = [];
    private IPanel? oldOpenView;

    private sealed record OfferTab(string Title, Func<IPanel> Open, Func<bool>? Dot = null);

    public OpenType openType { get; private set; }

    public override string url => Url;
    public override bool IsShowMoney => true;

    private static InvestPlanMode Mode => InvestPlanMode.Instance;

    public void OpenView(OpenType openType)
    {
        this.openType = openType;
        OpenView();
    }

    /// <summary>Adds the plans that still have something to give, those for money first. For scripts: the plans have a window of their own.</summary>
    public void InitPlanToggle()
    {
        var first = tabs.Count;
        foreach (var plan in InvestPlanMode.Plans.OrderByDescending(InvestPlanMode.IsForMoney))
            if (!(plan.group == InvestPlanMode.ByDays ? Mode.HastPlanRewardIsOverdue(plan.unikey) : Mode.HastPlanRewardGetAll(plan.unikey)))
                tabs.Add(new(plan.title, Page<InvestPlanView>(view => view.OpenView((ushort)plan.id))));
        ShowTabs();
        if (oldOpenView == null) Select(first);
    }

    protected override void Init()
    {
        PayTopList.Instance.HostIn(payTopList);
        InvestPlanView.Instance.HostIn(investplan);
        ActivitiesView.Instance.HostIn(activities);
        HaoliView.Instance.HostIn(haoli);
    }

    protected override void HandleAfterOpenView()
    {
        tabs.Clear();
        foreach (var (index, rank) in (Mode.ListPayRank ?? []).Index())
            if (!InvestPlanMode.IsFestive(rank)) tabs.Add(new(rank.name, Page<PayTopList>(view => view.OpenView(index))));
        var ranks = tabs.Count;
        foreach (var activity in Mode.ActivitiesData ?? [])
            if (!InvestPlanMode.IsFestive(activity) && !(Offers.IsInReview && $"{activity.id}" == DAILY_GOAL_MRXF_ID))
                tabs.Add(new(activity.tag, Page<ActivitiesView>(view => view.OpenView(activity.id)), () => Mode.CheckActivityTips(activity.id)));
        foreach (var gift in Mode.HaoliInfo ?? []) tabs.Add(new(gift.tag, Page<HaoliView>(view => view.OpenView(gift.id)), () => Mode.CheckHaoliTips(gift.id)));
        ShowTabs();
        Select(tabs.Count > ranks ? ranks : 0);
    }

    protected override void Fill() => ShowTabs();

    protected override void HandleBeforeCloseView()
    {
        oldOpenView?.CloseView();
        MouthCardView.Existing?.CloseView();
    }

    private static Func<IPanel> Page<V>(Action<V> open) where V : BaseView<V>, new() => () =>
    {
        open(BaseView<V>.Instance);
        return BaseView<V>.Instance;
    };

    private void ShowTabs() => grid.Show(tabs, (row, tab) =>
    {
        row.Text("name", tab.Title);
        row.Show("hhhd", tab.Dot?.Invoke() == true);
        row.OnClick(() => Select(row.Index));
    });

    private void Select(int index)
    {
        if (index >= tabs.Count) return;
        oldOpenView?.CloseView();
        grid.Selected = index;
        oldOpenView = tabs[index].Open();
    }
}
