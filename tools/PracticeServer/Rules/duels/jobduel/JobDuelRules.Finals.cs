using com.game.module.JobDuel;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A match of the finals: who first wins two bouts. Between them both get up again.</summary>
public sealed class CallingFinal(Hero player, Hero rival, byte stage) : Bout(player, rival, JobDuelControl.FinalsMap, isRobot: false)
{
    private const int BoutsToWin = 2, Breather = 3;

    private byte _won, _lost;

    public override void OnDeath(Hero hero)
    {
        if (!hero.IsFallen) base.OnDeath(hero); // has walked out
        else if (IsFought) EndBout(hero);
    }

    protected override void OnBegun()
    {
        base.OnBegun();
        Tell(new JobDuelVsBattleScoreMsg_102_20 { type = stage });
        CountIn(Start, 6);
    }

    protected override void OnTimeUp() => Settle(_won > _lost ? Verdict.Won : Verdict.Lost);

    protected override void OnLeft(Hero hero)
    {
        Settle(Verdict.Lost);
        base.OnLeft(hero);
    }

    protected override object Judge(Verdict verdict)
    {
        JobDuelRules.BookFinal(Player, verdict == Verdict.Won);
        return new JobDuelVsBattleResultMsg_102_17 { type = stage, result = (byte)verdict };
    }

    private static object Start(byte seconds) => new JobDuelStartFightMsg_102_11 { time = seconds };

    private void EndBout(Hero fallen)
    {
        var verdict = fallen == Player ? Verdict.Lost : Verdict.Won;
        var lead = verdict == Verdict.Won ? ++_won : ++_lost;
        IsFought = false;
        Tell(new JobDuelVsBattleScoreMsg_102_20 { type = stage, self = _won, other = _lost });
        if (lead == BoutsToWin)
        {
            Settle(verdict);
            return;
        }
        Tell(new JobDuelVsSingleResultMsg_102_19 { type = stage, result = (byte)verdict });
        After(Breather, () =>
        {
            foreach (var fighter in Fighters)
                if (fighter.IsFallen) fighter.Send(HealthRules.Raise(fighter)); else fighter.Heal(fighter.Health);
            CountIn(Start);
        });
    }
}

// Eight finalists, and bets on their first matches. Of two of the cast the one with more points wins.
public static partial class JobDuelRules
{
    public static readonly Refusal BettingClosed = new(10201);

    private const byte
        FirstStage = 3,
        Announced = 1,
        CalledIn = 2,
        StillFighting = 1,
        Decided = 2;
    private const int Finalists = 8, ChampionsPrize = 9, BetweenMatches = 15;

    public sealed record Wager(byte Job, byte Section, byte Index, ushort Times);

    public static object On(Hero hero, Request_102_12 request)
    {
        var isOver = PhaseIn(hero.World) == JobDuelState.finalsEnd;
        hero.After(0, () => hero.Send(Bets(hero, request.job, request.section)));
        return new JobDuelVsTableMsg_102_12
        {
            job = request.job, section = request.section,
            list =
            [
                .. from stage in isOver ? Enumerable.Range(0, FirstStage + 1) : [FirstStage]
                   from place in Bracket(hero.World, request.job, request.section, stage).Index()
                   select new PJobDuelVs
                   {
                       type = (byte)stage, index = (byte)(place.Index + 1), name = place.Item.Name,
                       serverId = place.Item.HomeWorld(), state = isOver ? Decided : StillFighting,
                   },
            ],
        };
    }

    public static object On(Hero hero, Request_102_13 request)
    {
        hero.NeedGate(UIGuideConst.UI_JOBDUEL_BET);
        Need(PhaseIn(hero.World) == JobDuelState.finalsBet, BettingClosed);
        Need(request is { type: FirstStage, index: >= 1 and <= Finalists, betTimes: 1 or 2 or 5 or 10, job: >= 1 and <= 3, section: 1 or 2 }, No.SuchThing);
        hero.Pay(Diamonds(Stake * request.betTimes));
        hero.Record<Entry>().Wagers.Add(new(request.job, request.section, request.index, request.betTimes));
        var bets = Bets(hero, request.job, request.section);
        bets.isUpdate = true;
        bets.list = bets.list.FindAll(bet => bet.index == request.index);
        hero.Send(On(hero, new Request_102_14 { job = request.job, section = request.section, type = request.type, index = request.index }));
        return bets;
    }

    public static object On(Hero hero, Request_102_14 request)
    {
        var times = Standings.MadeUp((ulong)(request.job * 10 + request.index), 120)
            + (uint)hero.World.Everybody.SelectMany(one => Bets(one, request.job, request.section).list)
                .Where(bet => bet.index == request.index).Sum(static bet => bet.betTimes);
        if (request.type != FirstStage) times = 0;
        return new JobDuelSeeTotalBetTimesMsg_102_14
        {
            job = request.job, section = request.section, type = request.type, index = request.index, times = times, diam = times * Stake,
        };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != JobDuelControl.FinalsMap) return;
        Need(PhaseIn(hero.World) == JobDuelState.finalsing && hero.Place is (not Contest) or Brawl, No.NotNow);
        journey.To = new CallingFinal(hero, NextRival(hero) ?? throw No.NotNow, hero.Record<Entry>().Reached);
    }

    internal static void BookFinal(Hero hero, bool isWon)
    {
        var entry = hero.Record<Entry>();
        if (!isWon) entry.IsOut = true;
        else if (--entry.Reached > 0) hero.After(BetweenMatches, () => CallToFinals(hero));
        else hero.Mail("Contest of Callings", "Nobody of your calling is better. Not this week.",
            Items(Rows<SysJobDuelFinalVo>().First(row => row.section == SectionOf(hero) && row.pk_type == ChampionsPrize).reward));
    }

    private static uint Stake => Row<SysPriceVo>(PriceConst.JobDuelStake).diam[0];

    private static void CallToFinals(Hero hero)
    {
        var phase = PhaseIn(hero.World);
        if (phase is not (JobDuelState.finalsCallIn or JobDuelState.finalsing) || NextRival(hero) is not { } rival) return;
        var looks = rival.Sheet();
        hero.Send(new JobDuelMyVsMsg_102_15
        {
            state = phase == JobDuelState.finalsing ? CalledIn : Announced, countdown = (byte)Math.Min(hero.Clock.Until(Phases.In(hero.World).Ends), byte.MaxValue),
            id = rival.Id, name = rival.Name, lvl = rival.Level, job = rival.Job, weapon = looks.weapon, fashion = looks.fashion, wing = looks.wing,
            fightPoint = rival.Power, serverId = rival.HomeWorld(),
        });
    }

    /// <summary>Only who has taken part in this round's qualifying is called. The cast stands in for other players, who may be away.</summary>
    private static Hero? NextRival(Hero hero)
    {
        if (hero.Record<Entry>() is not { HasFought: true, IsOut: false, Reached: > 0 and var stage }) return null;
        if (!Bracket(hero.World, hero.Job, SectionOf(hero), FirstStage).Contains(hero)) return null;
        var left = Bracket(hero.World, hero.Job, SectionOf(hero), stage, only: hero);
        return left.IndexOf(hero) is >= 0 and var place && left.ElementAtOrDefault(place ^ 1) is { IsInvented: true } rival ? rival : null;
    }

    /// <summary>Who stands at a stage, each beside the next opponent. A player gets on only by winning.</summary>
    /// <param name="only">Leaves out all other players.</param>
    private static List<Hero> Bracket(World world, byte job, byte section, int stage, Hero? only = null)
    {
        var best = Ladder(world, job, section).Select(static line => line.Who).Where(one => only == null || one == only || one.IsInvented).Take(Finalists).ToList();
        if (stage == FirstStage) return best.Count < Finalists ? [] : [.. new[] { 0, 7, 3, 4, 2, 5, 1, 6 }.Select(seed => best[seed])];
        return [.. Bracket(world, job, section, stage + 1, only).Chunk(2).Select(pair =>
            pair.MinBy(one => one.IsInvented ? best.IndexOf(one) : one.Record<Entry>().Reached <= stage ? -1 : Finalists)!)];
    }

    private static JobDuelBetMsg_102_13 Bets(Hero hero, byte job, byte section) => new()
    {
        job = job, section = section,
        list =
        [
            .. from wager in hero.Record<Entry>().Wagers where wager.Job == job && wager.Section == section group wager by wager.Index into same
               select new PJobDuelBet { type = FirstStage, index = same.Key, betTimes = (ushort)same.Sum(static wager => wager.Times) },
        ],
    };

    /// <summary>A bet that came true pays double. A finalist who has stayed away has lost.</summary>
    private static void CloseFinals(Hero hero, Entry entry)
    {
        if (hero.Place is not CallingFinal && NextRival(hero) != null)
            hero.Send(new JobDuelVsBattleResultMsg_102_17 { type = entry.Reached, result = (byte)Verdict.Lost });
        var won = entry.Wagers.Where(CameTrue).Sum(static wager => wager.Times);
        if (won > 0) hero.Mail("Contest of Callings", "You knew whom to back.", [Diamonds(2 * won * Stake)]);
        entry.Wagers = [];
        entry.HasFought = false;

        bool CameTrue(Wager wager) => Bracket(hero.World, wager.Job, wager.Section, FirstStage).ElementAtOrDefault(wager.Index - 1) is { } backed
            && Bracket(hero.World, wager.Job, wager.Section, FirstStage - 1).Contains(backed);
    }
}
