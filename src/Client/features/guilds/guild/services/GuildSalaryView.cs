namespace com.game.module.Guild;

/// <summary>The salary, and what a busier guild would be given.</summary>
[Guide(UIGuideConst.UI_GUILD_SALARY)]
public sealed partial class GuildSalaryView : GuildWindow<GuildSalaryView>
{
    private const int MostGoods = 5;

    [Child("salary/help")] private Button help;
    [Child("salary/value")] private Label labSalary;
    [Child("activity/value")] private Label labActivity;
    [Child("ScrolView/grid")] private RowList steps;

    public override string url => "UI/Guild/GuildSalary.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override int panelID => UIGuideConst.UI_GUILD_SALARY;

    protected override void Init() => TextTipsView.ExplainAt(help, Word("GuildSalaryView_Help"));

    protected override void HandleAfterOpenView()
    {
        steps.Show(Enumerable.Reverse(BaseDataMgr.instance.GetDataListByType<SysGuildActivityRewardVo>()), static (row, step) =>
        {
            row.Text("active", Word("GuildSalaryView_100", step.id));
            row.Get<RewardStrip>("goods").Show(step.goods.Take(MostGoods));
            row.Stripe();
        });
    }

    protected override void AskServer() => Mode.GetGuildGiftInfo();

    protected override void Fill()
    {
        if (Mode.Own is { } own) labActivity.Text = $"{own.other.activeValue}";
        if (Mode.GiftInfo is { } gifts) labSalary.Text = $"{gifts.salary}";
    }
}
