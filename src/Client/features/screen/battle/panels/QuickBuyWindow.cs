using MoneyType = com.game.consts.StoreShopConst.MoneyType;

namespace com.game.module.Battle;

/// <summary>Asks how many of something the player wants at a fixed price. The buying is left to whoever opened it.</summary>
public sealed partial class QuickBuyWindow : BaseView<QuickBuyWindow>
{
    [Child] private Button btn_buy, btn_close;
    [Child("num")] private CountStepper stepper;
    [Child("title/label")] private Label lab_title;
    [Child("desc")] private Label lab_desc;
    [Child("need/value")] private Label lab_value;
    [Child("need/icon")] private Sprite sp_priceIcon;

    private QuickBuyVo vo = null!;
    private Action<QuickBuyVo> OnBuyFunc = null!;

    public override string url => "UI/Role/QuickBuyWindow.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;
    public override bool isDestroy => true;

    private bool CanPay => MeVo.instance.GetMoneyByType(vo.priceType) >= vo.priceTotal;

    public override void OpenView() => Log.Error("OpenView必须传入QuickBuyVo");

    public void OpenView(QuickBuyVo vo, Action<QuickBuyVo> callback)
    {
        this.vo = vo;
        OnBuyFunc = callback;
        base.OpenView();
    }

    protected override void Init()
    {
        btn_buy.onClick = OnBuyClick;
        btn_close.onClick = _ => CloseView();
        stepper.Changed = count =>
        {
            vo.num = count;
            UpdateCost();
        };
    }

    protected override void HandleAfterOpenView()
    {
        lab_title.Text = vo.title;
        lab_desc.Text = vo.desc;
        sp_priceIcon.SpriteName = vo.priceType == MoneyType.Diam_Bind_First ? "icon_bz_1" : "icon_yb_1";
        stepper.Stride = vo.addQuantity;
        stepper.Set(vo.num, vo.maxNum == QuickBuyVo.NoLimit ? int.MaxValue : vo.maxNum, min: 0);
    }

    protected override void Fill() => UpdateCost();

    public void UpdateCost()
    {
        lab_value.Text = $"{vo.priceTotal}";
        lab_value.Color = CanPay ? ColorConst.WHITE_COLOR : ColorConst.red;
    }

    /// <summary>Whether diamonds suffice is for the server to say.</summary>
    public void OnBuyClick(SceneObject go)
    {
        if (vo.priceType == MoneyType.Gold && !CanPay)
        {
            CommonMode.Instance.OpenPanel(UIGuideConst.UI_FAST_BUY);
            return;
        }
        if (vo.num > 0) OnBuyFunc(vo);
        CloseView();
    }
}
