namespace Lanternvale.Roads;

[Excused("opening of HolidayCelebrationsView is lost: HolidayCelebrationsView/", Because = "the first report to come chooses the tab")]
public sealed class FestivalRoads : Road
{
    private const uint Lantern = ExchangeRules.Lantern;

    private static HolidayCelebrationsMode Mode => HolidayCelebrationsMode.Instance;

    public void All_seven_tabs_are_visited_and_their_dots_go_out()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Set(Lantern, 0);
            PaymentRules.Credit(hero, 6, 60);
        });
        See("btn_HolidayCelebrations/hhhd");
        Click("btn_HolidayCelebrations");
        foreach (var request in (string[])["29_43", "29_14", "15_2", "29_51", "29_100", "16_1"]) Sent(request);
        Reads("landing/item0/desc", "Day 1");
        Dead("landing/item1/btn_get");
        Station("days");
        Click("landing/item0/btn_get");
        PopUpPasses();
        Reads("landing/item0/desc", "Day 2");
        Gone("function/1/hhhd");

        Click("function/2");
        Station("top-up");
        Push(new GiftGetPayActivityRewardMsg_29_16 { id = 201 }); // another window's claim
        Wait(0.5f);
        Expect(() => !IsOpen<CommonNewItemsAlertView>());
        Click("pay/btn_get");
        PopUpPasses();
        Reads("pay/btn_get/label", "HPayView_200");
        Gone("function/2/hhhd");

        Click("function/4");
        Reads("cost/item0/name", "Hesper");
        Reads("cost/item6/name", "PayTopList_300");
        Station("patrons");

        Click("function/5");
        Reads("left/point", "30");
        Station("points");
        Dead("right/item1/btn_get");
        Rises(() => InBag(Lantern), () => Click("right/item0/btn_get"));
        Reads("right/item0/desc", "50");
        Gone("function/5/hhhd");
        Click("left/item4/btn_go"); // to the basket
        Reads("btn_buy/price", "188");
        Station("basket");
        Rises(() => InBag(FestivalRules.Basket), () => Click("btn_buy"));
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 10);
        Expect(() => Mode.GiftHolidayTaskMsg!.point, 80u);
        See("function/5/hhhd");

        Hero.Set(Lantern, 0);
        Hero.Give(Item(Lantern, 1), Item(Lantern, 2, bound: true)); // two stacks
        Click("function/6");
        See("3/3");
        Dead("celebrationDuihuan/item2/btn_get");
        Station("stall");
        Click("celebrationDuihuan/item1/btn_get");
        Confirm("Star Chart");
        PopUpPasses();
        Reads("celebrationDuihuan/item1/tips", "2 left");
        Dead("celebrationDuihuan/item0/btn_get");
        Gone("function/6/hhhd");

        Click("function/8");
        Station("twice");
        Click("copyDouble/btn_go");
        Closed<HolidayCelebrationsView>();
        Opened<CopyMainView>();
    }

    public void Tasks_lead_to_their_features_and_an_empty_list_keeps_the_board()
    {
        AsVeteran();
        Click("btn_HolidayCelebrations");
        Click("function/5");
        Push(new QuizQuizEndMsg_46_12());
        Click("left/item3/btn_go");
        Toast("ExperienceMode_200");
        Push(new GiftHolidayTaskMsg_29_100());
        Expect(() => Mode is { isOpenHolidayCelebrations: false, ShowHHHdHolidayCelebrationsCrazy: false, GiftHolidayTaskMsg: not null });
        Click("left/item1/btn_go");
        Closed<HolidayCelebrationsView>();
        Click("GodTreeView/btn_close");

        Push(new QuizQuizStartMsg_46_11 { remainTime = 500 });
        Click("btn_HolidayCelebrations");
        Click("function/5");
        Click("left/item3/btn_go");
        Arrive(QuizMode.Map);
    }

    public void What_the_last_feast_still_held_comes_by_post()
    {
        AsVeteran();
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(Hero.Clock.WeekEnd()) + 5));
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Title == "The Feast of Lanterns"));
    }
}
