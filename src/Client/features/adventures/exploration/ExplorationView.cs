namespace com.game.module.Exploration;

/// <summary>The three journeys on offer.</summary>
public sealed partial class ExplorationView : WindowView<ExplorationView>
{
    private const int Offers = 3;

    [Child("MianView/btn_close")] private Button btn_close;
    [Child("MianView/btn_refresh")] private Button btn_refresh;
    [Child("MianView/bg/rule")] private Button rule;
    [Child("MianView/jinbi/num")] private Label txtPrice;
    [Child("MianView/count")] private Label txtCount;
    [Child("MianView/rest")] private Label txtRest;

    private ExplorationItemView[] copyList = [];

    public override string url => "UI/Exploration/ExplorationView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_EXPLORATION;

    private static ExplorationMode Mode => ExplorationMode.Instance;

    protected override void Init()
    {
        copyList = [.. Enumerable.Range(1, Offers).Select(number => new ExplorationItemView(FindChild($"MianView/copy_{number}")!))];
        btn_close.onClick = _ => CloseView();
        btn_refresh.onClick = _ => WhileOpen.Renew(btn_refresh, Mode.ApplyExplorationRefresh);
        rule.onClick = _ => RulesView.instance.ShowWindow(panelID);
    }

    protected override void HandleAfterOpenView() => WhileOpen.Listen(Mode, showSweepReward, ExplorationMode.UPDATE_SWEEP);

    public static void showSweepReward() => Brooms.ShowGains(Mode.SweepMsg);

    protected override void Fill()
    {
        var data = Mode.data ?? new();
        for (var i = 0; i < Offers; i++) copyList[i].updateView(data.id.ElementAtOrDefault(i));
        txtPrice.Text = $"{data.price}";
        txtCount.Text = Word("Exploration.Left", Math.Max(ExplorationMode.enterCountMax - data.enterCounter, 0), ExplorationMode.enterCountMax);
        WhileOpen.CountDown(txtRest, Deadline.At(Mode.endTimestamp), static left => left < 1 ? "" : Word("Exploration.Rest", TimeUtil.GetTimeMmss(left)));
    }
}
