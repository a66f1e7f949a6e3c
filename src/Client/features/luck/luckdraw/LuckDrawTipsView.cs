namespace com.game.module.LuckDraw;

/// <summary>The prize of a single draw, and the offer to draw again.</summary>
public sealed partial class LuckDrawTipsView : DrawResultView<LuckDrawTipsView>, IEndsWithMap
{
    /// <summary>Called once, when the buttons appear.</summary>
    public Action? openCallback;

    [Child("btn_again/freetime")] private Label freetime;
    [Child("btn_again/onePrice")] private Label onePrice;
    [Child("btn_again/9zhe")] private SceneObject discount;
    [Child("money/value")] private Label cost;
    [Child] private SceneObject money;

    /// <summary>0 for the prize of a soul chest.</summary>
    private LuckDrawView.CurrentType currentType;

    public override string url => "UI/LuckDraw/LuckDrawTips.assetbundle";

    private static bool IsTen => DrawPool.IsTen(Mode.LuckDrawType);

    /// <summary>The Diam and the Equip pool offer their free draw here; the others only on their tabs.</summary>
    private DrawPool? PoolWithFreeDraw => DrawPool.OfTab(currentType) is { } pool && !IsTen && (pool == DrawPool.Diam || pool == DrawPool.Equip) ? pool : null;

    /// <summary>The last draw, as it is paid for.</summary>
    private static LuckDrawTypeEnum PaidKind => DrawPool.Of(Mode.LuckDrawType) is { } pool && !IsTen ? pool.Once.Kind : Mode.LuckDrawType;

    public void OpenView(byte type)
    {
        currentType = (LuckDrawView.CurrentType)type;
        OpenView();
    }

    protected override void Init()
    {
        btn_again.onClick = _ => BuyAgainOnClick();
        btn_ok.onClick = _ => ShareAndClose();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, Begin, LuckDrawMode.UPDATE_UPDATE_LUCKDRAW_TYPE);
        WhileOpen.Listen(Mode, () => SetBottomUIEnabled(true), LuckDrawMode.UPDATE_UPDATE_BUY_ERROR);
        WhileOpen.Listen(Mode, AutoUpdateCDTime, LuckDrawMode.UPDATE_ZHENBAOQUAN);
        WhileOpen.Every(1, AutoUpdateCDTime);
        AutoUpdateCDTime();
        Begin();
    }

    private void SetBottomUIEnabled(bool isShown)
    {
        btn_ok.SetActive(isShown);
        btn_again.SetActive(isShown);
        money.SetActive(isShown);
    }

    private void AutoUpdateCDTime()
    {
        var pool = PoolWithFreeDraw;
        cost.Text = $"{Mode.PriceOf(PaidKind)}";
        discount.SetActive(IsTen);
        freetime.Text = pool?.FreeLine() ?? "";
        btn_again.label!.Text = Word(pool switch
        {
            { Type: LuckDrawMode.Type.Diam, FreeTimes: 0 } => "LuckDrawTipsView_900",
            { Type: LuckDrawMode.Type.Diam } => pool.IsFree ? "LuckDrawTipsView_800" : "LuckDrawTipsView_700",
            { IsFree: false } => "LuckDrawTipsView_1000",
            _ => IsTen ? "LuckDraw.BuyAgainTenth" : "LuckDraw.BuyAgainOnce",
        });
        if (pool != null) onePrice.ShowSingle(pool);
        else if (DrawPool.Of(PaidKind)?.Paid(PaidKind) is { } draw) onePrice.ShowCost(draw);
        else onePrice.ShowDiamonds(Mode.PriceOf(PaidKind));
    }

    private void BuyAgainOnClick()
    {
        Mode.LuckDraw(PoolWithFreeDraw?.Single ?? PaidKind);
        CloseView();
    }
}
