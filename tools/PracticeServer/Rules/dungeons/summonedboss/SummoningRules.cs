using com.game.module.SummonedBoss;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>One boss of a hero's day.</summary>
public sealed class Summoning
{
    public PRandomBoss Told = new();
    public uint Birth, End;
    public ulong Damage;
}

/// <summary>Three summonings a day, for each hero its own. A veteran finds one under way, and gets three more on signing in after the last.</summary>
public static class SummoningRules
{
    public const uint Map = 46051, Prize = 100003, Comfort = 100001;

    public static readonly Refusal BetStands = new(4701);
    public static readonly uint[] Candidates = [1616, 1617, 1618, 1619, 1620];

    private const byte Entries = 2;
    private const int Minute = 60, Length = 15 * Minute;

    private static readonly ushort[] Prices = [10, 15, 20, 30, 40];
    private static readonly int[] MinutesOfDay = [12 * 60 + 30, 16 * 60, 21 * 60 + 30], MinutesForVeterans = [-1, 15, 40];

    public sealed class Day { public List<Summoning> Bosses = []; }

    public static void On(Hero hero, Entered _)
    {
        if (hero.Record<Day>().Bosses is not [.., var last] || hero.World.IsForVeterans && hero.Clock.Until(last.End) is 0 or > WorldClock.Hour) Plan(hero);
        Follow(hero);
    }

    /// <summary>A veteran's summonings keep to no day.</summary>
    public static void On(Hero hero, NewDay _)
    {
        if (hero.IsInvented || hero.World.IsForVeterans) return;
        Plan(hero);
        if (!hero.World.Online.Contains(hero)) return;
        Follow(hero);
        hero.Send(List(hero));
    }

    public static object On(Hero hero, Request_47_1 _) => List(hero);

    public static object On(Hero hero, Request_47_6 request)
    {
        var boss = Find(hero, request.id);
        var full = FindRow<SysMonsterVo>(boss.Told.bornBoss)?.hp ?? 1;
        return new SummonBossMoreInfoMsg_47_6
        {
            id = request.id, map = Map, reward = Prize, comfortReward = Comfort, bossList = [.. Candidates], betPrice = [.. Prices],
            countdown = (ushort)(Is(boss, BossStateType.Killing) ? boss.End - hero.Clock.Now : 0), bossHpRate = (ushort)((full - boss.Damage) * 10_000 / full),
        };
    }

    public static object On(Hero hero, Request_47_2 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_BOSSRANDOM);
        var (boss, chosen) = (Find(hero, request.id), request.bossList.Distinct().ToList());
        Need(Is(boss, BossStateType.Guessing), No.Over);
        Need(boss.Told.betRate == 0, BetStands);
        Need(chosen.Count > 0 && chosen.TrueForAll(Candidates.Contains) && BossRandomMode.nums.Contains(request.betRate), No.SuchThing);
        hero.Pay(Diamonds(request.betRate * Prices.Take(chosen.Count).Sum(static price => price)));
        boss.Told.betRate = request.betRate;
        boss.Told.betBoss = chosen;
        return new SummonBossBetMsg_47_2 { id = request.id, betRate = request.betRate, betBoss = chosen };
    }

    public static object On(Hero hero, Request_47_5 request)
    {
        var boss = Find(hero, request.id).Told;
        Need(boss.bornBoss != 0, No.NotBegun);
        Need((boss.rewardState & request.type) == 0, No.AlreadyYours);
        var earned = EarnedBy(boss, (RewardType)request.type);
        Need(earned.count > 0, No.SuchThing);
        boss.rewardState += request.type;
        hero.Give(earned);
        return new SummonBossGetRewardMsg_47_5 { id = request.id, type = request.type };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != Map) return;
        var boss = hero.Record<Day>().Bosses.Find(static one => Is(one, BossStateType.Killing)) ?? throw No.NotBegun;
        journey.Charge(() =>
        {
            Need(boss.Told.restEnterTimes > 0, No.TimesLeft);
            boss.Told.restEnterTimes--;
            Tell(hero, boss);
        });
        journey.To = new SummonedFight(hero, boss);
    }

    public static void Close(Hero hero, Summoning boss)
    {
        boss.End = Math.Min(boss.End, hero.Clock.Now);
        Advance(hero, boss);
    }

    private static bool Is(Summoning boss, BossStateType state) => boss.Told.bossState == (byte)state;

    private static Summoning Find(Hero hero, ushort id) => hero.Record<Day>().Bosses.ElementAtOrDefault(id - 1) ?? throw No.SuchThing;

    private static SummonBossInfoMsg_47_1 List(Hero hero) => new() { bossList = [.. hero.Record<Day>().Bosses.Select(static boss => boss.Told)] };

    private static void Tell(Hero hero, Summoning boss) => hero.Send(new SummonBossUpdateMsg_47_4 { bossList = [boss.Told] });

    private static PGoodsSimple EarnedBy(PRandomBoss boss, RewardType type)
    {
        var right = boss.betBoss.Contains(boss.bornBoss) ? 1 : 0;
        return type switch
        {
            RewardType.Win => Item(Prize, right * boss.betRate),
            RewardType.Fail => Item(Comfort, (boss.betBoss.Count - right) * boss.betRate),
            _ => throw No.SuchThing,
        };
    }

    /// <summary>What the old bets have earned and nobody has claimed comes by post.</summary>
    private static void Plan(Hero hero)
    {
        var day = hero.Record<Day>();
        var clock = hero.Clock;
        var isVeteran = hero.World.IsForVeterans;
        foreach (var boss in day.Bosses) Settle(hero, boss);
        List<PGoodsSimple> owed =
        [
            .. from boss in day.Bosses from type in Enum.GetValues<RewardType>() where (boss.Told.rewardState & (byte)type) == 0
               select EarnedBy(boss.Told, type) into goods where goods.count > 0 select goods,
        ];
        if (owed.Count > 0) hero.Mail("Your bets", "You left these at the summoning ring.", owed);

        var start = isVeteran ? clock.Now / Minute * Minute : clock.Midnight;
        day.Bosses = [.. (isVeteran ? MinutesForVeterans : MinutesOfDay).Select((minutes, i) => Planned(i + 1, (uint)(start + minutes * Minute)))];

        Summoning Planned(int id, uint birth)
        {
            var time = TimeSpan.FromSeconds((long)birth - clock.Midnight + WorldClock.Day);
            return new()
            {
                Birth = birth, End = birth + Length,
                Told = new()
                {
                    id = (ushort)id, bornHour = (byte)time.Hours, bornMin = (byte)time.Minutes, restEnterTimes = Entries,
                    rewardInfo = Row<SysItemVo>(Prize).name,
                },
            };
        }
    }

    private static void Follow(Hero hero)
    {
        foreach (var boss in hero.Record<Day>().Bosses)
        {
            Settle(hero, boss);
            foreach (var moment in (uint[])[boss.Birth, boss.End])
                if (moment > hero.Clock.Now) hero.After(moment - hero.Clock.Seconds, () => Advance(hero, boss));
        }
    }

    private static void Advance(Hero hero, Summoning boss)
    {
        Settle(hero, boss);
        Tell(hero, boss);
    }

    private static void Settle(Hero hero, Summoning boss)
    {
        var now = hero.Clock.Now;
        boss.Told.bossState = (byte)(now < boss.Birth ? BossStateType.Guessing : now < boss.End ? BossStateType.Killing : BossStateType.Over);
        if (now >= boss.Birth && boss.Told.bornBoss == 0) boss.Told.bornBoss = Candidates[boss.Birth / Minute * 7 % 11 % Candidates.Length];
    }
}
