namespace Lanternvale.Roads;

public sealed class KitchenRoads : Road
{
    public void Breakfast_is_booked_the_day_before_and_served_from_six()
    {
        AsVeteran(stage: static hero => hero.Record<BreakfastRules.Bookings>().Booked.Clear());
        ClickCamp();
        Click("function/action");
        Click("The early bird is paid");
        Reads("btn_daka/title", "BreakfastView_100");
        Dead("btn_daka");
        Station("booking");
        Rises(() => BreakfastMode.Instance.breakfastInfo!.orderNum, () => Click("btn_yuyue"));
        Reads("btn_yuyue/title", "BreakfastView_600");
        Dead("btn_yuyue");

        Reopen(after: TimeSpan.FromHours(15));
        Reads("btn_daka/title", "BreakfastView_200");
        Open(BreakfastControl.Instance.SignBreakfast);
        Refused(BreakfastRules.TooEarly);

        Reopen(after: TimeSpan.FromHours(6));
        Reads("btn_daka/title", "BreakfastView_300");
        Station("served");
        Rises(() => int.Parse(Text("TopLeft/daka/num")), () => Click("btn_daka"));
        Reads("btn_daka/title", "BreakfastView_400");
        Expect(() => CampMode.Instance.CampTick, 50_020u);
    }

    public void A_second_dish_is_asked_about_twice_and_takes_the_place_of_the_first()
    {
        AsVeteran(map: Camps.WarMap);
        Open(() => AutoRoad.MoveToNpc(100151, false));
        Opened<NpcDialogView>(seconds: 20);
        Click("Canteen");
        Expect(() => Find<RowList>("scrollView/grid").Count, 4);
        Station("canteen");
        Click("price", beside: "Honey Porridge");
        Rises(() => Me.Hp, () => Confirm("20 meal tickets"));

        Click("price", beside: "Lantern Cake");
        Confirm("30 diamonds");
        Falls(() => Me.Hp, () => Confirm("still full of Honey Porridge"));

        Hero.Set(Currency.MealTickets, 0);
        Click("price", beside: "Jam Tart");
        Confirm();
        Confirm("Lantern Cake");
        Refused(No.Goods);
    }

    private void Reopen(TimeSpan after)
    {
        Click("BreakfastView/btn_close");
        Advance(after);
        Open(UIGuideConst.UI_BREAKFAST);
    }
}
