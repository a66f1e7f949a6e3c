namespace com.game.module.Goods;

/// <summary>One stack of the bag, and all that can be done with it. Its count, its use and its compounding are in the other parts of the class.</summary>
public sealed partial class GoodsDetailView : BaseView<GoodsDetailView>
{
    private const int Aside = 240, SecondsADay = 86400, FlaggedFragment = 2;

    public PGoods? cureentGoods;

    [Child("background/lblGoodsName")] private Label lblGoodsName;
    [Child("background/lblGoodsCount")] private Label lblGoodsCount;
    [Child("background/text/lblUseTip")] private Label lblUseTip;
    [Child("background/lblTips")] private Label lblTips;
    [Child("background/lab_fare")] private Label lab_fare;
    [Child("background/sprite_icon")] private ItemContainer icon;
    [Child("background/Grid")] private Grid buttons;
    [Child("background/Grid/btn_use")] private Button btn_use;
    [Child("background/Grid/btn_use/lblUse")] private Label lblUse;
    [Child("background/Grid/btn_sell")] private Button btn_sell;
    [Child("background/Grid/btn_sell/lblSell")] private Label lblSell;
    [Child("background/Grid/btn_show")] private Button btn_show;
    [Child("background/Grid/btn_compound")] private Button btn_compound;
    [Child("background/Grid/btn_compound/Arrow")] private SceneObject arrow;
    [Child("background/Grid/btn_paimai")] private Button btn_paimai;

    private SysItemVo sysItemVo = null!;
    private bool isGuideCompound, isMoveUI;

    public override string url => "UI/Bag/GoodsDetailView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    private PGoods Goods => cureentGoods!;
    private int Stock => GoodsMode.Instance.getGoodsCountInBag(Goods.goodsId);
    private bool isShowPreview => GoodsConst.isShowPreview(Goods.goodsId);

    /// <summary>The item whose model can be looked at; 0 for none.</summary>
    private uint disPlayId => sysItemVo.display.Length > 1 ? (uint)StringUtils.GetArrayStringToInt(sysItemVo.display).FirstOrDefault() : 0;

    /// <summary>The diamonds that one use takes.</summary>
    private int? Fare => StringUtils.GetArrayStringToInt(sysItemVo.need_goods) is [(int)GoodsConst.DIAM_GOODS_ID, var diamonds, ..] ? diamonds : null;

    private bool IsTimed => sysItemVo is { type: (int)GoodsMode.GoodsType.Expire } or { time_type: > 0 };
    private bool IsSpoilt => IsTimed && sysItemVo.subtype == GoodsConst.SUBTYPE_EXPIRE_EXCHANGE && GoodsConst.isExpire(Goods);

    /// <param name="goods">None for the stack that is chosen in the bag.</param>
    /// <param name="isGuideCompound">An arrow points at the button that compounds.</param>
    public void OpenView(PGoods? goods, bool isGuideCompound = false)
    {
        var shown = goods ?? GoodsView.Existing?.currentGoods;
        if (shown == null || BaseDataMgr.instance.getGoodsVo(shown.goodsId) is not { } row) return;
        cureentGoods = shown;
        sysItemVo = row;
        isMoveUI = goods != null;
        this.isGuideCompound = isGuideCompound;
        base.OpenView();
    }

    public override void OpenView() => OpenView(null);

    public void showGoodsDetail(PGoods goods)
    {
        cureentGoods = goods;
        if (gameObject == null) return; // it shows the newest when its template has come
        icon.Show(goods);
        icon.SetBind(false);
        icon.setItemCount((uint)Stock);
        lblGoodsName.Text = sysItemVo.name;
        lblGoodsName.Color = ColorUtils.colors[Math.Clamp(sysItemVo.color, 1, ColorUtils.colors.Length) - 1];
        lblGoodsCount.Text = ColorConst.Color4Text(Word("GoodsDetailView_800")) + ColorConst.GreenHighText($"{Stock}") + ColorConst.Color4
            + Word("GoodsDetailView_900");
        lblTips.Text = sysItemVo.use_tips;
        lblUseTip.Text = Description();
        lblTips.Object.SetActive(sysItemVo.use_tips != "");
        ShowFare();
        ShowCount();
        ShowButtons();
    }

    protected override void Init()
    {
        btn_use.onClick = onUseClicked;
        btn_sell.onClick = onSellClicked;
        btn_show.onClick = onShowClicked;
        btn_compound.onClick = OncompoundClisked;
        btn_paimai.onClick = onAuctionClicked;
        icon.onClick = showSubTips;
        InitCount();
    }

    protected override void HandleAfterOpenView()
    {
        arrow.SetActive(isGuideCompound);
        if (ModelPreview.Existing is { IsOpened: true } preview) preview.CloseView();
        else transform!.LocalPosition = transform.LocalPosition with { X = isMoveUI ? Aside : 0, Y = 0 };
        showGoodsDetail(Goods);
    }

    protected override void HandleBeforeCloseView()
    {
        GoodsMode.Instance.mergeGoodsId = 0;
        ModelPreview.Existing?.CloseView();
    }

    private string Description()
    {
        if (!IsTimed || IsSpoilt) return sysItemVo.desc;
        var left = Goods.expire - ServerTime.Instance.Timestamp;
        var date = TimeUtil.GetTimeYyyymmddHhmmss(Goods.expire);
        var until = Word("GoodsDetailView_1000") + date;
        return sysItemVo.desc + (left > SecondsADay ? ColorConst.GreenText(until) : ColorConst.RedText(until))
            + (left < 0 ? Word("GoodsDetailView_1800") : "");
    }

    private void ShowFare()
    {
        lab_fare.Object.SetActive(Fare != null);
        if (Fare is not { } fare) return;
        lab_fare.Text = CanPay(fare)
            ? Word("GoodsDetailView_2900", fare, ColorConst.Color4)
            : Word("GoodsDetailView_3000", ColorConst.RedText($"{fare}"), ColorConst.Color4);
    }

    private static bool CanPay(int diamonds) => GoodsConst.GetAmount(GoodsConst.DIAM_GOODS_ID) >= (ulong)diamonds;

    private void ShowButtons()
    {
        btn_sell.SetActive(sysItemVo.can_sell || isShowPreview || disPlayId != 0);
        lblSell.Text = Word(sysItemVo.can_sell ? "GoodsDetailView_1900" : "GoodsDetailView_2000");
        btn_paimai.SetActive(Goods.bind != 1 && sysItemVo.auction_type.Length > 0);
        btn_use.SetActive(sysItemVo.can_use);
        btn_use.isEnabled = CanAffordOneUse();
        if (sysItemVo.cost is 0 or 1) btn_compound.SetActive(sysItemVo.cost == 1);
        buttons.Reposition();
    }

    private void onSellClicked(SceneObject go)
    {
        if (isShowPreview) GiftBagPreviewView.Instance.OpenView(Goods.goodsId);
        else if (disPlayId != 0) ModelPreview.Instance.OpenView(disPlayId, isMoveUI: true, isgoodsDetail: true);
        else GoodsSellView.Instance.OpenView(Goods);
    }

    private void onAuctionClicked(SceneObject go)
    {
        AuctionSellView.Instance.Open(Goods.goodsId, Goods.id, AuctionMode.Opr.On, 0);
        CloseView();
    }

    private void onShowClicked(SceneObject go)
    {
        var link = Word("GoodsDetailView_2100", "SHOWITEM", Goods.goodsId, Goods.count,
            ColorUtils.GetEquipColor(sysItemVo.color, $"{sysItemVo.name}*{Goods.count}"));
        Log.Info($"a link of {link.Length} letters");
        Audience.Ask("TrumpInfoView_1700", channel => ChatMode.Instance.SendPublicMsg((byte)channel, link));
    }

    /// <summary>A fragment's icon leads to what it makes.</summary>
    private void showSubTips(SceneObject go)
    {
        if (sysItemVo.type != (int)GoodsMode.GoodsType.Debris) return;
        if (sysItemVo.subtype == GoodsConst.SubtypeDebirsEquipt && StringUtils.GetArrayStringToInt(sysItemVo.formula) is [not 0 and var equip, ..])
        {
            CloseView();
            EquiptTipsView.Instance.OpenViewById((uint)equip, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, null, null, null);
        }
        else if (sysItemVo.subtype == FlaggedFragment && StringUtils.GetArrayStringToInt(sysItemVo.other) is [not 0, ..]) ViewManager.CloseAllView(false);
    }
}
