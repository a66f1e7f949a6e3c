namespace com.game.module.SevenDays;

/// <summary>Tells, beside its slot, what a daily reward of the first week holds.</summary>
public sealed partial class GiftSevenDayTipsView : BaseView<GiftSevenDayTipsView>
{
    private const float LeftOfSlot = 0.5f;

    [Child] private UIWidgetContainer mask;
    [Child] private Button btn_close;
    [Child] private Label huoyue;
    [Child("get/items")] private RewardStrip items;

    private SysSevenDayRewardVo? vo;
    private string title = "";

    public override string url => "UI/GiftSevenDay/GiftSevenDayTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override bool IsAdaptive => true;

    public void OpenView(SysSevenDayRewardVo vo, SceneObject? container, string title)
    {
        if (container?.Transform.Position is { } at) SetClickWorldPos(at.X - LeftOfSlot, at.Y);
        this.vo = vo;
        this.title = title;
        OpenView();
    }

    public void OnCloseClick(SceneObject? go) => CloseView();

    protected override float GetPanelWidth() => 360;

    protected override float GetPanelHeight() => 170;

    protected override void Init() => mask.onClick = btn_close.onClick = OnCloseClick;

    protected override void HandleAfterOpenView()
    {
        huoyue.Text = title;
        items.Show(Prizes.Goods(vo?.reward ?? []));
    }
}
