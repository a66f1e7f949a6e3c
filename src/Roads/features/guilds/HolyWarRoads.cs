namespace Lanternvale.Roads;

[Excused("Beimian is covered by TwelveHolyWarView/left/Grid", Because = "while they are shuffled the cards lie on one pile")]
public sealed class HolyWarRoads : Road
{
    private const uint ThirdHouse = 60103, FourthHouse = 60104, LastHouse = 60112;

    public void The_cards_are_shuffled_and_drawn_and_the_ranking_comes_in_pages()
    {
        AsVeteran();
        Click("btn_twelveHolyWar");
        See("btn_begin/hhhd");
        Reads("self/layer", "2");
        Station("prizes");
        Open(() =>
        {
            TwelveHolyWarControl.Instance.RequestHolyWarRankMsg(2);
            TwelveHolyWarControl.Instance.RequestHolyWarRankMsg(2);
        });
        Wait(1);
        Expect(() => Find<RowList>("container/oncenter").Count, 20);

        Click("btn_begin");
        Strip("shuffle", seconds: 3);
        Wait(0.5f);
        Click("5/Beimian");
        Reads("left/count", "1");
        See("cloneParent/icon");
        Gone("cloneParent/icon");
        Click("7/Beimian");
        Reads("left/count", "0");
        Click("8/Beimian");
        Refused(HolyWarRules.NoDraws);

        Click("btn_close");
        Open(static () =>
        {
            TwelveHolyWarView.Instance.OpenView();
            TwelveHolyWarMode.Instance.UpdateHolyWarRankMsg(new() { page = 2, pageSum = 2 }); // a late answer to the last opening
        });
        Expect(() => Find<RowList>("container/oncenter").Count, 10);
        Scroll("right/container", 10);
        Expect(() => Find<RowList>("container/oncenter").Count >= 20);
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("129_3"); // which would begin the list anew
        Reads("left/count", "0");
        See("5/kapai");
        Gone("8/kapai");
        Station("drawn");
    }

    public void A_house_that_is_cleared_counts_down_to_the_next()
    {
        AsVeteran();
        Click("btn_twelveHolyWar");
        Reads("self/layer", "2");
        Click("btn_go");
        Arrive(ThirdHouse);
        Reads("Twelve/layer", "House of the Ladle");
        Station("house");
        Hero.Fall();
        Reads("MainView/revive", "4");
        Until(() => !Hero.IsFallen, 6);
        Expect(() => Hero.Map, ThirdHouse);
        Rises(() => Me.gold, Clear);
        Reads("container/wish", "100");
        Reads("daojishi", "next house in 4");
        Station("lit");
        Arrive(FourthHouse);
        Gone("daojishi");
        Reads("container/wish", "0");
        Station("court");
        AdvanceToClosing(HolyWarRules.Hours);
        Arrive(Hero.Town);
        Gone("btn_twelveHolyWar");
    }

    public void The_last_house_leads_home_and_the_doors_close_early()
    {
        AsVeteran(stage: static hero => hero.Record<HolyWarRules.Climb>().Lit = 11);
        Enter();
        Arrive(LastHouse);
        Clear();
        Reads("daojishi", "All twelve are lit");
        Arrive(Hero.Town);
        Enter();
        Toast("TwelveHolyWarView_100");
        AdvanceToClosing(HolyWarRules.Hours, secondsLater: -280);
        Click("btn_go");
        Toast("TwelveHolyWarView_300");
        AdvanceToClosing(HolyWarRules.Hours);
        Click("btn_go");
        Toast("TwelveHolyWarView_400");
        NotSent("4_1");
    }

    public void Cards_that_nobody_has_turned_come_by_mail()
    {
        AsVeteran();
        Advance(TimeSpan.FromDays(1));
        Expect(() => Hero.Record<Mailbox>().Letters.Find(static letter => letter.Title == "Twelve Lamps")?.Goods.Count, 2);
    }

    private void Enter()
    {
        Open(UIGuideConst.UI_TWElVE_HOLY_WAR);
        Reads("self/layer", "1");
        Click("btn_go");
    }

    private void Clear()
    {
        foreach (var keeper in Hero.Place!.Beasts.FindAll(static beast => beast.IsAlive)) Hero.Place.Fell(keeper, Hero);
    }
}
