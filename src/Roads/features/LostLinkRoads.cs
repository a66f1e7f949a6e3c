using System.Net.Sockets;
using Lanternvale.PracticeServer.Http;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

/// <summary>The connection breaks at the worst moments. The game comes back by itself, can be played, and nothing has been paid twice.</summary>
public sealed class LostLinkRoads : DungeonRoad
{
    private const uint Ring = 60001, Feather = 500003;

    /// <summary>The monsters of a material dungeon are as strong as before, and those at home no stronger.</summary>
    public void In_a_material_dungeon()
    {
        AsVeteran();
        Enter(Paddock);
        foreach (var _ in (ReadOnlySpan<int>)[1, 2])
        {
            Until(() => AppMap.Instance.monsterList.Exists(static one => one.Monster is { MonsterVO: { } kind } monster && monster.AttPMax > kind.att_p_max), 15);
            LoseTheLink();
        }
        Open(Hero.SendBack);
        Arrive(Town);
        Expect(() => MapMode.Instance.MonAdaptRatioList is []);
    }

    public void In_a_dungeon()
    {
        AsBeginner(level: 12);
        Falls(() => Me.vigour, () => Enter(TurnipPatch));
        Click("btn_daguai"); // or he would wait to be beaten
        var vigour = Me.vigour;
        LoseTheLink();
        Break(static () =>
        {
            LoginControl.Instance.SendHeartMsgDirect(); // the answer finds nobody
            AppNet.gameNet.close(); // as after twenty silent seconds
        });
        Expect(() => (MapParser.Instance.MapId, Me.vigour), (TurnipPatch, vigour));
        while (Dungeon.Result == null)
        {
            BeatWave();
            Wait(1);
        }
        Opened<CopyAwardView>(20);
        Rises(() => Me.exp, () => LoseTheLink());
        Expect(() => MapParser.Instance.MapId == Town && !IsOpen<CopyAwardView>());
    }

    public void In_a_dungeon_that_cheers()
    {
        AsVeteran();
        LocalVarManager.SetBool("ExpCopyGuWu", true);
        Enter(DailyDungeonRules.Lesson);
        Reads("guwu/label", "50%");
        Click("btnguwu");
        Click("toggle2");
        Click("btn_guwu");
        Toast("10% harder");
        Click("GoodsUseView1/btn_close");
        BreakTheLink();
        Reads("guwu/label", "60%");
        NotSent("4_31");
    }

    public void While_the_hero_was_told_to_stop()
    {
        AsBeginner(level: 20);
        Enter(TurnipPatch);
        BreakTheLink();
        Wait(2);
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);

        const uint thicket = 11010;
        Open(() => Hero.SendTo(Server.World.Places[thicket]));
        Arrive(thicket);
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10);
        Click("btn_daguai");
        BreakTheLink();
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void In_a_hunt()
    {
        AsBeginner(level: 30, map: Meadow);
        Hold(Key.D, 0.5f); // no task leads him on
        Click("btn_daguai");
        BreakTheLink();
        Expect(static () => BattleMode.Instance.IsHalfAutoSystem);
    }

    /// <summary>Who was sent to it fights on, and is done when it has fallen.</summary>
    public void Before_a_boss()
    {
        const uint lampCourt = 11001, empress = 1602;
        AsBeginner(level: 75, map: lampCourt);
        Hold(Key.D, 0.5f); // no task leads him on
        MeetBoss(empress);
        Open(static () => BossWays.Approach(lampCourt));
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10);
        BreakTheLink();
        Expect(static () => BattleMode.Instance.IsHalfAutoSystem);
        FellBoss(empress);
        Until(static () => !BattleMode.Instance.IsHalfAutoSystem, 12);
    }

    /// <summary>The hero has been idle meanwhile, and found something. The next short loss does not tell of that again.</summary>
    public void For_hours()
    {
        AsVeteran();
        Wait(8);
        Hero.Session!.Drop();
        Advance(TimeSpan.FromSeconds(61));
        Advance(TimeSpan.FromHours(3));
        Until(static () => AppNet.main.connected, 20);
        Opened<OffHookTip>(15);
        Reads("container/time2", "3");
        Click("btn_close2");
        BreakTheLink();
        Wait(8);
        Closed<OffHookTip>();
    }

    /// <summary>It comes along, also when the hero himself goes on before he has it.</summary>
    public void With_loot_on_the_ground()
    {
        AsVeteran(map: Meadow);
        Rises(() => Hero.Count(Feather), () => BreakTheLink(Drop));
        Rises(() => Hero.Count(Feather), () =>
        {
            Drop();
            MapMode.Instance.changeScene(Town);
            Arrive(Town);
        });

        void Drop() => SpoilRules.Drop(Hero, (Hero.X, Hero.Y), Item(Feather));
    }

    /// <summary>Getting up here costs more each time.</summary>
    public void While_fallen_again()
    {
        const string price = "btn_queding/cost/lab_num";
        AsVeteran(map: Meadow);
        Fall();
        var first = Text(price);
        Click("btn_queding");
        Confirm();
        Closed<ReviveView>();
        Fall();
        var second = Text(price);
        Expect(() => second != first);
        BreakTheLink();
        Opened<ReviveView>(seconds: 15);
        Expect(() => Text(price), second);

        void Fall()
        {
            Wait(1);
            Hero.Fall();
            Opened<ReviveView>(seconds: 15);
        }
    }

    /// <summary>The raiders stand in for the hero's companions.</summary>
    public void In_a_raid()
    {
        AsVeteran();
        var (hero, companions) = (Hero, Me.lingBaoList.Count);
        Open(UIGuideConst.UI_GUIDE_ZIFU_ATTACK);
        Click("1/btn_fight");
        Arrive(MapTypeConst.ZIFU_FIGHT);
        Expect(() => Me.lingBaoList.Count, 2);
        BreakTheLink();
        Expect(() => (Me.lingBaoList.Count, Dungeon.Result), (2, null));
        hero.Session!.Drop();
        Advance(TimeSpan.FromSeconds(61)); // nobody waits for the player any longer
        Arrive(Town, seconds: 20);
        Expect(() => Me.lingBaoList.Count, companions);
    }

    /// <summary>The stun is over before he is back, and he has not been told.</summary>
    public void While_stunned()
    {
        const uint stun = 100001;
        AsVeteran();
        Hero.GiveBuff(stun);
        Expect(static () => Me.IsNoMove());
        LoseTheLink();
    }

    public void Between_two_maps()
    {
        AsVeteran();
        LoseTheLink(static () => MapMode.Instance.changeScene(Meadow));
    }

    public void In_a_duel()
    {
        AsVeteran();
        Open<ArenaView>();
        Click("hero_3/btn_fight");
        Arrive(Ring);
        Until(static () => ArenaMode.Instance.challenger?.Controller?.AiController is { IsAi: true }, 10);
        BreakTheLink(); // the fight goes on at once
        Expect(() => MapParser.Instance.MapId, Ring);
        See("You have climbed to rank", seconds: 20);
        BreakTheLink();
        Expect(() => MapParser.Instance.MapId, Town); // nothing is left to do in the ring
    }

    public void In_a_team()
    {
        AsVeteran();
        var hero = Hero;
        Open(() => TeamControl.Instance.CreateTeam(0));
        Open(() => hero.Team()!.Add(Cast["Odette"]));
        LoseTheLink();
        Expect(() => (hero.Team()?.Leader, hero.Team()?.Members.Count, TeamMode.Instance.MyTeamInfo?.list.Count), (hero, 2, 2));

        hero.Session!.Drop(); // this time the player is gone for good
        Advance(TimeSpan.FromSeconds(61));
        Expect(() => (hero.IsOnline, hero.Team()), (false, null));
    }

    /// <summary>The same rivals are there, and no more of them. Once it is over there is nothing to come back to.</summary>
    public void In_the_melee_of_a_guild_war()
    {
        AsVeteran();
        Click("btn_act_guildBattle");
        Click("btn_startFight");
        Arrive(MapTypeConst.GUILD_BATTLE_PRE);
        BreakTheLink();
        Expect(() => (Hero.Place!.Map, Hero.Place.Folk.Count), (MapTypeConst.GUILD_BATTLE_PRE, 4));
        BreakTheLink(() => Dungeon.Seconds = 1);
        Expect(() => MapParser.Instance.MapId, Town);
    }

    public void Among_the_totems_of_a_guild_war()
    {
        AsVeteran();
        foreach (var _ in (ReadOnlySpan<int>)[1, 2]) Advance(TimeSpan.FromSeconds(Hero.Clock.Until(WarRules.StageIn(Hero.World).Ends) + 1));
        Open(() => MapMode.Instance.changeScene(MapTypeConst.GUILDPROMOTION));
        Arrive(MapTypeConst.GUILDPROMOTION);
        BreakTheLink();
        Expect(() => (Hero.Place!.Map, Hero.Place.Beasts.Count(static beast => beast.Kind == TotemField.RivalTotem)), (MapTypeConst.GUILDPROMOTION, 2));
    }

    public void In_a_relay_room()
    {
        AsVeteran(stage: static hero => hero.Give(Item(RelayRules.Ingots, 900)));
        Open(UIGuideConst.UI_RED_PACKET_REPLAY_ENTER);
        Click("btnCreate");
        BreakTheLink();
        Click("btnReady");
        Refused(RelayRules.NotReady); // only the host is told that nobody else is there
        Expect(() => (RelayRoom.Of(Hero) != null, RedPacketReplayMode.Instance.IsInRoom()), (true, true));
        Click("RedPacketReplayRoomView/btn_close");

        Click("btnFastJoin");
        Click("btnReady");
        See("waiting/give");
        var room = RelayRoom.Of(Hero)!;
        BreakTheLink(() => Server.World.Clock.After(1, () => room.Remove(room.Seats[0]))); // which ends the game
        Expect(() => !room.IsPlaying);
        Click("btnReady");
    }

    public void In_a_boss_watch()
    {
        AsVeteran();
        var hero = Hero;
        foreach (var comesBack in new[] { true, false })
        {
            Open(() => MapMode.Instance.changeScene(MapTypeConst.WORLD_BOSS));
            Arrive(MapTypeConst.WORLD_BOSS);
            MeetBoss(MapTypeConst.WORLD_BOSS_MONSTER_ID);
            Open(() => BossHere(MapTypeConst.WORLD_BOSS_MONSTER_ID).Hurt(Hero, 5_000_000));
            var paid = Hero.Count(BossMode.RewardItem);
            if (comesBack)
            {
                LoseTheLink();
                Expect(() => (Me.mapId, Hero.Count(BossMode.RewardItem)), (MapTypeConst.WORLD_BOSS, paid));
                FellBoss(MapTypeConst.WORLD_BOSS_MONSTER_ID);
                Click("WorldBossRewardView/mask");
                Arrive(Town);
            }
            else
            {
                hero.Session!.Drop();
                Advance(TimeSpan.FromSeconds(61));
            }
            Expect(() => hero.Count(BossMode.RewardItem) > paid + 900);
        }
    }

    public void In_a_search()
    {
        AsVeteran();
        Open(() => TeamCopyMode.Instance.Match(1, 42999));
        LoseTheLink();
        Expect(() => Me.mapId, 42999u);
    }

    /// <summary>The search finds a team that may not go in, while nobody can be told.</summary>
    public void In_a_search_that_comes_to_nothing()
    {
        AsVeteran();
        Open(() => TeamCopyMode.Instance.Match(1, 42999));
        Expect(static () => TeamDungeonModel.Instance.isMatch);
        var hero = Hero;
        BreakTheLink(() => Server.World.Clock.After(0.5, () => hero.Ask(new Request_49_3())));
        Expect(static () => !TeamDungeonModel.Instance.isMatch);
    }

    public void In_a_defence()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG);
        Click("btn_kaisi");
        Confirm();
        Arrive(MapTypeConst.GuardGuild_MAP);
        if (BattleMode.Instance.IsHalfAutoSystem) Click("btn_daguai");
        Until(static () => GuardMode.Instance is { guardBoss.CurHp: 14, curWave: 2 });
        BreakTheLink();
        Reads("hpInfo", "14/20");
        Reads("waveNum", "2/3");
    }

    public void In_the_gold_dungeon()
    {
        AsVeteran();
        Enter(DailyDungeonRules.Purse);
        Open(() => Dungeon.Fell(Dungeon.Beasts.Find(static beast => beast.IsAlive)!, Hero));
        Until(() => Text("goldCopy/award/icon/money") != "X0", 10);
        BreakTheLink();
        Reads("goldCopy/wave/wave", "/4");
        Expect(() => Text("goldCopy/award/icon/money") != "X0");
    }

    public void In_a_quiz()
    {
        AsVeteran();
        AdvanceToOpening(QuizRules.Hours);
        Open(QuizMode.GoThere);
        Arrive(QuizMode.Map);
        Until(static () => QuizMode.Instance.curQuizIndex == 1);
        Hero.Ask(new Request_46_2 { answer = (byte)QuizRules.QuestionOf(Server.World).bingo });
        Expect(static () => QuizMode.Instance.bingoNum, 1);
        BreakTheLink();
        Expect(static () => QuizMode.Instance is { bingoNum: 1, totalGold: (int)QuizRules.ForRight });
    }

    /// <summary>What has been given for that is not given again.</summary>
    public void After_a_long_absence()
    {
        AsVeteran(stage: static hero => hero.LastSeen = hero.Clock.Now - 8 * WorldClock.Day);
        Hero.Record<GiftActivityRules.Activities>().Welcomed.Add(1);
        BreakTheLink();
        Expect(() => Hero.Record<GiftActivityRules.Activities>().Welcomed is [1]);
    }

    /// <summary>What he and the robots have dealt before counts.</summary>
    public void Among_robots()
    {
        const uint mothBall = 42999, giant = 1555;
        AsVeteran();
        Open(static () => TeamEntry.MatchAlone(mothBall));
        Arrive(mothBall, seconds: 15);
        Dungeon.Spawn(giant, new(Hero.X, Hero.Y + 4));
        Until(static () => Dealt.Count(static damage => damage > 0) == 3, 60);
        var before = Dealt;
        BreakTheLink();
        Expect(() => Dealt.Count == 3 && Dealt.Zip(before).All(static pair => pair.First >= pair.Second));
    }

    public void In_the_quarry()
    {
        AsVeteran();
        Open(static () => MapMode.Instance.changeScene(MapTypeConst.LEVELING_PLACE));
        Arrive(MapTypeConst.LEVELING_PLACE);
        Advance(TimeSpan.FromMinutes(10));
        BreakTheLink();
        Reads("countdowntime", "00:49:");
    }

    /// <summary>The sentence wears off no faster for it.</summary>
    public void In_the_lock_up()
    {
        AsVeteran();
        Cast["Odette"].Give(Item(PrisonControl.Warrant));
        Cast["Odette"].Ask(new Request_3_12 { name = Hero.Name });
        Arrive(PrisonRules.LockUp);
        BreakTheLink();
        BreakTheLink();
        var evil = Me.Evil;
        Wait(21);
        Expect(() => evil - Me.Evil <= 30);
    }

    /// <summary>The hero does not go in again by himself.</summary>
    public void After_a_dungeon_that_was_left_half_way()
    {
        const uint nursery = 20023;
        AsBeginner(level: 30, stage: static hero =>
        {
            hero.Record<PracticeServer.Map.Grades>().ByMap[20022] = 1;
            TaskRules.StartAt(hero, 100045);
        });
        TaskModel.Instance.isAutoTask = true;
        Click("panel/task/1/btn_renwu");
        Arrive(nursery);
        Open(Hero.SendBack);
        Arrive(Town);
        Wait(1);
        BreakTheLink();
        Stays(() => Me.mapId, () => Wait(15));
    }

    /// <summary>There is still one flag, and nobody has come to help the others.</summary>
    public void In_a_siege()
    {
        AsVeteran();
        AdvanceToOpening(SiegeRules.Hours);
        Open(static () => MapMode.Instance.changeScene(MapTypeConst.SIEGE_BATTLE));
        Arrive(MapTypeConst.SIEGE_BATTLE);
        var before = (Hero.Place!.Beasts.Count, Hero.Place.Folk.Count);
        BreakTheLink();
        Expect(() => (Hero.Place!.Beasts.Count, Hero.Place.Folk.Count), before);
    }

    public void At_the_end_of_a_siege()
    {
        AsVeteran();
        AdvanceToOpening(SiegeRules.Hours);
        See("btn_siege");
        AdvanceToClosing(SiegeRules.Hours, secondsLater: -1);
        BreakTheLink();
        Gone("btn_siege");
    }

    public void At_the_end_of_a_lesson()
    {
        AsVeteran(map: Meadow);
        Enter(DailyDungeonRules.Lesson);
        for (var wave = 1; wave <= 4; wave++)
        {
            BeatWave();
            Wait(1);
        }
        Opened<ExpRewardView>(20);
        BreakTheLink();
        Wait(8);
        Expect(() => Me.mapId == Meadow && !IsOpen<ExpRewardView>());
    }

    public void At_the_end_of_a_team_task()
    {
        AsVeteran();
        Team.Found(Hero, 0).Add(Cast["Odette"]);
        Open(TeamDungeonControl.Instance.SendAcceptTask);
        Arrive(TeamCopyMode.TeamTaskMap);
        while (Hero.Place is TeamWatch { IsDone: false })
        {
            Dungeon.Fell(Dungeon.Beasts.Find(static beast => beast.IsAlive)!, Hero);
            Wait(0.1f);
        }
        BreakTheLink();
        See("Lead your team home");
    }

    public void In_a_rest()
    {
        AsBeginner(map: Meadow, level: 20);
        Click("btn_onLineHook");
        BreakTheLink();
        Reads("hooktips", "OnLineHook_200");
        Rises(() => Me.exp, () => Wait(12));
        CanPlay();
    }

    /// <summary>The question stops the time of the game, but not that of the link.</summary>
    public void In_a_duel_that_waits_for_an_answer()
    {
        AsVeteran();
        Open<ArenaView>();
        Click("hero_3/btn_fight");
        Arrive(Ring);
        Until(static () => ArenaMode.Instance.challenger?.Controller?.AiController is { IsAi: true }, 10);
        Click("container/btn_exit");
        See("ArenaFightView.surrenderEnsure");
        Expect(() => Clock.IsStopped);
        BreakTheLink();
        Expect(() => MapParser.Instance.MapId == Ring && Questions.Current == null && !Clock.IsStopped);
    }

    /// <summary>The hero comes back to the town, and fights by himself no longer.</summary>
    public void In_a_melee()
    {
        AsVeteran();
        Click("btn_act_daluandou");
        Click("btn_startFight");
        Arrive(Contest.MeleeMap, seconds: 30);
        Reads("btn_daguai/txt", "BattleSkillsView_100");
        BreakTheLink();
        Expect(() => MapParser.Instance.MapId, Town);
        Reads("btn_daguai/txt", "BattleSkillsView_200");
    }

    public void In_a_matched_duel()
    {
        AsVeteran();
        foreach (var (hasBegun, points) in new[] { (false, "472"), (true, "464") })
        {
            Click("btn_act_61");
            Click("btn_start");
            Arrive(MapTypeConst.PVP_MAP, seconds: 15);
            Until(() => Hero.Place is Contest duel && duel.IsFought == hasBegun && MapMode.DisableInput != hasBegun, 15);
            LoseTheLink();
            Expect(() => MapParser.Instance is { MapId: Town, NeedSyn: true } && PlayerMgr.Instance.getPlayer(PVPDuelMode.Instance.Enemy!.Id) is not { isMachine: true });
            Closed<PVPDuelView>();
            Click("btn_act_61");
            Reads("myjf", points);
            Gone("matching");
            Click("PVPDuelView/btn_close");
        }
    }

    public void In_a_story()
    {
        WithStories();
        AsBeginner();
        Click("panel/task/1/btn_renwu");
        Opened<NewTaskView>(60);
        Click("btn_task");
        See("That one is Gerald");
        var (level, exp) = (Me.Level, Me.exp);
        LoseTheLink();
        Expect(() => (TaskModel.Instance.MainTaskId, Me.Level, Me.exp), (100002u, level, exp));
        Click("panel/task/1/btn_renwu");
        Opened<NewTaskView>(60);
    }

    public void In_a_payment()
    {
        AsVeteran(stage: static hero => hero.Vip = 0);
        Open(UIGuideConst.UI_GUIDE_CHONZHI);
        var before = Me.diamond;
        Web.Faults["/pay"] = WebFault.Missing; // the order arrives, the answer does not, and it is reported again and again
        Click("0_6");
        Confirm(" for 6 coins?");
        Hero.Session!.Drop();
        Until(() => AppNet.main.connected && Main.isReConnect, 20);
        Web.Faults.Clear();
        Until(static () => App.Settings.GetText("practice_shop_orders") == "[]", 20);
        Confirm("diamonds have arrived");
        Expect(() => Me.diamond, before + 60);
        Click("btn_close");
        Opened<HundredGiftView>();
        CanPlay();
    }

    public void When_the_world_has_been_closed()
    {
        AsBeginner();
        Web.Asleep.Add(LoginMode.Instance.serverId);
        Hero.Session!.Drop();
        Confirm("Everybody here is asleep");
        Opened<LoginView>(20);
        Gone("btn_beibao");
        Station("back at the login");
    }

    /// <summary>The game that kept the world has closed, and another one has taken over with worlds of its own.</summary>
    public void When_another_world_answers()
    {
        AsBeginner();
        Open(() =>
        {
            Server.World.Accounts.Clear();
            Hero.Session!.Drop();
        });
        See("All is back once that game starts first again");
        Station("another world");
        Confirm("does not know your hero");
        Opened<LoginView>(20);
        Gone("btn_beibao");
        Station("at the login");
    }

    /// <summary>The player's own worlds were kept by a game that has closed, and he comes back to somebody else's.</summary>
    public void Another_world_answers_at_the_next_start()
    {
        AtSignIn();
        LoginControl.HasWorldsElsewhere = true;
        Type("Tourist");
        Click("btn_daanniu2");
        Confirm("does not know your hero");
        See("CartoonView_100");
    }

    public void In_an_automatic_advance()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Feather, 900)));
        ClickInMenu("btn_wing");
        Falls(() => InBag(Feather), () => Click("btn_upauto"));
        LoseTheLink();
        Stays(() => Hero.Count(Feather), () => Wait(3));
        Expect(() => (long)InBag(Feather), Hero.Count(Feather));
        ClickInMenu("btn_wing");
        Falls(() => InBag(Feather), () => Click("btn_up"));
    }

    /// <summary>What is told anew takes nothing away that has been chosen, and is no news.</summary>
    public void In_the_middle_of_a_choice()
    {
        AsVeteran();
        Postings.In(Hero).Insert(0, Postings.By(Hero, Hero.Server, "New boots."));
        Cast["Odette"].Ask(new Request_76_25 { momentId = Postings.In(Hero)[0].id, content = "I heard them coming." });
        Until(static () => CommunityMode.Instance.IsReplyCommentTips, Soon);
        CommunityMode.Instance.IsReplyCommentTips = false; // he has looked
        Click("btn_GiftLottery");
        BreakTheLink();
        Expect(() => Find<Toggle>("toggle/1").Value && !CommunityMode.Instance.IsReplyCommentTips);
        Click("GiftLotteryView/btn_close");
        Click("btn_treasureBag");
        Click("btn_open");
        Click("redGrid/0");
        BreakTheLink();
        Expect(() => Find<ItemContainer>("chooseRed").GoodsId != 0);
    }

    /// <summary>What features have asked for is never answered, while the map stands.</summary>
    public void At_the_first_entry()
    {
        AsVeteran(stage: _ => Server.Faults.CutsBefore = static message => message is HolyInfoMsg_121_1);
        Until(static () => BabyMode.Instance.BabyInfo != null, 20);
    }

    public void Beside_what_has_been_turned_to()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_VIP);
        Click("btn_left_arrow");
        var level = VIPView.Instance.currentShownVipLevel;
        BreakTheLink();
        Expect(static () => VIPView.Instance.currentShownVipLevel, level);
        Click("VIPView/btn_guanbi");
        Click("btn_LimitTimeChallenge");
        Click("Grid/item2");
        BreakTheLink();
        See("item2/selected");
    }

    /// <summary>They greet whoever signs in, in a city.</summary>
    public void Beside_the_news()
    {
        const uint marketNight = 20091;
        AsBeginner(level: 20);
        Open(() => Hero.SendTo(Server.World.Places[marketNight]));
        Arrive(marketNight);
        BreakTheLink();
        Open(() => Hero.SendTo(Server.World.Places[Town]));
        Arrive(Town);
        Wait(3);
        Expect(() => !IsOpen<MailView>());
    }

    /// <summary>The answer that would carry the run on is lost. It ends, and the player may begin another.</summary>
    public void Between_two_steps_of_a_run()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Feather, 900)));
        ClickInMenu("btn_wing");
        Server.Faults.CutsBefore = static message => message is WingAdvanceMsg_51_2;
        Click("btn_upauto");
        Until(static () => !AppNet.main.connected, Soon);
        Until(static () => AppNet.main.connected, 20);
        Falls(() => InBag(Feather), () => Click("btn_upauto"));
    }

    public void Beside_a_countdown()
    {
        AsVeteran();
        Open(UIGuideConst.UI_MLACK_MARKET);
        Opened<BlackMarketView>();
        BreakTheLink();
        var left = Text("BlackMarketView/time");
        Expect(() => Text("BlackMarketView/time") != left);
    }

    public void Beside_the_last_words_of_the_chat()
    {
        AsVeteran();
        Push(Cast["Corin"].Line(ChatRules.ToWorld, "Mind the pond."));
        Reads("ChatSmallView/zy0/content", "Mind the pond.");
        BreakTheLink();
        Reads("ChatSmallView/zy0/content", "Mind the pond.");
        Push(Cast["Corin"].Line(ChatRules.ToWorld, "It is deep."));
        Reads("ChatSmallView/zy0/content", "It is deep.");
        Gone("ChatSmallView/zy1");
    }

    public void To_a_second_game_under_the_same_name()
    {
        AsVeteran();
        var (hero, first) = (Hero, Hero.Session!);
        using var second = new TcpClient("127.0.0.1", Server.Port);
        NetSocket.crypto = 0; // its link has announced no key
        byte[][] requests =
        [
            NetData.Encode(Module_1.write_1_6("", "", "", "", "", "", "", "", first.ServerId)),
            NetData.Encode(Module_1.write_1_1(first.Account, "", 0, "", "", 0, [], 0)),
            NetData.Encode(Module_1.write_1_2(hero.Id)),
        ];
        foreach (var request in requests) second.GetStream().Write(request);
        See("LoginControl_300");
        Station("replaced");
        Stays(() => hero.Session, () => Wait(15));
        Expect(() => !first.IsOpen && hero.Session is { IsOpen: true });
    }

    public void What_ended_with_the_visit_closes()
    {
        AsVeteran();
        Win(TurnipPatch);
        BreakTheLink();
        Closed<CopyAwardView>();
        Open(static () => DailyDoubleAward.Instance.OpenView("", "", [], null, null, 10));
        Opened<DailyDoubleAward>();
        Open(static () => MarryCruiseView.Instance.OpenView(1, 60));
        BreakTheLink();
        Closed<DailyDoubleAward>();
        Closed<MarryCruiseView>();
        CanPlay();
    }

    public void As_a_wedding_ends()
    {
        AsBride();
        Advance(TimeSpan.FromSeconds(Wedding.Decorating));
        Confirm("Maeve");
        Arrive(MarryMode.WeddingMap);
        Click("btn_candy");
        Rises(() => MarryMode.Instance.Gold, () => Confirm("sweets"));
        Break(() =>
        {
            Hero.Session!.Drop();
            Server.World.Advance(TimeSpan.FromSeconds(61)); // nobody waits so long: it is another visit
        });
        Confirm("Maeve");
        Arrive(MarryMode.WeddingMap);
        Expect(() => MarryMode.Instance.Gold, Wedding.For(Hero).Booking.Purse);
        Advance(TimeSpan.FromSeconds(Wedding.In(Server.World)!.SecondsLeft - 5));
        Break(() =>
        {
            Hero.Session!.Drop();
            Server.World.Advance(TimeSpan.FromSeconds(6));
        });
        Arrive(Town);
        Expect(() => MarryMode.Instance.Gold == 0 && !ExperienceMode.CheckIsOpen(UIGuideConst.UI_GUIDE_MARRY_READY));
    }

    public void While_somebody_blesses_the_couple()
    {
        AsBride();
        Click("btn_wedding");
        Expect(() => MarryMode.Instance.MarryApplyList is [_, ..]);
        var (wedding, guest) = (Wedding.For(Hero), Cast["Nan"]);
        Break(() =>
        {
            Hero.Session!.Drop();
            wedding.Bless(guest, 1);
        });
        Dead("MarryInviteView_500");
        Click("ckb_sq");
        See("Nan");
    }

    private void AsBride()
    {
        AsVeteran(stage: static hero => hero.Couple(hero.World.Cast["Maeve"], LoveState.Married));
        BookingRules.Book(Hero, Cast["Maeve"], Hero.Clock.Now + 2, 1);
        See("btn_wedding");
    }

    /// <param name="justBefore">What the player is about when it happens.</param>
    private void LoseTheLink(Action? justBefore = null)
    {
        BreakTheLink(justBefore);
        CanPlay();
    }

    private static List<double> Dealt => [.. TeamCopyMode.Instance.ListDamages.OrderBy(static record => record.Id).Select(static record => record.DamageReal)];

    private void BreakTheLink(Action? justBefore = null) => Break(() =>
    {
        justBefore?.Invoke();
        Hero.Session!.Drop();
    });

    private void Break(Action link)
    {
        Open(link);
        Until(static () => !AppNet.main.connected, Soon);
        Until(static () => AppNet.main.connected, 20);
        Wait(2);
        Arrive(0);
        Station("back");
    }

    private void CanPlay()
    {
        if (IsShown("btn_close")) Click("btn_close");
        See("btn_beibao");
        var from = Here;
        Hold(Key.D, 1);
        Expect(() => Apart(from, Here) > 1);
        Expect(static () => MyCamera.Instance is { IsRuning: true }); // it follows him
    }
}
