namespace Lanternvale.Roads;

[Quiet("29_37")]
public sealed class InvestRoads : PayingRoad
{
    public void A_plan_is_bought_and_pays_as_the_hero_grows()
    {
        AsBeginner(level: 39, stage: static hero => PaymentRules.Credit(hero, amount: 6, diamonds: 700));
        Click("btn_touzi");
        Station("plans");
        Click("Acorn Plan");
        Click("btn_queding");
        Toast("InvestPlanView_700");

        Click("function/grid/tab0");
        Click("btn_queding");
        Agree(88);
        Reads("btn_queding/label", "InvestPlanView_800");
        Expect(() => (Me.diamond, Me.vip), (700u, (byte)2)); // the money has bought the plan, not diamonds
        Click("btn_get");
        Receive();
        Expect(() => Me.diamond, 1580u);
        Gone("btn_get");
        Hero.SetLevel(40);
        Rises(() => Me.diamond, () => Click("btn_get"));
        Receive();
        Expect(() => Count("hasget"), 2);

        Click("function/grid/tab1");
        Click("btn_queding");
        Falls(() => Me.diamond, () => Confirm("680 diamonds"));
        Toast("You have joined the Acorn Plan");
        See("tab1/hhhd");
        Station("bought");
    }

    public void What_was_bought_and_claimed_as_the_link_broke_shows_when_it_is_back()
    {
        AsVeteran(level: 39, stage: static hero => hero.Record<InvestmentRules.Plans>().Groups.Clear());
        Click("btn_touzi");
        Click("Acorn Plan");
        Click("btn_queding");
        LoseAnswer<GiftInvestmentPlanInfoMsg_29_11>(() => Confirm("680 diamonds"));
        Reads("btn_queding/label", "InvestPlanView_400");
        LoseAnswer<GiftGetInvestmentPlanRewardMsg_29_13>(() => Click("btn_get"));
        Gone("btn_get");
        Click("InvestPlanNewView/btn_close");

        Click("btn_czhd");
        Click("Bundles");
        LoseAnswer<GiftGetSuperGiftRewardMsg_29_32>(() => Click("btn_get"));
        Reads("item0/email", "1 of 2 left");
    }

    public void The_old_panel_shows_a_plan_with_its_progress()
    {
        AsVeteran(level: 60);
        Opens(InvestPlanView.Instance);
        Click("Acorn Plan");
        See("(60/70)");
        Station("single plan");
        Rises(() => Me.bindingDiamond, () => Click("btn_get"));
    }

    public void Pay_activities_reward_what_has_been_paid_and_spent()
    {
        AsBeginner(level: 30);
        See("btn_czhd/hhhd");
        Click("btn_czhd");
        Gone("btn_get");
        Gone("Feast Gift");
        Click("btn_go");
        Pay(30);
        PayAndLeave(30);
        Click("InvestPlanView/btn_close");

        Click("btn_czhd");
        Reads("activities/value", "600");
        Station("total");
        for (var i = 0; i < 2; i++)
        {
            See("tab2/hhhd");
            Rises(() => Me.gold, () => Click("btn_get"));
            Receive();
        }
        Gone("tab2/hhhd");

        for (var claims = 0; claims < 2; claims++)
        {
            Click("Again, Please");
            Reads("item0/email", $"claimed {claims}");
            Station("repeated");
            Click("btn_get");
            Receive();
        }
        Click("Again, Please");
        Gone("btn_get");

        Hero.Pay(Diamonds(100));
        Wait(0.5f);
        Click("Market Day");
        See("btn_get");
        Advance(TimeSpan.FromDays(1));
        Click("Market Day");
        Gone("btn_get");
        Click("btn_go");
        Opened<MallShopView>();
    }

    public void Super_gifts_are_bought_for_diamonds_and_for_money()
    {
        AsVeteran();
        Click("btn_czhd");
        Click("Bundles");
        Falls(() => Me.diamond, () => Click("btn_get"));
        Receive();
        Reads("item0/email", "1 of 2 left");

        Click("Hampers");
        Click("btn_get");
        Stays(() => Me.diamond, () => Agree(12));
        Reads("item0/btn_get/label", "HaoliItem_600");
        Station("hampers");
        Rises(() => Me.diamond, () => Click("btn_get"));
        Receive();
        Until(static () => !IsOpen<CommonNewItemsAlertView>(), 20);
        Reads("item0/email", "0 of 1 left");
        Click("btn_get");
        Toast("HaoliItem_700");
        Push(new GiftUpdateSuperGiftInfoMsg_29_31 { id = SuperGiftRules.ForMoney, index = 0, count = 2 });
        See("item0/sellout");
    }

    public void A_payer_climbs_the_rank_and_gets_its_prize()
    {
        AsBeginner(level: 30);
        Click("btn_czhd");
        Click("Top Patrons");
        Reads("payTopList/ranking", "7+");
        See("PayTopList_300");
        Click("btn_go");
        PayAndLeave(128);
        Click("Top Patrons");
        Reads("item3/name", Me.Name!);
        Station("rank");
        Rises(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "Top Patrons"), () => Advance(TimeSpan.FromDays(14)));
        Click("Top Patrons");
        Reads("payTopList/ranking", "7+");
    }

    public void The_month_card_is_bought_and_collected_and_the_elf_taken_home()
    {
        AsBeginner(level: 30, stage: static hero => hero.Set(Currency.Diamonds, 1000));
        Click("btn_mouthCard");
        Station("cards");
        Click("wuxian/btn_buy");
        Reads("model/vip", "6");
        Click("btn_guanbi");
        Click("moon/btn_buy");
        Pay(25);
        Expect(() => (Me.diamond, MallMode.Instance.IsFirstPay, PayView.Instance.GetPayList()[^1].money), (1250u, false, 25));
        Click("0_25");
        Toast("PayView_1500");
        Opened<MallMainView>().CloseView();

        Rises(() => Me.bindingDiamond, () => Click("moon/btn_buy"));
        Receive();
        See("moon/hav");
        Advance(TimeSpan.FromDays(1));
        See("moon/btn_buy/hhhd");
        Expect(() => InvestPlanMode.Instance.MouthCardTips && MallMode.Instance.mouthCardLeftDay == 29);

        Click("manxing/btn_buy");
        Falls(() => Me.diamond, () => Confirm("980 diamonds"));
        Admire();
        Gone("manxing");
        Station("without the elf");
    }

    public void What_nobody_has_collected_of_the_month_card_comes_by_mail()
    {
        AsBeginner(level: 30, stage: MonthCardRules.Renew);
        Advance(TimeSpan.FromDays(1));
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter is { Title: "Moon Card", Goods: [{ count: 100 }] }));
    }

    private void Opens(InvestPlanView _)
    {
        Open<InvestPlanMainView>();
        Open(static () => InvestPlanMainView.Instance.InitPlanToggle());
        Click("Lamplighter's Fund");
    }

    private void Opens(ActivitiesView _) => Open<InvestPlanMainView>();

    private void Opens(HaoliView _) => OpenTab("Bundles");

    private void Opens(PayTopList _) => OpenTab("Top Patrons");

    private void OpenTab(string title)
    {
        Open<InvestPlanMainView>();
        Click(title);
    }
}
