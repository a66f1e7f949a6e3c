/*
 * Shows the gifts for the first payment and the VIP levels one by one, with model, items and a
 * button that claims or leads to payment. _showVipGiftLevel says which gift is on display, and
 * ShowGift draws everything from it. MallMode names the gift that is due next; the arrows walk
 * through its vipGiftLevels, and a claim is possible only while the due gift is on display.
 */
using static com.game.module.Mall.MallMode;

namespace com.game.module.Recharge;

/// <summary>The gift for the first payment and those of the VIP levels, one at a time. The recharge window has room for it; only scripts open it.</summary>
[InTemplate(MallMainView.Url, "firstpay")]
public sealed partial class FirstPayView : BaseView<FirstPayView>
{
    public const string BodyEffect = "30073";
    private const int Slots = 6;

    [Child("left/weapon")] private ModelStage stage;
    [Child("left/name")] private Label labWeaponName;
    [Child("right/items")] private RewardStrip items;
    [Child("right/btn_pay")] private Button btnGet;
    [Child("right/bg")] private SceneObject firstBanner;
    [Child("right/bg1")] private SceneObject laterBanner;
    [Child] private Button btn_left, btn_right;

    /// <summary>
    /// Level of the gift on display. 0 is the gift for the first payment, and also the start value
    /// when no gift is due.
    /// </summary>
    private uint _showVipGiftLevel;

    /// <summary>The piece of the wardrobe that was shown last; until then, the one that the first payment brings.</summary>
    [OfPlayer]
    public static uint wingId
    {
        // A stored piece wins. With 0 stored the first row of the gift table decides, and with an
        // empty table the result stays 0.
        get => field != 0 || BaseDataMgr.instance.GetDataListByType<SysVipGiftVo>() is not [var first, ..] ? field : Showpieces.Of(first).Id;
        set;
    }

    private static MallMode Mode => MallMode.Instance;

    /// <summary>
    /// With no gift due this is null, even for a level that the table has, and the drawing methods
    /// then leave the display as it was.
    /// </summary>
    private SysVipGiftVo? showGiftVo => Mode.nextipGiftVo is not { } next ? null
        : next.level == _showVipGiftLevel ? next : BaseDataMgr.instance.GetDataById<SysVipGiftVo>(_showVipGiftLevel);

    /// <summary>Of the gift on display; one that is only being browsed cannot be claimed.</summary>
    private FirstPayStatus Status => _showVipGiftLevel == Mode.nextipGiftVo?.level ? Mode.firstPayStatus : FirstPayStatus.CANNOT;

    /// <summary>What the button of a gift says that has still to be earned.</summary>
    public static string Invitation(uint level) =>
        !LoginMode.Instance.PaymentOpened ? Word("FirstPayView_300") : level == 0 ? Word("FirstPayView_200") : Word("FirstPayView_600", level);

    public void initItems()
    {
        if (showGiftVo is not { } gift) return;
        firstBanner.SetActive(gift.level == 0);
        laterBanner.SetActive(gift.level != 0);
        GiftSlots.Show(items, gift, Slots);
    }

    public void loadWeaponModel()
    {
        if (showGiftVo is not { } gift) return;
        var (kind, id) = Showpieces.Of(gift);
        // onPopTipsClicked looks wingId up in the wardrobe table, so only wings and fashion are
        // noted. A weapon on display leaves the earlier piece in place.
        if (kind is ExhibitKind.Wing or ExhibitKind.Fashion) wingId = id;
        labWeaponName.Text = Showpieces.NameOf(kind, id);
        stage.Exhibit(kind, id);
    }

    public void SetButtonStatus()
    {
        // CANNOT keeps the button usable, because the click then leads to payment.
        btnGet.isEnabled = Status != FirstPayStatus.HASGET;
        btnGet.label!.Text = Status switch
        {
            FirstPayStatus.CANGET => Word("FirstPayView_400"),
            FirstPayStatus.HASGET => Word("FirstPayView_500"),
            _ => Invitation(_showVipGiftLevel),
        };
        if (showGiftVo is { } gift) MallMainView.Existing?.SetFirstPayText(gift.level == 0 ? Word("MallMainView_600") : Word("MallMainView_700", gift.level));
    }

    public void ShowNextReward(bool left)
    {
        // With levels 0, 1, 3 and 1 on display, right gives place 2 and level 3; right again gives
        // place 3, which is past the end, and nothing moves. A level that is not in the list has
        // index -1, so right leads to the first gift and left does nothing.
        var place = Mode.vipGiftLevels.IndexOf(_showVipGiftLevel) + (left ? -1 : 1);
        if (place < 0 || place >= Mode.vipGiftLevels.Count) return;
        _showVipGiftLevel = Mode.vipGiftLevels[place];
        ShowGift();
    }

    public void onPopTipsClicked(SceneObject? go)
    {
        if (BaseDataMgr.instance.Find<SysWardrobeVo>(wingId) is { } shown) GoodsTipsView.Instance.openViewByGoodsId(shown.piece, PopupRule.B_ManualRule, 0, 0);
    }

    protected override void Init()
    {
        btnGet.onClick = onGetClicked;
        btn_left.onClick = _ => ShowNextReward(left: true);
        btn_right.onClick = _ => ShowNextReward(left: false);
        // The display starts at the gift that is due.
        _showVipGiftLevel = Mode.nextipGiftVo?.level ?? 0;
    }

    protected override void HandleAfterOpenView()
    {
        ShowGift();
        Offers.Adorn(stage.Object, BodyEffect);
    }

    /// <summary>
    /// Only the button follows new data, so the gift being browsed stays on display.
    /// </summary>
    protected override void Fill() => SetButtonStatus();

    private void ShowGift()
    {
        initItems();
        SetButtonStatus();
        loadWeaponModel();
    }

    /// <summary>
    /// The order of the tests matters: a claim works even while payment is closed, and a gift
    /// already taken ends the click without a message. Only then is the player told that payment is
    /// closed, or led to the pay tab.
    /// </summary>
    private void onGetClicked(SceneObject? go)
    {
        if (Status == FirstPayStatus.CANGET) MallControl.Instance.GetFirstPayReward((byte)_showVipGiftLevel);
        else if (Status == FirstPayStatus.HASGET) return;
        else if (!LoginMode.Instance.PaymentOpened) MessageManager.Show(Word("FirstPayView_100"));
        else
        {
            CloseView();
            MallMainView.Existing?.SelectPayTab();
        }
    }
}
