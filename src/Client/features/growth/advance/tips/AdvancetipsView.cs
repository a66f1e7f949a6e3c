namespace com.game.module.Advance;

/// <summary>A track has reached a stage. A tap takes the reward; whoever does nothing is given it after a while.</summary>
public sealed partial class AdvancetipsView : BaseView<AdvancetipsView>
{
    private const float Patience = 15;

    [Child] private UIWidgetContainer mask;
    [Child] private Button use;
    [Child] private Label fightvalue;
    [Child("touxiang")] private ModelStage stage;
    [Child("touxiang/name")] private Label name;
    [Child] private SceneObject jiangli;
    [Child("jiangli/slots")] private RewardStrip rewards;

    /// <summary>None once its reward has been claimed.</summary>
    private AdvancetipsMode? advancetipsMode;
    private Timer? patience;

    public enum Tipstype { Wing, Mount, Trump, Guard, ShenBing, Dancer, Spellbook }

    public override string url => "UI/Tips/WingTips/AdvancetipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    public void OpenView(AdvancetipsMode advancetipsMode)
    {
        Claim();
        this.advancetipsMode = advancetipsMode;
        var owner = MeVo.instance.Id;
        Timers.Replace(ref patience, Patience, Patience, 0, () => // it outlasts the panel, which may be closed with all others
        {
            if (MeVo.instance.Id == owner) OnUseClick(null);
        });
        ChoiceequipView.Existing?.Update();
        OpenView();
    }

    public void OnUseClick(SceneObject? obj)
    {
        Claim();
        if (IsOpened) CloseView();
    }

    protected override void Init() => mask.onClick = use.onClick = OnUseClick;

    protected override void Fill()
    {
        if (advancetipsMode is { } reached) fightvalue.Text = $"{reached.GetZhanli()}";
    }

    protected override void HandleAfterOpenView()
    {
        if (advancetipsMode is not { } reached) return;
        name.Text = reached.AdvanceName();
        jiangli.SetActive(reached.Rewards().Length > 0);
        rewards.Show(reached.Rewards());
        reached.LoadMode(stage);
    }

    /// <summary>While the link is lost the reward waits, and the patience runs on.</summary>
    private void Claim()
    {
        if (!AppNet.main.connected) return;
        patience?.Cancel();
        advancetipsMode?.GetReward();
        advancetipsMode = null;
    }
}
