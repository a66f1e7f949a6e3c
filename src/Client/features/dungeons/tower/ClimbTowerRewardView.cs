namespace com.game.module.ClimbTower;

/// <summary>A page of the tower's window: what the last stage gave, and what can be claimed.</summary>
[InTemplate(ClimbTowerView.Template, "Reward")]
public sealed partial class ClimbTowerRewardView : BaseView<ClimbTowerRewardView>
{
    [Child("btn_close")] private Button btnClose;
    [Child("btn_ok")] private Button btnOk;
    [Child("stage/value")] private Label labStage;
    [Child("can_sh/value")] private Label labCan_sh;
    [Child("can_sp/value")] private Label labCan_sp;
    [Child("cur_sh/value")] private Label labCur_sh;
    [Child("cur_sp/value")] private Label labCur_sp;

    public override ViewLayer layerType => ViewLayer.TopLayer;

    private static ClimbTowerMode Mode => ClimbTowerMode.Instance;

    public void RewardOk(SceneObject? go)
    {
        Mode.ReceiveTowerReward();
        CloseView();
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        btnOk.onClick = RewardOk;
    }

    protected override void Fill()
    {
        labStage.Text = Math.Max(0, Mode.CurStage - 1) + Word("ClimbTowerRewardView_100");
        labCan_sh.Text = $"{Mode.SpiritPoint}";
        labCan_sp.Text = $"{Mode.SpiritSoul}";
        labCur_sh.Text = $"{Mode.SpiritPointCanUse}";
        labCur_sp.Text = $"{Mode.SpiritSoulCanUse}";
        btnOk.isEnabled = Mode.SpiritPointCanUse != 0 || Mode.SpiritSoulCanUse != 0;
    }
}
