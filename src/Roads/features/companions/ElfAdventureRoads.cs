using static Lanternvale.PracticeServer.Rules.ElfRules;

namespace Lanternvale.Roads;

public sealed class ElfAdventureRoads : Road
{
    private static ElfAdventureMode Mode => ElfAdventureMode.Instance;

    public void Elves_are_sent_recalled_hurried_and_rewarded()
    {
        Enter();
        Reads("explore/team", "0/2");
        Click("item0/btn_go");
        var picker = Opened<ElfAGoView>();
        Pick(picker.m_Scroll, ElfOf(Mote), ElfOf(Cinder), ElfOf(Fizzle), ElfOf(QueenIcicle)); // the fourth is left out
        Dead("ElfAGoView/btn_go");
        Pick(picker.m_Scroll, ElfOf(Cinder), ElfOf(Nightcap));
        Station("party");
        Click("ElfAGoView/btn_go");
        Reads("explore/team", "1/2");
        Click("item0/btn_c");
        Reads("explore/team", "0/2");

        Send("item0", ElfOf(QueenIcicle));
        Click("item1/btn_go");
        Expect(() => Opened<ElfAGoView>().m_Scroll.i_Count, 4); // of ice, and at home
        Pick(ElfAGoView.Instance.m_Scroll, ElfOf(QueenIcicle, 1));
        Click("ElfAGoView/btn_go");
        Click("item1/btn_q");
        Falls(() => Me.bindingDiamond, () => Confirm("5 bound diamonds"));
        See("item1/btn_get");
        Station("board");

        Until(() => IsShown("item0/btn_get"), 25);
        Rises(() => InBag(Honeydew), () => Click("item0/btn_get"));
        Opened<GetItemView>();
        Dead("item0/btn_get");
        Click("item1/btn_get");
        Dead("item1/btn_get");
        Click("explore/btn_flash");
        Falls(() => Me.bindingDiamond, () => Confirm("10 bound diamonds"));
        See("item0/btn_go");

        Click("ckb_up");
        Reads("equipment/lvl", "Lv.3");
        Reads("difficulty", "A");
        Reads("list/item3/name", "Lv.4");
        Station("renown");
        Click("list/item2/bg");
        Reads("tips/tips", "grade A");
        Station("tip");
        Click("tips/bg");
        Gone("equipment/tips/bg");
    }

    public void A_refused_errand_stays_as_it_was()
    {
        Enter(static hero => hero.Record<ErrandRules.Board>().Level = 1);
        Send("item0", ElfOf(QueenIcicle));
        Send("item1", ElfOf(QueenIcicle, 1));
        Refused(ErrandRules.NoTeamFree);
        See("item1/btn_go");

        Hero.Set(Currency.BoundDiamonds, 0);
        Hero.Set(Currency.Diamonds, 0);
        Click("item0/btn_q");
        Confirm();
        Refused(No.Diamonds);
        See("item0/btn_c");
    }

    public void A_board_whose_errands_all_stay_is_not_paid_for()
    {
        Enter(static hero => hero.Record<ErrandRules.Board>().Errands.ForEach(static errand => errand.Task.time = 1));
        Click("explore/btn_flash");
        Stays(() => (Me.diamond, Me.bindingDiamond), () => Confirm("10 bound diamonds"));
        Refused(ErrandRules.AllStay);
    }

    public void Others_are_robbed_while_robberies_are_left()
    {
        Enter();
        Click("ckb_get");
        See("ckb_get/tips");
        Expect(() => Mode.robTaskMsg!.list.TrueForAll(static target => target.name != ""));
        Rises(() => InBag(Honeydew), () => Rob("item0", ElfOf(QueenIcicle)));
        Opened<GetItemView>();
        Reads("item0/state", "ElfAdventurePlunder_100");
        Dead("item0/btn_get");
        Reads("plunder/count", "1");
        Station("robbed");

        Click("plunder/btn_flash");
        Reads("item0/state", "ElfAdventurePlunder_200");
        Rob("item0", ElfOf(QueenIcicle, 1));
        Gone("ckb_get/tips");
        Rob("item1", ElfOf(Thunderhare), ElfOf(Thunderhare, 1), ElfOf(Nightcap));
        Refused(No.TimesLeft);
        Reads("item1/state", "ElfAdventurePlunder_200");
        Expect(() => Mode.usedElfId.Count, 2);
    }

    public void Their_level_lights_the_dot()
    {
        AsBeginner(level: 35);
        Expect(() => Mode.taskMsg != null && !Mode.HasNews());
        Open(() => Hero.SetLevel(36));
        Expect(Mode.HasNews);
    }

    public void Each_day_brings_new_errands_and_robberies()
    {
        AsVeteran(stage: static hero =>
        {
            foreach (var errand in hero.Record<ErrandRules.Board>().Errands)
            {
                errand.Task.time = 1;
                errand.Task.isReward = 1;
            }
            while (RobberyRules.Robberies(hero).Left > 0) RobberyRules.Robberies(hero).Use();
            hero.Record<RobberyRules.Ambush>().Used = [hero.Elves()[0].id];
        });
        Open(UIGuideConst.UI_ELFADVENTURE);
        Expect(() => Mode.usedElfId is [_] && !Mode.HasNews());
        Advance(TimeSpan.FromSeconds(Hero.Clock.Midnight + WorldClock.Day - Hero.Clock.Now + 1));
        Expect(() => Mode.usedElfId is [] && Mode.HasNews());
    }

    public void A_level_of_adventure_may_allow_more_robberies()
    {
        AsVeteran(stage: static hero =>
        {
            var board = hero.Record<ErrandRules.Board>();
            board.Level = 3;
            board.Exp = 299;
            board.Errands[0].Task.time = 1;
            while (RobberyRules.Robberies(hero).Left > 0) RobberyRules.Robberies(hero).Use();
        });
        Open(UIGuideConst.UI_ELFADVENTURE);
        Click("item0/btn_get");
        Expect(() => Mode.robTaskMsg!.count, (byte)2);
    }

    public void Without_a_camp_there_are_no_adventures()
    {
        AsVeteran();
        Me.campGroup = 0;
        Open(UIGuideConst.UI_ELFADVENTURE);
        Toast("CampMode_300");
        Expect(() => !IsOpen<ElfAdventureView>());
    }

    private void Enter(Action<Hero>? stage = null)
    {
        AsVeteran(stage: stage);
        RaiseMenu();
        See("btn_camp/hhhd");
        Click("btn_camp");
        Click("function/action");
        Click("Elf Adventures");
        Opened<ElfAdventureView>();
    }

    private void Send(string row, params PElf[] party) => Go($"{row}/btn_go", party);

    private void Rob(string row, params PElf[] party) => Go($"{row}/btn_get", party);

    private void Go(string button, PElf[] party)
    {
        Click(button);
        Pick(Opened<ElfAGoView>().m_Scroll, party);
        Click("ElfAGoView/btn_go");
    }

    private static void Opens(ElfAGoView view) => view.OpenView(100, null, null);
}
