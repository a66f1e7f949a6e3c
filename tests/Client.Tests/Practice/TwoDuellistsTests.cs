using com.game.consts;
using com.game.module.JobDuel;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Rules;
using Proto;
using World = Lanternvale.PracticeServer.World;

namespace Lanternvale.Tests.Practice;

/// <summary>Two players at once in a matched fight, which a road with its one client cannot play.</summary>
public sealed class TwoDuellistsTests : IDisposable
{
    private readonly Caller _ada = new(), _bea;

    public TwoDuellistsTests()
    {
        _bea = new(_ada.World, "Bea");
        foreach (var player in Both)
        {
            player.Hero.SetLevel(100);
            player.Go();
        }
    }

    private Caller[] Both => [_ada, _bea];
    private World World => _ada.World;

    public void Dispose()
    {
        _bea.Dispose();
        _ada.Dispose();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void In_a_room_each_hears_the_own_result(int loser)
    {
        _ada.Ask(Module_82.write_82_3());
        _bea.Ask(Module_82.write_82_4(_ada.Heard<PvpPkRoomInfoMsg_82_2>().id));
        _ada.Ask(Module_82.write_82_9());
        var bout = Gather(Contest.RoomMap);
        Assert.NotEqual(bout.CampOf(_ada.Hero), bout.CampOf(_bea.Hero));

        Both[loser].Hero.Fall(Both[1 - loser].Hero);

        foreach (var (i, player) in Both.Index())
        {
            player.Listen();
            Assert.Equal(i == loser ? 1 : 0, player.Heard<PvpPkFightResultMsg_82_12>().result);
            Assert.NotEqual(0, player.Hero.Done<TookPart>().Today);
        }
    }

    [Fact]
    public void Whose_rival_does_not_come_has_won()
    {
        _ada.Ask(Module_82.write_82_3());
        _bea.Ask(Module_82.write_82_4(_ada.Heard<PvpPkRoomInfoMsg_82_2>().id));
        _ada.Ask(Module_82.write_82_9());
        _ada.Go(Contest.RoomMap);
        _bea.Hero.Session!.Drop();
        World.Advance(TimeSpan.FromSeconds(6));
        _ada.Listen();
        Assert.Equal(0, _ada.Heard<PvpPkFightResultMsg_82_12>().result);
    }

    [Fact]
    public void Two_finalists_of_one_calling_both_have_a_last_match()
    {
        while (JobDuelRules.PhaseIn(World) != JobDuelState.finalsing)
            World.Advance(TimeSpan.FromSeconds(World.Clock.Until(JobDuelRules.Phases.In(World).Ends) + 1));
        foreach (var entry in Both.Select(static player => player.Hero.Record<JobDuelRules.Entry>())) (entry.Score, entry.HasFought, entry.Reached) = (10_000, true, 1);
        foreach (var player in Both) Assert.Equal(JobDuelControl.FinalsMap, player.Go(JobDuelControl.FinalsMap).mapId);
    }

    [Fact]
    public void A_team_of_two_stands_on_one_side_and_both_are_paid()
    {
        World.Advance(TimeSpan.FromSeconds(World.Clock.Until(TeamDuelRules.Hours.In(World).Opens) + 1));
        Team.Found(_ada.Hero, MapTypeConst.CROSS_TEAM_DUEL).Add(_bea.Hero);
        _ada.Ask(Module_49.write_49_2(2, MapTypeConst.CROSS_TEAM_DUEL));
        World.Advance(TimeSpan.FromSeconds(10));
        var bout = Gather(MapTypeConst.CROSS_TEAM_DUEL);
        Assert.Equal(bout.CampOf(_ada.Hero), bout.CampOf(_bea.Hero));

        foreach (var foe in bout.Fighters.Where(one => bout.CampOf(one) != bout.CampOf(_ada.Hero)).ToList()) foe.Fall(_bea.Hero);

        foreach (var player in Both)
        {
            player.Listen();
            Assert.Equal(1, player.Heard<MultiDuelBattleResultMsg_93_8>().result);
            Assert.Equal(2 * TeamDuelRules.CoinsForAWin, player.Hero.Count(Currency.TeamDuelCoins));
        }
    }

    [Fact]
    public void A_team_mate_whose_map_takes_long_may_move_all_the_same()
    {
        World.Advance(TimeSpan.FromSeconds(World.Clock.Until(TeamDuelRules.Hours.In(World).Opens) + 1));
        Team.Found(_ada.Hero, MapTypeConst.CROSS_TEAM_DUEL).Add(_bea.Hero);
        _ada.Ask(Module_49.write_49_2(2, MapTypeConst.CROSS_TEAM_DUEL));
        World.Advance(TimeSpan.FromSeconds(10));
        _ada.Go(MapTypeConst.CROSS_TEAM_DUEL);
        _ada.Hero.Place!.Folk.ForEach(static one => one.Foes = static () => []);
        World.Advance(TimeSpan.FromSeconds(7));
        _bea.Go(MapTypeConst.CROSS_TEAM_DUEL);
        World.Advance(TimeSpan.FromSeconds(2));
        _bea.Listen();
        Assert.Equal(0u, _bea.Heard<MultiDuelStartFightMsg_93_7>().time);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_team_mate_in_a_dungeon_or_beside_a_fairy_is_left_to_it(bool hasFairy)
    {
        World.Advance(TimeSpan.FromSeconds(World.Clock.Until(TeamDuelRules.Hours.In(World).Opens) + 1));
        Team.Found(_ada.Hero, MapTypeConst.CROSS_TEAM_DUEL).Add(_bea.Hero);
        if (hasFairy) _bea.Ask(Module_85.write_85_4(1));
        else
        {
            _bea.Hero.SendTo(new PracticeServer.Map.Instance(World, MapTypeConst.FirstCopy) { Waves = [] });
            _bea.Go(MapTypeConst.FirstCopy);
        }
        _ada.Ask(Module_49.write_49_2(2, MapTypeConst.CROSS_TEAM_DUEL));
        World.Advance(TimeSpan.FromSeconds(10));
        _ada.Go(MapTypeConst.CROSS_TEAM_DUEL);
        Assert.DoesNotContain("4_17", _bea.Listen());
    }

    [Fact]
    public void Who_stays_in_the_team_s_dungeon_keeps_its_helpers()
    {
        const uint dungeon = 42999;
        var mate = World.Cast.Near(_ada.Hero, 1)[0];
        var team = Team.Found(_ada.Hero, dungeon);
        team.Add(_bea.Hero);
        team.Add(mate);
        _ada.Ask(Module_49.write_49_22(dungeon));
        _ada.Go(dungeon);
        _bea.Ask(Module_49.write_49_29());
        _bea.Go(dungeon);
        team.Follow(mate, true, Team.ByLeader);
        _ada.Go(Hero.Town);
        Assert.Same(_bea.Hero.Place, mate.Place);
    }

    [Fact]
    public void A_team_whose_leader_quits_in_its_dungeon_is_in_none()
    {
        const uint dungeon = 42999;
        var team = Team.Found(_ada.Hero, dungeon);
        team.Add(_bea.Hero);
        _ada.Ask(Module_49.write_49_22(dungeon));
        _ada.Go(dungeon);
        _ada.Ask(Module_50.write_50_3());
        Assert.Same(_bea.Hero, team.Leader);
        Assert.Equal(0, team.State);
    }

    [Fact]
    public void Who_leads_a_team_next_hears_who_has_asked_to_join()
    {
        var (team, applicant) = (Team.Found(_ada.Hero, 0), World.Cast["Nan"]);
        team.Add(_bea.Hero);
        team.Applicants.Add(applicant);
        _ada.Ask(Module_50.write_50_3());
        _bea.Listen();
        Assert.Equal(applicant.Id, _bea.Heard<TeamNewApplyMsg_50_20>().newApply.id);
    }

    [Fact]
    public void In_the_lesson_of_the_day_each_reads_the_own_experience()
    {
        Team.Found(_ada.Hero, DailyDungeonRules.Lesson).Add(_bea.Hero);
        _ada.Ask(Module_49.write_49_22(DailyDungeonRules.Lesson));
        _ada.Go(DailyDungeonRules.Lesson);
        _bea.Ask(Module_49.write_49_29());
        _bea.Go(DailyDungeonRules.Lesson);
        _ada.Listen();
        var lesson = _ada.Hero.Place!;
        lesson.Fell(lesson.Beasts.First(static beast => beast.IsAlive), _ada.Hero);
        foreach (var player in Both) player.Listen();
        Assert.NotEqual(0u, _ada.Heard<DungeonProgressDailyMsg_8_50>().rewardN);
        Assert.Equal(0u, _bea.Heard<DungeonProgressDailyMsg_8_50>().rewardN);
    }

    [Fact]
    public void A_relay_begins_once_the_one_who_was_not_ready_has_left()
    {
        foreach (var player in Both)
        {
            player.Hero.Set(RelayRules.Ingots, 500);
            player.Ask(Module_91.write_91_4(1, 1));
        }
        _ada.Ask(Module_91.write_91_6(1));
        World.Advance(TimeSpan.FromSeconds(RelayRoom.Pause + 1));
        Assert.False(RelayRoom.Of(_ada.Hero)!.IsPlaying);
        _bea.Ask(Module_91.write_91_12());
        World.Advance(TimeSpan.FromSeconds(RelayRoom.Pause + 1));
        Assert.True(RelayRoom.Of(_ada.Hero)!.IsPlaying);
    }

    [Fact]
    public void Who_has_left_before_an_answer_gets_it_by_letter()
    {
        _ada.Ask(Module_77.write_77_1(_bea.Hero.Id));
        _ada.Hero.Session!.Drop();
        _bea.Ask(Module_77.write_77_3(1, _ada.Hero.Id, false));
        Assert.Contains(_ada.Hero.Record<Mailbox>().Letters, static letter => letter.Title == "The matchmaker");
    }

    [Fact]
    public void Who_has_asked_one_of_a_new_couple_hears_a_no()
    {
        using var cas = new Caller(World, "Cas");
        cas.Ask(Module_77.write_77_1(_ada.Hero.Id));
        _ada.Ask(Module_77.write_77_1(_bea.Hero.Id));
        _bea.Ask(Module_77.write_77_3(1, _ada.Hero.Id, true));
        cas.Listen();
        Assert.False(cas.Heard<LovePushAnwserMsg_77_5>().isAgree);
    }

    [Fact]
    public void A_packet_that_waits_goes_along_to_the_next_guild()
    {
        var (first, next) = (Guild.In(World)[0], Guild.In(World)[1]);
        first.Admit(Member.Of(_ada.Hero));
        _ada.Hero.Did(new ToppedUp(300));
        _ada.Hero.LeaveGuild();
        next.Admit(Member.Of(_ada.Hero));
        Assert.Equal(next.Id, Packet.In(World).Find(packet => packet.Sender == _ada.Hero.Id)!.Guild);
    }

    [Fact]
    public void Another_player_is_asked_to_help_with_a_chest()
    {
        _ada.Hero.Give(Verbs.Item(ChestRules.Shy));
        _ada.Ask(Module_119.write_119_4(1, ChestRules.Shy));
        World.Advance(TimeSpan.FromSeconds(6));
        Assert.Contains("10_7", _bea.Listen());
    }

    [Fact]
    public void Who_is_unwelcome_since_he_was_asked_becomes_no_friend()
    {
        _ada.Ask(Module_7.write_7_2(_bea.Hero.Id));
        _ada.Ask(Module_7.write_7_7(_bea.Hero.Id));
        _bea.Ask(Module_7.write_7_4(_ada.Hero.Id, 1));
        Assert.False(_ada.Hero.IsFriendOf(_bea.Hero));
    }

    [Fact]
    public void Who_has_parted_is_not_asked_to_part_any_more()
    {
        using var cas = new Caller(World, "Cas");
        _ada.Hero.Couple(_bea.Hero, com.game.vo.LoveState.Married);
        cas.Hero.SetLevel(100);
        cas.Hero.Befriend(_bea.Hero);
        foreach (var hero in (Hero[])[_ada.Hero, _bea.Hero, cas.Hero]) hero.Give(Verbs.Gold(1_000_000), Verbs.Diamonds(1000));
        _ada.Ask(Module_61.write_61_2(1, false));
        _bea.Ask(Module_61.write_61_2(1, true));
        cas.Ask(Module_61.write_61_1(_bea.Hero.Id));
        _bea.Listen();
        Assert.DoesNotContain("61_4", _bea.Ask(Module_61.write_61_3(1, cas.Hero.Id, false)));
    }

    [Fact]
    public void A_knight_who_is_taken_on_while_away_gets_a_letter_also_the_second_time()
    {
        MuseGroup.In(World).Add(new() { Muse = _ada.Hero.Id, Applicants = [_bea.Hero.Id] });
        _bea.Hero.Once("muse.knight").Use();
        _bea.Hero.Session!.Drop();
        _ada.Ask(Module_117.write_117_6(_bea.Hero.Id, com.game.module.Muse.MuseMode.Accept));
        Assert.Contains(_bea.Hero.Record<Mailbox>().Letters, static letter => letter is { Title: "Your muse", Goods: [] });
    }

    [Fact]
    public void The_company_of_another_player_is_no_rival()
    {
        var mate = Contest.RivalsFor(_ada.Hero, 1)[0];
        Team.Found(_bea.Hero, 0).Add(mate);
        Assert.DoesNotContain(mate, Contest.RivalsFor(_ada.Hero, World.Cast.Count));
    }

    [Fact]
    public void The_company_of_another_player_does_not_come_to_the_night_watch()
    {
        const uint ticket = 100044;
        var mate = World.Cast.Near(_ada.Hero, 1)[0];
        Team.Found(_bea.Hero, 0).Add(mate);
        _ada.Hero.Give(Verbs.Item(ticket));
        _ada.Ask(Module_8.write_8_52([mate.Id]));
        _ada.Go(NightWatchRules.LazyAcre);
        World.Advance(TimeSpan.FromSeconds(5));
        Assert.NotSame(_ada.Hero.Place, mate.Place);
    }

    [Fact]
    public void A_friend_on_the_night_watch_strikes_at_what_the_host_fights()
    {
        const uint ticket = 100044;
        var friend = World.Cast.Near(_ada.Hero, 1)[0];
        _ada.Hero.Give(Verbs.Item(ticket));
        _ada.Ask(Module_8.write_8_52([friend.Id]));
        _ada.Go(NightWatchRules.LazyAcre);
        World.Advance(TimeSpan.FromSeconds(5));
        var moth = _ada.Hero.Place!.Beasts[0];
        Assert.Same(_ada.Hero, moth.Foe); // it comes by itself
        for (var step = 0; step < 60; step++) World.Advance(TimeSpan.FromSeconds(0.5));
        Assert.Contains(friend, moth.Wounds.Keys);
    }

    [Fact]
    public void A_guild_mate_who_is_called_to_a_challenge_comes_into_that_fight()
    {
        const uint task = 300002;
        foreach (var player in Both) Guild.Find(World, 2)!.Admit(Member.Of(player.Hero));
        TaskRules.StartAt(_ada.Hero, task);
        _ada.Ask(Module_6.write_6_23(task));
        _ada.Ask(Module_6.write_6_22(_ada.Hero.Id, task));
        _bea.Listen();
        Assert.Equal(_ada.Hero.Id, _bea.Heard<TaskTaskDungeonForHelpMsg_6_23>().roleId);
        _bea.Ask(Module_6.write_6_22(_ada.Hero.Id, task));
        foreach (var player in Both) player.Go(ChallengeRules.Field);
        Assert.Same(_ada.Hero.Place, _bea.Hero.Place);
    }

    [Fact]
    public void A_guild_mate_who_is_called_against_a_robber_comes_into_that_fight()
    {
        World.Advance(TimeSpan.FromSeconds(World.Clock.Until(HearthRules.Robbers.In(World).Opens) + 1));
        foreach (var player in Both) Guild.Find(World, 2)!.Admit(Member.Of(player.Hero));
        _ada.Ask(Module_31.write_31_58(HearthRules.FirstRobber));
        foreach (var player in Both)
        {
            player.Ask(Module_4.write_4_1(HearthRules.Hideout, 0, 0, HearthRules.FirstRobber));
            player.Go();
        }
        Assert.Same(_ada.Hero.Place, _bea.Hero.Place);
        Assert.Equal(1, Guild.Find(World, 2)!.Record<HearthRules.Doings>().Fights[HearthRules.FirstRobber]);
    }

    [Fact]
    public void Totems_that_two_of_a_guild_have_felled_between_them_win_the_war()
    {
        var guild = Guild.Find(World, 2)!;
        foreach (var player in Both) guild.Admit(Member.Of(player.Hero));
        World.Advance(TimeSpan.FromSeconds(World.Clock.Until(WarRules.Hours.In(World).Opens) + 40 * WorldClock.Minute));
        foreach (var player in Both) player.Go(MapTypeConst.GUILDPROMOTION);
        foreach (var (i, player) in Both.Index())
            player.Hero.Place!.Beasts.FindAll(static beast => beast.Kind == TotemField.RivalTotem)[i].Hurt(player.Hero, uint.MaxValue);
        World.Advance(TimeSpan.FromSeconds(3));
        Assert.True(guild.Record<WarRules.Campaign>().IsSettled);
    }

    [Fact]
    public void The_last_blow_to_a_boss_that_two_of_a_guild_fight_is_one_player_s()
    {
        var guild = Guild.Find(World, 2)!;
        foreach (var player in Both) guild.Admit(Member.Of(player.Hero), com.game.module.Guild.GuildPosition.VicePresident);
        _ada.Ask(Module_31.write_31_29(1));
        foreach (var player in Both) player.Go(GuildBossRules.FirstLair);
        var bosses = Both.Select(static player => player.Hero.Place!.Beasts[0]).ToList();
        var (cellar, health) = (guild.Record<GuildBossRules.Cellar>(), bosses[0].Hp);
        for (byte lair = 2; lair <= 5; lair++) cellar.Bosses[lair] = new() { Lost = health };
        foreach (var (i, player) in Both.Index()) bosses[i].Hurt(player.Hero, health / 2);
        World.Advance(TimeSpan.FromSeconds(1));
        Assert.All(bosses, static boss => Assert.False(boss.IsAlive));
        Assert.Equal([true, false], bosses.Select(static boss => boss.HasRunOff)); // and left nothing
        Assert.Equal(2u, cellar.Loop);
    }

    [Fact]
    public void Another_player_can_rob_a_fairy_once()
    {
        const byte fairy = 9;
        _ada.Ask(Module_85.write_85_4(1));
        foreach (var player in Both) player.Go(MapTypeConst.CONVOYMAP);
        for (var blow = 0; blow < 40; blow++) _bea.Ask(Module_13.write_13_12([new() { id = _ada.Hero.Id, type = fairy, hurt = 5 }]));
        Assert.Equal(_bea.Hero.Id, Assert.Single(_ada.Hero.Note<ConvoyRules.Escort>().Robbers));
    }

    [Fact]
    public void What_two_stormers_do_to_the_flag_adds_up()
    {
        var guild = Guild.Find(World, 2)!;
        foreach (var player in Both) guild.Admit(Member.Of(player.Hero));
        guild.Record<Badges>().Committed = 100;
        World.Advance(TimeSpan.FromSeconds(World.Clock.Until(SiegeRules.Hours.In(World).Opens) + 1));
        foreach (var player in Both) player.Go(MapTypeConst.SIEGE_BATTLE);
        var left = Castle.In(World).FlagHp - 2000;
        foreach (var player in Both) player.Hero.Place!.Beasts[0].Hurt(player.Hero, 1000);
        World.Advance(TimeSpan.FromSeconds(3));
        World.Advance(TimeSpan.FromSeconds(3));
        foreach (var player in Both) Assert.Equal(left, player.Hero.Place!.Beasts[0].Hp);
    }

    [Fact]
    public void Only_one_of_two_is_first_against_the_world_boss()
    {
        World.Advance(TimeSpan.FromSeconds(World.Clock.Until(WorldBossRules.Hours.In(World).Opens) + 1));
        foreach (var (i, player) in Both.Index())
        {
            player.Ask(Module_22.write_22_1());
            player.Hero.Record<WorldBossRules.Night>().Damage = 9_000_000 - (ulong)i;
        }
        foreach (var (i, player) in Both.Index())
        {
            player.Ask(Module_22.write_22_3());
            Assert.Equal(i + 1, player.Heard<WorldBossTopRankMsg_22_3>().myRank);
        }
    }

    /// <summary>A player's heroes come back one after the other, and the first has played again by then.</summary>
    [Fact]
    public void Who_is_paid_for_a_past_day_has_the_place_of_that_day()
    {
        using (var cleo = new Caller(World, "Cleo"))
        {
            cleo.Hero.Record<MeleeRules.Day>().RestsUntil = 1;
            cleo.Hero.Record<MeleeRules.Day>().Record.score = 9000;
        }
        World.Advance(TimeSpan.FromDays(1));
        _ada.Hero.Record<MeleeRules.Day>().Record.score = 10_000;

        using var back = new Caller(World, "Cleo");
        Assert.Contains(back.Hero.Record<Mailbox>().Letters, static letter => letter.Goods.Exists(static one => one is { id: 100003, count: 3 }));
    }

    [Fact]
    public void Only_one_of_two_was_first_on_a_day_on_which_neither_is_paid_before_he_comes_back()
    {
        string[] names = ["Cleo", "Dora"];
        foreach (var name in names)
        {
            using var caller = new Caller(World, name);
            caller.Hero.Record<MeleeRules.Day>().RestsUntil = 1;
            caller.Hero.Record<MeleeRules.Day>().Record.score = 9000;
        }
        World.Advance(TimeSpan.FromDays(1));

        var firsts = names.Count(name =>
        {
            using var back = new Caller(World, name);
            return back.Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Goods.Exists(static one => one is { id: 100003, count: 3 }));
        });
        Assert.Equal(1, firsts);
    }

    /// <summary>Both load the map and are counted in.</summary>
    private Contest Gather(uint map)
    {
        foreach (var player in Both) player.Go(map);
        var bout = Assert.IsAssignableFrom<Contest>(_ada.Hero.Place);
        Assert.Same(bout, _bea.Hero.Place);
        bout.Folk.ForEach(static one => one.Foes = static () => []);
        World.Advance(TimeSpan.FromSeconds(7));
        Assert.All(Both, static player => player.Listen());
        Assert.True(bout.IsFought);
        return bout;
    }
}
