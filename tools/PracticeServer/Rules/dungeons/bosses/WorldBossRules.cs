using com.game.module.WildBoss;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The world boss: while it is up, each player may stand a few watches against it, and is ranked among some of the cast.</summary>
public static class WorldBossRules
{
    public const int CheerPrice = 50;

    public static readonly Timetable Hours = new(hour: 20.5, minutes: 30);

    private const int Watches = 3, Rivals = 9;

    /// <summary>A hero's part in one night.</summary>
    public sealed class Night
    {
        public uint Began;
        public ushort Entries, Cheers;
        public ulong Damage;

        /// <summary>The prize for the place is still to come.</summary>
        public bool IsOwed;
    }

    public static void On(World world, Started _) => Hours.Keep(world, opens: () => Announce(world), closes: () =>
    {
        foreach (var hero in world.Online) (hero.Place as NightWatch)?.Finish(BossMode.Closed);
        Announce(world);
    });

    public static object On(Hero hero, Request_22_1 _) => Info(hero);

    public static object On(Hero hero, Request_22_3 _)
    {
        var ranking = Ranking(hero);
        return new WorldBossTopRankMsg_22_3 { myRank = RankIn(ranking, hero), myTotalDamge = hero.Record<Night>().Damage, rankList = ranking };
    }

    public static object On(Hero hero, Request_22_4 _)
    {
        Need(Hours.In(hero.World).IsOpen, No.NotBegun);
        Need(Tonight(hero).Cheers == 0, No.AlreadyYours);
        hero.Pay(Diamonds(CheerPrice));
        return new WorldBossGuwuMsg_22_4 { count = ++Tonight(hero).Cheers };
    }

    public static void On(Hero hero, Request_22_7 _)
    {
        if (hero.Place is NightWatch { Result: null } watch) watch.Finish(ending: null);
        else if (hero.Map == MapTypeConst.WORLD_BOSS) hero.SendBack();
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != MapTypeConst.WORLD_BOSS) return;
        Need(Hours.In(hero.World).IsOpen, No.NotBegun);
        journey.Charge(() =>
        {
            Need(Tonight(hero).Entries < Watches, No.TimesLeft);
            Tonight(hero).Entries++;
        });
        hero.Send(Info(hero));
        journey.To = new NightWatch(hero);
    }

    /// <summary>The players of that night, and rivals who hit steadily for as long as it lasts, each at a pace of its own. It has a line for each prize.</summary>
    public static List<PDamageRankRole> Ranking(Hero hero)
    {
        var (night, round) = (hero.Record<Night>(), Hours.In(hero.World));
        var seconds = night.Began == round.Opens ? Math.Min(hero.Clock.Now, round.Closes) - round.Opens + 1 : round.Closes - round.Opens;
        var players = from player in hero.World.Players where player.Record<Night>().Began == night.Began select (Who: player, player.Record<Night>().Damage);
        var hitters = hero.World.Cast.Near(hero, Rivals).Select((other, i) => (Who: other, Damage: (ulong)(seconds * (long)other.Level * (7 + 3 * i)))).Concat(players);
        var ranking = from hitter in hitters where hitter.Damage > 0 orderby hitter.Damage descending
            select new PDamageRankRole { id = hitter.Who.Id, name = hitter.Who.Name, vip = hitter.Who.Vip, totalDamage = hitter.Damage };
        return [.. ranking.Take(Rows<SysWorldbossRewardVo>().Count())];
    }

    public static ushort RankIn(List<PDamageRankRole> ranking, Hero hero) => (ushort)(ranking.FindIndex(entry => entry.id == hero.Id) + 1);

    /// <summary>Last night's figures stay until the next one begins.</summary>
    private static Night Tonight(Hero hero)
    {
        var (night, round) = (hero.Record<Night>(), Hours.In(hero.World));
        if (round.IsOpen && night.Began != round.Opens)
        {
            night.Began = round.Opens;
            night.Entries = 0;
            night.Cheers = 0;
            night.Damage = 0;
            night.IsOwed = true;
        }
        return night;
    }

    private static void Announce(World world)
    {
        foreach (var player in world.Players) PayPlace(player);
        foreach (var hero in world.Online) hero.Send(Info(hero));
    }

    private static void PayPlace(Hero hero)
    {
        var night = hero.Record<Night>();
        if (!night.IsOwed) return;
        night.IsOwed = false;
        if (FindRow<SysWorldbossRewardVo>(RankIn(Ranking(hero), hero)) is { } place)
            hero.Mail("The Long Night", $"You came in at place {place.id}. The town has had a whip-round.", Items(place.reward));
    }

    private static WorldBossActivityInfoMsg_22_1 Info(Hero hero)
    {
        var (night, round) = (Tonight(hero), Hours.In(hero.World));
        return new()
        {
            bossState = round.IsOpen ? BossMode.BossIsUp : (byte)0, countdownTime = round.IsOpen ? 0 : round.Opens - hero.Clock.Now,
            restTimes = (ushort)(round.IsOpen ? Watches - night.Entries : Watches), guwuTimes = round.IsOpen ? night.Cheers : (ushort)0, guwuCost = CheerPrice,
            bossHp = (uint)Row<SysMonsterVo>(MapTypeConst.WORLD_BOSS_MONSTER_ID).hp, activityTime = $"{OnClock(round.Opens)}-{OnClock(round.Closes)}",
        };

        string OnClock(uint time) => $@"{TimeSpan.FromSeconds((long)time - hero.Clock.Midnight + WorldClock.Day):hh\:mm}";
    }
}
