namespace com.game.module.Recharge;

/// <summary>The price list inside the recharge window, below a strip that tells how far the next VIP level is.</summary>
[InTemplate(MallMainView.Url, "pay")]
public sealed partial class PayView : BaseView<PayView>
{
    private const int MonthCard = 2, RenewedWithin = 3, FixedOffer = 10;

    [Child] private Label title;
    [Child] private SceneObject vip, bg;
    [Child("bg/btn_pay")] private Button btn_pay;
    [Child("scrollView/grid")] private RowList grid;

    private static MallMode Mall => MallMode.Instance;

    public void updateView()
    {
        resetGrid();
        updateVipInfo();
        UpdateTitleVisible();
    }

    public void resetGrid()
    {
        bg.SetActive(false);
        grid.Show(GetPayList(), initGridItem);
        grid.ScrollToStartIfNew();
    }

    public void UpdateTitleVisible() => title.Object.SetActive(!Mall.IsFirstPay);

    /// <summary>A month card that still runs goes to the end.</summary>
    public List<SysPay> GetPayList()
    {
        var prices = BaseDataMgr.instance.GetDataListByType<SysPay>().FindAll(static row => row.pay_mode == MallMainView.currSelectPayMode);
        if (Mall.mouthCardLeftDay >= 1 && prices.FindLast(static row => row.type == MonthCard) is { } card)
            prices = [.. prices.Where(static row => row.type != MonthCard), card];
        return Offers.IsInReview ? [.. prices.Concat(PayPrices.ForReview).OrderBy(static row => row.money)] : prices;
    }

    public void onItemClick(uint id)
    {
        var me = MeVo.instance;
        AppStart.StepPayLog(GameConst.LOAD_STEP_URL, $"{id}", $"{me.serverId}", me.accountName ?? "", me.Name ?? "", $"{me.Id}", $"{me.Level}", $"{me.vip}");
        if (!LoginMode.Instance.PaymentOpened) MessageManager.ShowError(Word("PayView_3000"));
        else if (Offers.IsInReview && PayPrices.CheckIsPayNum(id)) GoToPay((int)id, (int)id, $"{10 * id}", 10 * id + Word("PayView_3500"), false);
        else if (BaseDataMgr.instance.GetDataById<SysPay>(id) is not { } price) return;
        else if (price.type == MonthCard && Mall.mouthCardLeftDay > RenewedWithin) MessageManager.Show(Word("PayView_1500"));
        else GoToPay((int)id, price.money, $"{price.diamond}", price.name, false);
    }

    protected override void Init()
    {
        title.Text = Word(GameConst.IsFantiVer ? "PayView_3200" : (GameConst.IsXinmaZh || GameConst.IsXinmaEn) && !Offers.IsInReview ? "PayView_3300" : "PayView_200");
        vip.SetActive(!Offers.IsInReview);
        btn_pay.onClick = onBtnPayClick;
        btn_vip.onClick = btn_vipnext.onClick = onBtnVipClick;
    }

    protected override void Fill() => updateView();

    private void initGridItem(ListRow item, SysPay row)
    {
        var isCard = row.type == MonthCard;
        item.Name = $"{row.pay_mode}_{row.money}";
        item.Text("name", row.diamond + Word("PayView_600"));
        item.Show("name", !isCard);
        item.Text("price", StringUtils.showRMB(row.money));
        item.Icon("icon", $"{row.icon}");
        item.Show("tj", row.hot != 0);
        item.Show("doubleFlag", !isCard && !Mall.IsFirstPay);
        item.Text("desc", isCard ? Word("PayView_1000") : "");
        var total = PayPrices.Total(row, GameConfig.IS_BANSHU ? 0 : BonusOf(MeVo.instance.vip), Mall.IsFirstPay, Mall.moneyList.Contains((uint)row.money));
        item.Text("count", isCard ? Word("PayView_800", row.diamond) : Word("PayView_2700", total));
        item.OnClick(() => onItemClick(row.unikey));
    }

    private void onBtnPayClick(SceneObject? go)
    {
        if (LoginMode.Instance.PaymentOpened) GoToPay(FixedOffer, FixedOffer, "100", Word("PayView_3100"), false);
        else MessageManager.ShowError(Word("PayView_2800"));
    }
}
