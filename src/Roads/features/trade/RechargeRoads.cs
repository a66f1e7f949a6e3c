using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Roads;

[Excused("is lost: RechangeAddView/", Because = "an opening begins at the next box, and an open one stays at the chosen one")]
public sealed class RechargeRoads : PayingRoad
{
    private const string Tencent = "000184";

    public void A_top_up_brings_what_its_price_promises()
    {
        AsBeginner(stage: static hero => hero.Vip = 1);
        Open(UIGuideConst.UI_GUIDE_CHONZHI);
        See("0_30/doubleFlag");
        Reads("0_30/count", "606");
        Station("prices");
        Pay(30);
        Expect(() => (Me.diamond, Me.vip), (606u, (byte)2));
        Reads("exp_progress_bar/label", "360/1000");
        Gone("doubleFlag");
        Gone("PayView_200");

        Reads("0_68/count", "1047"); // a price not yet bought
        Pay(68);
        Reads("0_68/count", "771");
        Pay(68);
        Expect(() => Me.diamond, 606u + 1047 + 771);
        Station("paid");

        LoginMode.Instance.PaymentOpened = false;
        Stays(() => Me.diamond, () => Click("0_6"));
        Toast("PayView_3000");
        Click("vip/btn_vipnext");
        Closed<MallMainView>();
        Opened<VIPView>();
    }

    public void An_order_is_credited_once_however_often_it_is_reported()
    {
        AsVeteran(stage: static hero => hero.Vip = 0);
        Open(UIGuideConst.UI_GUIDE_CHONZHI);
        var before = Me.diamond;
        Web.Faults["/pay"] = WebFault.Missing; // the order arrives, the answer does not
        Pay(6);
        Wait(12);
        Expect(() => Web.Count("/pay") >= 3 && App.Settings.GetText("practice_shop_orders") != "[]");
        Web.Faults.Clear();
        Until(static () => App.Settings.GetText("practice_shop_orders") == "[]", 10);
        Expect(() => Me.diamond, before + 60);
    }

    public void An_order_left_from_the_last_run_is_credited_on_entering()
    {
        AsBeginner(stage: static hero =>
        {
            string Order(string id) => $$"""{"orderId":"{{id}}","serverId":"1","roleId":"{{hero.Id}}","amount":"6"}""";
            hero.Record<PaymentRules.Payments>().Orders["credited"] = 6;
            App.Settings.SetText("practice_shop_orders", $"[{Order("credited")},{Order("lost")}]");
        });
        Until(static () => App.Settings.GetText("practice_shop_orders") == "[]", 10);
        Expect(() => Me.diamond, 120u);
    }

    public void A_stores_orders_are_kept_until_the_server_has_acknowledged_them()
    {
        AsVeteran(stage: static hero => hero.Record<PaymentRules.Payments>().Orders["reported"] = 6);
        SDKType.init(Tencent);
        Allow("is no number");
        PendingOrders.Add("smudged", "6,0");
        PendingOrders.Add("unknown", "30");
        Open(static () => PayView.Instance.PayComplete(new() { ["retCode"] = "1", ["saveNum"] = "6" }));
        NotSent("45_30");
        Open(static () => PayView.Instance.PayComplete(new() { ["retCode"] = "0", ["saveNum"] = "6" }));
        Refused(No.SuchThing);
        Expect(() => string.Join(' ', PendingOrders.All), "(smudged, 6,0) (unknown, 30)");

        SDKType.init("001001");
        Stays(() => Me.diamond, static () => PayView.Instance.GoToPay(6, 6, "60", "", false));
        Open(static () => PayView.Instance.PayComplete(new() { ["retCode"] = "0", ["saveNum"] = "6", ["channel"] = "google", ["token"] = "reported" }));
        Sent("45_31");

        SDKType.init("000033");
        Open(static () => PayView.Instance.GoToPay(6, 6, "60", "", false));
        Sent("45_6");
        Rises(() => Me.diamond, () => Agree(6));
    }

    public void A_reviewer_sees_every_price_and_a_second_store_has_its_own()
    {
        AsVeteran();
        GameConfig.FuncMode = FUNCTION_MODE.TW_CHECK;
        Open(UIGuideConst.UI_GUIDE_CHONZHI);
        Gone("pay/vip");
        Expect(() => string.Join(' ', PayView.Instance.GetPayList().Select(static row => row.money)), "1 3 6 8 18 25 30 60 68 93 128 328 588 648");
        Rises(() => Me.diamond, () => PayAndLeave(8));

        GameConfig.FuncMode = default;
        GameConfig.Money_Pay_MODE = 1000;
        GameConfig.G_PAY_MODE = GOOGLE_PAY_MODE.Contain_Other;
        BaseDataMgr.instance.GetDataById<SysPay>(30)!.pay_mode = 1200;
        Open(UIGuideConst.UI_GUIDE_CHONZHI);
        See("Recharge.NoPrices");
        Click("2btn_menu_other");
        See("1200_30");
        Station("second store");
    }

    public void The_first_gifts_are_earned_and_claimed_in_turn()
    {
        AsBeginner(job: 2, level: 10);
        Click("btn_shouchong");
        Reads("btn_get/label", "InitalChargeView_400");
        Station("first");
        Click("btn_get");
        Closed<InitalChargeView>();
        PayAndLeave(128);

        Click("btn_shouchong");
        Click("tabs/tab2"); // too soon after the last change
        See("tab0/selected");
        Click("btn_get");
        Admire();
        Receive();
        Expect(() => Hero.Count(37201) == 1);
        See("tab1/selected");
        Station("second");
        var first = BaseDataMgr.instance.GetDataById<SysInitialCharge>(1)!;
        // kinds that no tier has today
        first.model2_type = 6;
        first.model2_id = [2001];
        first.model3_id = [10001];
        first.model_height3 = 64;
        Click("tabs/tab0");
        Dead("btn_get");
        Station("a weapon and a title");
        Wait(1);
        Click("tabs/tab2");
        Station("third");
        Click("btn_get");
        Receive();
        Click("btn_get");
        Receive();
        Click("InitalChargeView/btn_close");
        Gone("btn_shouchong");
        Click("btn_chongzhi");
        Opened<PayView>();

        Click("MallView/btn_close");
        Stays(() => Me.diamond, () => Hold("btn_chongzhi", seconds: 11)); // an order without an amount
        Until(static () => App.Settings.GetText("practice_shop_orders") == "[]", 10);
        Opened<PayView>();
    }

    public void An_offer_flies_out_and_back_unless_it_is_touched()
    {
        WithOffers();
        AsBeginner(map: 10001, level: 31, stage: HasSeenFirstOffers);
        Hero.SetLevel(32);
        Opened<InitalChargeView>();
        Strip("flight", 1.2f);
        Closed<InitalChargeView>(seconds: 17);
        Closed<TopMaskView>();

        Open(static () => InitalChargeView.Instance.Offer());
        Wait(1.5f);
        Click("InitalChargeView/btn_close");
        Open(static () => InitalChargeView.Instance.OpenView());
        Wait(16); // the offer's time is over, but this is the player's own opening
        Opened<InitalChargeView>();
        Click("tabs/tab1");
        Open(static () => InitalChargeView.Instance.AutoCloseView());
        Wait(2);
        Click("InitalChargeView/btn_close");

        MapControl.Instance.ShowPay("ShowPay");
        CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_GUIDE_SKILL_NORMAl, null); // chosen where the fight was lost
        Hero.SendTo(Server.World.Places[10000]);
        Arrive(10000);
        Opened<SkillNewView>();
        Wait(3);
        Closed<InitalChargeView>();
        Click("SkillView/btn_close");
        Opened<InitalChargeView>();
        Expect(() => MapControl.Instance.showingPay);
        Closed<InitalChargeView>(seconds: 20);
        Expect(() => !MapControl.Instance.showingPay);
    }

    public void The_old_panel_of_the_first_payment_pages_through_the_gifts()
    {
        AsVeteran();
        Opens(FirstPayView.Instance);
        Reads("left/name", "Sunday Uniform");
        Station("first payment");
        Click("btn_left");
        Click("btn_right");
        Reads("right/btn_pay/label", "Reach VIP 1");
        Click("btn_left");
        Click("right/btn_pay");
        Closed<MallMainView>();
        Expect(() => Hero.Goods.InBag.Concat(Hero.Goods.Worn).Any(static piece => piece is { goodsId: 37121, equip: [{ appraiseAttr.Count: 5 }] }));
    }

    public void A_box_that_was_opened_as_the_link_broke_is_empty()
    {
        AsVeteran();
        Open<RechangeAddView>();
        LoseAnswer<GiftRechargeRewardMsg_29_86>(() => Click("box0"));
        See("box0/Get");
    }

    public void All_top_ups_fill_the_track_and_open_its_boxes()
    {
        AsBeginner(level: 30);
        Click("btn_ReChange");
        Reads("OverTime", "13 d 13 h");
        Click("RechangeAddView/btn_pay");
        PayAndLeave(68);
        See("RechangeAddView/Model");
        See("MoneyView/huangjin");
        Click("RechangeAddView/btn_pay");
        Click("vip/btn_vipnext"); // the recharge window is left in another way
        Click("VIPView/btn_guanbi");
        See("RechangeAddView/Model");
        Expect(() => (Find<ProgressBar>("box1/bar").Value, MathF.Round(Find<ProgressBar>("box2/bar").Value, 2), Find<ProgressBar>("box3/bar").Value), (1f, 0.54f, 0f));
        Station("paid");
        Click("box1");
        Receive();
        See("box1/Get");
        Click("box1");
        Toast("RechangeAddView_100");
        Click("box2");
        Toast("ClosetView_3601");
        foreach (var box in (int[])[2, 3, 4, 5, 6])
        {
            Wait(1.3f);
            Click($"box{box}");
            NotSent("29_86");
            Station($"tier {box}");
        }
        Expect(() => Find<RewardStrip>("rewards").Slots.Single(static slot => slot.IsEquip).GoodsInfo!.equip[0].appraiseAttr.Count, 5);

        Click("RechangeAddView/btn_close");
        Closed<MoneyView>();
        Advance(TimeSpan.FromHours(3));
        Click("btn_ReChange");
        Reads("OverTime", "13 d 10 h");
    }

    private void Opens(FirstPayView _)
    {
        Open<MallMainView>();
        Open(static () =>
        {
            PayView.Instance.CloseView();
            FirstPayView.Instance.HostIn(MallMainView.Instance.FindChild("firstpay")!);
            FirstPayView.Instance.OpenView();
        });
    }

    private void Opens(PayView _) => Open<MallMainView>();
}
