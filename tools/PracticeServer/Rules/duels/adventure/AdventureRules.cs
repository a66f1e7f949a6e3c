using com.game.module.Adventure;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The client plays the opponent, keeps the time and says who has won.</summary>
public sealed class AdventureStage(World world, uint map) : ReportedFight(world, map)
{
    protected override void OnEntered(Hero hero)
    {
        hero.HealthLeft = Math.Max(1, hero.Health * hero.Record<AdventureRules.Trail>().HpRate / AdventureMode.FullRate);
        hero.TellHealth();
    }
}

/// <summary>Fifteen of the cast in a row, the weakest first. Wounds and time are kept until the trail is begun anew.</summary>
public static class AdventureRules
{
    public static readonly Refusal Spent = new(4001), ChestFirst = new(4002), TrailIsOver = new(4003);

    public const uint Seconds = 900;

    private const int ResetsADay = 2, ResetPrice = 50;
    private const byte
        Won = 1,
        Unreached = 1,
        Open = 2,
        Beaten = 3,
        Running = 1,
        Finished = 2;

    public sealed class Trail
    {
        public List<ulong> Rivals = [];
        public List<uint> Opened = [];
        public int Passed;
        public ushort Level;
        public uint HpRate = AdventureMode.FullRate, Time = Seconds;
    }

    /// <summary>Everybody asks on entering, also those for whom there is no trail yet.</summary>
    public static object On(Hero hero, Request_40_1 _) =>
        hero.Level < Row<SysGuideLimitVo>(UIGuideConst.UI_GUIDE_ADVENTURE).lvl ? new AdventureInfoMsg_40_1 { hpRate = AdventureMode.FullRate } : Describe(hero);

    public static void On(Hero hero, Request_40_2 request)
    {
        var trail = Ready(hero);
        Need(request.adventureId == trail.Passed + 1, No.NotNow);
        var robot = RivalOf(hero, trail.Passed).Defender();
        robot.attr.hpCur = robot.attr.hpFull;
        hero.Send(new AdventureDoMsg_40_2 { adventureTime = trail.Time, vsInfo = robot });
        hero.SendTo(new AdventureStage(hero.World, (uint)RowOf(trail, request.adventureId).map_id));
    }

    public static object On(Hero hero, Request_40_3 request)
    {
        var fight = hero.Place is AdventureStage { IsSettled: false } running ? running : throw No.NotNow;
        var trail = TrailOf(hero);
        fight.IsSettled = true;
        trail.Time = Math.Min(trail.Time, request.time);
        trail.HpRate = Math.Min(request.hpRate, AdventureMode.FullRate);
        if (request.result == Won) Pass(hero, 1);
        var now = Describe(hero);
        return new AdventureResultMsg_40_3 { result = request.result, adventureState = now.adventureState, updateAdventures = now.activeAdventures };
    }

    public static object On(Hero hero, Request_40_4 _)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_ADVENTURE);
        NeedPause(hero);
        var price = PriceOfReset(hero);
        Resets(hero).Use(pay: () => hero.Pay(Diamonds(price)));
        var trail = hero.Record<Trail>();
        if (LeftInChests(trail) is [_, ..] goods) hero.LetFloat([.. hero.Give(goods).Where(static one => one.id != Currency.Expedition)]); // points have no picture
        trail.Rivals = [];
        hero.Send(Describe(hero));
        return new AdventureResetMsg_40_4 { restTimes = (ushort)Resets(hero).Left, price = PriceOfReset(hero) };
    }

    public static object On(Hero hero, Request_40_5 request)
    {
        var (trail, id) = (TrailOf(hero), request.adventureId);
        Need(id >= 1 && id <= trail.Passed, No.NotNow);
        Need(!trail.Opened.Contains(id), No.AlreadyYours);
        trail.Opened.Add(id);
        var row = RowOf(trail, id);
        var gold = row.gold_reward * trail.Level;
        hero.Give([Gold(gold), Item(Currency.Expedition, row.expedition)]);
        return new AdventureGetRewardMsg_40_5
        {
            adventureId = id, goldReward = (uint)gold, expeditionReward = (uint)row.expedition,
            betReward = [.. hero.Give(Items(row.extra_reward)).Select(static item => new PAdventureReward { goodsId = item.id, num = (uint)item.count })],
        };
    }

    /// <summary>Brooms that are missing are paid in diamonds.</summary>
    public static object On(Hero hero, Request_40_6 request)
    {
        var stages = request.type == 0 ? 1 : AdventureMode.Stages - TrailOf(hero).Passed;
        Ready(hero);
        var needed = stages * PriceOf(PriceConst.AdventureTokens);
        var owned = Math.Min(needed, (long)hero.Count(SweepRules.Broom));
        hero.Pay(Item(SweepRules.Broom, owned), Diamonds((needed - owned) * PriceOf(PriceConst.DiamFastFight)));
        Pass(hero, stages);
        hero.Send(Describe(hero));
        return new AdventureMopUpMsg_40_6();
    }

    public static object On(Hero hero, Request_40_7 _)
    {
        NeedPause(hero);
        var trail = TrailOf(hero);
        Need(trail.HpRate < AdventureMode.FullRate, No.NotNow);
        Need(trail is { Passed: < AdventureMode.Stages, Time: > 0 }, TrailIsOver);
        hero.Pay(Diamonds(PriceOf(trail.HpRate == 0 ? PriceConst.ADVENTURE_RESET_LIFE : PriceConst.ADVENTURE_ADD_LIFE)));
        trail.HpRate = AdventureMode.FullRate;
        hero.Send(Describe(hero));
        return new AdventureRecoverHpMsg_40_7();
    }

    public static void On(Hero hero, Journey journey) =>
        Need(FindRow<SysMapVo>(journey.Map) is not { type: MapTypeConst.SPECIAL_MAP, subtype: MapTypeConst.ADVENTURE_COPY }, No.NotNow);

    private static Trail TrailOf(Hero hero)
    {
        var trail = hero.Record<Trail>();
        if (trail.Rivals.Count > 0) return trail;
        trail.Rivals = [.. hero.World.Cast.OrderBy(other => Math.Abs(other.Level - hero.Level))
            .Take(AdventureMode.Stages).OrderBy(static other => other.Level).Select(static other => other.Id)];
        trail.Opened = [];
        trail.Passed = 0;
        trail.Level = hero.Level;
        trail.HpRate = AdventureMode.FullRate;
        trail.Time = Seconds;
        return trail;
    }

    private static Trail Ready(Hero hero)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_ADVENTURE);
        NeedPause(hero);
        var trail = TrailOf(hero);
        Need(trail.Passed < AdventureMode.Stages, No.Over);
        Need(trail.Opened.Count == trail.Passed, ChestFirst);
        Need(trail is { HpRate: > 0, Time: > 0 }, Spent);
        return trail;
    }

    /// <summary>A running fight decides over health, time and the next stage.</summary>
    private static void NeedPause(Hero hero) => Need(hero.Place is not AdventureStage { IsSettled: false }, No.NotNow);

    private static void Pass(Hero hero, int stages)
    {
        TrailOf(hero).Passed += stages;
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_ADVENTURE) { Times = stages });
    }

    private static AdventureInfoMsg_40_1 Describe(Hero hero)
    {
        var trail = TrailOf(hero);
        return new()
        {
            restTimes = (byte)Resets(hero).Left, price = PriceOfReset(hero), adventureState = trail.Passed < AdventureMode.Stages ? Running : Finished,
            adventureTime = trail.Time, hpRate = trail.HpRate, level = trail.Level, canMopUp = 1,
            activeAdventures = [.. Enumerable.Range(0, AdventureMode.Stages).Select(Stage)],
        };

        PAdventureInfo Stage(int index)
        {
            var (rival, id) = (RivalOf(hero, index), (uint)index + 1);
            return new()
            {
                adventureId = id, status = index < trail.Passed ? Beaten : index == trail.Passed ? Open : Unreached,
                rewardState = (byte)(trail.Opened.Contains(id) ? 1 : 0),
                roleId = rival.Id, level = rival.Level, job = rival.Job, sex = rival.Sex, name = rival.Name, guildName = rival.Guild()?.Name ?? "",
                trumps = rival.Defender().trumpList
                    .ConvertAll(static pet => new PTrumpSnapshot { trumpId = pet.trumpId, grade = pet.grade, fightPoint = pet.fightPoint }),
            };
        }
    }

    private static Hero RivalOf(Hero hero, int index) => hero.World.Find(TrailOf(hero).Rivals[index])!;

    private static SysAdventure RowOf(Trail trail, uint stage) =>
        Row<SysAdventure>(stage * 100 + (uint)GameConst.GetLevelFromList(trail.Level, [.. Rows<SysAdventure>().Select(static row => row.level).Distinct()]));

    private static List<PGoodsSimple> LeftInChests(Trail trail) =>
    [
        .. from stage in Enumerable.Range(1, trail.Passed) where !trail.Opened.Contains((uint)stage)
           let row = RowOf(trail, (uint)stage)
           from goods in Items(row.extra_reward).Prepend(Gold(row.gold_reward * trail.Level)).Append(Item(Currency.Expedition, row.expedition))
           group goods by (goods.id, goods.bind) into same
           select Item(same.Key.id, same.Sum(static one => one.count), same.Key.bind != 0),
    ];

    private static long PriceOf(uint row) => Row<SysPriceVo>(row).diam[0];

    private static Allowance Resets(Hero hero) => hero.Daily("adventure.reset", ResetsADay);

    private static ushort PriceOfReset(Hero hero) => (ushort)(Resets(hero).Used * ResetPrice);
}
