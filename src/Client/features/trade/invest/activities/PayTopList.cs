namespace com.game.module.Invest;

/// <summary>Who has topped up or spent the most, and what each place will get.</summary>
[InTemplate(InvestPlanMainView.Url, "payTopList")]
public sealed partial class PayTopList : BaseView<PayTopList>
{
    private const int Slots = 3;

    [Child] private Label info, time, count, ranking;
    [Child] private Button btn_go;
    [Child("items/grid")] private RowList grid;

    private int index;

    /// <param name="index">The rank's place in the mode's list.</param>
    public void OpenView(int index)
    {
        this.index = index;
        OpenView();
    }

    public void UpdateView()
    {
        if (InvestPlanMode.Instance.ListPayRank?.ElementAtOrDefault(index) is not { } rank) return;
        var isForPaying = rank.type != (byte)InvestPlanMode.TopPayType.Cost;
        btn_go.label!.Text = Word(isForPaying ? "PayTopList_700" : "PayTopList_800");
        btn_go.onClick = _ => Offers.LeadOn(isForPaying);
        info.Text = rank.desc;
        count.Text = $"{rank.myDiam}";
        time.Text = rank is { startTime: 0, endTime: 0 } ? Word("PayTopList_600")
            : Word("PayTopList_100", TimeUtil.GetTimemmddHhmm(rank.startTime), TimeUtil.GetTimemmddHhmm(rank.endTime));
        ranking.Text = rank.list.FindLast(static payer => payer.id == MeVo.instance.Id) is { rank: >= 1 } own ? $"{own.rank}" : $"{rank.list.Count}+";
        grid.Show(rank.list, initItem);
    }

    protected override void AskServer() => InvestPlanControl.Instance.GetPayTopListInfo();

    protected override void Fill() => UpdateView();

    protected override void HandleAfterOpenView() => grid.ScrollToStartIfNew();

    private static void initItem(ListRow row, PPayRankRole payer)
    {
        var isTaken = payer.name != "";
        row.Text("ranking", Word("PayTopList_200", payer.rank));
        row.Text("name", isTaken ? Verbatim(payer.name) : Word("PayTopList_300"));
        row.Text("server", isTaken ? RoleMode.Instance.GetServerName(payer.serverId) : "");
        row.Text("count", payer.payDiam);
        row.Show("count", isTaken);
        row.Text("full", Word("PayTopList_500", payer.addMin));
        row.Get<RewardStrip>("rewards").Show(payer.reward.Take(Slots));
        row.Get<RewardStrip>("extra").Show(payer.addReward.Take(1));
    }
}
