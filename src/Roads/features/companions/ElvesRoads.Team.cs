using static Lanternvale.PracticeServer.Rules.ElfRules;

namespace Lanternvale.Roads;

public sealed partial class ElvesRoads
{
    private const uint KitchenCrew = 68101, SecondHelping = 68111, StormDuke = 33;

    private static List<uint> TeamKinds => Mode.m_elfList?.ConvertAll(static elf => elf.elfId) ?? [];

    public void The_team_is_put_together_in_three_ways()
    {
        AsVeteran();
        var page = OpenTeam();
        Station("empty");
        Rises(() => Me.FightPoint, () => Enlist(Nightcap));
        Enlist(Fizzle, Mote);
        Reads("first/lab_name", "Nightcap");
        Expect(() => Count("right/attr/grid/line2") == 1 && Me.m_ElfVo?.m_ElfId == Nightcap);
        Click("groups/item0");
        Expect(() => TeamKinds is [Fizzle, Mote]);
        Reads("first/lab_name", "Fizzle");

        Click("btn_groups");
        Expect(() => TeamKinds is [QueenIcicle, QueenIcicle, _, _, _, _]);
        Station("best six");
        Wait(0.3f);
        Pick(page.m_Scroll, ElfOf(Mote));
        NotSent("110_13");
        Click("buff/item0/icon");
        Reads("elfskilltips/lab_num", "Your charm");
        Station("own skill");
        Click("elfskilltips/mask");

        Click("btn_leader");
        Pick(Opened<ElfActiveView>().m_Scroll, ElfOf(Nightcap));
        Click("btn_ok");
        Closed<ElfActiveView>();
        Expect(() => TeamKinds is [Nightcap, _, _, _, _]);

        Click("btn_members");
        var members = Opened<ElfActiveView>();
        Pick(members.m_Scroll, ElfOf(Emberkin), ElfOf(Sunpetal)); // the second has no room, but is shown
        Reads("ElfActiveView/lab_name", "Sunpetal");
        Station("members");
        Click("btn_ok");
        Expect(() => TeamKinds is [Nightcap, _, _, _, _, Emberkin]);
    }

    public void Members_without_a_leader_are_led_by_the_first()
    {
        AsVeteran(stage: static hero => hero.Elves().RemoveAll(static elf => elf.Kind().qlty == ElfMode.SSR));
        OpenTeam();
        Click("btn_members");
        Pick(Opened<ElfActiveView>().m_Scroll, ElfOf(Emberkin), ElfOf(Sunpetal));
        Click("btn_ok");
        Expect(() => TeamKinds is [Emberkin, Sunpetal]);
        Reads("first/lab_name", "Emberkin");
        Click("group/tog/4");
        Click("btn_groups");
        Toast("Elf.None");
        NotSent("110_13");
        Click("groups/item0");
        Expect(() => TeamKinds is [Sunpetal]);
    }

    public void A_refused_change_does_not_go_out_with_the_next()
    {
        AsVeteran();
        var page = OpenTeam();
        ElfOf(Fizzle).state = ElfMode.Attached; // unknown to the client
        Pick(page.m_Scroll, ElfOf(Fizzle));
        Refused(Flocks.Busy);
        Wait(0.3f);
        Enlist(Mote);
        Expect(() => TeamKinds is [Mote]);
    }

    public void A_complete_team_has_a_skill_that_can_be_worn()
    {
        AsVeteran();
        OpenTeam();
        Click("btn_change");
        See("Elf.Nothing");
        Gone("Pieces.Nothing");
        Click("btn_ok");
        Toast("ElfUpgradeView_1200");
        Click("ElfUpgradeView/btn_close");

        Enlist(Emberkin, Rimepuff);
        Rises(() => Me.DefM, () => Enlist(Sunpetal));
        Expect(() => Me.m_ElfNSkillList is [KitchenCrew] && AppMap.Instance.me!.Controller!.passiveSkillController!.GetDefRe() == 30);
        Click("btn_change");
        Click("Second Helping");
        Station("skills to wear");
        Click("btn_ok");
        Toast("ElfMode_600");
        Expect(() => Mode.SkillId == SecondHelping && Find<Sprite>("skills/item0/icon").SpriteName == "68101");

        Click("btn_book");
        Click("togle/item1");
        Click("btn_use");
        Toast("ElfSkillListView_200");
        Station("book");
        Click("storelist/item3/bg");
        Dead("btn_use");
        Click("btn_back");
        Click("btn_book");
        Opened<ElfSkillListView>(); // where it was left
        Click("tog_map");
        Opened<ElfElfListView>();

        Click("ElfView/btn_close");
        See("btn_elf/hhhd"); // the team is hungry
        Expect(() => Mode.ShowQiPao);
    }

    public void The_catalogue_veils_strangers_and_lends_a_figure()
    {
        AsVeteran();
        OpenStore();
        Click("tog_group");
        Click("btn_book");
        See("storelist/item0/zhezhao");
        Click("btn_back");
        Click("tog_map");
        var list = Opened<ElfElfListView>();
        See("storelist/item0/zhezhao");
        Gone("btn_h");
        Station("catalogue");
        Click("btn_get");
        CloseSources();

        Click("list/tog/4");
        Click(Enumerable.Range(0, 9).Select(list.GetElfItem).First(static cell => cell.m_SysElfVo!.id == QueenIcicle).gameobject);
        Click("skill/icon");
        Reads("lab_text", "Charm 500");
        Click("elfskilltips/mask");
        Click("btn_h");
        Reads("btn_h/label", "ElfElfListView_100");
        Station("figure");
        Click("btn_h");
        Expect(() => Me.m_ElfVo == null);
        Click("btn_h");
        Click("tog_store");
        Reads("btn_unreal/label", "Elf.SendHome");
        Click("ElfView/btn_close");
        Expect(() => AppMap.Instance.me!.m_ElfNDisplay is { Vo: ElfNVo { m_ElfId: QueenIcicle }, GoCloth: not null });
    }

    public void An_elf_grows_with_the_credit_in_the_camp_and_the_server_agrees()
    {
        AsVeteran(stage: static hero => hero.GiveElf(StormDuke));
        OpenStore();
        var duke = ElfOf(StormDuke);
        Pick(Store.m_Scroll, duke);
        Rises(() => ElfMode.PowerOf(duke), () =>
        {
            Hero.Record<Allegiance>().Credit = 5000; // the tip asks for it
            Click("skill/icon");
        });
        Reads("elfskilltips/lab_num", "5000");
        Expect(() => ElfPower.Of(Hero, duke), ElfMode.PowerOf(duke));
        Station("credit");
    }

    public void An_elf_of_six_stars_leaves_a_trail()
    {
        AsVeteran(stage: static hero =>
        {
            foreach (var kind in (uint[])[BonfireBess, StormDuke, 43, 53]) hero.GiveElf(kind).star = 6;
        });
        OpenStore();
        foreach (var kind in (uint[])[StormDuke, 43, 53, BonfireBess])
        {
            Pick(Store.m_Scroll, ElfOf(kind));
            Wait(1.5f);
            Station($"kind {kind}");
        }
        Click("btn_unreal");
        Click("ElfView/btn_close");
        Expect(() => AppMap.Instance.me!.m_ElfNDisplay is { m_EffectObj: not null });
        Wait(2);
        Station("following");
    }

    public void A_chosen_elf_of_six_stars_has_its_trail_from_the_start()
    {
        AsVeteran(stage: static hero =>
        {
            hero.GiveElf(StormDuke).star = 6;
            hero.GiveElf(StormDuke); // the server does not tell which of the two it is
            hero.Record<Flock>().Figure = StormDuke;
        });
        Expect(HasTrail);
    }

    public void Of_two_of_a_kind_the_leaders_stars_count_for_the_trail()
    {
        AsVeteran(stage: static hero =>
        {
            hero.GiveElf(StormDuke);
            var leader = hero.GiveElf(StormDuke);
            leader.star = 6;
            leader.pos = 1;
            leader.state = ElfMode.InTeam;
        });
        Expect(HasTrail);
    }

    public void The_sixth_star_of_the_leader_lights_its_trail()
    {
        AsVeteran(stage: static hero =>
        {
            var duke = hero.GiveElf(StormDuke);
            duke.star = 5;
            duke.pos = 1;
            duke.state = ElfMode.InTeam;
            hero.Give(Item(ElfMode.ElfTypeIDByType(duke.Kind().type), 99));
        });
        Expect(() => AppMap.Instance.me!.m_ElfNDisplay is { GoCloth: not null } && !HasTrail());
        Open(() => ElfControl.Instance.Send_110_5(ElfOf(StormDuke).id));
        Expect(HasTrail);
    }

    public void What_an_elf_has_learnt_at_its_cap_counts_with_the_next_star()
    {
        AsVeteran(stage: static hero =>
        {
            var duke = hero.GiveElf(StormDuke);
            duke.lvl = 25;
            duke.exp = 500;
            hero.Give(Item(ElfMode.ElfTypeIDByType(duke.Kind().type), 4));
        });
        Open(() => ElfControl.Instance.Send_110_5(ElfOf(StormDuke).id));
        Expect(() => ElfOf(StormDuke).lvl, 26u);
    }

    public void The_open_catalogue_knows_a_new_elf()
    {
        AsVeteran();
        OpenStore();
        Click("tog_map");
        Opened<ElfElfListView>();
        Expect(() => Mode.m_Earn != null);
        Open(() => Hero.GiveElf(StormDuke));
        Expect(() => Mode.HasEarned(StormDuke));
    }

    /// <summary>On a slow line somebody is faster than the answer.</summary>
    public void Other_pages_wait_for_the_team()
    {
        AsVeteran(stage: static hero =>
        {
            foreach (var (i, elf) in hero.Elves().Take(3).Index())
            {
                elf.pos = (uint)i + 1;
                elf.state = ElfMode.InTeam;
            }
        });
        OpenTeam();
        Open(() =>
        {
            AskAnew();
            Find<Button>("btn_leader").onClick!(null!);
        });
        Expect(() => Mode.m_elfList != null && !IsOpen<ElfActiveView>());
        Open(() =>
        {
            AskAnew();
            Find<Toggle>("tog_store").Value = true;
        });
        Opened<ElfStoreView>();
        Expect(() => CellOf(Store.m_Scroll, Hero.ElfTeam()[0]).gameobject.Find("jia")!.ActiveSelf);

        static void AskAnew()
        {
            ElfGroupView.Instance.CloseView();
            ElfGroupView.Instance.OpenView();
        }
    }

    private static bool HasTrail() => AppMap.Instance.me!.m_ElfNDisplay is { m_EffectObj: not null };

    private ElfGroupView OpenTeam()
    {
        OpenStore();
        Click("tog_group");
        Expect(() => Mode.m_elfList != null);
        return Opened<ElfGroupView>();
    }

    private void Enlist(params uint[] kinds)
    {
        foreach (var kind in kinds)
        {
            Pick(ElfGroupView.Instance.m_Scroll, ElfOf(kind));
            Expect(() => TeamKinds.Contains(kind));
            Wait(0.3f);
        }
    }
}
