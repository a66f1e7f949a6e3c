using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

/// <summary>The buttons in the lower right corner.</summary>
public sealed class BattleSkillRoads : DungeonRoad
{
    private const uint Sergeant = 1013, SecondCellar = 20012, SpiritTask = 100059;

    private static BattleSkillsView Buttons => BattleSkillsView.Instance;

    private float Shade(int skill) => Find<Sprite>($"btn_jineng{skill}/CD/CD_shade").FillAmount;

    public void A_cast_runs_the_shade_whether_by_button_or_by_key()
    {
        AsBeginner(map: Meadow, level: 13, stage: At(OnMeadow(23, 9)));
        Reads("btn_jineng4/lock", "Lv.18");
        Stays(() => MySkills._LeftCdTimes[SkillController.Skill4], () =>
        {
            Click("btn_jineng4");
            Press(Key.O);
        });

        var sergeant = Summon(Sergeant);
        Falls(() => sergeant.Monster!.CurHp, () => Hold("btn_bigjineng", 1.5f));
        Wait(1);
        Falls(() => Me.CurMp, () => Click("btn_jineng2"));
        Expect(() => Text("btn_jineng2/CD/txt") != "");
        Falls(() => Shade(2), () => Wait(1));
        Press(Key.I);
        Expect(() => Text("btn_jineng3/CD/txt") != "");
        Wait(0.9f);
        Station("field");
        Until(() => Shade(2) == 0, 20);

        Me.CurMp = 0;
        Expect(() => Shade(2), 1);
        Press(Key.U);
        Toast("SkillController_300");
        Hero.SetLevel(18);
        Gone("btn_jineng4/lock");
    }

    public void Keys_are_for_the_window_that_is_open()
    {
        AsBeginner(map: Meadow, level: 13, stage: At(OnMeadow(23, 9)));
        Open<ChatView>();
        Stays(() => Here, () => Hold(Key.D, 0.5f));
        Stays(() => Me.CurMp, () => Press(Key.K));
        Click("ChatView/btn_close");
        Open<GoodsView>();
        Stays(() => Me.CurMp, () => Press(Key.K));
        Press(Key.Back);
        Falls(() => Me.CurMp, () => Press(Key.K));
    }

    public void Skills_pressed_too_soon_follow_and_a_step_aside_ends_the_blows()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        foreach (var key in (Key[])[Key.K, Key.U, Key.I, Key.O])
        {
            Press(key);
            Wait(0.1f);
        }
        Until(() => Enumerable.Range(SkillController.Skill1, 4).All(static slot => MySkills.LeftCdTimeRadio[slot] == 1 && MySkills._LeftCdTimes[slot] > 1), 8);

        Wait(1);
        Hold(Key.J);
        Until(() => ActionState.IsAttack(MyBody.ACTControler!.State));
        var stood = Here;
        Hold(Key.D, 1.5f);
        Expect(() => Apart(stood, Here) > 2);

        Press(Key.J); // and lets go
        Hold(Key.D);
        Wait(0.3f);
        Hold(Key.J);
        Wait(0.5f);
        stood = Here;
        Wait(1.5f);
        Expect(() => Apart(stood, Here) < 1);
    }

    public void A_chain_lights_its_marks()
    {
        AsVeteran(job: 2, map: Meadow, stage: At(OnMeadow(23, 9)));
        Open(() => Buttons.ShowSkillUsedTag(0, 1));
        Gone("btn_jineng1/use1");
        Open(() => Buttons.ShowSkillUsedTag(1, 1));
        See("btn_jineng2/use2/used");
        Gone("btn_jineng2/use3/used");
        Station("chain");
        Open(() => Buttons.ShowSkillUsedTag(1, 2));
        Gone("btn_jineng2/use1");

        Me.ChangedTriggerType = 1;
        Open(() => Buttons.MeChangeBody(true, 10));
        Gone("btn_jineng1");
        Falls(() => Find<ProgressBar>("silder").Value, () => Wait(2));
        Station("shape");
    }

    public void Safe_ground_refuses()
    {
        AsVeteran(job: 3);
        Stays(() => Me.CurMp, () => Click("btn_jineng1"));
        Toast("BattleSkillsView_300");
        Stays(() => Me.CurMp, () => Press(Key.K));
        Toast("BattleSkillsView_300");
        Expect(() => Find<Sprite>("btn_jineng1/icon").Alpha < 0.6f);
        Station("town");
    }

    public void Nobody_fights_alone_in_any_town()
    {
        const uint gullRock = 11111;
        AsVeteran(map: gullRock);
        Click("btn_daguai");
        Toast("BattleSkillsView_300");
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void Auto_fight_opens_at_the_fourth_level()
    {
        AsBeginner(map: Meadow, level: 3, stage: At(OnMeadow(17, 5)));
        Click("btn_daguai");
        Toast("at level 4.");
        Expect(() => !BattleMode.Instance.IsHalfAutoSystem);

        Hero.SetLevel(4);
        Expect(() => Me.Level, 4);
        Click("btn_daguai");
        Reads("btn_daguai/txt", "BattleSkillsView_100");
        See("btn_daguai/on");
        Until(() => Hero.Done<Slain>().Ever > 0);
        Station("hunting");

        Until(() => AppMap.Instance.monsterList.TrueForAll(static monster => !monster.IsAlive || Apart(monster.Place, Here + Up * 3) > 2)
            && Here + Up * 3 is var ahead && MapParser.Instance.isCanMove(ahead.X, ahead.Z));
        Tap(Here + Up * 3);
        Reads("btn_daguai/txt", "BattleSkillsView_500");
        Click("btn_daguai");
        Reads("btn_daguai/txt", "BattleSkillsView_200");
    }

    public void Resting_begins_standing_and_ends_with_a_skill()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(23, 9)));
        Hold(Key.D);
        Wait(0.3f);
        Click("btn_onLineHook");
        Toast("OnLineHook_300");
        Release();
        Wait(1);

        Click("btn_onLineHook");
        Reads("hooktips", "OnLineHook_200");
        Rises(() => Me.exp, () => Wait(12));
        Reads("labonLineHook", $"{RoleMode.Instance.exp}");
        Station("resting");
        Stays(() => Me.CurMp, () => Click("btn_jineng1"));
        Reads("hooktips", "OnLineHook_100");
    }

    public void The_second_cellar_shows_a_skill_that_is_still_to_come()
    {
        AsBeginner(level: 7);
        EnterEmpty(SecondCellar);
        Expect(() => Buttons._currentGuideSkillBtn?.Name, "btn_jineng2");
        Strip("glow", 0.6f);
        Dead("btn_jineng2");
        Reads("btn_jineng2/lock", "Lv.8");

        Hero.SetLevel(13);
        Gone("btn_jineng2/lock");
        Click("btn_jineng2");
        Expect(() => Buttons._currentGuideSkillBtn == null);
    }

    public void The_night_market_shows_the_third_skill()
    {
        const uint NightMarket = 20022;
        WithGuides();
        AsBeginner(level: 11);
        BaseDataMgr.instance.GetMapVo(NightMarket)!.lvl = 11;
        EnterEmpty(NightMarket);
        Expect(() => Buttons._currentGuideSkillBtn?.Name, "btn_jineng3");
        See("A third skill will be here at level 12.");
        Station("lesson");
        Dead("btn_jineng3");
        Until(() => !GuideModel.Instance.IsShowGuide, 6);
    }

    public void The_side_buttons_call_the_spirit_and_the_lover()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        Push(new TaskInfoMsg_6_1 { nextId = SpiritTask });
        Gone("btn_fa");
        Open(FightAwakeControl.Instance.AdvanceInfo); // as after a sign-in, which tells of the spirit last
        See("btn_fa");
        Push(new TaskInfoMsg_6_1 { nextId = SpiritTask + 1 });
        Click("btn_fa");
        Sent("108_3");
        Reads("btn_fa/CDtime", "299");
        Click("btn_fa");
        NotSent("108_3");
        Click("eatview/btn_close");

        Gone("btn_callLove");
        Hero.Couple(Cast["Linnet"], LoveState.Love);
        Hero.GrowCloser(Cast["Linnet"], 1018);
        Click("btn_callLove");
        Refused(LoveRules.Unclaimed);
        Hero.Ask(new Request_77_13 { id = 2 });
        Click("btn_callLove");
        Toast("LoveControl_1000");
        Wait(10);
        Click("btn_callLove");
        Toast("BattleSkillsView_600");
        NotSent("77_14");

        GoodsMode.Instance.IsEquipReMind = true;
        FameModel.Instance.ShowTips = true;
        See("btn_qipao/effect");
        Station("all");
        Click("btn_qipao");
        Gone("btn_qipao/effect");
    }

    public void A_hero_who_fights_alone_calls_the_spirit_once_and_may_rest_its_attack()
    {
        AsVeteran(map: DrillYard);
        Summon(Sergeant);
        if (!BattleMode.Instance.IsHalfAutoSystem) Click("btn_daguai");
        Open(Buttons.doChangeSkillState);
        Dead("btn_bigjineng");
        Until(() => TimesSent("108_3") == 1, 10);
        Wait(10);
        Expect(() => TimesSent("108_3"), 1);

        Click("btn_daguai");
        Open(Buttons.doChangeSkillState);
        Click("btn_bigjineng");
    }

    public void A_pets_button_casts_its_talent_and_counts_the_wait()
    {
        AsBeginner(map: Meadow, level: 25, stage: At(OnMeadow(23, 9)));
        var (pet, button) = (CastTalent(SwapPlaces), Buttons.btnSkillTrump);
        var casts = pet.Controller!.SkillController!;
        Expect(() => casts._LeftCdTimes[SkillController.Attack4] > 0);
        button.UpdateCD(pet);
        Expect(() => button.view!.Get<CooldownDial>("CD") is { IsCounting: true, Fill: > 0 and <= 1 });
        Until(() => !Me.ChangedBody && casts._LeftCdTimes[SkillController.Attack4] <= 0, 30);
        Open(button.Show);
        Gone("btn_jinent_trump");
        Open(() => button.view!.Get<Button>()!.onClick!(button.view));
        Expect(() => Me.ChangedBody);
    }

    public void A_press_lights_a_button_for_a_moment_or_for_good()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        var brief = LightOn<HightLightControl>("btn_jineng1");
        var lasting = LightOn<HightLightAlways>("btn_jineng2");
        Expect(() => !brief.ActiveSelf && !lasting.ActiveSelf);
        Hold("btn_jineng1");
        Expect(() => brief.ActiveSelf);
        Release();
        Click("btn_jineng2");
        Expect(() => !brief.ActiveSelf && lasting.ActiveSelf);

        SceneObject LightOn<T>(string button) where T : PressLight, new()
        {
            var light = Find($"{button}/socket");
            light.Name = "light";
            Find(button).Add<T>();
            return light;
        }
    }

    public void On_the_first_map_the_waves_wait_for_their_lessons()
    {
        const uint Cellars = 20011, Moth = 1001;
        AsBeginner(level: 3);
        BaseDataMgr.instance.GetMapVo(Cellars)!.lvl = 1;
        EnterEmpty(Cellars);
        Open(Buttons.SetGuideInfo);
        Gone("btn_jineng1");
        Open(() => Hero.Place!.Spawn(Moth, new(Hero.X + 3, Hero.Y)));
        Expect(() => MapMode.Instance.waitMonList.Count, 1);
        Open(Buttons.CheckShowGuide);
        Expect(() => MapMode.Instance.waitMonList.Count, 1);

        Buttons._guideStage = 1;
        Open(Buttons.CheckShowGuide);
        Expect(() => Buttons._currentGuideSkillBtn?.Name, "btn_bigjineng");
        Nearest(Moth);
        Click("btn_bigjineng");
        Expect(() => Buttons._currentGuideSkillBtn == null && Buttons.monsterWave == 1);
    }

    public void A_potion_button_heals_and_cools_down()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(23, 9)));
        Open(Buttons.mpBottle.Show);
        Click("btn_MP");
        Toast("BattleMpBottle_400");
        Hero.Hurt(50);
        Expect(() => Me.CurHp < Me.Hp);
        Click("btn_MP");
        Toast("Bottled Sunrise");

        Hero.Give(Item(BattleMpBottle.HealthPotion, 2));
        Reads("btn_MP/item/num", "2");
        Click("btn_MP");
        Reads("btn_MP/item/num", "1");
        Open(Buttons.mpBottle.UpdateCD);
        Reads("btn_MP/CD", "19");
        Station("potion");
        Click("btn_MP");
        NotSent("5_3");
    }
}
