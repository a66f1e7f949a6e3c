using static com.game.module.Recharge.OfferState;

namespace com.game.module.ZeroGift;

/// <summary>A tab for each gift. Until it is claimed its page offers it; from then on it lists its instalments.</summary>
[Guide(UIGuideConst.UI_ZEROGIFT)]
public sealed partial class ZeroGiftView : FlyingView<ZeroGiftView>
{
    [Child("leftScrollerView")] private RowList tabs;
    [Child] private ModelStage Model;
    [Child] private Label headline;
    [Child("offer")] private SceneObject offerPage;
    [Child("offer/itemGrid")] private RewardStrip itemGrid;
    [Child("offer/itemBig")] private RewardStrip itemBig;
    [Child("offer/bottom_btn_get")] private Button bottom_btn_get;
    [Child("offer/bottom_btn_get/hhhd")] private SceneObject dot;
    [Child("offer/bottomTipsLabel")] private SceneObject timeLine;
    [Child("offer/bottomTipsLabel/bottomTipsTimeLabel")] private Label timeLeft;
    [Child("rightObj")] private SceneObject instalmentPage;
    [Child("rightObj/topLabel")] private Label topLabel;
    [Child("rightObj/list/grid")] private RowList instalments;

    public ushort currentType { get; private set; } = ZeroGiftMode.FreeGift;

    public override string url => "UI/ZeroGift/ZeroGiftView.assetbundle";
    public override bool IsShowMoney => true;

    protected override SceneObject? Nest => MainTopRightView.NodeOf(BarButton.btn_zeroGift);

    private static ZeroGiftMode Mode => ZeroGiftMode.Instance;
    private static ZeroGiftController Control => ZeroGiftController.Instance;
    private bool IsFree => currentType == ZeroGiftMode.FreeGift;

    public void OpenByType(uint type)
    {
        currentType = (ushort)type;
        OpenView();
    }

    public void ChangeType(ushort id)
    {
        Turn(id);
        AskServer();
        Fill();
        instalments.ScrollToStartIfNew();
    }

    private void Turn(ushort id)
    {
        currentType = id;
        headline.Text = ZeroGiftMode.GiftIds.Contains(id) ? Word($"ZeroGift.Headline{id}") : "";
        loadWeaponModel(id);
    }

    public void ClearModel() => Model.Clear();

    public void UpdateGiftInfo()
    {
        updateHHHd();
        var gift = Mode.GiftOf(currentType);
        offerPage.SetActive(gift is { state: not Claimed });
        instalmentPage.SetActive(gift is { state: Claimed });
        if (gift is { state: not Claimed }) ShowOffer(gift);
        else UpdateGiftReturnInfo();
    }

    public void UpdateGiftReturnInfo()
    {
        updateHHHd();
        var list = Mode.InstalmentsOf(currentType);
        var unit = Word(list is [{ goodsId: ZeroGiftMode.Diamonds }, ..] ? "ZeroGiftView_800" : "ZeroGiftView_900");
        topLabel.Text = Word("ZeroGiftView_1100", list.Select(static instalment => instalment.day).DefaultIfEmpty().Max(), unit);
        instalments.Show<ClaimRow, PZeroReturn>(list.OrderBy(static instalment => (ToClaim(instalment.state), instalment.day)), ShowInstalment);
    }

    protected override void AskServer()
    {
        Control.GetGiftZeroInfoMsg();
        Control.GetGiftZeroRewardInfoMsg(currentType);
    }

    protected override void Fill() => UpdateGiftInfo();

    protected override void Init() => bottom_btn_get.onClick = _ => TakeOffer();

    protected override void HandleAfterOpenView()
    {
        Mode.IsFirstShowHHHD = false;
        Turn(currentType);
        base.HandleAfterOpenView();
    }

    private void updateHHHd()
    {
        tabs.Show(ZeroGiftMode.GiftIds, (tab, id) =>
        {
            tab.Text("name", BaseDataMgr.instance.GetDataById<SysZeroGiftVo>(id)?.name);
            tab.Show("hhhd", Mode.GiftOf(id) is { state: Claimable } || Mode.HasInstalmentDue(id));
            tab.OnClick(() =>
            {
                isOperation = true;
                if (id != currentType) ChangeType(id);
            });
        });
        tabs.Selected = Array.IndexOf(ZeroGiftMode.GiftIds, currentType);
    }

    private void loadWeaponModel(uint id)
    {
        const uint monster = 5;
        if (BaseDataMgr.instance.GetDataById<SysZeroGiftVo>(id) is not { model: [_, ..] } gift) ClearModel();
        else Model.Exhibit(
            gift.model_type switch { < monster => (ExhibitKind)gift.model_type, monster => ExhibitKind.Monster, _ => ExhibitKind.None }, Rewards.ForJob(gift.model));
    }
}
