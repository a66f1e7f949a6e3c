using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

public sealed class ResourceFightRoads : Road
{
    private static ResourceFightMode Mode => ResourceFightMode.Instance;

    public void Four_ores_buy_a_turn_and_the_wheel_stops_on_the_prize()
    {
        AsVeteran(stage: static hero => (hero.Vip, hero.Record<RobRules.Satchel>().Ores[RobRules.Ores[0]]) = (1, 0));
        Open(UIGuideConst.UI_RESOURCE_FIGHT);
        Click("btnGo");
        Toast("ResourceFightView_100");
        Click("btnDraw");
        Confirm("ResourceFightView_500");
        NotSent("80_2");
        Station("lacking");

        AdvanceToOpening(RobRules.OreFight.Hours);
        Click("btnGo");
        Arrive(RobRules.Mothwood);
        Expect(static () => RobRules.Ores.SelectMany(Traps).Count(static ore => Hand.Aim(ore.GoBase.Transform.Position, out _) == null) > 1); // they are in sight
        GatherAt(RobRules.Ores[0], () => Hero.Record<RobRules.Satchel>().Ores[RobRules.Ores[0]] == 1);
        Toast("Copper Ore");
        Station("ores");
        Click("btn_act_171");
        Click("btnGo");
        Toast("MapControl_1200");
        Click("btn_act_171");
        Reads("model0/name", "Copper Ore：1");
        PGoodsSimple? prize = null;
        Mode.dataUpdatedWithParam += (_, _, goods) => prize ??= (goods as List<PGoodsSimple>)?[0];
        Click("btnDraw");
        Reads("btnDraw/label", "ResourceFightView_900");
        Reads("model0/name", "Copper Ore：0");
        Station("turning");
        Opened<CommonNewItemsAlertView>(seconds: 10);
        Sent("80_3");
        var slot = Mode.InfoVo!.reward.FindIndex(one => (one.id, one.count) == (prize!.id, prize.count));
        var frame = ResourceFightView.Instance.FindChild("frame")!;
        var won = ResourceFightView.Instance.FindChild($"items/{slot}")!;
        Expect(() => System.Numerics.Vector3.Distance(frame.Transform.Position, won.Transform.Position) < 0.001f);
    }

    public void No_ore_lies_beneath_the_people_of_the_wood()
    {
        const uint drizzle = 100201;
        AsVeteran(map: RobRules.Mothwood, stage: static hero =>
        {
            hero.X = 32; // she waits beside the way from town
            hero.Y = 13;
        });
        AdvanceToOpening(RobRules.OreFight.Hours);
        var there = AppMap.Instance.GetNpcDisplay(drizzle)!.GoBase.Transform.Position;
        for (var round = 0; round < 20; round++)
        {
            RobRules.OreFight.Lay(Hero);
            Wait(0.1f);
            Expect(() => RobRules.Ores.SelectMany(Traps).All(ore => System.Numerics.Vector3.Distance(ore.GoBase.Transform.Position, there) > 1.5f));
        }
    }

    public void A_patron_pays_for_what_is_missing_and_a_prize_off_the_ring_ends_the_draw_at_once()
    {
        AsVeteran(stage: static hero => (hero.Vip, hero.Record<RobRules.Satchel>().Ores[RobRules.Ores[0]]) = (6, 0));
        Open(UIGuideConst.UI_RESOURCE_FIGHT);
        Click("btnDraw");
        Falls(() => Me.diamond, () => Confirm("ResourceFightView_400"));
        Reads("model1/name", "Tin Ore：1");
        Click("btnDraw");
        DismissRewards(seconds: 12);
        Push(new ResourceRobDrawMsg_80_2 { count = 1, reward = [Gold(7)] });
        Opened<CommonNewItemsAlertView>(seconds: 1);
        Expect(() => ResourceFightView.Instance.FindInChild<Label>("btnDraw/label")!.Text, "Turn");
    }

    public void The_chase_leads_to_its_strongboxes_only_while_it_is_on()
    {
        AsVeteran();
        Open(UIGuideConst.UI_TREASURE_ROB);
        Click("btnGo");
        Toast("TreasureRobView_200");
        AdvanceToOpening(RobRules.Chase.Hours);
        Click("btn_act_174");
        Reads("Sprite/Label", "Treasure Chase");
        Station("chase");
        Click("btnGo");
        Arrive(RobRules.LampCourt, seconds: 120);
        foreach (var beast in Hero.Place!.Beasts.FindAll(static beast => beast.IsAlive)) beast.Die(0, Hero.Clock.Seconds);
        GatherAt(RobRules.Strongbox, () => Hero.Daily("rob.boxes").Used == 1);
        Toast("CollectControl_600");
        Reads("resources/title", "5");
        Station("strongboxes");
        AdvanceToClosing(RobRules.Chase.Hours);
        Expect(() => !Mode.IsTreasureRobOpen && !Traps(RobRules.Strongbox).Any());
    }

    public void The_days_list_leads_through_the_same_panel_to_the_guilds_robbers()
    {
        AsVeteran();
        AdvanceToOpening(HearthRules.Robbers);
        Open(static () => ExperienceMode.Instance.OpenExperieItem(UIGuideConst.UI_GUILD_ROBBER));
        Reads("Sprite/Label", "Guild Robbers");
        Station("robbers");
        Click("btnGo");
        Arrive(HearthRules.Hearth);
        Closed<TreasureRobView>();
        Station("hearth");
        Tap(AppMap.Instance.GetServerNpc($"{HearthRules.FirstRobber + 1}")!);
        See("Chase him (0/3)");
    }

    public void The_days_list_leads_to_the_guilds_jobs_only_while_they_are_on()
    {
        AsVeteran();
        Join("At set hours", "Guild Jobs");
        Station("jobs");
        Click("btnGo");
        Arrive(HearthRules.Hearth);
        Closed<TreasureRobView>();
        Expect(() => AppMap.Instance.trapList.Count, 6);
        Click("quit/btn_exit");
        Arrive(Hero.Town);

        AdvanceToClosing(HearthRules.Mine);
        Open(static () => ExperienceMode.Instance.OpenExperieItem(UIGuideConst.UI_MTASK));
        Click("btnGo");
        Toast("Common.NotActivityTime");
        NotSent("4_1");
    }

    public void The_days_list_leads_to_the_fairies_from_another_map()
    {
        AsVeteran(map: RobRules.Mothwood);
        Join("Every day", "Fairy Escort");
        Click("btnGo");
        Arrive(Hero.Town);
        Opened<ConvoyView>(seconds: 30);
    }

    public void Parcels_from_the_sky_are_walked_to_and_counted()
    {
        AsVeteran();
        Open(UIGuideConst.UI_SKY_DROP_ITEM);
        Toast("UIGuideConst_200");
        AdvanceToOpening(SkyDropRules.Drop.Hours);
        Reads("ResourceRobTreasureActivity/times", "5");
        Click("btn_skyDropItem");
        Click("btnGo");
        Wait(3);
        Click("btn_move");
        Until(() => Mode.Times == 4);
        Toast("CollectControl_600");
        Station("parcels");
        AdvanceToClosing(SkyDropRules.Drop.Hours);
        Closed<BattleView>();
        Expect(() => !Traps(SkyDropRules.Parcel).Any());
    }

    public void Parcels_that_fall_when_a_hero_reaches_their_level_are_his_at_once()
    {
        AsVeteran(level: 35);
        AdvanceToOpening(SkyDropRules.Drop.Hours);
        Wait(1);
        Closed<BattleView>();
        Hero.SetLevel(36);
        Reads("ResourceRobTreasureActivity/times", "5");
        Until(static () => Traps(SkyDropRules.Parcel).Any());
    }

    public void Crystals_are_counted_and_none_are_gathered_beyond_the_days_ten()
    {
        AsVeteran(stage: static hero => hero.Daily("crystals").Use(9));
        Open<CrystalView>();
        Station("entry");
        Click("btnGo");
        Arrive(ResourceFightMode.Cavern);
        Closed<CrystalView>();
        Hero.SendTo(Hero.World.Places[Hero.Town]);
        Arrive(Hero.Town);
        AdvanceToOpening(CrystalRules.Singing);
        Click("btn_act_178");
        Arrive(ResourceFightMode.Cavern);
        Reads("earnings/count", "1/10");
        GatherAt(CrystalRules.Crystal, () => Mode.CrystalCount == 0);
        Toast("CollectControl_400");
        Opened<GetItemView>();
        Reads("earnings/900004", "x6");
        Station("cavern");
        Click("ckb_1");
        Gone("earnings/count");
        Open(() => AutoRoad.moveTo(Traps(CrystalRules.Crystal).First()));
        Wait(12);
        NotSent("62_1");
    }

    public void A_script_may_hang_the_plain_card_into_a_daily_dungeon()
    {
        AsVeteran();
        var vault = Rows<SysMapVo>().First(static map => map is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.DUNGEON_GOLD }).unikey;
        Hero.SendTo(new Instance(Hero.World, vault) { Waves = [] });
        Arrive(vault);
        Open(static () =>
        {
            BattleView.Instance.AddNode(DungeonInfoBattleView.Instance, DungeonInfoBattleView.Place);
            DungeonInfoBattleView.Instance.TryOpen(BattleView.Instance);
            DailyDungeonMode.Instance.DataUpdateWithParam(DailyDungeonMode.UPDATE_PROCESS, new DailyDungeonProcessVo(21, 3, 10, 0, 0, 4));
        });
        Reads("goldboshu", "Wave 3 of 10");
        Reads("taopaonum", "4");
        Station("card");
        Open(static () => DungeonInfoBattleView.Instance.SetActive(false));
        Expect(() => DungeonInfoBattleView.Instance.gameObject!.Get<Anchor>()!.Offset.X < -180);
    }

    public void A_site_is_worked_a_hand_is_hired_and_the_produce_makes_it_grow()
    {
        AsVeteran();
        Open(static () => ExperienceMode.Instance.OpenExperieItem(UIGuideConst.UI_RESOURCE_DOMAIN));
        Click("site0/btn");
        Station("works");
        Falls(() => Me.diamond, () => Click("btn_refresh"));
        Toast("ResourceDomainControl_100");
        Click("item0/btn_work");
        Closed<ResourceTowerDetailsView>();
        Falls(() => ResourceDomainMode.Instance.GetPResource(1)!.restTime, () => Wait(2));

        Click("site1/btn");
        Click("item2/btn_work");
        Falls(() => Me.diamond, () => Confirm("50"));
        Reads("workers", "0 of 2");
        Click("site1/btn");
        Confirm("20");
        Reads("site1/state", "ResourceDomainView_Done");
        Station("domain");
        Advance(TimeSpan.FromHours(1));
        Reads("site0/state", "ResourceDomainView_Done");
        Rises(() => Me.gold, () => Click("site0/btn"));
        Toast("Beet Field has grown");
        DismissRewards();
        Reads("site0/name", "level 2");
        Rises(() => InBag(100002), () => Click("btn_get"));
        DismissRewards();
    }

    public void A_hire_that_is_refused_forgets_its_work()
    {
        AsVeteran(stage: static hero => hero.Set(Currency.Diamonds, 0));
        Open(UIGuideConst.UI_RESOURCE_DOMAIN);
        Open(static () => ResourceDomainControl.Instance.BuyWorker(2, 1));
        Confirm();
        Refused(No.Diamonds);
        Hero.Set(Currency.Diamonds, 50);
        Click("btn_hire");
        Confirm();
        Reads("workers", "2 of 2");
        NotSent("90_5");
    }

    private void Join(string page, string activity)
    {
        Click("container/btn_lilian");
        Click("togRCHD");
        Click(page);
        Click("btnUc", beside: activity);
        Opened<TreasureRobView>();
    }

    private static void Opens(ResourceFightView _) => ResourceFightControl.Instance.GetInfo();

    private static void Opens(TreasureRobView view) => view.OpenView(UIGuideConst.UI_TREASURE_ROB, mapId: 0);

    private static void Opens(ResourceTowerDetailsView view) => view.OpenView(1);
}
