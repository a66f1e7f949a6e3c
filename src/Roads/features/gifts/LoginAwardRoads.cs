namespace Lanternvale.Roads;

[Quiet("29_62")]
public sealed class LoginAwardRoads : Road
{
    public void A_day_is_signed_and_once_more_after_a_payment()
    {
        AsVeteran();
        OpenWelfare("900tab_mrjl");
        See("09/glow");
        Station("due");
        Click("10/item");
        NotSent("29_4");
        var due = Rewards.Of(LoginAwardMode.Instance.RowOf(9)!.goods)[0];
        var before = Hero.Count(due.id);
        Click("09/item");
        PopsUp($"{2 * due.count}"); // a VIP's day
        Expect(() => Hero.Count(due.id) - before == 2 * due.count);
        See("09/again");
        Gone("900tab_mrjl/hhhd");

        Click("09/item");
        NotSent("29_4");
        Station("hint");
        Click("btn_later");
        Hero.Did(new ToppedUp(1));
        See("900tab_mrjl/hhhd");
        Click("09/item");
        PopsUp($"{due.count}");
        See("09/taken");
        Expect(() => Hero.Count(due.id) - before == 3 * due.count);
        Click("ActivityView/btn_close");

        Advance(TimeSpan.FromDays(1));
        Open<LoginAwardView>(); // from outside the hub, and before the online gifts
        See("10/glow");
    }

    public void A_code_works_once()
    {
        AsVeteran();
        Open<CdKeyView>();
        Click("btn_receive");
        NotSent("29_2");
        Type("right_cdkey/input", SignBookRules.Code);
        Station("code");
        Rises(() => Me.gold, () => Click("btn_receive"));
        PopsUp("Paper Lantern");
        Click("ActivityView/btn_close");

        OpenWelfare("907tab_cdkey");
        Type("right_cdkey/input", SignBookRules.Code);
        Stays(() => Me.gold, () => Click("btn_receive"));
        Refused(SignBookRules.UsedCode);
        Advance(TimeSpan.FromMinutes(10));
        Expect(() => ActivityMode.Instance.OnlineGiftType, (byte)3); // news of another page
        Reads("right_cdkey/input", SignBookRules.Code);
    }

    public void Unread_books_are_pointed_out_on_entering()
    {
        AsBeginner(level: 100, stage: static hero => hero.Give(Item(100039), Item(100041)));
        Opened<GoodsMindUseView>();
        Expect(static () => GoodsMindUseView.Instance.pgoods.Count, 0); // the other one is for a higher level
    }

    public void Scripts_can_show_the_pet_of_the_milestones()
    {
        AsVeteran();
        var page = Open<LoginAwardView>();
        See("09/glow");
        Open(page.initData + (Action)page.initBottomGrid + page.setBottomGrid + page.loadTrumpModel + page.SetScrollViewPos);
        Reads("bottom/Grid/1/label", "Pipkin");
        See("bottom/Grid/1/taken");
        Gone("bottom/Grid/2/taken");
        Wait(1);
        Station("milestones");
    }
}
