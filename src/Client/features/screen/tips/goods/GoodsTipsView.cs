/*
 * Shows an ordinary item's name, description and optional usage hint, with one button if the
 * caller passes a function. openViewByGoodsId stores what to show and calls OpenAt;
 * HandleAfterOpenView then fills the labels, and Arrange stacks them and ends the frame below the
 * last one.
 */
namespace com.game.module.Tips;

/// <summary>What an ordinary item is and what it is for, with one button if the opener has a use for it.</summary>
public sealed partial class GoodsTipsView : TipView<GoodsTipsView>
{
    private const int AboveOtherTips = 2000, Gap = 12;
    /// <summary>
    /// One step of 255 above nothing: too faint to see, yet not an alpha of zero.
    /// </summary>
    private const float Unseen = 1 / 255f;

    [Child] private Sprite tipsbg;
    [Child("tipsbg")] private UIWidgetContainer ground;
    [Child("icon")] private ItemContainer goodsIcon;
    [Child("name")] private Label lblGoodsName;
    [Child("desc")] private Label lblGoodsTip;
    [Child("use_tips")] private Label label_test;
    [Child("btn_close")] private Button btnClose;
    [Child("btn_fun")] private Button btnFun;

    private uint currentGoodsId;
    private VoidDelegate? function;
    private string label = "";
    private byte bind;
    private bool isShowUse_tips;

    public override string url => "UI/Tips/GoodsTips/GoodsTipsView.assetbundle";
    protected override Sprite Frame => tipsbg;

    public void openViewByGoodsId(uint goodsId, PopupRule rule, float clickX, float clickY, VoidDelegate? function = null, string label = "", bool isShowUse_tips = true)
    {
        currentGoodsId = goodsId;
        this.function = function;
        this.label = label;
        this.isShowUse_tips = isShowUse_tips;
        // Reset at each opening, so SetBind must be called after this method, not before.
        bind = 0;
        OpenAt(rule, clickX, clickY);
    }

    public void SetBind(byte bind)
    {
        this.bind = bind;
        // Before the tip has a game object only the field is set, and Show applies it later.
        if (gameObject != null) goodsIcon.SetBind(bind);
    }

    protected override void Init()
    {
        CloseOn(btnClose, ground);
        // Reads the field at the time of the click, so this one handler serves each later opening
        // with its own function.
        btnFun.onClick = go => function?.Invoke(go);
    }

    protected override void HandleAfterOpenView()
    {
        FindInChild<Panel>()!.Depth += AboveOtherTips;
        foreach (var sprite in btnClose.Object.GetAllBelow<Sprite>(includeInactive: true)) sprite.Color = Color.White.WithAlpha(Stays ? 1 : Unseen);
        if (BaseDataMgr.instance.GetDataById<SysItemVo>(currentGoodsId) is { } item) Show(item);
        btnFun.SetActive(function != null);
        btnFun.Object.Get<Label>("label")!.Text = label;
        Arrange();
    }

    private void Show(SysItemVo item)
    {
        lblGoodsName.Text = item.name.InQuality(item.color);
        lblGoodsTip.Text = item.desc;
        label_test.Text = item.use_tips;
        label_test.Object.SetActive(isShowUse_tips && item.use_tips != "");
        goodsIcon.ShowKind(currentGoodsId);
        goodsIcon.SetBind(bind);
        goodsIcon.setGemEffect(currentGoodsId);
    }

    private void Arrange()
    {
        const int button = 44;
        // Runs after the texts are set, since their heights decide all below, and Y falls
        // downwards. With the description ending at -100, y is -112; without a hint the button's
        // centre is at -134 and the frame ends at -174, or at -120 when there is no function.
        var y = label_test.Transform.Y = lblGoodsTip.Bottom() - Gap;
        if (label_test.Object.ActiveSelf) y = label_test.Bottom() - Gap;
        btnFun.Transform.Y = y - button / 2;
        EndFrameAt(y - (function == null ? 8 : button + 18));
    }
}
