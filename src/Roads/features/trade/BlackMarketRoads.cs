namespace Lanternvale.Roads;

public sealed class BlackMarketRoads : Road
{
    private const uint Cloth = GoodsConst.BLACK_REFRESH_ID, Bram = 100006;

    private static BlackMarketMode Mode => BlackMarketMode.Instance;

    public void Each_slot_is_bought_once_until_the_dealer_looks_again()
    {
        AsVeteran(stage: static hero => hero.Set(Cloth, 1));
        OpenBag();
        Open(UIGuideConst.UI_MLACK_MARKET);
        Opened<BlackMarketView>();
        Closed<GoodsView>();
        Reads("moneyValue", "600");
        Falls(() => Mode.nextTimeRe, () => Wait(2));
        Click("row1/mz");
        Falls(() => Mode.coin, () => Confirm());
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 10);
        See("row1/sellout");
        Station("sold");
        Click("row1/mz");
        Gone("btn_queding");

        Hero.Pay(Item(BlackMarketRules.Coins, Mode.coin));
        Expect(() => Find<Label>("row0/price").Color, ColorConst.RED_COLOR);
        Click("row0/mz");
        Confirm();
        Refused(BlackMarketRules.TooFewCoins);

        Stays(() => Me.diamond, () => Click("btn_refresh"));
        Gone("sellout");
        Reads("cost/item/num", "0");
        Reads("cost/txt", "for 10 diamonds");
        for (var i = 0; i < BlackMarketRules.Refreshes; i++) Falls(() => Me.diamond, () => Click("btn_refresh"));
        Reads("cost/txt", "for 80 diamonds");
        Station("poor");
        Click("btn_refresh");
        Refused(No.TimesLeft);

        Click("btn_close");
        Opened<GoodsView>();
        Open(UIGuideConst.UI_MLACK_MARKET);
        Opened<BlackMarketView>();
        NotSent("70_1");
        Open(static () => BlackMarketControl.Instance.request1(force: true));
        Sent("70_1");
    }

    public void The_purse_is_right_though_the_link_broke_at_a_purchase()
    {
        AsVeteran();
        Open(UIGuideConst.UI_MLACK_MARKET);
        Click("row1/mz");
        LoseAnswer<BlackMarketBlackCoinMsg_70_1>(() => Confirm());
        Expect(() => Mode.coin < 600 && Mode.coin == Hero.Count(BlackMarketRules.Coins));
    }

    public void The_merchant_has_a_back_door()
    {
        AsBeginner(level: 29);
        Tap(AppMap.Instance.GetNpcDisplay(Bram));
        Click("Back Door");
        Toast("30");
        NotSent("70_2");
        Hero.SetLevel(30);
        Expect(() => Me.Level == 30);
        Tap(AppMap.Instance.GetNpcDisplay(Bram));
        Click("Back Door");
        Opened<BlackMarketView>();
    }

    public void A_guided_purchase_closes_the_market()
    {
        AsVeteran();
        Open(static () => GoodsGuideToGetView.Instance.OpenTheView(AuctionRules.SunStone));
        Click("btn_go", beside: "Back Door");
        var (view, told) = (Opened<BlackMarketView>(), 0);
        view.updateCallback = () => told++;
        Click(view.guideButton!.Object);
        Confirm();
        Closed<BlackMarketView>();
        Expect(() => told == 1 && !IsOpen<CommonNewItemsAlertView>());
    }

    public void The_dialog_for_scripts_adds_up_a_count_and_buys_the_slot()
    {
        AsVeteran();
        Open(UIGuideConst.UI_MLACK_MARKET);
        var market = Opened<BlackMarketView>();
        var (dialog, slot) = (BlackMarketAlertView.Instance, Mode.posInfo.MaxBy(static slot => slot.num)!);
        Open(() => market.WhileOpen.Load<SceneObject>(BlackMarketAlertView.Template, template =>
        {
            var root = SceneObject.Copy(template, market.gameObject);
            root.Get<Panel>()!.Depth = market.FindInChild<Panel>()!.Depth + 50;
            dialog.Init(root);
            dialog.setCurrentGoods(slot);
        }));
        Click("btn_m");
        Reads("num/input", $"{slot.num}/{slot.num}");
        Reads("need/value", $"{slot.num * slot.price}");
        Station("dialog");
        Click("btn_buy");
        Expect(() => !slot.canBuy && !dialog.isOpen);
    }

    private static void Opens(BlackMarketView view) => view.Show();
}
