namespace com.game.module.Mall;

/// <summary>Beside the mall's list: the chosen entry in full, how many of it, and what that costs.</summary>
[InTemplate(MallShopView.Url, "mall/buyMall")]
public sealed partial class MallPuyView : SimpleView
{
    private const string AskAgain = "MALLPUY";

    [Child] private PositionTween window;
    [Child("window/item")] private ItemContainer item;
    [Child("window/name")] private Label name;
    [Child("window/hav")] private Label hav;
    [Child("window/desc")] private Label desc;
    [Child("window/price/value")] private Label price;
    [Child("window/price/icon")] private Sprite priceIcon;
    [Child("window/need/value")] private Label total;
    [Child("window/need/icon")] private Sprite totalIcon;
    [Child("window/btn_buy")] private Button btn_buy;
    [Child("window/btnGift")] private Button btnGift;
    [Child("window/btn_close")] private Button btn_close;
    [Child("window/gift")] private SceneObject gift;

    private readonly MallGiftView giftView = new();
    private QuantityPicker quantity;
    private byte openType = MallMode.ItemPage;

    /// <summary>Called once, at the next opening.</summary>
    public Action? guideCallback;

    public MallPuyView(SceneObject gameObject)
    {
        buildView(gameObject);
        Hide();
    }

    /// <summary>The entry that is shown, or was last.</summary>
    public PLimitGoods? plGoods { get; private set; }

    public int BuyNum { get => quantity.Value; set => quantity.Value = value; }

    public void OpenView(PLimitGoods plGoods, byte openType)
    {
        this.plGoods = plGoods;
        this.openType = openType;
        var (face, wasHidden) = (plGoods.Face, !view!.ActiveSelf);
        quantity.Begin(plGoods is { sum: not 0, count: not MallEntries.Unlimited } ? plGoods.count : null);
        item.Show(face);
        priceIcon.SpriteName = totalIcon.SpriteName = plGoods.MoneyIcon;
        name.Text = plGoods.OwnName;
        name.Color = GoodsConst.GetColor(face.id);
        price.Text = $"{plGoods.price}";
        desc.Text = plGoods.OwnDescription;
        btn_buy.isEnabled = !plGoods.IsUsedUp;
        Show();
        if (wasHidden) window.Begin();
        ShowPreview(face.id);
        var guide = guideCallback;
        guideCallback = null;
        guide?.Invoke();
    }

    /// <summary>A page that has come anew may have another price or stock for the entry that is shown.</summary>
    public void FollowPage()
    {
        if (view!.ActiveSelf && MallMode.Instance.GetLimitGoods(openType, plGoods!.id) is { } fresh && fresh != plGoods) OpenView(fresh, openType);
    }

    public void CloseView()
    {
        if (ModelPreview.Existing is { IsOpened: true } preview) preview.CloseView();
        EndPreview();
        Hide();
        giftView.CloseView();
    }

    public void destroy() => EndPreview();

    /// <summary>How many of an item the bag holds, as the shops say it.</summary>
    public static string Owned(uint goodsId)
    {
        var count = GoodsMode.Instance.getGoodsCountInBag(goodsId);
        return $"[9d7354]{Word("MallPuyView_100")}[-][{(count > 0 ? "09C600" : "FF0001")}]{count}[-][9d7354]{Word("MallPuyView_200")}[-]";
    }

    protected override void Init()
    {
        giftView.buildView(gift);
        giftView.CloseView();
        quantity = new(window.Object, () => total.Text = $"{(long)plGoods!.price * Math.Max(BuyNum, 1)}")
        {
            MayRaise = IsVipEnough,
            KeypadShown = isShown => stage.Object.SetActive(!isShown && disPlayId != null),
        };
        window.OnEnd.Add(onTweenFinised);
        btn_buy.onClick = _ => Buy(plGoods!);
        btnGift.onClick = _ =>
        {
            if (MallMode.Instance.CanGif) giftView.OpenView(plGoods!, openType); else MessageManager.Show(Word("MallPuyView_300"));
        };
        btn_close.onClick = _ =>
        {
            if (!window.Enabled) CloseView();
        };
    }

    protected override void Fill()
    {
        if (plGoods == null) return;
        var canBeGiven = (MallMode.Instance.GetLimitGoods(openType, plGoods.id) ?? plGoods).giveMax != 0;
        btnGift.SetActive(canBeGiven);
        btn_buy.Transform.LocalPosition = btn_buy.Transform.LocalPosition with { X = canBeGiven ? 60 : 0 };
        hav.Text = Owned(plGoods.Face.id);
    }

    private bool IsVipEnough()
    {
        if (plGoods is not { saleType: SaleType.ForVip } || MeVo.instance.vip >= plGoods.vipLimit) return true;
        MessageManager.Show(Word("MallPuyView_400", plGoods.vipLimit));
        return false;
    }

    /// <summary>Real diamonds are asked for first.</summary>
    private void Buy(PLimitGoods entry)
    {
        var (page, count) = (openType, (uint)BuyNum);
        if (entry.moneyType != (byte)StoreShopConst.MoneyType.Diamond) Send();
        else WhileOpen.Choose($"[FF001E]{Verbatim($"[{entry.OwnName}]")}[-]{Word("MallPuyView_500")}", Send, tick: AskAgain);

        void Send() => MallMode.Instance.ApplyBuyGoods(page, entry.id, count);
    }
}
