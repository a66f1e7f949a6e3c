using com.game.module.RefinePlace;

namespace Lanternvale.PracticeServer.Rules;

// Raids on the cast's manors, theirs on the player's, and the logs of both. Each manor can be robbed once a day.
public static partial class ManorRules
{
    public const byte FreeRaids = 5;
    private const byte Held = 0, Robbed = 1, BeatenBack = 2, Plundered = 3;
    private const int PageLength = 7, LongestLog = 28;

    /// <summary>The client fights it out, and its first report is believed.</summary>
    private sealed class Raid(Hero raider, Hero owner) : Instance(raider.World, MapTypeConst.ZIFU_FIGHT)
    {
        private bool _isReported;

        public ZifuAttackResultMsg_60_11 Settle(bool isWon)
        {
            _isReported = true;
            var loot = isWon ? raider.Give(LootOf(raider, owner)) : [];
            if (isWon) Visits(raider, owner).Use();
            Write(raider.Record<Manor>().Attacks, raider.Clock.Now, isWon ? Plundered : BeatenBack, owner, loot);
            End(isWon ? Outcome.Won : Outcome.Lost);
            return new() { result = (byte)(isWon ? 1 : 0), reward = loot };
        }

        protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) { }

        protected override void OnLost(Hero hero)
        {
            if (!_isReported) base.OnLost(hero);
        }

        /// <summary>The raiders go home, and the hero's companion comes back.</summary>
        protected override void OnLeft(Hero hero)
        {
            if (!_isReported) Write(raider.Record<Manor>().Attacks, raider.Clock.Now, BeatenBack, owner, []);
            var treasures = hero.Record<Treasures>();
            hero.Send(TreasureRules.SendOut(hero, treasures.Out, treasures.Look));
        }
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var manor = hero.Record<Manor>();
        manor.Exp = 240;
        manor.HasNews = true;
        foreach (var (i, robber) in Owners(hero).Take(PageLength + 3).Index())
            Write(manor.Defences, hero.Clock.Now - (uint)(10 - i) * 3 * WorldClock.Hour, i % 3 == 0 ? Robbed : Held, robber, i % 3 == 0 ? [Item(100002, 2)] : []);
    }

    public static object On(Hero hero, Request_60_8 _)
    {
        TellSets(hero);
        if (hero.Record<Manor>().Targets is []) FindTargets(hero);
        return new ZifuAttackListMsg_60_8 { attackNum = (byte)RaidsOf(hero).Used, attackMax = MostRaids(hero), list = Cards(hero) };
    }

    public static object On(Hero hero, Request_60_9 _)
    {
        hero.Pay(Gold(Row<SysPriceVo>(PriceConst.ZIFU_REFRESH_ATTACK_LIST).gold[0]));
        FindTargets(hero);
        return new ZifuRefreshAttackListMsg_60_9 { list = Cards(hero) };
    }

    public static object On(Hero hero, Request_60_10 request)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        hero.NeedGate(Guide);
        var owner = hero.World.Find(request.roleId) is { } found && found != hero ? found : throw No.SuchPerson;
        Need(hero.Place is not Raid, No.NotNow);
        Need(LootOf(hero, owner) is not [], Emptied);
        NeedOwn(hero, request.trumpList);
        RaidsOf(hero).Use();
        hero.After(0, () => hero.SendTo(new Raid(hero, owner) { Waves = [] })); // after the reply, which names the opponent
        return new ZifuAttackMsg_60_10
        {
            name = owner.Name, job = owner.Job, lvl = owner.Level, trumpList = [.. Strongest(owner).Select((pet, place) => Guard(owner, pet, place))],
        };
    }

    public static void On(Hero hero, Request_60_11 request)
    {
        if (hero.Place is Raid { Result: null } raid) hero.Send(raid.Settle(isWon: request.result != 0));
    }

    public static object On(Hero hero, Request_60_12 request)
    {
        var log = request.type == (byte)ZiFuLogType.attack ? hero.Record<Manor>().Attacks : hero.Record<Manor>().Defences;
        return new ZifuLogInfoMsg_60_12
        {
            type = request.type, page = request.page, pageSum = (byte)Math.Max(1, (log.Count + PageLength - 1) / PageLength),
            info = [.. log.Skip((request.page - 1) * PageLength).Take(PageLength).Select(entry => new PZifuLog
            {
                time = entry.time, type = entry.type, robbedReward = entry.robbedReward, attackInfo = Card(hero, entry.attackInfo.roleId),
            })],
        };
    }

    /// <summary>An answer would light the dot again.</summary>
    public static void On(Hero hero, Request_60_13 _) => hero.Record<Manor>().HasNews = false;

    public static object On(Hero hero, Request_60_14 _)
    {
        hero.Daily("manor.bought", FreeRaids).Use(pay: () => hero.Pay(Diamonds(Row<SysPriceVo>(PriceConst.ZIFU_BUY_NUM).diam[0])));
        hero.Send(On(hero, new Request_60_8()));
        return new ZifuBuyAttackNumMsg_60_14 { attackMax = MostRaids(hero) };
    }

    /// <summary>One with the stronger treasures takes half of the first tray.</summary>
    public static void SendRobber(Hero hero)
    {
        if (StateOf(hero) != ZiFuState.working) return;
        var (manor, robber) = (ManorOf(hero), hero.Chance.Pick(Owners(hero)));
        var goods = manor.Trays[0].data[0];
        var taken = hero.Chance.NextInt64(PowerOf(robber) + PowerOf(hero) + 1) < PowerOf(robber) ? goods.count / 2 : 0;
        goods.count -= taken;
        Write(manor.Defences, hero.Clock.Now, taken > 0 ? Robbed : Held, robber, taken > 0 ? [Item(goods.id, taken)] : []);
        manor.HasNews = true;
        hero.Send(On(hero, new Request_60_1()));

        static long PowerOf(Hero one) => Strongest(one).Sum(static pet => (long)pet.fightPoint);
    }

    private static byte MostRaids(Hero hero) => (byte)(FreeRaids + hero.Daily("manor.bought").Used);

    private static Allowance RaidsOf(Hero hero) => hero.Daily("manor.raid", MostRaids(hero));

    private static Allowance Visits(Hero hero, Hero owner) => hero.Daily($"manor.robbed.{owner.Id}", 1);

    private static List<Hero> Owners(Hero hero) => [.. hero.World.Cast.Where(static one => one.Record<Treasures>().Owned is not [])];

    private static List<PGoodsSimple> LootOf(Hero hero, Hero owner) =>
        Visits(hero, owner).Left == 0 ? [] : [.. new[] { Wares[owner.Level % Wares.Length] }.Times(1), Gold(2000 + 50 * owner.Level)];

    private static void FindTargets(Hero hero) =>
        hero.Record<Manor>().Targets = [.. Owners(hero).Where(owner => Visits(hero, owner).Left > 0)
            .OrderBy(_ => hero.Chance.Next()).Take(3).Select(static owner => owner.Id)];

    private static List<PZifuAttack> Cards(Hero hero) => hero.Record<Manor>().Targets.ConvertAll(id => Card(hero, id));

    private static PZifuAttack Card(Hero hero, ulong id) => hero.World.Find(id) is not { } owner ? new() : new()
    {
        roleId = id, name = owner.Name, job = owner.Job, lvl = owner.Level, guildName = owner.Guild()?.Name ?? "", reward = LootOf(hero, owner),
        trumpList = Strongest(owner).ConvertAll(static pet => new PTrumpSnapshot { trumpId = pet.trumpId, grade = pet.grade, fightPoint = pet.fightPoint }),
    };

    /// <summary>A guard is what the client makes of a raider.</summary>
    private static PTrumpSetInfo Guard(Hero owner, PTrump pet, int place)
    {
        var (health, blow) = (ZiFuFightHelpClass.Stamina, ZiFuFightHelpClass.BlowOf(pet.fightPoint));
        return new()
        {
            set = (byte)(place + 1), id = pet.trumpId, trumpId = pet.trumpId, name = Row<SysTrumpVo>(pet.trumpId).name, level = owner.Level, evolution = pet.star,
            quality = pet.grade, fightPoint = (uint)pet.fightPoint, skills = pet.normalSkills,
            attr = new() { hpFull = health, hpCur = health, attPMin = blow, attPMax = blow, attMMin = blow, attMMax = blow, hit = 500, fightPoint = pet.fightPoint },
        };
    }

    private static void Write(List<PZifuLog> log, uint time, byte outcome, Hero other, List<PGoodsSimple> goods)
    {
        log.Insert(0, new() { time = time, type = outcome, robbedReward = goods, attackInfo = new() { roleId = other.Id } });
        if (log.Count > LongestLog) log.RemoveAt(LongestLog);
    }
}
