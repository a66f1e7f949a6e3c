using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using com.game.consts;
using com.game.module.WildBoss;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Http;
using Lanternvale.PracticeServer.Map;
using Lanternvale.PracticeServer.Rules;
using Lanternvale.ProtocolMirror;
using PCustomDataType;
using Proto;
using static Lanternvale.PracticeServer.Verbs;
using World = Lanternvale.PracticeServer.World;

namespace Lanternvale.Tests.Practice;

public sealed class SavingTests : IDisposable
{
    private const uint LinedBelt = 24935;

    private static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    private sealed class Diary
    {
        public int Pages = 7;
        public readonly List<uint> Marks = [1, 2];
        public Dictionary<uint, (string Word, PGoodsSimple Gift)> Entries { get; } = [];
        public int FirstMark => (int)Marks[0];
    }

    private string Saved => Path.Combine(_folder, "veterans.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_world_that_was_never_closed_comes_back_whole()
    {
        using var before = new World(forVeterans: true, Saved);
        using var ada = new Caller(before);
        ada.Go();
        ada.Hero.Give(Exp(123), Item(100001, 5, bound: true));
        ada.Hero.Daily("test", 3).Use();
        var diary = ada.Hero.Record<Diary>();
        diary.Pages = 0;
        diary.Marks[0] = 9;
        diary.Entries[4] = ("moth", Gold(3));
        before.Cast["Pip"].Record<Diary>().Pages = before.Record<Diary>().Pages = 2;
        before.Step(1);
        File.WriteAllText(Saved + ".new", """{"Founded":17"""); // the end came in the middle of the next saving

        using var after = new World(forVeterans: true, Saved);
        var hero = after.Find("Ada")!;

        Assert.Equal(Everything(ada.Hero), Everything(hero));
        diary = hero.Record<Diary>();
        Assert.Equal((0, "9 2", "moth", 3u), (diary.Pages, string.Join(' ', diary.Marks), diary.Entries[4].Word, diary.Entries[4].Gift.count));
        Assert.Equal((2, 2, 2), (hero.Daily("test", 3).Left, after.Record<Diary>().Pages, after.Cast["Pip"].Record<Diary>().Pages));
        Assert.Null(hero.Goods.Find(after.NewId()));
        Assert.Empty(after.Complaints);
    }

    /// <summary>The game that hosts the world closes, and a friend's takes over.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(60, false)]
    [InlineData(60, false, true)]
    public void A_team_whose_dungeon_ends_with_the_server_comes_back_into_it_for_nothing(int minutesAway, bool isBackInside, bool isOfEarlierGame = false)
    {
        const uint dungeon = 42999;
        int entries;
        using (var before = new World(forVeterans: true, Saved))
        using (Caller ada = new(before), bo = new(before, "Bo"))
        {
            Team.Found(ada.Hero, dungeon).Add(bo.Hero);
            ada.Go();
            ada.Go(dungeon);
            bo.Go();
            bo.Hero.SendTo(ada.Hero.Place!);
            bo.Go(dungeon);
            entries = TeamDungeonRules.Entries(ada.Hero, dungeon).Left;
        }
        if (isOfEarlierGame) File.WriteAllText(Saved, File.ReadAllText(Saved).Replace("KeptUntil", "_").Replace("LeftAt", "_"));

        using var after = new World(forVeterans: true, Saved);
        after.Advance(TimeSpan.FromMinutes(minutesAway));
        using Caller again = new(after), friend = new(after, "Bo");
        Assert.Equal(isBackInside ? dungeon : Hero.Town, again.Go().mapId);
        friend.Go();

        Assert.Equal((entries, again.Hero.Place), (TeamDungeonRules.Entries(again.Hero, dungeon).Left, friend.Hero.Place));
        Assert.Equal(isBackInside ? [again.Hero, friend.Hero] : [], again.Hero.Team()?.Members ?? []);
        Assert.Equal(isBackInside, again.Hero.Place is TeamDungeon { IsSynchronised: true, Folk.Count: 2 });
        Assert.Equal(isBackInside ? 2 : null, again.Hero.Team()?.State);
    }

    [Fact]
    public void Mates_who_fought_apart_when_the_server_ended_come_back_apart()
    {
        const uint baths = 46021;
        using (var before = new World(forVeterans: true, Saved))
        using (Caller ada = new(before), bo = new(before, "Bo"))
        {
            Team.Found(ada.Hero, 0).Add(bo.Hero);
            foreach (var one in (Caller[])[ada, bo])
            {
                one.Hero.Vip = 9;
                one.Go();
                one.Go(baths);
            }
            Assert.NotSame(ada.Hero.Place, bo.Hero.Place);
        }

        using var after = new World(forVeterans: true, Saved);
        using Caller again = new(after), friend = new(after, "Bo");
        Assert.Equal((baths, baths), (again.Go().mapId, friend.Go().mapId));
        Assert.Equal(again.Hero.Team(), friend.Hero.Team());
        Assert.NotSame(again.Hero.Place, friend.Hero.Place);
    }

    [Fact]
    public void A_dungeon_that_is_won_since_does_not_begin_anew_with_the_next_link()
    {
        const uint dungeon = 42999;
        using (var before = new World(forVeterans: true, Saved))
        using (Caller ada = new(before)) ada.Go();

        using var after = new World(forVeterans: true, Saved);
        using Caller again = new(after);
        again.Go();
        again.Go(dungeon);
        ((TeamDungeon)again.Hero.Place!).Win();
        using Caller relinked = new(after);
        Assert.Equal(Hero.Town, relinked.Go().mapId);
    }

    [Fact]
    public void Whoever_was_in_the_star_maze_goes_on_from_the_same_floor()
    {
        const uint second = MazeRules.FirstFloor + 1;
        using (var before = new World(forVeterans: true, Saved))
        using (Caller ada = new(before))
        {
            ada.Go();
            ada.Hero.Ask(new Request_74_1());
            ada.Go(MazeRules.FirstFloor);
            var floor = (MazeFloor)ada.Hero.Place!;
            ada.Hero.SendTo(floor.Behind(floor.RightDoor)!);
            ada.Go(second);
        }

        using var after = new World(forVeterans: true, Saved);
        using Caller again = new(after);
        Assert.Equal(second, again.Go().mapId);
        Assert.Equal(1, ((MazeFloor)again.Hero.Place!).Floor);
    }

    /// <summary>Among veterans all are on at once.</summary>
    [Theory]
    [InlineData(6)]
    [InlineData(10)]
    [InlineData(24 * 60)]
    public void Who_has_a_part_in_events_gets_the_same_whether_a_game_sees_their_end_or_not(int minutesAway)
    {
        var start = new DateTimeOffset(2027, 3, 1, 10, 5, 0, TimeSpan.Zero);
        Assert.Equal(Gains(staysOpen: true), Gains(staysOpen: false));

        List<string> Gains(bool staysOpen)
        {
            File.Delete(Saved);
            using (var before = new World(forVeterans: true, Saved, start))
            {
                using (Caller ada = new(before)) TakePart(ada.Hero);
                if (staysOpen) before.Advance(TimeSpan.FromMinutes(minutesAway));
            }
            for (var starts = 0; starts < 2; starts++) new World(forVeterans: true, Saved, start.AddMinutes(staysOpen ? 0 : minutesAway)).Dispose();
            using var after = new World(forVeterans: true, Saved, start.AddMinutes(staysOpen ? 0 : minutesAway));
            var hero = after.Find("Ada")!;
            var letters = hero.Record<Mailbox>().Letters
                .Select(static letter => $"{letter.Title} {string.Join(' ', letter.Goods.Select(static one => (one.id, one.count)))}");
            return [.. letters.Concat(hero.Record<TitleRules.Titles>().Owned.Keys.Select(static title => $"{title}")).Order()];
        }

        static void TakePart(Hero hero)
        {
            var guild = hero.Guild()!;
            hero.World.Record<RiftRules.Ladder>().Points[hero.Id] = 300;
            hero.World.Record<RiftRules.Ladder>().IsOwed = true;
            guild.Record<WarRules.Campaign>().FieldPoints[hero.Id] = 40;
            guild.Record<HearthRules.Doings>().Miners.Add(hero.Id);
            hero.Ask(new Request_22_1());
            hero.Record<WorldBossRules.Night>().Damage = 9_000_000;
            hero.Record<SiegeRules.Tally>().WasThere = true;
            hero.Record<KingWarRules.Claim>().IsQualified = true;
            hero.Record<KingWarRules.Claim>().Finals.score = 1000;
            hero.Ask(new Request_102_8 { opt = 1 });
            hero.Record<HolyWarRules.Climb>().Lit = 0; // its cards are chance
        }
    }

    [Fact]
    public void A_round_begins_anew_also_after_an_evening_on_which_the_clock_was_ahead_and_nobody_played()
    {
        var rift = new DateTimeOffset(2027, 5, 5, 17, 10, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: rift.AddDays(-1)))
        using (Caller ada = new(before)) before.Record<RiftRules.Ladder>().Visited[ada.Hero.Id] = RiftRules.Visits;
        new World(file: Saved, start: rift.AddDays(1).AddHours(3)).Dispose();

        using var after = new World(file: Saved, start: rift);
        Assert.Empty(after.Record<RiftRules.Ladder>().Visited);
    }

    [Fact]
    public void A_round_that_begins_as_the_game_starts_does_not_begin_again_with_the_next_game()
    {
        var rift = new DateTimeOffset(2027, 5, 5, 17, 0, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: rift))
        using (Caller ada = new(before)) before.Record<RiftRules.Ladder>().Visited[ada.Hero.Id] = RiftRules.Visits;

        using var after = new World(file: Saved, start: rift.AddMinutes(10));
        Assert.Single(after.Record<RiftRules.Ladder>().Visited);
    }

    [Theory]
    [InlineData(0.2, true, 0)]
    [InlineData(1, false, 0)]
    [InlineData(24.2, true, 0)] // in the middle of the next siege, which needs a muster of its own
    public void A_muster_whose_siege_nobody_saw_does_not_take_the_place_of_the_next(double hoursLater, bool isMustered, uint badgesLeft)
    {
        var muster = new DateTimeOffset(2027, 5, 5, 19, 59, 30, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: muster)) before.Step();

        using var after = new World(file: Saved, start: muster.AddHours(hoursLater));
        after.Step();
        Assert.Equal((isMustered, badgesLeft), (Castle.In(after).IsMustered, Castle.Stormer(after)!.Record<Badges>().Held));
    }

    [Theory]
    [InlineData(false, 24 * 60)]
    [InlineData(true, 12)]
    public void A_place_against_the_world_boss_is_paid_for_also_if_the_night_ends_without_a_game(bool forVeterans, int minutesToTheNext)
    {
        var evening = new DateTimeOffset(2027, 3, 1, 20, 40, 0, TimeSpan.Zero);
        using (var before = new World(forVeterans, Saved, evening))
        using (Caller ada = new(before))
        {
            ada.Ask(Module_22.write_22_1());
            ada.Hero.Record<WorldBossRules.Night>().Damage = 9_000_000;
        }

        using var after = new World(forVeterans, Saved, evening.AddMinutes(minutesToTheNext));
        using Caller again = new(after);
        again.Ask(Module_22.write_22_1());
        Assert.Contains(again.Hero.Record<Mailbox>().Letters, static letter => letter.Title == "The Long Night");
    }

    [Theory]
    [InlineData(2)]
    [InlineData(24)]
    public void A_siege_that_is_on_when_the_server_starts_has_its_bids_and_is_decided_also_without_a_game(int hoursAway)
    {
        var evening = new DateTimeOffset(2027, 3, 1, 20, 10, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: evening))
        {
            before.Step();
            Assert.Equal(0u, Castle.Stormer(before)!.Record<Badges>().Held);
        }

        using var after = new World(file: Saved, start: evening.AddHours(hoursAway));
        Assert.Equal(0u, Castle.Stormer(after)!.Record<Badges>().Committed);
    }

    [Fact]
    public void A_king_who_has_been_crowned_is_not_crowned_again_when_he_comes_back()
    {
        const uint king = GameConst.title_kingwarTop1;
        var evening = new DateTimeOffset(2027, 3, 7, 21, 20, 0, TimeSpan.Zero);
        uint ends;
        using (var before = new World(file: Saved, start: evening))
        using (Caller ada = new(before))
        {
            var claim = ada.Hero.Record<KingWarRules.Claim>();
            claim.IsQualified = true;
            claim.Finals.score = 1000;
            before.Advance(TimeSpan.FromMinutes(2));
            ends = ada.Hero.Record<TitleRules.Titles>().Owned[king];
        }

        using var after = new World(file: Saved, start: evening.AddDays(5));
        using Caller again = new(after);
        Assert.Equal(ends, again.Hero.Record<TitleRules.Titles>().Owned[king]);
    }

    [Fact]
    public void Who_was_crowned_and_left_at_once_has_to_qualify_for_the_next_war()
    {
        var lastMinuteOfTheFinals = new DateTimeOffset(2027, 3, 1, 12, 8, 59, TimeSpan.Zero);
        using (var before = new World(forVeterans: true, Saved, lastMinuteOfTheFinals))
        using (Caller ada = new(before))
        {
            ada.Hero.Record<KingWarRules.Claim>().IsQualified = true;
            before.Advance(TimeSpan.FromSeconds(2));
            Assert.NotEmpty(before.Record<KingWarRules.Throne>().Best);
        }

        using var after = new World(forVeterans: true, Saved, lastMinuteOfTheFinals.AddMinutes(4));
        after.Step();
        Assert.False(after.Find("Ada")!.Record<KingWarRules.Claim>().IsQualified);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stand_in_for_the_next_contest_of_callings_does_not_hold_up_the_prize_of_the_last(bool isHiredAtOnce)
    {
        var evening = new DateTimeOffset(2027, 3, 6, 18, 10, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: evening))
        using (Caller ada = new(before))
        {
            var entry = ada.Hero.Record<JobDuelRules.Entry>();
            entry.Score = 10_000;
            entry.HasFought = entry.IsOwedPrize = true;
            if (isHiredAtOnce) HireStandIn(ada.Hero);
        }

        using var after = new World(file: Saved, start: evening.AddHours(3));
        using Caller again = new(after);
        if (!isHiredAtOnce) HireStandIn(again.Hero);
        after.Advance(TimeSpan.FromDays(1));
        Assert.Contains(again.Hero.Record<Mailbox>().Letters, static letter => letter.Title == "Contest of Callings");
        Assert.True(again.Hero.Record<JobDuelRules.Entry>().IsMopping);

        static void HireStandIn(Hero hero)
        {
            hero.SetLevel(60);
            hero.Set(Currency.Diamonds, 1000);
            hero.Ask(new Request_102_8 { opt = 1 });
        }
    }

    [Fact]
    public void A_stand_in_whose_contest_passed_without_a_game_is_paid_at_the_next_start()
    {
        var noon = new DateTimeOffset(2027, 3, 6, 12, 0, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: noon))
        using (Caller ada = new(before))
        {
            ada.Hero.SetLevel(60);
            ada.Hero.Record<JobDuelRules.Entry>().Score = 10_000;
            ada.Hero.Set(Currency.Diamonds, 1000);
            ada.Hero.Ask(new Request_102_8 { opt = 1 });
        }

        using var after = new World(file: Saved, start: noon.AddHours(9));
        Assert.Contains(after.Find("Ada")!.Record<Mailbox>().Letters, static letter => letter.Title == "Contest of Callings");
    }

    [Fact]
    public void A_bout_in_the_arena_that_ends_with_the_server_costs_no_challenge()
    {
        using (var before = new World(forVeterans: true, Saved))
        using (Caller ada = new(before))
        {
            ada.Go();
            ArenaRules.RankOf(ada.Hero);
            ada.Hero.Ask(new Request_19_10 { pos = 1, id = before.Record<ArenaRules.Ladder>().Order[0] });
            ada.Go(MapTypeConst.ARENA_MAP);
            Assert.Equal(1, ada.Hero.Daily("arena").Used);
        }

        using var after = new World(forVeterans: true, Saved);
        using Caller again = new(after);
        Assert.Equal((Hero.Town, 0), (again.Go().mapId, again.Hero.Daily("arena").Used));
    }

    [Fact]
    public void A_fight_in_the_hall_of_gods_that_ends_with_the_server_costs_no_attempt()
    {
        using (var before = new World(forVeterans: true, Saved))
        using (Caller ada = new(before))
        {
            ada.Go();
            ada.Go(MapTypeConst.MAP_ID_SHEN_MO_DIAN);
            ada.Hero.Ask(new Request_64_4 { hp = 1 });
            Assert.Equal(1, ada.Hero.Daily("hall").Used);
        }

        using var after = new World(forVeterans: true, Saved);
        using Caller again = new(after);
        Assert.Equal((Hero.Town, 0, 0ul), (again.Go().mapId, again.Hero.Daily("hall").Used, again.Hero.Record<HallRules.Climb>().Wounds));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_who_closes_the_game_in_the_middle_of_a_fight_reads_at_the_next_start_that_it_is_over(bool isDecided)
    {
        using (var before = new World(forVeterans: true, Saved))
        using (Caller ada = new(before))
        {
            ada.Go();
            ada.Go(MapTypeConst.MAP_ID_SHEN_MO_DIAN);
            if (isDecided) ada.Hero.Ask(new Request_64_2 { result = 1 });
        }

        using var after = new World(forVeterans: true, Saved);
        using Caller again = new(after);
        Assert.Equal(Hero.Town, again.Go().mapId);
        again.Listen();
        after.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal(!isDecided, again.Listen().Contains("10_40"));
    }

    [Fact]
    public void A_won_dungeon_is_paid_once_and_does_not_begin_anew_though_the_game_ended_before_the_prize_was_taken()
    {
        const uint cellars = 20011;
        using var before = new World(file: Saved);
        using var ada = new Caller(before);
        ada.Hero.SendTo(new Instance(before, cellars) { Reward = [Item(Currency.Arena, 7)] });
        ada.Go(cellars);
        ((Instance)ada.Hero.Place!).Win();
        ada.Hero.Record<SweepRules.Waiting>().Runs.Add(new() { goods = [Item(Currency.Arena, 5)] }); // as earlier games kept it
        before.Save();

        for (var start = 0; start < 2; start++)
        {
            using var after = new World(file: Saved);
            using var again = new Caller(after);
            Assert.Equal((Hero.Town, 12), (again.Go().mapId, again.Hero.Count(Currency.Arena)));
            after.Save();
        }
    }

    [Fact]
    public void A_guild_comes_back_with_its_posts_notice_log_and_depot()
    {
        object[] questions = [new Request_31_6 { guildId = OldGuilds.KettleClub }, new Request_31_12(), new Request_31_15 { page = 1 }, new Request_31_51()];
        using var before = new World(forVeterans: true, Saved);
        using var ada = new Caller(before);
        ada.Hero.Ask(new Request_31_5 { announcement = "Soup at six." });
        ada.Hero.Ask(new Request_31_52 { id = DepotRules.Of(ada.Hero.Guild()!)[0].Id });
        var answers = Answers(ada.Hero);
        before.Save();

        using var after = new World(forVeterans: true, Saved);

        Assert.Contains("Soup at six.", answers);
        Assert.Equal(answers, Answers(after.Find("Ada")!));

        string Answers(Hero hero) => JsonSerializer.Serialize(
            questions.Select(hero.Ask).Select(static reply => reply is GuildBasicInfoMsg_31_6 record ? record.info : reply), WithFields);
    }

    [Fact]
    public void Records_that_nobody_looked_at_survive_and_days_away_are_made_up_for()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var first = new World(file: Saved, start: start))
        using (var ada = new Caller(first))
        {
            ada.Hero.Record<Diary>().Pages = 3;
            ada.Hero.Vigour = 0;
        }
        using (var second = new World(file: Saved, start: start)) second.Create("Bo", "Bo", 2, 2, 1);

        using var third = new World(file: Saved, start: start.AddMinutes(61));
        using var back = new Caller(third);

        Assert.Equal((3, 10), (back.Hero.Record<Diary>().Pages, back.Hero.Vigour));
    }

    [Fact]
    public void A_night_counts_as_time_away_also_after_a_game_that_was_never_closed()
    {
        var evening = new DateTimeOffset(2027, 5, 5, 22, 0, 0, TimeSpan.Zero);
        using var before = new World(forVeterans: true, Saved, evening);
        using var ada = new Caller(before);
        before.Step(61);

        using var after = new World(forVeterans: true, Saved, evening.AddHours(8));
        using var again = new Caller(after);
        Assert.InRange(again.Hero.Record<OffHookRules.Idling>().Last.hookTime, 7 * 3600u, 8 * 3600u);
    }

    [Fact]
    public void The_minutes_of_a_visit_count_though_the_game_ended_all_at_once()
    {
        using var before = new World(file: Saved);
        using var ada = new Caller(before);
        before.Advance(TimeSpan.FromMinutes(10));
        before.Step(1);

        using var after = new World(file: Saved);
        using var again = new Caller(after);
        Assert.Equal(GiftRules.TimeGifts(ada.Hero).type, GiftRules.TimeGifts(again.Hero).type);
    }

    [Fact]
    public void A_week_with_the_game_open_is_no_long_absence()
    {
        using (var world = new World(file: Saved))
        using (new Caller(world)) world.Step();
        using var open = new World(file: Saved);
        using var ada = new Caller(open);
        open.Advance(TimeSpan.FromDays(8));
        open.Step(1); // and the machine is switched off

        using var after = new World(file: Saved);
        using var again = new Caller(after);
        Assert.Empty(GiftActivityRules.WelcomeBack(again.Hero).list);
    }

    [Fact]
    public void What_the_rankings_of_a_day_owe_is_paid_once_though_no_game_saw_its_end()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var before = new World(forVeterans: true, Saved, start))
        using (var ada = new Caller(before))
        {
            ada.Hero.Record<MeleeRules.Day>().RestsUntil = 1;
            ada.Hero.Record<BraveRules.Run>().IsOwedWages = true;
        }

        for (var day = 2; day < 4; day++)
        {
            using var after = new World(forVeterans: true, Saved, start.AddDays(day));
            using var again = new Caller(after);
            foreach (var title in (string[])["The Great Muddle", "Brave Duel", "Twelve Lamps"])
                Assert.Single(again.Hero.Record<Mailbox>().Letters, letter => letter.Title == title);
        }
    }

    [Fact]
    public void Whose_earlier_game_ended_all_at_once_does_not_come_back_from_the_same_absence_again()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var first = new World(file: Saved, start: start))
        using (new Caller(first)) first.Step();
        using var before = new World(file: Saved, start: start.AddDays(8));
        using var ada = new Caller(before);
        ada.Hero.Ask(new Request_29_60 { day = 1, type = 1 });
        ada.Hero.LastSeen = ada.Hero.LeftAt; // as earlier games kept it
        before.Save();
        File.WriteAllText(Saved, File.ReadAllText(Saved).Replace("KeptUntil", "_"));

        using var after = new World(file: Saved, start: start.AddDays(8).AddHours(1));
        using var again = new Caller(after);
        Assert.Equal(2, GiftActivityRules.WelcomeBack(again.Hero).list[0].list[0].landStatus);
    }

    [Fact]
    public void Who_was_away_himself_is_offered_no_parting_from_a_partner_who_was_not_seen_meanwhile()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: start))
        using (Caller ada = new(before), bea = new(before, "Bea")) ada.Hero.Couple(bea.Hero, com.game.vo.LoveState.Love);

        using var after = new World(file: Saved, start: start.AddDays(14));
        using Caller again = new(after);
        again.Go();
        after.Step(2);
        Assert.DoesNotContain("77_22", again.Listen());
    }

    [Fact]
    public void An_order_that_comes_while_its_hero_is_away_writes_nothing_off_that_is_owed_for_an_earlier_day()
    {
        using var world = new World();
        using (var ada = new Caller(world))
        {
            Pay(ada.Hero);
            ada.Hero.Ask(new Request_29_4());
        }
        world.Step(100);
        world.Advance(TimeSpan.FromDays(1));
        Pay(world.Find("Ada")!);

        using var back = new Caller(world);
        var letters = back.Hero.Record<Mailbox>().Letters.ConvertAll(static letter => letter.Title);
        Assert.Contains("Moon Card", letters);
        Assert.Contains("The book of sign-ins", letters);

        static void Pay(Hero hero)
        {
            MonthCardRules.Renew(hero);
            hero.Did(new ToppedUp(60));
        }
    }

    [Fact]
    public void A_wedding_of_which_only_the_end_is_left_is_paid_back()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: start))
        using (var ada = new Caller(before))
            BookingRules.Book(ada.Hero, before.Cast["Maeve"], before.Clock.Now + 60, 1).Paid = [Diamonds(99)];

        using var after = new World(file: Saved, start: start.AddSeconds(60 + BookingRules.Length - 20));
        Assert.Contains(after.Find("Ada")!.Record<Mailbox>().Letters, static letter => letter.Goods is [{ id: Currency.Diamonds, count: 99 }]);
    }

    [Fact]
    public void Whoever_comes_back_to_a_wedding_is_told_of_all_the_gold_in_its_purse()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: start))
        using (var ada = new Caller(before))
            BookingRules.Book(ada.Hero, before.Cast["Maeve"], before.Clock.Now, 1).Purse = 7000;

        using var after = new World(file: Saved, start: start.AddSeconds(Wedding.Decorating));
        using var again = new Caller(after);
        again.Go();
        again.Go(com.game.module.marry.MarryMode.WeddingMap);
        Assert.Equal(7000u, again.Heard<MarryAddGoldMsg_61_39>().gold);
    }

    [Fact]
    public void What_the_player_did_just_before_leaving_the_partner_does_at_the_next_visit()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var before = new World(file: Saved, start: start))
        using (var ada = new Caller(before))
        {
            ada.Hero.Couple(before.Cast["Maeve"], com.game.vo.LoveState.Love);
            LoveTaskRules.Finish(ada.Hero, Row<com.game.data.SysLoveTaskVo>(1));
        }

        using var after = new World(file: Saved, start: start.AddHours(1));
        using var again = new Caller(after);
        again.Go();
        after.Advance(TimeSpan.FromSeconds(2));
        Assert.Equal(2, Assert.Single(LoveTaskRules.Tasks(again.Hero).list).fininshRoles.Count);
    }

    [Theory]
    [InlineData(false, 3)] // that day's gift may have been collected
    [InlineData(true, 4)]
    public void A_month_card_of_a_hero_who_was_saved_long_ago_pays_for_the_days_away(bool isRenewed, uint days)
    {
        using var world = new World();
        using (var ada = new Caller(world))
        {
            MonthCardRules.Renew(ada.Hero);
            ada.Hero.Record<MonthCardRules.Card>().Left = 0;
            if (isRenewed) MonthCardRules.Renew(ada.Hero);
        }
        world.Step(100);
        world.Advance(TimeSpan.FromDays(4));

        using var back = new Caller(world);
        Assert.Contains(back.Hero.Record<Mailbox>().Letters, letter => letter is { Title: "Moon Card", Goods: [var gift] } && gift.count == 100 * days);
    }

    [Fact]
    public void Nobody_waits_for_long_once_a_clock_that_was_a_year_ahead_is_right_again()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        var boss = Lairs.In(BossGroup.Field).First();
        using (var ahead = new World(forVeterans: true, Saved, start.AddYears(1)))
        using (var ada = new Caller(ahead))
        {
            ada.Hero.Vigour = 0;
            ada.Hero.Ask(new Request_33_2 { type = 1, drawType = 1 });
            ada.Hero.Ask(new Request_70_2());
            ada.Hero.Ask(new Request_122_3 { id = 1 });
            ada.Hero.Ask(new Request_130_9 { id = 1, type = 1 });
            ada.Hero.Ask(new Request_10_1 { chatType = ChatRules.ToWorld });
            ada.Hero.Record<GiftActivityRules.Activities>().WatchEnds = ahead.Clock.Now + 60;
            ahead.Record<Lairs.Annals>().BackAt[boss.unikey] = ahead.Clock.Now + 60;
        }

        using var after = new World(forVeterans: true, Saved, start);
        using var back = new Caller(after);
        var hero = back.Hero;
        hero.Ask(new Request_70_2());
        Assert.All(
            [
                hero.Record<CellRules.NextCell>().OpensAt, hero.Record<LuckDrawRules.Draws>().FreeAt[0], hero.Record<LuckDrawRules.Draws>().SpecialUntil,
                hero.Record<BlackMarketRules.Offer>().Until, hero.Record<TreeRules.Tree>().NextFree, hero.Record<ImprintRules.Imprints>().NextFree,
                hero.Record<ChestRules.Chests>().Slots[0].Ready, after.Record<Lairs.Annals>().BackAt[boss.unikey],
                hero.Record<GiftActivityRules.Activities>().WatchEnds, hero.Record<SummoningRules.Day>().Bosses[^1].End,
                AuctionHouse.Of(after).Lots.Max(static lot => lot.Ends),
            ],
            end => Assert.InRange(end, after.Clock.Now, after.Clock.Now + WorldClock.Day));
        Assert.True(after.Founded <= after.Clock.Now);
        Assert.Equal(1, FirstWeekRules.Week(hero).openDays);
        after.Advance(TimeSpan.FromHours(1));
        Assert.Equal(10, hero.Vigour);
        Assert.Equal(0, ((ChatReqMsg_10_1)hero.Ask(new Request_10_1 { chatType = ChatRules.ToWorld })!).code);
        after.Advance(TimeSpan.FromDays(2));
        Assert.Equal(3, FirstWeekRules.Week(hero).openDays);
    }

    [Fact]
    public void What_began_while_the_clock_was_years_ahead_lasts_no_longer_than_usual()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        using (var ahead = new World(forVeterans: true, Saved, start.AddYears(3)))
        using (var ada = new Caller(ahead))
        {
            ada.Hero.Vip = 0;
            ada.Hero.Ask(new Request_32_3());
            MonthCardRules.Renew(ada.Hero);
            MonthCardRules.Renew(ada.Hero);
            LimitedGoodsRules.Begin(ada.Hero);
            TimeTrialRules.Describe(ada.Hero);
            TitleRules.Grant(ada.Hero, 20302);
        }

        using var after = new World(forVeterans: true, Saved, start);
        using var back = new Caller(after);
        var hero = back.Hero;
        Assert.Equal((600u, 60), (((VipGetEnjoyMsg_32_3)hero.Ask(new Request_32_3())!).remianTime, MonthCardRules.DaysLeft(hero)));
        after.Advance(TimeSpan.FromDays(1));
        after.Advance(TimeSpan.FromDays(1));
        Assert.Equal(58, MonthCardRules.DaysLeft(hero));
        Assert.All(
            [
                hero.Record<GiftOfferRules.Offers>().HundredEnds, hero.Record<FreeGoodsRules.FreeGoods>().MountEnds, hero.Record<LimitedGoodsRules.Offer>().Ends,
                hero.Record<TimeTrialRules.Ladder>().Ends, hero.Record<TitleRules.Titles>().Owned[20302],
            ],
            end => Assert.InRange(end, after.Clock.Now, after.Clock.Now + 5 * WorldClock.Day));
    }

    [Fact]
    public void Two_days_with_a_clock_that_is_years_behind_end_neither_the_first_week_nor_a_month_card_and_begin_no_contest_anew()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        foreach (var visit in new[] { start, start.AddYears(-20), start.AddYears(-20).AddDays(1) })
        {
            using var world = new World(file: Saved, start: visit);
            using var ada = new Caller(world);
            if (visit == start) MonthCardRules.Renew(ada.Hero);
        }
        using var after = new World(file: Saved, start: start.AddDays(1));
        using var back = new Caller(after);

        Assert.Equal(29, MonthCardRules.DaysLeft(back.Hero));
        Assert.Equal((2, after.Clock.Today - 1), (FirstWeekRules.Week(back.Hero).openDays, after.Record<ContestRules.Founding>().Day));
    }

    [Fact]
    public void A_record_that_cannot_be_read_is_kept_and_begins_anew()
    {
        using (var before = new World(file: Saved))
        using (var ada = new Caller(before)) ada.Hero.Record<Diary>().Entries[4] = ("moth", Gold(3));
        File.WriteAllText(Saved, File.ReadAllText(Saved).Replace("\"Pages\":7", "\"Pages\":\"seven\""));

        using (var after = new World(file: Saved))
        {
            using var ada = new Caller(after);
            Assert.Equal((7, 0), (ada.Hero.Record<Diary>().Pages, ada.Hero.Record<Diary>().Entries.Count));
            Assert.Contains("Diary", Assert.Single(after.Complaints));
            after.Complaints.Clear();
        }
        Assert.Contains("seven", File.ReadAllText(Saved));
    }

    [Fact]
    public void Keepsakes_that_were_saved_before_they_could_wear_are_whole_once()
    {
        using (var before = new World(file: Saved))
        using (var ada = new Caller(before))
        {
            ada.Hero.Give(Item(LinedBelt));
            ada.Hero.Goods.InBag.Single(static piece => piece.goodsId == LinedBelt).durability = 0;
            ada.Hero.TallyOf("keepsakes.whole").Ever = 0;
        }

        foreach (var expected in new ushort[] { 100, 0 })
        {
            using var after = new World(file: Saved);
            using var ada = new Caller(after);
            var belt = ada.Hero.Goods.InBag.Single(static piece => piece.goodsId == LinedBelt);
            Assert.Equal(expected, belt.durability);
            belt.durability = 0; // he has fallen too often since
        }
    }

    [Theory]
    [InlineData(999_999, 0)]
    [InlineData(0, 1)]
    public void One_spoilt_treasure_keeps_no_event_from_beginning(uint kind, int complaints)
    {
        using (var before = new World(file: Saved))
            before.Create("Bo", "Bo", 2, 2, 1).Record<Treasures>().Owned.Add(kind == 0 ? null! : new() { trumpId = kind, train = [new()] });

        using var after = new World(file: Saved);
        Assert.Equal(complaints, after.Complaints.Count);
        using var ada = new Caller(after);
        after.Advance(TimeSpan.FromHours(11)); // it begins at ten in the morning

        Assert.Contains("22_1", ada.Listen());
        if (complaints > 0) after.Complaints.Clear();
    }

    [Fact]
    public void A_visit_while_the_clock_was_years_behind_ends_neither_the_first_week_nor_a_season()
    {
        var start = new DateTimeOffset(2027, 5, 5, 12, 0, 0, TimeSpan.Zero);
        foreach (var visit in new[] { start, start.AddYears(-20) })
        {
            using var world = new World(file: Saved, start: visit);
            using var ada = new Caller(world);
        }
        using var after = new World(file: Saved, start: start.AddDays(1));
        using var back = new Caller(after);

        Assert.Equal(2, FirstWeekRules.Week(back.Hero).openDays);
        Assert.Equal(start.ToUnixTimeSeconds(), after.Founded);
    }

    [Theory]
    [InlineData("{\"Acc")]
    [InlineData("""{"Accounts":{"Ann":[null]}}""")]
    [InlineData("""{"Accounts":{"Ann":null}}""")]
    [InlineData("""{"Accounts":null}""")]
    [InlineData("""{"Cast":[null]}""")]
    public void A_damaged_file_is_kept_aside_and_all_begins_afresh(string damaged)
    {
        File.WriteAllText(Saved, damaged);

        using (var world = new World(file: Saved))
        {
            Assert.Contains(Saved + ".damaged", Assert.Single(world.Complaints));
            world.Complaints.Clear();
            using var bo = new Caller(world, "Bo");
            world.Step(31);
            Assert.Contains("10_6", bo.Listen());
        }

        Assert.Equal(damaged, File.ReadAllText(Saved + ".damaged"));
        using var after = new World(file: Saved);
        Assert.NotNull(after.Find("Bo"));
    }

    [Fact]
    public void Damage_that_comes_again_takes_nothing_from_what_was_kept_aside_before()
    {
        foreach (var heroes in (string[])["{\"first", "{\"second"])
        {
            File.WriteAllText(Saved, heroes);
            new World(file: Saved).Dispose();
        }

        Assert.Equal(["{\"first", "{\"second"], Directory.GetFiles(_folder, "*.damaged*").Select(File.ReadAllText).Order());
    }

    [Fact]
    public void Heroes_survive_an_editor_that_puts_a_mark_before_them()
    {
        using (var world = new World(file: Saved)) world.Create("Bo", "Bo", 2, 2, 1);
        File.WriteAllText(Saved, File.ReadAllText(Saved), new System.Text.UTF8Encoding(encoderShouldEmitUTF8Identifier: true));

        using var after = new World(file: Saved);
        Assert.NotNull(after.Find("Bo"));
    }

    [Fact]
    public void A_full_disk_is_told_of_every_minute()
    {
        File.WriteAllText(Path.Combine(_folder, "full"), "");
        using var world = new World(file: Path.Combine(_folder, "full", "veterans.json"));
        using var ada = new Caller(world);
        ada.Go();

        var told = 0;
        for (var second = 0; second < 130; second++)
        {
            world.Step(1);
            told += ada.Listen().Count(static message => message == "10_40");
        }

        Assert.Equal(3, told);
        world.Complaints.Clear();
    }

    [Fact]
    public void A_single_saving_that_fails_alarms_nobody()
    {
        using var world = new World(file: Saved);
        using var ada = new Caller(world);
        ada.Go();
        Directory.CreateDirectory(Saved + ".new");
        world.Step(1);
        Directory.Delete(Saved + ".new");
        world.Step(1);

        Assert.Contains("nothing can be saved", Assert.Single(world.Complaints));
        Assert.DoesNotContain("10_40", ada.Listen());
        world.Complaints.Clear();
    }

    [Fact]
    public void Where_the_game_may_not_write_nobody_is_sent_to_make_room()
    {
        Directory.CreateDirectory(Saved + ".new"); // nothing opens a folder for writing
        using var world = new World(file: Saved);
        using var ada = new Caller(world);
        ada.Go();
        world.Step(1);
        world.Step(1);
        ada.Listen();

        Assert.Contains("may not write", ada.Heard<ChatCustomErrorMsg_10_40>().text);
        world.Complaints.Clear();
    }

    [Fact]
    public async Task A_host_lists_both_worlds_and_a_second_one_joins_it()
    {
        var port = 0;
        using var host = PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail)!;
        using var web = new HttpClient();

        var list = System.Xml.Linq.XElement.Parse(await web.GetStringAsync(host.Address + "/server_list/server_list_1.xml", TestContext.Current.CancellationToken));
        var ports = list.Descendants("server").ToDictionary(static entry => (string)entry.Attribute("name")!, static entry => (int)entry.Attribute("port")!);

        Assert.NotEqual(ports["Lantern Hill"], ports["Veterans' Rest"]);
        port = new Uri(host.Address).Port;
        Assert.Null(PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail));
        Assert.Equal(host.Address, PracticeHost.AddressAt(port));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(PracticeHost.UsualPorts)]
    public void Ports_that_other_programs_have_taken_are_left_to_them_and_a_second_game_finds_the_way(int strangers)
    {
        int port = Random.Shared.Next(20000, 30000), friends = port; // the machine gives none of these to anybody
        var others = Enumerable.Range(port, strangers).Select(static taken => new WebServer(taken)).ToList();
        others.ForEach(static other => other.Faults["/server_list/"] = WebFault.Missing);
        Assert.Null(PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail, ports: 1)); // whoever plays waits for it
        using var host = PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail)!;
        Assert.Null(PracticeHost.StartUnlessRunning(_folder, ref friends, static _ => { }, Assert.Fail));
        Assert.Equal((host.Address, host.Address), (PracticeHost.AddressAt(port), PracticeHost.AddressAt(friends)));
        others.ForEach(static other => other.Dispose());
    }

    [Fact]
    public void Beside_a_busy_game_no_second_server_saves_the_same_heroes()
    {
        using var busy = new TcpListener(IPAddress.Loopback, Random.Shared.Next(20000, 30000)); // the machine opens no other test's server beside it
        busy.Start();
        var own = ((IPEndPoint)busy.LocalEndpoint).Port;
        var port = own;
        Assert.Null(PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail, isBesideAnother: true));
        Assert.Equal(own, port);

        var elsewhere = 0;
        using var host = PracticeHost.StartUnlessRunning(_folder, ref elsewhere, static _ => { }, Assert.Fail)!;
        Assert.Null(PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail));
        Assert.Equal(own, port);
    }

    [Fact]
    public void Whoever_saves_the_same_heroes_on_another_machine_is_waited_for()
    {
        int elsewhere = 0, own = Random.Shared.Next(20000, 30000);
        var first = PracticeHost.StartUnlessRunning(_folder, ref elsewhere, static _ => { }, Assert.Fail)!;
        var waits = 0;
        Assert.Null(PracticeHost.StartUnlessRunning(_folder, ref own, Assert.Fail, Assert.Fail, ports: 1, wait: _ => waits++));
        Assert.Equal(1, waits);
        Assert.False(PracticeHost.AreAsleep(_folder));
        first.Dispose();
        Assert.True(PracticeHost.AreAsleep(_folder));

        using var second = PracticeHost.StartUnlessRunning(_folder, ref own, static _ => { }, Assert.Fail, ports: 1)!;
        Assert.Equal(PracticeHost.AddressAt(own), second.Address);
    }

    /// <summary>A backup or a scanner holds a file so, on Windows.</summary>
    [Theory]
    [InlineData("beginners.json")]
    [InlineData("veterans.json")]
    public void Heroes_that_another_program_reads_at_the_start_are_there_once_it_lets_go(string file)
    {
        var port = Random.Shared.Next(20000, 30000);
        File.WriteAllText(Path.Combine(_folder, file), "{}");
        using (new FileStream(Path.Combine(_folder, file), FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Null(PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail, ports: 1));

        using var host = PracticeHost.StartUnlessRunning(_folder, ref port, static _ => { }, Assert.Fail, ports: 1);
        Assert.NotNull(host);
    }

    /// <summary>The sheet holds what every feature has given the veteran.</summary>
    private static string Everything(Hero hero)
    {
        var stream = new ProtoStream();
        ServerWriter.Write(stream, hero.Sheet());
        foreach (var goods in hero.Goods.ByLocation.Values.SelectMany(static all => all)) ServerWriter.Write(stream, goods);
        return $"{hero.Map} {hero.X} {hero.Y} {Convert.ToHexString(stream.Data)}";
    }
}
