namespace com.game.module.Mall;

/// <summary>The recharge window. It chooses the price list that <see cref="PayView"/> shows, and hands over to other offers when it is closed.</summary>
public sealed partial class MallMainView : WindowView<MallMainView>
{
    public enum OpenType { Pay, FirstPay, onlyPay }

    public const string Url = "UI/Mall/MallView.assetbundle";
    public const int StandardPayMode = 1000, OtherPayMode = 1200;

    private const int FirstPayTaken = 3, FirstChargeTiers = 3;

    [Child] private Button btn_close;
    [Child] private SceneObject pay;
    [Child("function/grid")] private Grid grid;
    [Child("function/grid/0btn_menu_firstpay")] private Toggle btn_firstpay;
    [Child("function/grid/0btn_menu_firstpay/hhhd")] private SceneObject hhhd_firstpay;
    [Child("function/grid/1btn_menu_chongzhi")] public Toggle btn_pay;
    [Child("function/grid/2btn_menu_other")] private Toggle btn_otherPay;
    [Child("function/grid/2btn_menu_other/label")] private Label otherPayCaption;
    [Child("title")] private Label labTitle;

    private OpenType openType = OpenType.FirstPay;

    /// <summary>Which of the table's price lists is on sale.</summary>
    [OfPlayer] public static int currSelectPayMode { get; set; }

    public override string url => Url;
    public override bool IsShowMoney => true;

    private static MallMode Mode => MallMode.Instance;

    /// <summary>Only the edition of the standard mode has a second store, which the server may put beside it or in its place.</summary>
    private static bool HasOtherStore(GOOGLE_PAY_MODE way) => GameConfig.Money_Pay_MODE == StandardPayMode && GameConfig.G_PAY_MODE == way;

    public void OpenView(OpenType openType)
    {
        if (openType == OpenType.FirstPay && Mode.m_InitalInfo is { done.Count: < FirstChargeTiers })
        {
            InitalChargeView.Instance.OpenView();
            return;
        }
        this.openType = openType;
        OpenView();
    }

    [Guide(UIGuideConst.UI_GUIDE_CHONZHI)]
    public static void PaySelectViewOpenPay() => Instance.OpenView(OpenType.Pay);

    public void SetFirstPayText(string text)
    {
        foreach (var label in btn_firstpay?.Object.GetAllBelow<Label>(includeInactive: true) ?? []) label.Text = text;
    }

    public void ShowTips() => hhhd_firstpay.SetActive(Mode.firstPayStatus == MallMode.FirstPayStatus.CANGET);

    public void SelectPayTab() => Select(btn_pay);

    public override void CloseView()
    {
        RechangeAddMode.Instance.DataUpdate(RechangeAddMode.UPDATEMODEL);
        Mode.isPay = false;
        PayView.Existing?.CloseView();
        base.CloseView();
    }

    protected override void Init()
    {
        PayView.Instance.HostIn(pay);
        (openType == OpenType.FirstPay ? btn_firstpay : btn_pay).Value = true;
        btn_otherPay.Object.SetActive(HasOtherStore(GOOGLE_PAY_MODE.Contain_Other));
        foreach (var tab in (Toggle[])[btn_firstpay, btn_pay, btn_otherPay]) tab.onClick = _ => Select(tab);
        btn_pay.Object.SetActive(false);
        btn_firstpay.Object.SetActive(false);
        grid.Reposition();
        btn_close.onClick = onCloseClick;
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowTips, MallMode.UPDATE_FIRST_PAY_INFO);
        WhileOpen.Listen(Mode, CloseView, MallMode.UPDATE_FIRST_PAY_REWARD);
        ShowPrices(btn_pay);
        if (Mode.isGetFirstPay == FirstPayTaken) SelectPayTab();
        if (Mode.isPay) WhileOpen.After(0.1f, SelectPayTab);
        ShowTips();
    }

    [Guide(UIGuideConst.UI_GUIDE_SHOUCHONG)]
    private static void OpenFirstPay() => Instance.OpenView(OpenType.FirstPay);

    private void Select(Toggle tab)
    {
        tab.Value = true;
        if (tab != btn_firstpay)
        {
            ShowPrices(tab);
            return;
        }
        labTitle.Text = Word("MallMainView_200");
        PayView.Instance.CloseView();
    }

    private void ShowPrices(Toggle tab)
    {
        labTitle.Text = Word("MallMainView_100");
        otherPayCaption.Text = Word(tab == btn_otherPay ? "MallMainView_400" : "MallMainView_500");
        currSelectPayMode = tab == btn_otherPay || HasOtherStore(GOOGLE_PAY_MODE.ONLY_OTHER) ? OtherPayMode : GameConfig.Money_Pay_MODE;
        if (PayView.Instance.IsOpened) PayView.Instance.updateView();
        else PayView.Instance.OpenView();
    }

    private void onCloseClick(SceneObject? go)
    {
        CloseView();
        var (welfare, cart) = (ActivityMode.Instance, GoodsLimitsShopMode.Instance);
        if (welfare.firsthundredGift && welfare.hundredGift != null)
        {
            cart.canShow = welfare.firsthundredGift = false;
            Turns.Bring(HundredGiftView.Instance.OpenView);
            return;
        }
        if (cart.canShow && Mode.IsPay)
        {
            Turns.Bring(GoodsLimitsShopView.Instance.OpenView);
            cart.canShow = false;
        }
        Mode.IsPay = false;
    }
}
