using com.game.module.GuildSlay;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The hunt: each guild has one beast a day, and its members strike it in rounds on a board.</summary>
public static partial class SlayRules
{
    public static readonly Refusal BeastIsDown = new(9801), RoundRuns = new(9802), NoLine = new(9803), TooLittleHarm = new(9804), Cheering = new(9805);
    public const int RoundSeconds = 30, Side = 5;

    private const uint Beast = 950301;
    private const int Kinds = 3;
    private static readonly uint[] HarmForMarks = [12_000, 8_000, 4_000, 1_500];

    /// <summary>Of a guild, today.</summary>
    public sealed class Hunt
    {
        public Dictionary<ulong, uint> Harm = [];
    }

    /// <summary>The round of a hero. Its board is empty between two rounds.</summary>
    public sealed class Turn
    {
        public List<PGuildSlayElem> Board = [];
        public uint Ends, Harm;
    }

    /// <summary>What a hero keeps between two rounds.</summary>
    public sealed class Hunter
    {
        /// <summary>Paid for, and used up by a round.</summary>
        public byte Cheers;

        /// <summary>The last day whose prize has been claimed.</summary>
        public int PaidFor;
    }

    public static void On(Hero hero, Left _) => Finish(hero);

    [State]
    public static GuildSlayBossHpMsg_98_4 Prey(Hero hero) => Health(hero.Guild());

    public static object On(Hero hero, Request_98_5 _)
    {
        hero.NeedGuild();
        Bought(hero).Use(pay: () => Pay(hero, PriceConst.GuildSlayRound));
        hero.Send(Info(hero));
        return new GuildSlayBuyRoundTimesMsg_98_5();
    }

    public static object On(Hero hero, Request_98_6 _) => Board(hero);

    public static void On(Hero hero, Request_98_7 request)
    {
        var (guild, turn) = (NeedBeast(hero), hero.Note<Turn>());
        Need(turn.Board.Count > 0, No.NotNow);
        var link = request.list.ConvertAll(cell => turn.Board.Find(one => one.x == cell.key && one.y == cell.val) ?? throw NoLine);
        Need(link.Count > 0 && link.Distinct().Count() == link.Count && link.Zip(link.Skip(1), AreLinked).All(static holds => holds), NoLine);
        var kind = link[0].type;
        var plain = Rows<SysGuildSlayDamageVo>().First(row => row.elem == kind && row.num == link.Count).damage;
        var harm = Math.Min(com.game.module.GuildSlay.GuildSlaySkillLogic.Cheered(plain, hero.Record<Hunter>().Cheers), Health(guild).hp);
        turn.Harm += harm;
        guild.Record<Hunt>().Harm.Add(hero, harm);
        link.ForEach(cell => cell.type = AnyKind(hero));
        hero.Send(new GuildSlayAttackMsg_98_7 { type = kind, hurt = harm });
        hero.Send(Board(hero));
        guild.Tell(Health(guild));
        if (Health(guild).hp > 0) return;
        foreach (var hunter in guild.Heroes) Finish(hunter);
    }

    public static void On(Hero hero, Request_98_10 _)
    {
        NeedBeast(hero);
        Need(hero.Record<Hunter>().Cheers == 0, Cheering);
        Pay(hero, PriceConst.GuildSlayCheer);
        hero.Record<Hunter>().Cheers++;
        hero.Send(new GuildSlayStrenMsg_98_10());
        ShowRound(hero);
    }

    /// <summary>Without a free round it is bought on the spot.</summary>
    public static void On(Hero hero, Request_98_11 _)
    {
        NeedBeast(hero);
        var turn = hero.Note<Turn>();
        Need(turn.Board is [], RoundRuns);
        if (Rounds(hero).Left == 0) Bought(hero).Use(pay: () => Pay(hero, PriceConst.GuildSlayRound));
        Rounds(hero).Use();
        var board = turn.Board = [.. Enumerable.Range(0, Side * Side)
            .Select(i => new PGuildSlayElem { x = (byte)(i / Side), y = (byte)(i % Side), type = AnyKind(hero) })];
        turn.Ends = hero.Clock.Now + RoundSeconds;
        hero.After(RoundSeconds, () => { if (turn.Board == board) Finish(hero); });
        hero.Did(new TookPart(UIGuideConst.UI_GUILD_SLAY));
        hero.Send(new GuildSlayStartBattleMsg_98_11());
        ShowRound(hero);
    }

    public static object On(Hero hero, Request_98_13 _)
    {
        var guild = hero.NeedGuild();
        var pay = PayOf(guild);
        Need(guild.Record<Hunt>().Harm.GetValueOrDefault(hero.Id) >= pay.hurt, TooLittleHarm);
        Need(hero.Record<Hunter>().PaidFor != hero.Clock.Today, No.AlreadyYours);
        hero.Record<Hunter>().PaidFor = hero.Clock.Today;
        hero.Present(Items(pay.goods));
        return new GuildSlayGetRewardMsg_98_13();
    }

    /// <summary>Who leaves takes along the prize for the own harm.</summary>
    public static void On(Hero hero, LeftGuild left)
    {
        var pay = PayOf(left.Guild);
        if (left.Guild.Record<Hunt>().Harm.GetValueOrDefault(hero.Id) < pay.hurt || hero.Record<Hunter>().PaidFor == hero.Clock.Today) return;
        hero.Record<Hunter>().PaidFor = hero.Clock.Today;
        hero.GuildMail("Today's hunt", LedgerRules.LeftBehind, Items(pay.goods));
    }

    private static bool AreLinked(PGuildSlayElem a, PGuildSlayElem b) => a.type == b.type && Math.Abs(a.x - b.x) <= 1 && Math.Abs(a.y - b.y) <= 1;

    private static byte AnyKind(Hero hero) => (byte)hero.Chance.Next(1, Kinds + 1);

    private static Allowance Bought(Hero hero) => hero.Daily("slay.bought");

    private static Allowance Rounds(Hero hero) => hero.Daily("slay.rounds", GuildSlayMode.FreeRounds + Bought(hero).Used);

    private static void Pay(Hero hero, uint price) => hero.Pay(Diamonds(Row<SysPriceVo>(price).diam[0]));

    private static SysGuildSlayRewardVo PayOf(Guild guild) => Rows<SysGuildSlayRewardVo>().Last(row => row.id <= guild.Level);

    private static Guild NeedBeast(Hero hero)
    {
        hero.NeedGate(UIGuideConst.UI_GUILD_SLAY);
        Need(Health(hero.NeedGuild()).hp > 0, BeastIsDown);
        return hero.NeedGuild();
    }

    [State(IsToldAtEntering = true)]
    public static GuildSlayStateMsg_98_1 Season(Hero hero) => new() { state = 1, restTime = hero.Clock.Until(hero.Clock.Midnight + WorldClock.Day) };

    private static GuildSlayBossHpMsg_98_4 Health(Guild? guild)
    {
        var full = (uint)Row<SysMonsterVo>(Beast).hp;
        return guild == null ? new() : new() { hpFull = full, hp = full - Math.Min(full, HarmOf(guild)) };
    }

    /// <summary>The round that runs is not in it yet.</summary>
    [State]
    public static GuildSlayInfoMsg_98_2 Info(Hero hero)
    {
        if (hero.Guild() is not { } guild) return new();
        var today = guild.Record<Hunt>().Harm.GetValueOrDefault(hero.Id);
        return new()
        {
            roundTimes = (ushort)Rounds(hero).Left, damage = today - Math.Min(today, hero.Note<Turn>().Harm),
            reward = [new() { key = PayOf(guild).reward[0][1], val = (uint)hero.Daily("slay.earned").Used }],
        };
    }

    private static GuildSlayBattleInfoMsg_98_6 Board(Hero hero)
    {
        var turn = hero.Note<Turn>();
        return new() { attackTime = (byte)hero.Clock.Until(turn.Ends), damage = turn.Harm, strenTimes = hero.Record<Hunter>().Cheers, map = turn.Board };
    }

    /// <summary>The client begins its countdown at the second of these.</summary>
    private static void ShowRound(Hero hero)
    {
        hero.Send(Board(hero));
        hero.Send(Info(hero));
    }

    private static void Finish(Hero hero)
    {
        var turn = hero.Note<Turn>();
        if (turn.Board is []) return;
        var harm = turn.Harm;
        turn.Board = [];
        turn.Harm = 0;
        hero.Record<Hunter>().Cheers = 0;
        turn.Ends = 0;
        if (hero.Guild() is { } guild && PayOf(guild).reward[0] is [var harmForOne, var piece] && harm / harmForOne is > 0 and var pieces)
        {
            hero.Give(Item(piece, pieces));
            hero.Daily("slay.earned").Use((int)pieces);
            hero.Send(new GuildSlayBattleResultMsg_98_8
            {
                damage = harm, star = 1 + (uint)HarmForMarks.Count(mark => harm < mark), reward = [new() { key = piece, val = pieces }],
            });
        }
        ShowRound(hero);
        hero.Send(Health(hero.Guild()));
    }
}
