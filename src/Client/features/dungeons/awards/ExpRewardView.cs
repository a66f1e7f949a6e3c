namespace com.game.module.Copy;

/// <summary>The end of the experience dungeon. It only shows what has been gained on the way, and leaves.</summary>
public sealed partial class ExpRewardView : BaseView<ExpRewardView>, IEndsWithMap
{
    private const int Seconds = 5;

    [Child("top/count")] private Label waves;
    [Child("top/none")] private SceneObject none;
    [Child("top/rank_up/body/item1")] private ItemContainer item;
    [Child("top/rank_up/body/item1/name")] private Label itemName;
    [Child("top/rank_up/btn_danbei")] private Button btnLeave;
    [Child("top/time")] private Label time;

    public override string url => "UI/CopyMain/ExpRewardView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    /// <summary>The server has taken the hero home.</summary>
    public override void OnReConnect() => CloseView();

    public override void OpenView()
    {
        if (IsOpened) return;
        ViewManager.CloseAllView(force: false);
        base.OpenView();
    }

    protected override void Init() => btnLeave.onClick = _ => Leave();

    protected override void HandleAfterOpenView()
    {
        var daily = DailyDungeonMode.Instance;
        waves.Text = Word("ExpRewardView_100", Math.Max(daily.wave, 1) - 1);
        item.SetActive(daily.expvalue != 0);
        none.SetActive(daily.expvalue == 0);
        item.Show(GoodsConst.EXP_GOODS_ID, daily.expvalue);
        itemName.Text = GoodsNames.Coloured(GoodsConst.EXP_GOODS_ID);
        WhileOpen.CountDown(time, Deadline.In(Seconds, ClockKind.Game), static left => Word("ExpRewardView_200", left), over: Leave);
    }

    private void Leave()
    {
        CloseView();
        AwardControl.LeaveWonInstance();
    }
}
