namespace Lanternvale.Roads;

[Excused("FlowerAlertView does not read", Because = "each opening tells of the gift that came last")]
[Excused("2 d ago", Because = "gifts from three days before turn a day older while the sweep looks")]
public sealed class FlowersRoads : Road
{
    private static FlowerMode Mode => FlowerMode.Instance;
    private static uint Daisies => FlowerMode.FlowerDic[FlowerType.one];

    public void Daisies_are_counted_out_and_answered()
    {
        AsVeteran();
        OpenFor("Odette");
        Reads("item0/name", Me.Name!); // the latest gift in the world
        Station("window");
        Click("function/5");
        Reads("item0/desc", "FlowerView_1300");

        Click("1/btn_ok");
        Reads("flowerNum/label", "1/10");
        Click("btn_cut");
        Reads("flowerNum/label", "1/10");
        Slide("slider", 0.3f);
        Click("btn_add");
        Reads("flowerNum/label", "4/10");
        Station("count");
        var (mine, hers) = (Mode.MyCharm, Mode.TargetFlowerInfo.charm);
        Click("btn_send");
        Toast("FlowerControl_100");
        Expect(() => Hero.Count(Daisies), 6);
        Reads("num2", $"{hers + 4 * 9}");
        Expect(() => Mode.MyCharm, mine + 4 * 3);
        Expect(() => Me.charm == Mode.MyCharm); // the hero's own sheet
        Click("FlowerView/btn_close");

        Until(() => Mode.ShowMainViewTips, FlowerRules.AnswerSeconds + 1);
        Click("flowerTips");
        Reads("FlowerReceiveAlert/content", "27"); // three daisies
        Closed<WaitingView>();
        Station("delivery");
        Click("FlowerReceiveAlert/btn_flower");
        Reads("left/name", "Odette");
        Expect(() => !Mode.ShowMainViewTips);
    }

    public void An_armful_rains_petals_and_one_blossom_holds_a_prize()
    {
        AsVeteran();
        OpenFor("Odette");
        Click("3/btn_ok");
        Click("btn_send");
        Opened<FlowerDropView>();
        Click("FlowerView/btn_close");
        Wait(3);
        Station("petals");
        Opened<FlowerDropView>();
        Rises(() => Hero.Count(FlowerRules.Prize), () =>
        {
            for (var blossom = 0; blossom < 3 && IsShown($"FlowerDropView/flower/{blossom}"); blossom++) Click($"FlowerDropView/flower/{blossom}");
        });
        FlowerRules.Deliver(Cast["Corin"], Cast["Maeve"], FlowerRules.Armful, 1, "");
        Expect(() => Mode.FlowerEffectList.Count, 1);
        Until(() => Mode.FlowerEffectList.Count == 0, 15);
        Opened<FlowerDropView>();

        FlowerRules.Deliver(Cast["Corin"], Cast["Maeve"], FlowerRules.Armful, 1, "");
        Expect(() => Mode.FlowerEffectList.Count, 1);
        FlowerControl.Instance.OnReConnect();
        Closed<FlowerDropView>();

        Push(new FlowerEffectMsg_52_9 { type = FlowerRules.Armful, awardGoods = [new() { id = FlowerRules.Prize, count = uint.MaxValue }] });
        Opened<FlowerDropView>();
    }

    public void What_the_bag_lacks_is_bought_and_eggs_come_back()
    {
        AsVeteran();
        OpenFor("Corin");
        Hero.Set(FlowerMode.FlowerDic[FlowerType.eggs], 0);
        Hero.Set(FlowerMode.FlowerDic[FlowerType.two], 0);
        Wait(0.1f);
        Click("4/btn_ok");
        Falls(() => Me.diamond, () => Confirm("5"));
        Toast("FlowerControl_200");

        Hero.Set(Currency.Diamonds, 8);
        Click("2/btn_ok");
        Confirm("9");
        Refused(No.Diamonds);
        Click("FlowerView/btn_close");
        Until(() => Mode.ShowMainViewEggTips, FlowerRules.AnswerSeconds + 1);
        Strip("eggs", 1);
        Click("eggsTips");
        Reads("FlowerReceiveAlert/content", "-9");
    }

    public void The_log_pages_by_kind()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_gongNeng");
        Click("btn_flower");
        Expect(() => Mode.GetFlowerLogList().Count, 10);
        Station("log");
        Scroll("item2", 10);
        Expect(() => Mode.GetFlowerLogList().Count, 12);
        Click("tab/4");
        Reads("item0/name", "Odette");
        Gone("item0/flower");
        Station("given");
        Click("tab/5");
        Click("item0/flower");
        Opened<FlowerView>();
        Closed<FlowerLogView>();
    }

    public void The_log_is_still_marked_at_the_next_visit_until_it_is_read()
    {
        AsVeteran();
        FlowerRules.Deliver(Cast["Odette"], Hero, FlowerRules.Rose, 2, "");
        Expect(() => Mode.isShowLogRed);
        SignInAgain();
        Expect(() => Mode.isShowLogRed);
        Open<FlowerLogView>();
        Expect(() => !Mode.isShowLogRed);
    }

    public void Charm_makes_its_hero_hardier()
    {
        AsBeginner();
        Rises(() => Me.Hp, () => FlowerRules.Deliver(Cast["Odette"], Hero, FlowerRules.Rose, 1, ""));
    }

    private void OpenFor(string name)
    {
        Open(() => PlayerMenuView.Instance.OpenView(Cast[name].Id, Cast[name].Name));
        Click("btn_flower");
        Reads("left/name", name);
    }

    private void Opens(FlowerView view) => view.OpenView(Cast["Odette"].Id);

    private void Opens(FlowerAlertView view)
    {
        FlowerRules.Deliver(Cast["Odette"], Hero, FlowerRules.Rose, 2, "");
        view.OpenView(true, FlowerAlertView.OfFlowers);
    }

    private static void Opens(FlowerDropView view) => view.OpenView(new FlowerEffectMsg_52_9 { type = (byte)FlowerType.three });
}
