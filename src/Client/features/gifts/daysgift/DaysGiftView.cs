namespace com.game.module.DaysGift;

/// <summary>Today's three packs, side by side.</summary>
public sealed partial class DaysGiftView : WindowView<DaysGiftView>
{
    private const int Packs = 3;

    [Child] private Button btn_close;
    [Child("Grid/{0}", Packs)] private DaysGiftItem[] ItemList;

    public override string url => "UI/DaysGift/DaysGiftView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_DAYS_GIFT_VIEW;

    private static DaysGiftMode Mode => DaysGiftMode.Instance;

    public void UpdateDaysGiftItem()
    {
        foreach (var (item, pack) in ItemList.Zip(Mode.GiftsList)) item.SetInfo(pack);
    }

    protected override void Init() => btn_close.onClick = _ =>
    {
        HuoYueTipsView.Existing?.CloseView();
        CloseView();
    };

    protected override void AskServer() => DaysGiftControl.Instance.GetInfo();

    protected override void HandleAfterOpenView() => Mode.IsOpenedView = true;

    protected override void Fill() => UpdateDaysGiftItem();

    /// <summary>Below the level it says nothing.</summary>
    [Guide(UIGuideConst.UI_GUIDE_DAYS_GIFT_VIEW)]
    private static void Lead()
    {
        if (OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_DAYS_GIFT_VIEW, false)) Instance.OpenView();
    }
}

public sealed class DaysGiftItem : ListRow
{
    private const int DiamondsPerCoin = 10;

    private PDailyGiftItem Mine = null!;

    public void SetInfo(PDailyGiftItem info)
    {
        Mine = info;
        Text("name", info.val + Word("DaysGiftView_100"));
        Text("Message", info.desc);
        Show("btn_Buy", info.state != DaysGiftMode.Bought);
        Show("Tag", info.state == DaysGiftMode.Bought);
        Get<RewardStrip>("items").Show(info.reward);
        Get<Button>("btn_Buy").onClick = OnBuyClick;
        Text("btn_Buy/label", Word("DaysGiftView.Buy", StringUtils.showRMB((int)info.val)));
        Get<Button>("box").onClick = ShowGiftInfo;
    }

    /// <summary>Whether it is bought, the server's next list tells.</summary>
    public void OnBuyClick(SceneObject? go) =>
        PayView.Instance.GoToPay((int)Mine.val, (int)Mine.val, $"{Mine.val * DiamondsPerCoin}", Mine.val + Word("DaysGiftView_200"), true);

    public void ShowGiftInfo(SceneObject? go) => HuoYueTipsView.Instance.OpenView(Mine);
}
