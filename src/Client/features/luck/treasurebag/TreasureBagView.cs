using static com.game.module.TreasureBag.TreasureBagMode;

namespace com.game.module.TreasureBag;

/// <summary>What is in the bag, the draws and milestones, and who has drawn what.</summary>
[Guide(UIGuideConst.UI_TREASUREBAG)]
public sealed partial class TreasureBagView : WindowView<TreasureBagView>
{
    private const int LogLines = 20;

    [Child("left/time/time")] private Label lab_remainTime;
    [Child("left/time/pay")] private Label lab_pay;
    [Child("left/labReset")] private Label lab_resetPrice;
    [Child("left/labReset/times")] private Label lab_remainResetTimes;
    [Child("left/rewardLog")] private Label lab_rewardTimes;
    [Child("left/rewardTime")] private Label lab_remainRewardTimes;
    [Child("left/btn_pay")] private Button btn_pay;
    [Child("left/btn_open")] private Button btn_open;
    [Child("left/btn_reset")] private Button btn_reset;
    [Child("left/btn_start")] private Button btn_start;
    [Child("left/chooseGrid/{0}", BagChoice.Size)] private ItemContainer[] grid_choose;
    [Child("left/scrollView/rewardGrid")] private RowList grid_myLog;
    [Child("right/logScrollView/grid")] private RowList grid_globalLog;
    [Child("right/rewardScrollView/grid")] private RowList grid_extraReward;
    [Child("left/count")] private SceneObject togCount;
    [Child("left/count/10")] private Toggle tog10;
    [Child("left/count/50")] private Toggle tog50;
    [Child("ChooseView")] private SceneObject chooseView;

    public override string url => "UI/TreasureBag/TreasureBagView.assetbundle";
    public override bool IsShowMoney => true;

    private static TreasureBagMode Mode => TreasureBagMode.Instance;
    private static TreasureBagControl Control => TreasureBagControl.Instance;

    /// <summary>How many draws the button asks for.</summary>
    private byte val => (byte)(tog50.Value ? 50 : tog10.Value ? 10 : 1);

    protected override void Init()
    {
        TreasureBagChooseView.Instance.HostIn(chooseView);
        btn_open.onClick = _ => TreasureBagChooseView.Instance.OpenView();
        btn_start.onClick = _ => Control.write_120_4(val);
        btn_reset.onClick = _ => WhileOpen.Ask(Word("TreasureBagView_1000"), Control.write_120_5);
        btn_pay.onClick = _ =>
        {
            MallMainView.Instance.OpenView(MallMainView.OpenType.Pay);
            CloseView();
        };
    }

    protected override void AskServer() => Control.write_120_1();

    protected override void Fill()
    {
        UpdateInfo();
        UpdateSelect();
        UpdateMyLog();
        UpdateGlobalLog();
        UpdateExtraReward();
    }

    protected override void HandleBeforeCloseView() => TreasureBagChooseView.Existing?.CloseView();

    private void UpdateInfo()
    {
        var info = Mode.info;
        lab_remainResetTimes.Text = Word("TreasureBagView_100", info.resetTimes);
        lab_remainTime.Text = TimeUtil.GetTimeDdHh(Deadline.At(info.expire).SecondsLeft);
        lab_resetPrice.Text = Word("TreasureBagView_200", info.resetDiam);
        lab_pay.Text = info.payDiam + Word("TreasureBagView_1100");
        lab_rewardTimes.Text = Word("TreasureBagView_300", info.drawTimes);
        lab_remainRewardTimes.Text = Word("TreasureBagView_400", info.remainDrawTimes);
    }

    private void UpdateSelect()
    {
        btn_open.SetActive(!Mode.isChoose);
        foreach (var part in (SceneObject[])[btn_reset.Object, btn_start.Object, togCount, lab_resetPrice.Object]) part.SetActive(Mode.isChoose);
        var inside = Mode.info.selected.SelectMany(static group => group.goodsList).ToList();
        foreach (var (i, slot) in grid_choose.Index())
            if (i < inside.Count) slot.Show(inside[i]);
            else slot.Clear();
    }

    private void UpdateMyLog() =>
        grid_myLog.ShowLines(Mode.info.myDrawLog.Take(LogLines).Select(static drawn => $"{Word("TreasureBagView_1300")} {Prize(drawn.id, drawn.count)}"));

    private void UpdateGlobalLog() => grid_globalLog.ShowLines(Mode.info.globalDrawLog.Take(LogLines)
        .Select(static drawn => $"{Word("TreasureBagView_500", Verbatim(drawn.name))} {Prize(drawn.goodsId, drawn.num)}"));

    private void UpdateExtraReward() => grid_extraReward.Show(Mode.info.extraReward, static (row, milestone) =>
    {
        var button = row.Get<Button>("btn");
        button.InitView();
        button.isEnabled = milestone.state == Claimable;
        row.Text("btn/label", Word(milestone.state switch { Claimed => "TreasureBagView_1600", Claimable => "TreasureBagView_1500", _ => "TreasureBagView_1400" }));
        row.OnClick("btn", () => Control.write_120_6(milestone.times));
        row.Get<ItemContainer>("item").Show(milestone.goodsId, milestone.num);
        row.Text("label", Word("TreasureBagView_600", milestone.times));
    });

    private static string Prize(uint goodsId, uint count) => $"{GoodsNames.Coloured(goodsId)} ×{count}";
}
