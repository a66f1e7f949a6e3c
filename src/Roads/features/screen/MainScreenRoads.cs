using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

[Excused("content/btn_show: the text", "content/btn_hide: the text", Because = "the rows slide in from beyond the edge of the screen, and out again")]
[Excused("a new sign-in with MainView: MainView/bottom/container/ChatSmallView/", "a new sign-in with MainView: MainView/bottom/container/grid/tips/",
    Because = "the talk and the notices are of what has come since then")]
[Excused("after every press, NewLevel with MainView: MainView/left/task/panel/", Because = "the player stays on the team's tab")]
[Excused("btn_fa/nuqi (Sprite) stands still", Because = "it takes three seconds for a hundredth of its ring")]
public sealed partial class MainScreenRoads : FightingRoad
{
    private const uint
        Town = 10000,
        Cellars = 20011,
        GuildHall = 42000,
        Moth = 1001,
        Boar = 1004,
        Drillmaster = 1112;

    private static MainTopRightView Bar => MainTopRightView.Instance;
    private static MainTopLeftView Head => MainTopLeftView.Instance;

    private static SceneObject? AtMiddle() => UIEvents.At(new Vector2(App.Graphics.Width, App.Graphics.Height) / 2);

    public void A_newcomer_is_welcomed_and_sent_to_the_first_task()
    {
        AsNewcomer();
        Opened<WelcomeView>();
        Stays(() => Here, () => Wait(3)); // nobody is led away behind it
        Station("welcome");
        Click("btn_go");
        Closed<WelcomeView>();
        Until(() => MyBody.ACTControler!.State != ActionState.IDLE, 1);
        Station("beginner");
        Opened<NewTaskView>(30);
        Me.showWelcome = false; // as in the next run
        Expect(() => !MapControl.Instance.IsShowWelcomeView());
    }

    public void The_head_and_the_experience_follow_a_fight()
    {
        AsBeginner(map: DrillYard, level: 9);
        Reads("juese/level", "9");
        Hero.Hurt(100);
        Expect(() => Me.CurHp < Me.Hp && Text("juese/hp/value") == $"{Me.CurHp}/{Me.Hp}");
        Expect(() => AppMap.Instance.me!.Controller!.GoNumber!.GetBelow<ProgressBar>()!.Value < 1);
        for (var kills = 1; kills <= 3; kills++)
        {
            var moth = Summon(Moth);
            StrikeUntil(() => moth.Vo is not MonsterVo { CurHp: > 0 });
            Reads("seqKill/seq", $"{kills}");
        }
        Station("streak");
        Expect(() => Me.exp > 0 && Text("exp/Label") == $"{Me.exp}/{Me.expFull}");
        Gone("seqKill/seq", seconds: 30);

        Hero.SetLevel(151);
        Reads("juese/level/zhuan", "1");
        Expect(() => Find<Label>("juese/level").Text, "1");
        Station("reborn");
    }

    public void An_offer_waits_until_nobody_strikes_the_hero()
    {
        AsBeginner(map: Meadow, level: 10);
        var boar = Summon(Boar);
        Press(Key.J); // once: it must live to bite back
        Until(() => Me.CurHp < Me.Hp, 10);
        var isMade = false;
        Open(() => Turns.Await(() => isMade = true, isOffer: true));
        Stays(() => isMade, () => Wait(6));
        StrikeUntil(() => boar.Vo is not MonsterVo { CurHp: > 0 });
        Expect(() => isMade);
    }

    public void A_window_that_comes_or_goes_by_itself_takes_no_press_from_another()
    {
        AsVeteran();
        bool Takes(IView view) => AtMiddle() is { } touched && view.gameObject is { } window && touched.IsUnder(window);
        Expect(() => AtMiddle() == null);

        Turns.Await(static () => MailView.Instance.OpenView());
        Until(static () => MailView.Existing?.gameObject is { ActiveInWorld: true }, Soon);
        Expect(() => AtMiddle() == null); // at once, and for half a second
        Wait(0.6f);
        Expect(() => Takes(MailView.Instance));

        MailView.Instance.CloseView();
        Expect(() => AtMiddle() != null);
        Wait(0.6f);
        Expect(() => AtMiddle() == null);

        Turns.Await(static () => MailView.Instance.OpenView());
        Until(static () => MailView.Existing?.gameObject is { ActiveInWorld: true }, Soon);
        MailView.Instance.CloseView();
        FriendView.Instance.OpenView(); // the player's own window has each press from the first
        Until(static () => FriendView.Existing?.gameObject is { ActiveInWorld: true }, Soon);
        Expect(() => Takes(FriendView.Instance));
        Click("FriendView/btn_close");

        Turns.Await(static () => MailView.Instance.OpenView());
        Opened<MailView>();
        Wait(0.6f);
        Click("MailView/btn_close");
        var below = AtMiddle();
        Expect(() => below == null); // whoever closes it himself has the ground back at once
    }

    public void A_new_skill_takes_no_press_from_another_and_waits_for_an_answer()
    {
        const uint cellars = 20011;
        AsBeginner(level: 7);
        Hero.SetLevel(8);
        Until(static () => SkillOpenView.Existing?.gameObject is { ActiveInWorld: true }, Soon);
        Expect(() => AtMiddle() == null);
        Gone("SkillOpenView/mask");
        Expect(() => AtMiddle() != null); // while it flies
        Closed<SkillOpenView>();
        Wait(0.1f);
        Expect(() => AtMiddle() == null);

        Open(static () => Lifetimes.Map.Ask("Are you ready?", static () => { }));
        Hero.SetLevel(12);
        Stays(static () => IsOpen<SkillOpenView>(), () => Wait(2));
        Confirm("ready");
        Opened<SkillOpenView>();
        Closed<SkillOpenView>();

        Hero.SendTo(new PracticeServer.Map.Spot(cellars));
        Arrive(cellars);
        Open(static () => Lifetimes.Map.Ask("Are you ready?", static () => { }));
        Hero.SetLevel(18);
        Confirm("ready");
        Opened<SkillOpenView>();
    }

    public void A_long_streak_makes_the_hero_flare_up()
    {
        AsBeginner(map: DrillYard, level: 30);
        bool Flares() => EffectMgr.Instance.IsEffectPlaying(UrlUtils.GetMainEffectUrl("66951"));
        void Slay(int moths)
        {
            for (var i = 0; i < moths; i++) Hero.Place!.Spawn(Moth, new(Hero.X + 3, Hero.Y)).Hurt(Hero, uint.MaxValue);
        }
        Slay(9);
        Reads("seqKill/seq", "9");
        Expect(() => !Flares());
        Slay(1);
        Expect(Flares);
        Strip("flare");
        Until(() => !Flares(), 4);
        Slay(1);
        Reads("seqKill/seq", "11");
        Expect(() => !Flares());
    }

    public void Only_the_opening_fight_rescues_the_hero()
    {
        AsBeginner();
        foreach (var (map, left) in new[] { (30001u, Me.Hp / 4), (Town, 2ul) })
        {
            Me.mapId = map;
            Me.CurHp = 2;
            Head.Update();
            Me.mapId = Town;
            Expect(() => Me.CurHp, left);
        }
    }

    public void A_line_outside_its_band_hides_its_text()
    {
        AsBeginner();
        var text = Find<Label>("exp/Label");
        var line = new SceneObject("line");
        line.SetParent(text.Object.Parent);
        line.SetLayer(text.Object.Layer);
        var hide = line.Add<PanelHide>();
        hide.label = text;
        hide.minY = 0.2f;
        hide.maxY = 0.85f;
        foreach (var (height, isShown) in new[] { (100, false), (320, true), (600, false), (140, true) })
        {
            line.Transform.LocalPosition = new(0, height, 0);
            Expect(() => text.Object.ActiveSelf, isShown);
        }
    }

    public void The_chapter_button_shows_the_companion_to_come()
    {
        AsBeginner(level: 45, stage: static hero => TaskRules.StartAt(hero, 100001));
        var stage = Find<ModelStage>("chapter/mode");
        Until(() => stage is { Model: not null, Display: ElfNDisplay });
        var first = stage.Display;
        Station("elf");
        Stays(() => stage.Display, () => GoOnAt(100012));
        GoOnAt(100013);
        Until(() => stage is { Model: not null, Display: ElfNDisplay } && stage.Display != first);
        GoOnAt(100049);
        Until(() => stage is { Model: not null, Display: HolyDisplay });
        Station("relic");
        Click("container/chapter");
        Opened<ChapterView>();
    }

    public void A_boss_loses_its_layers_and_leaves_nothing_to_the_next_target()
    {
        OnEmptyField(); // whoever else stood in front would take the blows
        var boss = Summon(Drillmaster);
        Tap(boss);
        Reads("btn_Otherhead/hp/value", "×3");
        StrikeUntil(() => IsShown("btn_Otherhead/hp/value") && Text("btn_Otherhead/hp/value") == "×2");
        SomebodyElseStrikes(Summon(Moth), share: 1); // and fells it
        SomebodyElseStrikes(boss, share: 0.7);
        Reads("btn_Otherhead/hp/value", "×1");
        Head.SetShieldBarValue(30, 100);
        Station("boss");
        Click("btn_Otherhead");
        Gone("tanchuang/btn_fuzhi");
        Open(() =>
        {
            Head.SetShieldBarValue(30, 100);
            Head.GetPlayerInfo(Me);
        });
        Expect(() => Head.MonsterInfo == null && !IsShown("btn_Otherhead/sld"));
    }

    public void A_players_head_gives_its_name_and_leads_to_its_sheet()
    {
        AsVeteran();
        Until(() => AppMap.Instance.GetPlayer(Cast["Odette"].Id) is { isCreatedModeSucced: true });
        var odette = AppMap.Instance.GetPlayer(Cast["Odette"].Id)!;
        var other = odette.playerVo!;
        ((ActionControler)odette.Controller!).StopWalk(false);
        odette.Pos(Here.X + 2, Here.Z);
        Tap(odette);
        Click("btn_Otherhead");
        Expect(() => Find<Sprite>("tanchuang/photo").SpriteName, RoleMode.Instance.GetPlayerHeadSpriteName(other.job));
        Station("menu");
        Click("btn_pingbi");
        Cancel(other.Name!);
        Click("btn_Otherhead");
        Click("btn_fuzhi");
        Toast("ChatView_8300");
        Expect(() => App.Input.Clipboard, other.Name);
        Click("btn_Otherhead");
        Click("btn_xiangxi");
        Opened<OtherInfoView>().CloseView();
        odette.Pos(Here.X + 15, Here.Z);
        Gone("btn_Otherhead");
    }

    public void A_trial_of_vip_counts_down_and_falls_back()
    {
        AsBeginner();
        Hero.Vip = 1;
        Push(new VipGetEnjoyMsg_32_3 { remianTime = 5 });
        Expect(() => Me.vip == 4);
        Reads("remainTimeLabel", "00:0");
        Station("trial");
        Gone("remainTimeLabel", seconds: 6);
        Expect(() => Me.vip == 1);
    }

    public void A_trial_of_vip_shows_after_a_new_sign_in()
    {
        AsBeginner();
        Open(VIPControl.Instance.enjoyVIP);
        See("remainTimeLabel");
        SignInAgain();
        See("remainTimeLabel");
    }

    public void What_was_unfolded_beside_the_head_does_not_unfold_again_on_another_map()
    {
        AsBeginner(level: 20, map: Meadow);
        Click("trumpwakeup");
        See("view/btn_close");
        Travel(Town);
        TapOdette();
        Click("btn_Otherhead");
        See("tanchuang/btn_fuzhi");
        Travel(Meadow);
        Gone("view/btn_close");
        Travel(Town);
        TapOdette();
        See("btn_Otherhead");
        Gone("tanchuang/btn_fuzhi");

        void Travel(uint map)
        {
            Open(() => MapMode.Instance.changeScene(map));
            Arrive(map);
        }

        void TapOdette()
        {
            Until(() => AppMap.Instance.GetPlayer(Cast["Odette"].Id) is { isCreatedModeSucced: true });
            var odette = AppMap.Instance.GetPlayer(Cast["Odette"].Id)!;
            ((ActionControler)odette.Controller!).StopWalk(false);
            odette.Pos(Here.X + 2, Here.Z);
            Tap(odette);
        }
    }

    public void The_doors_lead_to_their_windows_and_the_purses_follow()
    {
        AsVeteran(job: 2);
        Expect(() => Find<Sprite>("btn_head/background").SpriteName, "21");
        Click("btn_head");
        Opened<RoleView>().CloseView();
        Click("container/btn_map");
        Opened<com.game.module.Map.MapView>().CloseView();
        Click("btn_shangcheng");
        Opened<MallShopView>().CloseView();
        Click("btn_beibao");
        Hero.Set(Currency.Gold, 999_999);
        Reads("MoneyView/huangjin/value", "999999");
        Station("purses");
        Hero.Set(Currency.Gold, 1_000_000);
        Expect(() => Text("MoneyView/huangjin/value"), "1M");
        Click("BagView/btn_close");
        Closed<MoneyView>();
    }

    public void The_menu_brings_the_side_columns_and_their_drawer()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_gongNeng");
        Station("drawer");
        Click("btn_title");
        Opened<TitleView>().CloseView();
        Gone("btn_setting");
        Click("btn_gongNeng");
        Click("btn_setting");
        Opened<SystemSettingNewView>().CloseView();
        Click("btn_mall");
        Opened<MallShopView>();
    }

    public void The_menu_leaves_a_city_its_map()
    {
        const uint gullRock = 11111;
        AsVeteran(map: gullRock);
        RaiseMenu();
        LowerMenu();
        Click("container/btn_map");
        See("mapElement/title");
    }

    public void The_left_block_folds_and_lists_the_team()
    {
        AsVeteran();
        Click("btnLeft");
        Expect(() => Find("btnLeft").Parent!.Find("panel")!.Transform.LocalPosition.X, -263);
        Click("btnLeft");
        Click("btnTeam");
        See("MainTeam.None");
        Station("alone");

        PTeamMember Member(Hero hero, byte pos, byte sn = 0) => new() { id = hero.Id, name = hero.Name, lvl = (ushort)hero.Level, mapId = Town, pos = pos, sn = sn };
        var team = new PTeam { list = [Member(Cast["Odette"], 1), Member(Hero, 2), Member(Cast["Corin"], 3, sn: 1)] };
        Open(() => TeamMode.Instance.DataUpdateWithParam(TeamMode.UPDATE_MYTEAM, team));
        Open(() => TeamMode.Instance.DataUpdateWithParam(TeamMode.UPDATE_EXP_RATE, 20u));
        Reads("state", "MainTeam_400", beside: Cast["Corin"].Name);
        Reads("expAdd", "20%");
        Station("team");
        Click("btn_cf");
        Sent("50_26");
        Click("btn_rmcf");
        Sent("50_30");
        Reads("btn_rmcf", "MainTeam_300");
    }

    public void The_exit_stops_the_fight_until_the_question_is_gone()
    {
        AsVeteran();
        Gone("container/btn_exit");
        Hero.SendTo(new Instance(Hero.World, Cellars));
        Arrive(Cellars);
        Station("dungeon");
        Click("container/btn_exit");
        Expect(() => Clock.IsStopped);
        Station("question");
        Cancel("BattleView_600");
        Expect(() => !Clock.IsStopped);

        Click("container/btn_exit");
        Press(Key.Back);
        Expect(() => !Clock.IsStopped);

        Click("container/btn_exit");
        Expect(() => Clock.IsStopped);
        Hero.SendTo(new Instance(Hero.World, Cellars)); // the question belonged to the last visit
        Until(() => Questions.Current == null && !Clock.IsStopped, 10);
        Arrive(Cellars);

        Click("container/btn_exit");
        Confirm();
        Arrive(Town);
        See("btn_shangcheng");
        See("btnTask");
    }

    public void The_trailer_names_what_is_missing_and_shows_every_look()
    {
        AsBeginner(level: 7);
        Click("trumpwakeup");
        Reads("lab_condition", Row<SysTask>(100002).name); // the level alone does not open it
        Station("card");
        Click("view/btn_close");
        GoOnAt(100060);
        Click("trumpwakeup");
        Reads("lab_conditionlvl", "8");
        Gone("lab_condition");
        Click("view/btn_close");
        foreach (var row in Rows<SysFunctionTrailerVo>().Where(static row => row.lvl > 8 && row.show_type != 0).OrderBy(static row => row.lvl))
        {
            Hero.SetLevel(row.lvl - 1);
            Reads("trumpwakeup/name", row.title);
            Wait(3);
            Station(row.title.Replace(' ', '-'));
        }
        foreach (var row in Rows<SysFunctionTrailerVo>()) Expect(() => ItemManager.GetAtlasFromeIconId((uint)row.tips_id[0]).Exists);
        Hero.SetLevel(60);
        Gone("trumpwakeup");
    }

    public void Notices_play_in_turn_and_before_rumours()
    {
        AsBeginner();
        NoticeMode.Instance.AddNotice(2, "Odette has found a very large turnip.");
        NoticeMode.Instance.AddNotice(2, "It is said to be looking back.");
        NoticeMode.Instance.AddNotice(1, "The lamps are lit at six.");
        See("very large turnip");
        Wait(1.5f);
        Station("notice");
        See("lit at six");
        See("looking back");
        Open<GoodsView>();
        Gone("looking back");
        Wait(4);
        Press(Key.Back);
        See("looking back"); // nobody could read it meanwhile
        Open<GoodsView>();
        NoticeMode.Instance.AddNotice(2, "It has rolled home by itself.");
        Wait(65);
        Press(Key.Back); // that is old news by now
        Gone("anchor/content/label", seconds: 6);
    }

    public void Old_news_behind_the_loudspeaker_leaves_no_empty_strip()
    {
        AsBeginner();
        NoticeMode.Instance.AddNotice(2, "Odette has found a very large turnip.");
        See("very large turnip");
        Wait(1);
        LabaView.INSTANCE.AddLabaMsg(new() { content = "Lamps for sale!", senderName = "Odette" });
        NoticeMode.Instance.AddNotice(2, "It is said to be looking back.");
        Wait(3.5f);
        Open<GoodsView>();
        Wait(65);
        Press(Key.Back);
        Gone("anchor/content", seconds: 6);
    }

    public void The_guilds_match_shows_its_score_and_rewards_on_its_own_map()
    {
        AsVeteran();
        Hero.Guild()!.Record<HearthRules.Doings>().Score = 40;
        Gone("scoreInfo");
        Hero.SendTo(Hero.World.Places[GuildHall]);
        Arrive(GuildHall);
        Reads("scoreInfo", Word("MainTopView_200", 40, 100));
        Gone("items/2");
        Push(new GuildMineScoreMsg_31_62 { score = 300 });
        Reads("scoreInfo", Word("MainTopView_100", 300));
        See("items/3");
        Station("match");
        Click("quit/btn_exit");
        Sent("8_4");
    }

    public void A_siege_shows_its_sides_and_revives_its_fallen()
    {
        AsVeteran();
        Hero.SendTo(new Instance(Hero.World, Cellars) { Waves = [] });
        Arrive(Cellars);
        var siege = SiegeMode.Instance;
        Open(siege.RefreshSiegeInfo);
        Push(new GuildSiegeInnerNumMsg_116_8 { campDef = 3, campAtt = 1, siegeGuild = Me.guildId });
        Open<MainSiege>();
        Expect(() => Find<ProgressBar>("numSlider").Value, 0.75f);
        Open(MainSiege.Instance.SeeToTheFallen);
        Reads("MainView/revive", "7");
        Station("siege");
        NotSent("3_20");
        Gone("MainView/revive", seconds: 8);
        Sent("3_20");
    }

    public void The_spade_shows_on_the_spot()
    {
        AsVeteran();
        Gone("WabaoTips");
        DiggerModle.Instance.ShowTips = true;
        Click("MainTipsView/WabaoTips");
        Expect(() => LocalVarManager.GetBool("wa_bao"));
        Station("spade");
    }

    private void SomebodyElseStrikes(MonsterDisplay monster, double share) => Open(() =>
    {
        var beast = Hero.Place!.Beasts.Find(beast => beast.Id == monster.Vo!.Id)!;
        beast.Hurt(Cast["Odette"], (ulong)(beast.Hp * share));
    });

    private void GoOnAt(uint task)
    {
        TaskRules.StartAt(Hero, task);
        AppNet.gameNet.send(Module_6.write_6_1());
        Until(() => TaskModel.Instance.CurrentMainTaskVo?.TaskId == task);
        Bar.UpdateChapterMode();
        MainTrailer.Instance.UpdateTrailer();
    }
}
