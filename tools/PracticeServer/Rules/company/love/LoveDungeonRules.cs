namespace Lanternvale.PracticeServer.Rules;

public sealed record LoveWaveBeaten : Deed;

/// <summary>The dungeon for two. Its ten minutes run from the day's first entry; the prizes for score and place come by mail the next day.</summary>
public static class LoveDungeonRules
{
    public const uint Map = MapTypeConst.LOVE_COPY;
    public const int Seconds = 600;

    private const byte Rest = 5;
    private const int FoesInAWave = 3;

    private static readonly Refusal Closed = new(7708);

    /// <summary>Both partners keep the same.</summary>
    public sealed class Run
    {
        public uint Ends, Score;
        public ushort Wave, Best;
    }

    private sealed class Ring(World world, ushort beaten) : PlaceForTwo(world, MapTypeConst.LOVE_COPY)
    {
        private readonly int _day = world.Clock.Today;

        public bool IsOfToday => _day == World.Clock.Today;

        protected override void OnEntered(Hero hero)
        {
            hero.NoteFirst(LoveHomeRules.FirstDungeon, hero.Name);
            hero.BringPartner(this);
            Report(rest: 0);
        }

        protected override void OnWave() => Report(rest: 0);

        protected override void OnWavePassed()
        {
            Score();
            Report(Rest);
        }

        protected override void OnCleared()
        {
            Score();
            Report(rest: 0);
            After(Rest, SendHome);
        }

        protected override void OnTimeUp() => SendHome();

        private void SendHome()
        {
            foreach (var hero in Visitors.ToArray()) hero.SendBack();
        }

        private void Score()
        {
            var wave = (ushort)(beaten + WaveNumber);
            foreach (var hero in Visitors.Union(Visitors.Select(Couples.Partner).OfType<Hero>()))
            {
                var run = hero.Record<Run>();
                if (run.Ends == 0 || !IsOfToday) continue; // midnight has settled it, and the new day begins at the first wave
                run.Wave = wave;
                run.Best = Math.Max(run.Best, wave);
                run.Score += Row<SysLoveFightVo>(wave).point;
            }
            foreach (var hero in Visitors) hero.Did(new LoveWaveBeaten());
        }

        private void Report(byte rest)
        {
            foreach (var (hero, run) in Visitors.Select(static hero => (hero, hero.Record<Run>())))
                hero.Send(new LoveLoveDungeonScoreMsg_77_36 { score = run.Score, wave = (ushort)(beaten + Math.Max(1, WaveNumber)), waveMax = run.Best, time = rest });
        }
    }

    public static object On(Hero hero, Request_77_34 _) => new LoveLoveDungeonRankMsg_77_34
    {
        list = [.. Ranking(hero.World).Select(static (one, place) =>
            new PLoveDungeonRank { pos = (byte)(place + 1), nameA = one.Name, nameB = one.Partner()!.Name, score = ScoreOf(one) })],
    };

    public static object On(Hero hero, Request_77_32 _)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        if (hero.Place is not Ring) hero.SendTo(RingFor(hero));
        return new LoveEnterLoveDungeonMsg_77_32();
    }

    /// <summary>The way in through the housekeeper or the matchmaker.</summary>
    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map == Map) journey.To = RingFor(hero);
    }

    public static object On(Hero hero, Request_77_37 _)
    {
        var partner = hero.NeedPartner();
        Need(partner.CanAnswer, Couples.Away);
        partner.Send(new LoveLoveDungeonCallReceiveMsg_77_38());
        if (partner.IsInvented) hero.After(LoveRules.Pause, () => partner.Try(new Request_77_39 { reply = 1 }));
        return new LoveLoveDungeonCallMsg_77_37();
    }

    public static void On(Hero hero, Request_77_39 request) => hero.Partner()?.Send(new LoveLoveDungeonCallReplyMsg_77_39 { reply = request.reply });

    /// <summary>Everybody at once: who is paid no longer holds a place.</summary>
    public static void On(World world, NewDay _)
    {
        var ranking = Ranking(world);
        foreach (var hero in world.Everybody) Settle(hero, ranking.FindIndex(one => one == hero || one == hero.Partner()));
    }

    private static void Settle(Hero hero, int place)
    {
        var run = hero.Record<Run>();
        if (run.Ends == 0) return;
        var byScore = Rows<SysLoveFightRewardVo>().FirstOrDefault(prize => prize.point <= run.Score);
        var byPlace = FindRow<SysLoveFightRankVo>((uint)(place + 1));
        if (byScore != null && !hero.IsInvented)
            hero.Mail("The Rose Ring", $"The two of you scored {run.Score}. The roses send these.", [.. Items(byScore.reward), .. Items(byPlace?.reward ?? [])]);
        run.Ends = 0;
        run.Score = 0;
        run.Wave = 0;
    }

    private static Ring RingFor(Hero hero)
    {
        var (partner, run) = (hero.NeedPartner(), hero.Record<Run>());
        if (run.Ends == 0) run.Ends = partner.Record<Run>().Ends = hero.Clock.Now + Seconds;
        Need(SecondsLeft(hero) > 0, Closed);
        return (partner.Destination ?? partner.Place) is Ring { IsOfToday: true } ring ? ring : new Ring(hero.World, run.Wave)
        {
            Seconds = SecondsLeft(hero),
            Waves = [.. Rows<SysLoveFightVo>().Skip(run.Wave).Select(static (wave, i) => new Wave(new Pack(wave.monster, FoesInAWave)) { Rest = i == 0 ? 0 : Rest })],
        };
    }

    /// <summary>None either when the last wave is beaten.</summary>
    private static ushort SecondsLeft(Hero hero) =>
        hero.Record<Run>() is var run && run.Wave < Rows<SysLoveFightVo>().Count() ? (ushort)hero.Clock.Until(run.Ends) : (ushort)0;

    [State]
    public static LoveLoveDungeonInfoMsg_77_33 InfoOf(Hero hero)
    {
        var run = hero.Record<Run>();
        return new()
        {
            state = run.Ends == 0 ? (byte)0 : (byte)1, time = run.Ends == 0 ? (ushort)Seconds : SecondsLeft(hero), score = run.Score, wave = run.Wave,
            waveMax = run.Best,
        };
    }

    /// <summary>One of each couple.</summary>
    private static List<Hero> Ranking(World world) => [.. world.Everybody
        .Where(static one => one.Partner() is { } partner && one.Id < partner.Id && ScoreOf(one) > 0)
        .OrderByDescending(ScoreOf).Take(Rows<SysLoveFightRankVo>().Count())];

    /// <summary>The three closest couples of the cast score every day.</summary>
    private static uint ScoreOf(Hero hero) =>
        hero.IsInvented && hero.Partner() is { IsInvented: true } ? hero.Intimacy() > 1000 ? hero.Intimacy() / 100 * 50 : 0 : hero.Record<Run>().Score;
}
