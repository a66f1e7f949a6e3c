using com.game.data;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;
using Lanternvale.PracticeServer.Rules;
using Lanternvale.ProtocolMirror;
using Proto;
using static Lanternvale.PracticeServer.Verbs;

namespace Lanternvale.Tests.Practice;

public sealed class InstanceTests : IDisposable
{
    private const uint Cellars = 20011, Meadow = 10001, Rat = 1008, King = 1012;
    private readonly Caller _ada = new();

    private sealed class Dear(PracticeServer.World world) : Instance(world, Cellars)
    {
        public override List<PCustomDataType.PGoodsSimple> PriceOfDouble(Hero hero) => [Diamonds(20)];
    }

    public InstanceTests()
    {
        Hero.SetLevel(60);
        _ada.Go();
    }

    private Hero Hero => _ada.Hero;
    private Instance Inside => Assert.IsAssignableFrom<Instance>(Hero.Place);

    public void Dispose() => _ada.Dispose();

    [Theory]
    [InlineData(0, 3)]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void Waves_come_when_asked_for_and_the_time_decides_the_grade(int limitsMissed, int grade)
    {
        Enter(new(_ada.World, Cellars));
        Assert.Empty(Inside.Beasts);
        if (limitsMissed > 0) _ada.World.Advance(TimeSpan.FromSeconds(Numbers(Inside.Row!.evaluation)[limitsMissed - 1] + 1));

        for (var wave = 1; wave < Inside.Waves.Count; wave++)
        {
            BeatWave();
            Assert.Equal(wave, _ada.Heard<DungeonPassMonWaveMsg_8_45>().wave);
        }
        BeatWave();

        var award = _ada.Heard<DungeonRewardMsg_8_5>();
        Assert.Equal((4, grade, 1, 1L), (Inside.WaveNumber, (int)award.grade, (int)award.isFirstFinish, Hero.Done<Cleared>().Today));
    }

    [Fact]
    public void Whoever_is_called_away_as_he_falls_arrives_on_his_feet()
    {
        Hero.Fall();
        _ada.Ask(Module_4.write_4_1(Meadow, 0, 0, 0));
        _ada.Ask(Module_4.write_4_13(Hero.Id)); // the client has only now seen him on the ground
        _ada.Go();

        Assert.False(Hero.IsFallen);
    }

    [Theory]
    [InlineData(null, 1)]
    [InlineData(0, 1)]
    [InlineData(2, 2)]
    public void The_prize_is_paid_once_on_asking_or_on_leaving(int? multiple, int times)
    {
        Hero.Set(Currency.Diamonds, 20);
        Enter(new Dear(_ada.World) { Reward = [Item(Currency.Arena, 7)] });
        var before = Hero.Count(Currency.Arena);
        Inside.Win();
        Inside.Lose();
        Assert.DoesNotContain("4_15", _ada.Listen());
        Assert.Equal(before, Hero.Count(Currency.Arena));

        for (var again = 0; again < 2 && multiple != null; again++) _ada.Ask(Module_8.write_8_24((byte)multiple));
        _ada.Go(Meadow);

        Assert.Equal((before + 7 * times, times == 2 ? 0 : 20), (Hero.Count(Currency.Arena), Hero.Count(Currency.Diamonds)));
    }

    [Fact]
    public void A_pause_stops_the_time_and_the_end_of_it_loses()
    {
        Enter(new(_ada.World, Cellars) { Seconds = 60 });
        _ada.Ask(Module_8.write_8_6());
        _ada.World.Advance(TimeSpan.FromMinutes(5));
        _ada.Ask(Module_8.write_8_7());
        Assert.Equal(60, _ada.Heard<DungeonResumeMsg_8_7>().remainTime);

        _ada.World.Advance(TimeSpan.FromSeconds(61));
        _ada.Listen();

        Assert.Equal((1, null), (_ada.Heard<MapFinishMsg_4_15>().code, Hero.Record<Winnings>().Unpaid));
    }

    [Fact]
    public void Waves_of_a_feature_come_by_themselves_and_pay_before_the_finish()
    {
        Enter(new(_ada.World, Meadow) { Waves = [new(new Pack(Rat, 4)), new(new Pack(King)) { Rest = 3 }], Reward = [Gold(9)] });
        Assert.Equal(4, Inside.Beasts.Count);
        FellAll();
        Assert.DoesNotContain(Inside.Beasts, static beast => beast.IsAlive);

        _ada.World.Advance(TimeSpan.FromSeconds(3));
        _ada.Listen();
        FellAll();

        Assert.Equal(["3_5", "4_15"], _ada.Listen().Where(static name => name is "3_5" or "4_15").TakeLast(2));
        Assert.Equal(Outcome.Won, Inside.Result);
    }

    [Fact]
    public void Between_gates_each_wave_comes_in_the_room_that_is_open()
    {
        Enter(new(_ada.World, Cellars) { WaitsToBeAsked = false, Waves = [.. Enumerable.Repeat(new Wave(new Pack(Rat, 1)), 12)] });
        List<int> rooms = [];
        while (Inside.Result == null)
        {
            var (x, y) = Inside.Beasts.Find(static beast => beast.IsAlive)!.Tile;
            rooms.Add(Inside.Data!.elements.Where(static mark => mark.monsterGroup > 0).MinBy(mark => Math.Abs(mark.tx - x) + Math.Abs(mark.ty - y))!.monsterGroup);
            FellAll();
        }

        Assert.Equal([1, 2, 3, .. Enumerable.Repeat(4, 9)], rooms);
    }

    [Theory]
    [InlineData(2, Rat, "kills")]
    [InlineData(5, Currency.Arena, "finds")]
    [InlineData(6, 0, "time")]
    public void A_row_can_name_another_way_to_win(int condition, uint target, string wonBy)
    {
        var row = new SysMapVo { through_con = condition, through_data = $"[[{target},2]]", evaluation = "" };
        Enter(new(_ada.World, Meadow) { Row = row, Seconds = 30, Waves = [new(new Pack(Rat, 2)), new(new Pack(King)) { Rest = 99 }], Reward = [] });
        (string Name, Action Do)[] deeds =
            [("kills", FellAll), ("finds", () => Hero.Give(Item(Currency.Arena, 2))), ("time", () => _ada.World.Advance(TimeSpan.FromSeconds(31)))];

        var last = deeds.First(deed =>
        {
            deed.Do();
            return Inside.Result != null;
        });

        Assert.Equal((wonBy, Outcome.Won), (last.Name, Inside.Result));
    }

    [Fact]
    public void What_a_monster_sheds_is_the_players_own_as_far_as_its_kind_does_that()
    {
        Enter(new(_ada.World, Cellars));
        _ada.Ask(Module_8.write_8_44());
        var (rat, gold) = (Inside.Beasts.Find(static beast => beast.Kind == Rat)!, Hero.Count(Currency.Gold));
        var (x, y) = rat.Tile;
        _ada.Ask(Module_4.write_4_12(rat.Id, 1, 0, Hero.Health, 0, x, y, x, y, [Gold(500)], []));
        Assert.Equal(gold + 4, Hero.Count(Currency.Gold));
    }

    [Fact]
    public void A_party_shares_one_instance_and_the_cast_goes_home_after_it()
    {
        using var bo = new Caller(_ada.World, "Bo");
        var (party, pip) = (new Instance(_ada.World, Cellars), _ada.World.Cast["Pip"]);
        bo.Go();
        pip.SendTo(party);
        bo.Hero.SendTo(party); // too young to ask for it
        bo.Go(Cellars);
        Enter(party);
        Assert.Equal([pip.Id, bo.Hero.Id], _ada.Heard<MapRoleEnterMsg_4_4>().roles.Select(static role => role.id).OrderDescending());

        bo.Go(Hero.Town);
        Assert.Null(party.Result);
        _ada.Go(Hero.Town);

        Assert.Equal(Outcome.Lost, party.Result);
        Assert.Single(Hero.Place!.Folk, one => one.Hero == pip);
    }

    [Theory]
    [InlineData(false, Outcome.Lost)]
    [InlineData(true, null)]
    public void When_the_last_who_stands_walks_out_the_fallen_have_lost(bool hasGotUp, Outcome? result)
    {
        using var bo = new Caller(_ada.World, "Bo");
        var party = new Instance(_ada.World, Cellars) { EndsAtDeath = true };
        bo.Go();
        bo.Hero.SendTo(party);
        bo.Go(Cellars);
        Enter(party);
        Hero.Fall();
        Assert.Null(party.Result);
        if (hasGotUp) HealthRules.Raise(Hero);

        bo.Go(Hero.Town);
        Assert.Equal(result, party.Result);
        Assert.Equal(result != null, _ada.Listen().Contains("4_15"));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void A_leader_who_was_gone_follows_the_team_back_into_its_dungeon_for_nothing_unless_he_had_fallen(bool hasFallen, int entries)
    {
        const uint dungeon = 42999;
        using Caller bo = new(_ada.World, "Bo"), cy = new(_ada.World, "Cy");
        bo.Hero.SetLevel(60);
        cy.Hero.SetLevel(60);
        bo.Go();
        Team.Found(cy.Hero, dungeon).Add(bo.Hero);
        cy.Go();
        cy.Hero.Ask(new Request_49_22 { mapId = dungeon });
        cy.Go(dungeon);
        bo.Hero.Ask(new Request_49_29());
        bo.Go(dungeon);
        if (hasFallen) cy.Hero.Fall();
        cy.Dispose();
        _ada.World.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal([bo.Hero], bo.Hero.Team()!.Members);

        using var again = new Caller(_ada.World, "Cy");
        again.Go();
        bo.Hero.Team()!.Add(again.Hero);
        again.Hero.Ask(new Request_49_29());
        again.Go(dungeon);

        Assert.Equal((bo.Hero.Place, entries), (again.Hero.Place, TeamDungeonRules.Entries(again.Hero, dungeon).Used));
    }

    [Fact]
    public void In_a_dungeon_for_teams_each_wins_gear_of_his_own_calling()
    {
        const uint dungeon = 42999;
        _ada.World.Create("Bo", "Bo", job: 2, sex: 1, server: 1).SetLevel(60);
        using var bo = new Caller(_ada.World, "Bo");
        bo.Go();
        Team.Found(Hero, dungeon).Add(bo.Hero);
        Hero.Ask(new Request_49_22 { mapId = dungeon });
        _ada.Go(dungeon);
        bo.Hero.Ask(new Request_49_29());
        bo.Go(dungeon);
        Inside.Win();

        var gear = Row<SysTeamDungeonVo>(dungeon).reward_show.Split("],[");
        foreach (var (winner, list) in new[] { (_ada, gear[0]), (bo, gear[1]) })
        {
            winner.Listen();
            Assert.Equal(Numbers(list), winner.Heard<DungeonRewardMsg_8_5>().dropGoods.Take(Numbers(list).Length).Select(static piece => piece.id));
        }
    }

    [Fact]
    public void Nobody_follows_an_heir_who_was_elsewhere_into_a_dungeon_of_his_own()
    {
        const uint dungeon = 42999;
        using Caller bo = new(_ada.World, "Bo"), cy = new(_ada.World, "Cy");
        cy.Hero.SetLevel(60);
        bo.Hero.SetLevel(60);
        bo.Go();
        cy.Go();
        var team = Team.Found(cy.Hero, dungeon);
        team.Add(bo.Hero);
        team.Add(Hero);
        cy.Hero.Ask(new Request_49_22 { mapId = dungeon });
        cy.Go(dungeon);
        Hero.Ask(new Request_49_29());
        _ada.Go(dungeon);
        bo.Hero.SendTo(new Instance(_ada.World, Cellars));
        bo.Go(Cellars);

        cy.Dispose();
        _ada.World.Advance(TimeSpan.FromMinutes(2));

        Assert.Equal(bo.Hero, team.Leader);
        Assert.Throws<Refusal>(() => Hero.Ask(new Request_49_29()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_or_staying_away_leads_back_to_where_the_hero_stood(bool staysAway)
    {
        var spot = _ada.Go(Meadow);
        Enter(new(_ada.World, Cellars));

        if (staysAway)
        {
            using (var soon = new Caller(_ada.World)) Assert.Equal(Cellars, soon.Go().mapId);
            _ada.World.Advance(TimeSpan.FromMinutes(2));
        }
        using var again = staysAway ? new Caller(_ada.World) : null;
        if (again == null)
        {
            _ada.Ask(Module_8.write_8_4(false, 0, 0, 0));
            var way = _ada.Heard<MapEnterReqMsg_4_17>();
            _ada.Ask(Module_4.write_4_1(way.mapid, way.x, way.y, 0));
        }
        var back = (again ?? _ada).Go();

        Assert.Equal((Meadow, spot.x, spot.y), (back.mapId, back.x, back.y));
    }

    [Fact]
    public void A_map_above_the_heros_level_is_refused_by_name()
    {
        Hero.SetLevel(1);
        _ada.Ask(Module_4.write_4_1(Cellars, 0, 0, 0));

        var reply = _ada.Heard<MapSwitchMsg_4_1>();
        Assert.Equal((No.Level.Code, Row<SysMapVo>(Cellars).name, Hero.Town), (reply.code, reply.name, Hero.Place!.Map));
    }

    [Fact]
    public void What_the_device_slept_through_passes_at_once_but_ends_no_dungeon()
    {
        var morning = new DateTimeOffset(2027, 3, 2, 8, 0, 0, TimeSpan.Zero);
        Enter(new(_ada.World, Cellars));
        _ada.World.KeepUpWith(morning);
        Assert.Equal((DayOfWeek.Monday, null), (_ada.World.Clock.Date.DayOfWeek, Inside.Result));

        Hero.SendBack();
        _ada.Go();
        _ada.World.KeepUpWith(morning);
        _ada.World.KeepUpWith(morning.AddDays(-1)); // put back by mistake, and right again
        _ada.World.KeepUpWith(morning);
        _ada.World.KeepUpWith(morning.AddDays(4)); // no sleep is so long
        Assert.Equal(morning.UtcDateTime, _ada.World.Clock.Date);
        Assert.Contains("1_0", _ada.Listen());
    }

    [Theory]
    [InlineData(4)]
    [InlineData(-4)]
    public void A_clock_that_is_days_off_keeps_no_later_night_from_passing(int daysOff)
    {
        var evening = new DateTimeOffset(2027, 3, 1, 22, 0, 0, TimeSpan.Zero);
        using var world = new World(start: evening);
        world.KeepUpWith(evening.AddDays(daysOff));
        Assert.Equal(evening.UtcDateTime, world.Clock.Date);

        world.KeepUpWith(evening.AddDays(daysOff).AddHours(9));
        Assert.Equal(evening.AddHours(9).UtcDateTime, world.Clock.Date);
    }

    private void Enter(Instance instance)
    {
        Hero.SendTo(instance);
        _ada.Go(instance.Map);
    }

    private void BeatWave()
    {
        _ada.Ask(Module_8.write_8_44());
        _ada.Ask(Module_8.write_8_44()); // asking twice calls no second wave
        Assert.Equal(Inside.Waves[Inside.WaveNumber - 1].Packs.Length, Inside.Beasts.Count(static beast => beast.IsAlive));
        FellAll();
        _ada.Listen();
    }

    private void FellAll()
    {
        foreach (var beast in Inside.Beasts.FindAll(static beast => beast.IsAlive)) Inside.Fell(beast, Hero);
    }
}
