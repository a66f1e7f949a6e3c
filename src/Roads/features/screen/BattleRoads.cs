using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>The screen of a fight.</summary>
public sealed class BattleRoads : DungeonRoad
{
    private const uint
        Cellars = 20011,
        WorldBossMap = 40001,
        LazyAcre = 40020,
        CartersRoad = 40017,
        Tower = 50001;
    private const uint Moth = 1001, UnlitKing = 1012, LongNight = 910000, Experience = 900000;

    private static BattleView Hud => BattleView.Instance;

    public void A_dungeon_has_its_banner_clock_warning_and_pets()
    {
        AsBeginner(level: 18);
        EnterEmpty(Cellars);
        Opened<BattleView>();
        Open(() => CopyTargetView.Instance.showTargetView("30059", "Put out everything that bites."));
        See("Put out everything that bites.");
        Station("banner");
        Closed<CopyTargetView>();

        Falls(Hud.GetLeftTime, () => Wait(2));
        Reads("btn_exit/time", "09:5");
        Open(() => GivePets(groups: 1));
        See("group1/chuzhan");
        Gone("group2");

        var king = Summon(UnlitKing, 2.5f);
        Open(Hud.ShowWaining);
        See("BattleView.Danger");
        Station("warning");
        Gone("waining");
        Until(() => BattleMode.Instance.curMonster == king.Monster && king.Monster!.CurHp < king.Monster.Hp * 0.8, 60);
        Gone("bossnamebg");
        See("btn_Otherhead");
        Station("boss");
    }

    public void A_warning_ends_with_its_fight()
    {
        AsBeginner(level: 5);
        EnterEmpty(TurnipPatch);
        Open(static () => MeVo.instance.DataUpdate(MeVo.MONSTER_WARNING_SKILL_START));
        See("fuben/warning");
        Open(Hero.SendBack);
        Arrive(Town);
        EnterEmpty(TurnipPatch);
        Gone("fuben/warning");
    }

    public void Left_alone_the_hero_clears_a_dungeon()
    {
        AsBeginner(level: 18);
        Enter(TurnipPatch);
        Click("btn_daguai");
        Opened<CopyAwardView>(seconds: 240);
    }

    public void A_skill_that_comes_with_the_award_is_shown_at_home()
    {
        AsBeginner(level: 11, stage: static hero => hero.GainExp((long)hero.ExpFull - 1, silently: true));
        Win(TurnipPatch);
        Until(IsOpen<SkillOpenView>, 30);
        if (Me.mapId != Town || IsOpen<StartLoadingView>()) Fail("the new skill is shown behind the loading screen");
    }

    public void The_call_for_the_lover_waits_until_it_is_earned()
    {
        AsVeteran(map: LazyAcre, stage: At(OnMeadow(23, 9)));
        var view = Open<CallLoverView>();
        Gone("CallLover/btn_call");
        foreach (var news in (Action[])[() => LoveMode.Instance.DataUpdate(LoveMode.UPDATE_CALLCOUNT), () => Me.DataUpdate(MeVo.DataLoveStatusUpdata)])
        {
            view.FindChild("btn_call")!.SetActive(true);
            Open(() => view.OnCallLoverClick(view.FindChild("btn_call")!)); // a hand would be too slow: the panel knows better and hides it again
            Cancel();
            Station("lover");
            Open(news);
            Gone("CallLover/btn_call");
        }
        Expect(() => !view.TryOpen(Hud) && !view.IsOpened);
    }

    public void The_world_boss_has_a_bar_of_layers_and_a_shield_that_slows_time()
    {
        AsVeteran(map: WorldBossMap);
        MeetBoss(LongNight); // the hero goes for it by itself
        See("bossnamebg", seconds: 30);
        Reads("bossnamebg/percent", "???/???");
        Reads("bossnamebg/count", "x50");
        Station("bar");

        BattleMode.Instance.SetCurrentSheldDef(0, 500); // in the same frame, or a blow tells the true shield again
        BattleMode.Instance.DataUpdate(BattleMode.UpdateShieldBar);
        Expect(() => Clock.Scale, 0.2f);
        Expect(() => Clock.Scale, 1);
        Wait(3);
        BattleMode.Instance.SetCurrentSheldDef(0, 500);
        Stays(() => Clock.Scale, () => BattleMode.Instance.DataUpdate(BattleMode.UpdateShieldBar));

        Click("btn_daguai");
        Wait(2);
        FellBoss(LongNight); // while it stands, each word of its health brings the bar back
        Gone("bossnamebg");
    }

    public void The_light_of_auto_fight_follows_the_hero_from_map_to_map()
    {
        AsBeginner(map: LazyAcre, level: 20, stage: At(OnMeadow(23, 9)));
        Expect(() => IsLit());
        Station("lit");
        Click("btn_daguai");
        Expect(() => !IsLit());

        Push(new MapEnterReqMsg_4_17 { mapid = Cellars });
        Arrive(Cellars);
        Expect(() => BattleMode.Instance.IsHalfAutoSystem && IsLit());
        Station("cellar");

        static bool IsLit() =>
            EffectMgr.Instance.GetUIEffectGameObject("30037") is { ActiveInWorld: true } light && Apart(light.Transform.Position, Here) < 0.5f;
    }

    public void A_second_monster_takes_the_bar_only_after_three_seconds()
    {
        AsBeginner(map: DrillYard);
        var (first, second) = (Summon(Moth, 3).Monster!, Summon(Moth, -3).Monster!);
        var mode = BattleMode.Instance;
        mode.SetCurrentHp(first.Hp, first);
        Wait(2);
        mode.SetCurrentHp(first.Hp, first);
        mode.SetCurrentHp(second.Hp, second);
        Expect(() => mode.curMonster == first);
        Wait(1.1f);
        mode.SetCurrentHp(second.Hp, second);
        Expect(() => mode.curMonster == second && first.OnSheldDefChange == null);

        DamageCheck.isFirstMeAttack = false;
        Wait(3.1f);
        Push(new MapUpdateObjHpMsg_4_25 { list = [new() { id = first.Id, type = 1, hp = first.CurHp, hpFull = first.Hp }] }); // it has lost nothing
        Expect(() => mode.curMonster == first);
    }

    public void A_duel_shows_the_players_bars_at_once()
    {
        AsVeteran(map: LazyAcre, level: 151, stage: At(OnMeadow(23, 9)));
        Open(MainTopLeftView.Instance.CloseView);
        Hud.UpdateHealth(50_000_000, 200_000_000);
        Hud.UpdateMagic(-5, 900);
        Hud.pvpObj.SetActive(true);
        Hud._topTimeLabel2.Text = "01:30";
        Expect(() => Find<ProgressBar>("PVP/touxiang/sld_hp").Value, 0.25f);
        Reads("PVP/touxiang/sld_hp", "50M/200M");
        Reads("PVP/touxiang/sld_mp", "0/900");
        Expect(() => (Text("noReborn/reborn"), Text("noReborn/lv")), ("1", "1"));
        See("BattleView.Rebirth");
        Open(() => BattleSkillsView.Instance.ShowGuideText(true, "Press the big button to strike."));
        Station("duel");
    }

    public void The_tower_counts_hundredths()
    {
        AsVeteran(map: Tower);
        Open(() => MapMode.Instance.UpdateExpire(12));
        Reads("labCountDown", "11:");
        Gone("btn_exit/time");
        Until(() => Find<Label>("labCountDown").Text.StartsWith("[FF001E]9:"), 3);
        Station("last seconds");
        Gone("labCountDown", seconds: 11);
    }

    public void Experience_is_tallied_while_hunting_with_friends()
    {
        AsVeteran(map: LazyAcre, stage: At(OnMeadow(23, 9)));
        Open(() => Hud.AddItemNum(Experience, 120));
        Open(() => Hud.AddItemNum(Experience + 3, 999));
        Open(() => Hud.AddItemNum(Experience, 30));
        Reads("dungeonCopy", "Experience x 150");
        Station("tally");
    }

    public void Pets_show_their_health_and_wait_to_be_switched()
    {
        AsVeteran(map: LazyAcre, stage: At(OnMeadow(23, 9)));
        var pet = GivePets(groups: 2);
        Reads("group2/lab_qiehuan", "BattlePetView_400");
        Click("group2/bg");
        Reads("group2/lab_qiehuan", "28");
        Click("group2/bg");
        Toast("BattlePetView_300");

        Open(() => Hud.PetView.ShowPetDead((uint)pet.Id, 15));
        Expect(() => Find<Sprite>("group1/item1/trump/icon").Grey && Text("group1/item1/CD/txt") != "");
        Station("fallen");
        Open(() => Hud.PetView.UpdatePetRelive((uint)pet.Id, 0.6f, 9)); // it is well again
        Expect(() => !Find<Sprite>("group1/item1/trump/icon").Grey);
    }

    public void A_fallen_hero_watches_a_teammate()
    {
        AsVeteran(map: LazyAcre, stage: At(OnMeadow(23, 9)));
        var mate = Meet(Cast["Odette"]);
        Open<ChangeCamaraTORView>();
        Open(() => Hero.Fall());
        Reads("ChangeCamaraTORView/change", "3");
        Station("fallen");
        Expect(() => MyCamera.Instance!.MeTransform == mate.GoBase.Transform);
        Gone("ChangeCamaraTORView/change");
    }

    public void A_convoy_counts_down_and_calls_for_help_once_a_minute()
    {
        AsVeteran(map: CartersRoad, stage: At(OnMeadow(23, 9)));
        Click("topright/btn_call");
        Toast("BattleView_2700");

        var convoy = ConvoyMode.Instance;
        convoy.IsConvoying = true;
        convoy.ConvoyTimesLeft = 2;
        convoy.RobTimesLeft = 5;
        convoy.TimeEnd = (uint)ServerTime.Instance.Timestamp + 600;
        Open(() => convoy.DataUpdate(ConvoyMode.UPDATE_INFO));
        Reads("convoy/time", "09:57");
        Reads("dungeonInfo", "Convoys left: 2");
        Me.guildId = 0;
        Click("topright/btn_call");
        Toast("BattleView_2500");
        Me.guildId = 1;
        Click("topright/btn_call");
        Click("topright/btn_call");
        Toast("BattleView_2600");
        Station("convoy");
        Click("btn_giveUp");
        Cancel("BattleView_3700");

        convoy.IsConvoying = false;
        Open(() => convoy.DataUpdate(ConvoyMode.UPDATE_INFO));
        Gone("convoy/time");
    }

    public void Gifts_from_the_sky_count_down_in_town()
    {
        AsVeteran();
        var drop = ResourceFightMode.Instance;
        drop.IsSkyDropItemOpen = true;
        drop.Timer = Clock.WallTime + 4;
        drop.Times = 7;
        Open(MapControl.Instance.OpenMainView);
        Reads("ResourceRobTreasureActivity/times", "7");
        Reads("ResourceRobTreasureActivity/time", "00:00:02");
        Station("sky");
        Wait(4);
        Reads("ResourceRobTreasureActivity/time", "00:00:00");
    }

    public void An_encouragement_runs_out()
    {
        AsVeteran(map: LazyAcre, stage: At(OnMeadow(23, 9)));
        Open<GuWuBattleView>();
        Sent("4_30");
        Wait(1);
        Open(() => MapMode.Instance.DataUpdateWithParam(MapMode.UPDATE_GUWU_INFO, new GuWuVO(LazyAcre, [], true) { hurtRate = 1250, time = 3 }));
        Reads("btn_guwu", "+12.5%");
        Reads("lab_time", "2s");
        Station("encouraged");
        Reads("btn_guwu", "+0%");
        Gone("GuWu/lab_time");
    }

    public void The_rank_window_counts_down_and_asks_for_the_ladder_once()
    {
        AsVeteran();
        Open(() => Opens(DamageInfoView.Instance));
        Reads("txt_title", "rank 41");
        Reads("RankChange/Value", "16");
        Station("won");
        Closed<DamageInfoView>(seconds: 11);
        Sent("19_0");

        Open(() => Opens(DamageInfoView.Instance));
        Click("NewRankTips/mask");
        Wait(12);
        Expect(() => TimesSent("19_0"), 1);
    }

    public void A_row_of_damage_rounds_halves_to_even_and_bears_a_fight_without_any()
    {
        AsBeginner();
        var row = new SceneObject("row");
        var bar = row.Add<ProgressBar>();
        var figure = new SceneObject("value").Add<Label>();
        figure.Object.SetParent(row);
        foreach (var (value, max, text, share) in new[] { (2.5, 10, "2 (25%)", 0.25f), (3.5, 10, "4 (35%)", 0.35f), (0, 10, "0", 0), (5, 0, "0", 0) })
        {
            DamageInfoView.Instance.UpdateValue(row, value, max);
            Expect(() => (figure.Text, bar.Value), (text, share));
        }
    }

    public void The_choice_of_foes_follows_the_map()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        Reads("lab_mode", "PKModeView_100");
        Click("lab_mode");
        See("mode3");
        Gone("mode4");
        Station("choices");
        Click("mode2");
        Reads("lab_mode", "PKModeView_300");
        Gone("mode2");
        Station("all");
    }

    public void Quick_buy_counts_in_strides_and_minds_the_right_purse()
    {
        AsVeteran();
        Open(() => SkillMode.Instance.BuyRefinePoint(40));
        Click("btn_a");
        Reads("need/value", "40000");
        Station("points");
        Click("btn_d");
        Click("btn_d");
        Reads("lab_num", "39");
        Falls(() => Me.gold, () => Click("btn_buy"));
        Closed<QuickBuyWindow>();

        var bought = 0;
        Hero.Set(Currency.Gold, 0);
        Hero.Set(Currency.Diamonds, 0);
        Hero.Set(Currency.BoundDiamonds, 500);
        Open(() => QuickBuyWindow.Instance.OpenView(
            new("Gifts", 5, 95, 10, 100, StoreShopConst.MoneyType.Diam_Bind_First, "Wrapped, ribboned and ready to leave at a friend's door."),
            order => bought = order.num));
        Click("btn_a");
        Reads("need/value", "500");
        Expect(() => Find<Label>("need/value").Color == Color.White);
        Hero.Set(Currency.BoundDiamonds, 499);
        Expect(() => Find<Label>("need/value").Color == ColorConst.red);
        Station("gifts");
        Click("btn_buy");
        Expect(() => bought, 100);

        Open(() => SkillMode.Instance.BuyRefinePoint(5_000_000));
        Reads("need/value", "2500000000");
        Click("btn_buy");
        NotSent("13_24");
        Opened<QuickBuyWindow>();
        Opened<FastBuyView>();
        Station("short of gold");
    }

    private static void Opens(QuickBuyWindow _) => SkillMode.Instance.BuyRefinePoint(40);

    private static void Opens(CopyTargetView view)
    {
        view.setDescription("Put out everything that bites.");
        view.OpenView();
    }

    private static void Opens(DamageInfoView view)
    {
        var mine = ArenaMode.Instance.myArenaVo;
        mine.rank = 41;
        mine.bestRank = 48;
        mine.reward = 200;
        mine.awardArenaCoin = 350;
        DamageInfoView.curMyRank = 57;
        ArenaMode.Instance.IsGetNewRank = true;
        view.OpenView(null, isArena: true);
    }

    /// <summary>One pet a group; the first is out.</summary>
    private TrumpVo GivePets(int groups)
    {
        var kind = BaseDataMgr.instance.GetDataListByType<SysTrumpVo>()[0];
        var build = Hero.Sheet().attr;
        build.hpCur = build.hpFull * 2 / 3;
        List<TrumpVo> pets = [.. Enumerable.Range(1, groups).Select(id => new TrumpVo
        {
            Id = (ulong)id, attr = build, pTrump = new() { trumpId = kind.unikey, grade = 1, normalSkills = [.. kind.normal_skill] },
        })];
        LingBaoGroupMode.Instance.PetGroup.AddRange(pets.Select(static pet => new List<TrumpVo?> { pet }));
        Me.AddLingBaoVO(pets[0]);
        AppMap.Instance.me!.ResetAllPet();
        return pets[0];
    }
}
