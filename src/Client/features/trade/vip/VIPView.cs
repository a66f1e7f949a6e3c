namespace com.game.module.Vip;

/// <summary>One VIP level at a time: what it brings, how far off it is, and its gift.</summary>
public sealed partial class VIPView : WindowView<VIPView>
{
    /// <summary>Below the first level one may look so many ahead; from there on, one.</summary>
    private const int SecretFrom = 12, LookAhead = 6;

    [Child] private Button btn_guanbi, btn_left_arrow, btn_right_arrow;
    [Child] private SceneObject left, right, lefthhhd, righthhhd;
    [Child("function/grid/left")] private Toggle giftTab;
    [Child("function/grid/right")] private Toggle privilegeTab;
    [Child("model/vip")] private Label levelOnStage;
    [Child("model/rank")] private Label rank;
    [Child("right/vip_level")] private Label levelOfPrivileges;
    [Child("right/ScrollView/grid")] private RowList privileges;
    [Child("vip_exp_panel/btn_join")] private Button btn_join;
    [Child("vip_exp_panel/vip_level")] private Label startingLevel;
    [Child("vip_exp_panel/recharge_tips")] private Label recharge_tips;
    [Child("vip_exp_panel/exp_progress_bar")] private ProgressBar exp_progress_bar;
    [Child("vip_exp_panel/exp_progress_bar/label")] private Label progress_value;

    private TabHost tabs = null!;
    private int openVipLevel;

    public int currentShownVipLevel { get; private set; } = 1;

    public override string url => "UI/VIP/VIPView.assetbundle";
    public override bool IsShowMoney => true;

    private static VIPModel Model => VIPModel.Instance;
    private static MallMode Mall => MallMode.Instance;

    private int StartingLevel => openVipLevel != 0 ? openVipLevel : Model.canGet is [.., var highest] ? highest : MeVo.instance.vip;

    /// <param name="openVipLevel">0 for the highest level whose reward waits, or else the player's own.</param>
    public void OpenView(int openVipLevel)
    {
        this.openVipLevel = openVipLevel;
        OpenView();
    }

    public static bool LeadsOn(int shown, int own) => shown < VIPModel.TopLevel && (shown < SecretFrom ? shown < own + LookAhead : own >= shown);

    public void updateVipInfo()
    {
        if (gameObject == null) return;
        startingLevel.Text = $"{StartingLevel}";
        updateVipDescription((byte)Math.Clamp(StartingLevel, 1, VIPModel.TopLevel));
    }

    public void updateVipDescription(byte vipLevel)
    {
        currentShownVipLevel = vipLevel;
        levelOnStage.Text = levelOfPrivileges.Text = $"{vipLevel}";
        rank.Text = Word($"Vip.Rank{vipLevel}");
        ShowArrowDots();
        ShowGift();
        loadWeaponModel();
        PrivilegeLines.Show(privileges, vipLevel);
        btn_right_arrow.SetActive(LeadsOn(vipLevel, MeVo.instance.vip));
        btn_left_arrow.SetActive(vipLevel != 1);
        ShowProgress();
    }

    public void updateHandler(object sender, int code)
    {
        if (sender is VIPModel && code == VIPModel.UPDATE_VIP_INFO)
        {
            if (startingLevel.Text != $"{StartingLevel}") updateVipInfo();
            else updateVipDescription((byte)currentShownVipLevel); // the player may have turned on
        }
        else if (sender is MallMode && code == MallMode.UPDATE_BUY_INFO) StatisLog.SendNewbieStep(StatisLog.S_10420);
        else if (sender is MallMode && code == MallMode.UPDATE_GOODSINFO) updateVipDescription((byte)currentShownVipLevel);
        else if (sender is MallMode && code == MallMode.UPDATE_LIMIT_INFO)
        {
            ShowArrowDots();
            ShowGift();
        }
    }

    protected override void Init()
    {
        tabs = new(WhileOpen, null, new(giftTab, TabPage.Of(left)), new(privilegeTab, TabPage.Of(right, () => PrivilegeLines.Show(privileges, currentShownVipLevel))));
        btn_guanbi.onClick = _ => CloseView();
        btn_left_arrow.onClick = _ => updateVipDescription((byte)(currentShownVipLevel - 1));
        btn_right_arrow.onClick = _ => updateVipDescription((byte)(currentShownVipLevel + 1));
        btn_join.onClick = onPayClick;
        btn_join.SetActive(LoginMode.Instance.PaymentOpened);
        btnGet.onClick = _ => BuyGift();
        VIPControl.Instance.getVipInfo();
    }

    protected override void AskServer() => Mall.ApplyLimitInfo(MallMode.VipPage, force: true);

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Model, updateHandler);
        WhileOpen.Listen(Mall, updateHandler);
        tabs.Show(0);
        updateVipInfo();
        Offers.Adorn(stage.Object, FirstPayView.BodyEffect);
    }

    [Guide(UIGuideConst.UI_GUIDE_VIP)]
    private static void OpenAtOwnLevel() => Instance.OpenView(0);

    /// <summary>An item's source may name the level whose gift holds it.</summary>
    [At(Moment.Ready)]
    private static void OfferAsSource() => CommonMode.Sources[UIGuideConst.UI_GUIDE_VIP] = static (_, source, _) =>
    {
        if (source.parm1 < 1) CommonMode.Instance.OpenPanel(UIGuideConst.UI_GUIDE_VIP);
        else Instance.OpenView(source.parm1);
    };

    /// <summary>Towards the level shown, or the next one if that is reached.</summary>
    private void ShowProgress()
    {
        var target = Math.Clamp((int)Model.vipLevel + 1, currentShownVipLevel, VIPModel.TopLevel);
        var exp = Model.exp;
        var needed = VIPModel.ExpOf(target);
        var isTop = MeVo.instance.vip == VIPModel.TopLevel;
        recharge_tips.Text = isTop ? $"[9D7354]{Word("VIPView_100")}[-]"
            : $"[675446]{Word("VIPView_900")}[-]{ColorConst.GreenHighText($"{needed - exp}")}[675446]{Word("VIPView_1000")}[-][291e1c]{target}[-]";
        exp_progress_bar.Value = isTop ? 1 : (float)exp / needed;
        progress_value.Text = $"{exp}/{needed}";
    }

    private static void onPayClick(SceneObject? go)
    {
        ViewManager.CloseAllView(force: false);
        MallMainView.Instance.OpenView(MallMainView.OpenType.Pay);
    }
}
