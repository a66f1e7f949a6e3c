namespace com.game.module.Invest;

/// <summary>The two cards that give something every day, and an elf for sale. The cards are daily goals.</summary>
public sealed partial class MouthCardView : FlyingView<MouthCardView>
{
    private const string AskAgain = "BUY_CARD_ELF";

    [Child] private Grid cards;
    [Child("cards/moon")] private SceneObject moon;
    [Child("cards/wuxian")] private SceneObject wuxian;
    [Child("cards/manxing")] private SceneObject manxing;
    [Child("cards/manxing/stage")] private ModelStage stage;

    private byte clickPlanId;

    public override string url => "UI/MouthCard/MouthCardView.assetbundle";
    public override int panelID => UIGuideConst.UI_MONTH_CARD;

    protected override SceneObject? Nest => MainTopRightView.NodeOf(BarButton.btn_mouthCard);

    private static SysRechargeBuyVo buyVo => BaseDataMgr.instance.GetDataById<SysRechargeBuyVo>(GameConst.DailyManxing)!;

    /// <summary>Pays for the elf with money instead; only scripts do.</summary>
    public void PaySpriteFunc()
    {
        var (me, login) = (MeVo.instance, LoginMode.Instance);
        Main.MySDKManager.SDKPay(new()
        {
            amount = (int)buyVo.price[1][1], orderId = Guid.NewGuid().ToString("N"), serverId = $"{me.serverId}", zoneId = $"{me.qqZoneId}",
            serverName = login.serverName, roleId = $"{me.Id}", extInfo = login.PayExtentInfo, extInfo2 = me.accountName,
        });
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(DailyGoalMode.Instance, ShowCollected, DailyGoalMode.UPDATE_DG);
        WhileOpen.Listen(ZeroGiftMode.Instance, CloseView, ZeroGiftMode.UPDATE_GIFT_RECHARGE);
        if (ElfMode.Instance.GetElfByElfID(buyVo.reward[0]) == null) stage.Exhibit(ExhibitKind.Elf, buyVo.reward[0]);
        base.HandleAfterOpenView();
    }

    protected override void Fill()
    {
        ShowCard(moon, DailyGoalMode.MonthCard, "MouthCardView_200", static goal => UIGuideConst.openByUIGuideID(goal.direction));
        ShowCard(wuxian, DailyGoalMode.UnlimitedCard, "MouthCardView_300", static _ => VIPView.Instance.OpenView(InvestPlanMode.VipOfUnlimitedCard));
        Fill(manxing, buyVo.desc, "MouthCardView_500", _ => WhileOpen.Choose(
            Word("MouthCardView_600", buyVo.price[0][1]), static () => DailyGoalControl.Instance.Send_29_114(GameConst.DailyManxing), tick: AskAgain));
        manxing.SetActive(ElfMode.Instance.GetElfByElfID(buyVo.reward[0]) == null);
        cards.Reposition();
    }

    private void ShowCard(SceneObject card, byte id, string buyKey, Action<SysDailyGoalVo> leadToBuying)
    {
        if (BaseDataMgr.instance.GetDataById<SysDailyGoalVo>(id) is not { } goal) return;
        var state = DailyGoalMode.Instance.GetPDailyGoal(id)?.state;
        Fill(card, goal.desc, state == OfferState.Locked ? buyKey : "MouthCardView_100", button =>
        {
            if (state == OfferState.Locked) leadToBuying(goal);
            if (state == OfferState.Claimable) DailyGoalMode.Instance.GetReward(clickPlanId = id);
        });
        card.Find("btn_buy/hhhd")!.SetActive(state == OfferState.Claimable);
        card.Find("btn_buy")!.SetActive(state is not > OfferState.Claimable);
        card.Find("hav")!.SetActive(state > OfferState.Claimable);
    }

    private void Fill(SceneObject card, string description, string buttonKey, Action<Button> click)
    {
        var button = card.Get<Button>("btn_buy")!;
        card.Get<Label>("desc")!.Text = description.Replace('|', '\n');
        card.Get<Label>("btn_buy/label")!.Text = Word(buttonKey);
        button.onClick = _ =>
        {
            isOperation = true;
            click(button);
        };
    }

    private void ShowCollected()
    {
        DailyGoalObj.getReward(clickPlanId, out var item, out var count);
        if (item != 0) CommonNewItemsAlertView.Instance.Show([Rewards.One(item, count)]);
    }
}
