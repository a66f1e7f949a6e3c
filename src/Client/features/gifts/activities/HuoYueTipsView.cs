namespace com.game.module.Activities;

/// <summary>What a chest of liveness or a daily gift pack holds.</summary>
public sealed partial class HuoYueTipsView : TipView<HuoYueTipsView>
{
    [Child] private UIWidgetContainer mask;
    [Child] private Button btn_close;
    [Child] private Sprite bg;
    [Child] private Label huoyue;
    [Child("get/items")] private RewardStrip grid;

    private string heading = "";
    private List<PGoodsSimple> rewards = [];

    public override string url => "UI/Tips/HuoYueTips/HuoYueTipsView.assetbundle";
    public override bool isDestroy => true;
    protected override Sprite Frame => bg;

    public void OpenView(PDailyGiftItem vo) => Open(vo.val + Word("HuoYueTipsView_200"), vo.reward);

    public void OpenView(SysLivenessVo vo) => Open(vo.unikey + Word("HuoYueTipsView_100"), [.. Rewards.Of(vo.reward)]);

    protected override void Init() => CloseOn(mask, btn_close);

    protected override void HandleAfterOpenView()
    {
        huoyue.Text = heading;
        grid.Show(rewards);
    }

    private void Open(string heading, List<PGoodsSimple> rewards)
    {
        this.heading = heading;
        this.rewards = rewards;
        var pointer = ViewTree.uiCamera.ScreenToWorld(new(App.Input.Pointer, 0));
        OpenAt(PopupRule.A_AutoRule, pointer.X, pointer.Y);
    }
}
