using com.game.module.GemGame;
using static com.game.module.GemGame.GemRefineMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The gem game with its prices, rewards and rankings. Each change is followed by the whole state.</summary>
public static class GemGameRules
{
    public static readonly Refusal NothingMoves = new(10701), NoMoveMade = new(10702), NoGame = new(10703);

    private const int Listed = 20, PointsACredit = 50;

    public sealed class Player
    {
        public GemTray Tray = new(), BestToday = new(), BestEver = new();
        public GemTray? Before;

        /// <summary>The rows of this game's rewards that are paid.</summary>
        public List<uint> Claimed = [];
    }

    public static object On(Hero hero, Request_107_1 request) => new GemProduceRankInfoMsg_107_1
    {
        type = request.type, times = (byte)Starts(hero).Used, historyMaxScore = hero.Record<Player>().BestEver.Score,
        list = [.. Ranking(hero.World, request.type == Today).Take(Listed)],
    };

    public static object On(Hero hero, Request_107_2 _) => State(hero);

    public static object On(Hero hero, Request_107_3 _)
    {
        hero.NeedGate(UIGuideConst.UI_GUILD_CAMP_2048);
        hero.NeedCamp();
        var starts = Starts(hero);
        starts.Use(pay: () => hero.Pay(starts.Used == 0 ? [] : [Diamonds(Row<SysPriceVo>(PriceConst.GemGameStart).diam[starts.Used - 1])]));
        Settle(hero);
        hero.Record<Player>().Tray = new GemTray().WithNewGem(hero.Chance).WithNewGem(hero.Chance);
        hero.Send(new GemProduceStartMsg_107_3());
        return State(hero);
    }

    public static object On(Hero hero, Request_107_4 _)
    {
        var player = hero.Record<Player>();
        var before = player.Before ?? throw NoMoveMade;
        hero.Pay(Diamonds(Row<SysPriceVo>(PriceConst.GemGameBack).diam[player.Tray.IsOver() ? 1 : 0]));
        player.Tray = before;
        player.Before = null;
        hero.Send(new GemProduceRevertMsg_107_4());
        return State(hero);
    }

    public static object On(Hero hero, Request_107_5 request)
    {
        var player = hero.Record<Player>();
        Need(player.Tray.Best() > 0 && !player.Tray.IsOver(), NoGame);
        var tray = player.Tray.Slid((Swipe)request.dir)?.WithNewGem(hero.Chance) ?? throw NothingMoves;
        player.Before = player.Tray;
        player.Tray = tray;
        if (tray.Score > player.BestToday.Score) player.BestToday = tray;
        if (tray.Score > player.BestEver.Score) player.BestEver = tray;
        hero.Send(new GemProduceMoveMsg_107_5 { isOver = tray.IsOver() });
        return State(hero);
    }

    public static object On(Hero hero, Request_107_6 request)
    {
        var player = hero.Record<Player>();
        var reward = Track((REWARDTYPE)request.type).FirstOrDefault(row => row.value == request.index) ?? throw No.SuchThing;
        Need(StateOf(player, reward) == Claimable, StateOf(player, reward) == NotReached ? No.NotNow : No.AlreadyYours);
        hero.Give(Items(reward.look));
        player.Claimed.Add(reward.unikey);
        return new GemProduceGetRewardMsg_107_6 { type = request.type, index = request.index };
    }

    public static object On(Hero hero, Request_107_7 _) => new GemProduceCampScoreMsg_107_7
    {
        list = Allegiances.ByCamp(camp => (uint)Ranking(hero.World, isOfToday: true).Where(line => line.camp == camp).Sum(static line => line.score)),
    };

    public static object On(Hero hero, Request_107_8 _)
    {
        Settle(hero);
        return new GemProduceFinishMsg_107_8();
    }

    public static void On(World world, NewDay _)
    {
        var ranking = Ranking(world, isOfToday: true);
        foreach (var hero in world.Players)
        {
            var place = ranking.Find(line => line.id == hero.Id)?.pos;
            if (Track(REWARDTYPE.RANK).FirstOrDefault(row => row.value == place) is { } prize)
                hero.Mail("The gem tray", $"On the day of your last game you came in at number {place}.", Items(prize.look));
            hero.Record<Player>().BestToday = new();
        }
    }

    private static Allowance Starts(Hero hero) => hero.Daily("gemgame.starts", 1 + Row<SysPriceVo>(PriceConst.GemGameStart).diam.Length);

    private static IEnumerable<SysGemRewardVo> Track(REWARDTYPE type) => Rows<SysGemRewardVo>().Where(row => row.type == (uint)type).OrderBy(static row => row.value);

    private static byte StateOf(Player player, SysGemRewardVo reward) =>
        player.Claimed.Contains(reward.unikey) ? (byte)2
        : reward.value <= (REWARDTYPE)reward.type switch { REWARDTYPE.SCORE => player.Tray.Score, REWARDTYPE.GEM => player.Tray.Best(), _ => 0 } ? Claimable : NotReached;

    private static GemProduceGemInfoMsg_107_2 State(Hero hero)
    {
        var player = hero.Record<Player>();
        return new()
        {
            score = player.Tray.Score, gemLvl = player.Tray.Best(), times = (byte)Starts(hero).Used, isOver = player.Tray.IsOver(), gemList = player.Tray.Gems,
            scoreReward = [.. Track(REWARDTYPE.SCORE).Select(row => StateOf(player, row))], gemReward = [.. Track(REWARDTYPE.GEM).Select(row => StateOf(player, row))],
        };
    }

    /// <summary>Ends the game, and pays what it has reached.</summary>
    private static void Settle(Hero hero)
    {
        var player = hero.Record<Player>();
        hero.Give([.. Rows<SysGemRewardVo>().Where(row => StateOf(player, row) == Claimable).SelectMany(static row => Items(row.look))]);
        hero.EarnCredit(player.Tray.Score / PointsACredit);
        player.Tray = new();
        player.Before = null;
        player.Claimed = [];
    }

    private static List<PGemRank> Ranking(World world, bool isOfToday)
    {
        var lines = world.Everybody.Where(hero => hero.Camp() != 0).Select(Line)
            .Where(static line => line.score > 0).OrderByDescending(static line => line.score).ToList();
        foreach (var (index, line) in lines.Index()) line.pos = (ushort)(index + 1);
        return lines;

        PGemRank Line(Hero hero)
        {
            var best = isOfToday ? hero.Record<Player>().BestToday : hero.Record<Player>().BestEver;
            var line = new PGemRank { id = hero.Id, name = hero.Name, camp = hero.Camp(), score = best.Score, gemLvl = best.Best() };
            if (!hero.IsInvented) return line;
            line.score = (Standings.MadeUp(hero.Id, 60) + 5) * (isOfToday ? 44u : 172u);
            line.gemLvl = (byte)(Math.Log2(line.score) - 3);
            return line;
        }
    }
}
