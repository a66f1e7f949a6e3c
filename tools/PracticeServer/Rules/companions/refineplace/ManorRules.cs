using com.game.module.RefinePlace;
using com.game.module.Trump;

namespace Lanternvale.PracticeServer.Rules;

public sealed class Manor
{
    public uint Exp, Done;
    public bool IsLit, HasNews;
    public List<PZifuPos> Trays = [];
    public List<ulong> Targets = [];

    /// <summary>The latest first. An entry's opponent has only its id here.</summary>
    public List<PZifuLog> Defences = [], Attacks = [];

    public ushort Level => (ushort)(1 + Exp / 100);
}

/// <summary>The manor's furnace. A hero's four strongest treasures tend it, guard it and go raiding.</summary>
public static partial class ManorRules
{
    public const ushort Burns = 5 * WorldClock.Minute;
    public const byte Firings = 3;
    public static readonly Refusal InUse = new(6001), NotDone = new(6002), NoTreasure = new(6003), Emptied = new(6004), NoRoom = new(6005);

    private const int Guide = UIGuideConst.UI_GUIDE_ZIFU, FirstTrays = 3, MostTrays = 6;
    private const uint PriceOfHaste = 4403, PriceOfTray = 4404, ExpAFiring = 30;

    private static readonly PGoodsSimple[] Wares = [Item(100001, 6), Item(100002, 4), Item(100003, 2), Item(100012, 4), Item(100016, 2), Item(TreasureRules.LampOil, 2)];

    public static void On(Hero hero, Entered _)
    {
        TellSets(hero);
        hero.Clock.Shorten(ref hero.Record<Manor>().Done, Burns);
        Watch(hero);
    }

    public static void On(Hero hero, Journey journey)
    {
        Need(journey.Map != MapTypeConst.ZIFU_FIGHT, No.NotNow);
        if (journey.Map == MapTypeConst.ZIFU_SELF) journey.To = new Instance(hero.World, journey.Map) { Waves = [] };
    }

    public static object On(Hero hero, Request_60_1 _)
    {
        var manor = ManorOf(hero);
        TellSets(hero);
        TellState(hero);
        if (manor.HasNews) hero.Send(new ZifuLogStateMsg_60_13());
        return new ZifuInfoMsg_60_1
        {
            lvl = manor.Level, exp = manor.Exp, state = (byte)StateOf(hero), expReward = ExpAFiring, goldReward = GoldOf(manor), refineNum = (byte)FiringsOf(hero).Used,
            refineMax = Firings, attackNum = (byte)RaidsOf(hero).Used, attackMax = MostRaids(hero), refreshCost = RefreshCost(hero), posList = manor.Trays,
        };
    }

    public static object On(Hero hero, Request_60_3 request)
    {
        var manor = ColdManor(hero);
        NeedOwn(hero, request.trumpList);
        FiringsOf(hero).Use();
        manor.IsLit = true;
        manor.Done = hero.Clock.Now + Burns;
        Watch(hero);
        if (hero.Chance.Next(2) == 0) hero.After(Burns / 2, () => SendRobber(hero));
        hero.Did(new TookPart(Guide));
        return new ZifuRefineMsg_60_3 { state = (byte)StateOf(hero), remainTime = Burns, refineNum = (byte)FiringsOf(hero).Used, refreshCost = RefreshCost(hero) };
    }

    public static object On(Hero hero, Request_60_4 _)
    {
        Need(StateOf(hero) == ZiFuState.working, No.NotNow);
        hero.Pay(Diamonds(Row<SysPriceVo>(PriceOfHaste).diam[0]));
        ManorOf(hero).Done = hero.Clock.Now;
        TellState(hero);
        return new ZifuFinishRefineMsg_60_4 { state = (byte)StateOf(hero) };
    }

    public static object On(Hero hero, Request_60_5 _)
    {
        Need(StateOf(hero) == ZiFuState.finished, NotDone);
        var manor = ManorOf(hero);
        var reply = new ZifuGetRewardMsg_60_5 { expReward = ExpAFiring, goldReward = GoldOf(manor), goods = hero.Give(manor.Trays.SelectMany(static tray => tray.data)) };
        hero.Give(Gold(reply.goldReward));
        manor.IsLit = false;
        manor.Exp += ExpAFiring;
        manor.Trays = Load(hero, 0, manor.Trays.Count);
        hero.Send(On(hero, new Request_60_1()));
        return reply;
    }

    public static object On(Hero hero, Request_60_6 _)
    {
        var manor = ColdManor(hero);
        hero.Daily("manor.refresh").Use(pay: () => hero.Pay(Diamonds(RefreshCost(hero))));
        return new ZifuRefreshPosMsg_60_6 { posList = manor.Trays = Load(hero, 0, manor.Trays.Count), refreshCost = RefreshCost(hero) };
    }

    public static object On(Hero hero, Request_60_7 request)
    {
        var trays = ColdManor(hero).Trays;
        Need(request.num > 0 && trays.Count + request.num <= MostTrays, NoRoom);
        hero.Pay(Diamonds(Row<SysPriceVo>(PriceOfTray).diam[0] * request.num));
        var added = Load(hero, trays.Count, request.num);
        trays.AddRange(added);
        return new ZifuUnlockPosMsg_60_7 { posList = added };
    }

    private static Manor ManorOf(Hero hero)
    {
        var manor = hero.Record<Manor>();
        if (manor.Trays is []) manor.Trays = Load(hero, 0, FirstTrays);
        return manor;
    }

    private static Manor ColdManor(Hero hero)
    {
        hero.NeedGate(Guide);
        return StateOf(hero) == ZiFuState.free ? ManorOf(hero) : throw InUse;
    }

    private static ZiFuState StateOf(Hero hero) =>
        hero.Record<Manor>() is not { IsLit: true } manor ? ZiFuState.free : manor.Done > hero.Clock.Now ? ZiFuState.working : ZiFuState.finished;

    private static Allowance FiringsOf(Hero hero) => hero.Daily("manor.firing", Firings);

    private static ushort RefreshCost(Hero hero) => (ushort)Math.Min(50, 5 + 5 * hero.Daily("manor.refresh").Used);

    private static uint GoldOf(Manor manor) => 8000u + 2000u * manor.Level;

    private static List<PZifuPos> Load(Hero hero, int after, int count) => [.. Enumerable.Range(after + 1, count).Select(pos => new PZifuPos
    {
        pos = (byte)pos, type = (byte)(pos <= FirstTrays ? 1 : 2), state = 1, data = new[] { hero.Chance.Pick(Wares) }.Times(1),
    })];

    private static List<PTrump> Strongest(Hero hero) => [.. hero.Record<Treasures>().Owned.OrderByDescending(static one => one.fightPoint).Take(ZiFuMode.MostPets)];

    private static void NeedOwn(Hero hero, List<PTrumpSet> sets)
    {
        Need(sets is [{ mainId: not 0 }, ..], NoTreasure);
        foreach (var id in sets.SelectMany(static set => set.assistList.Select(static assist => assist.val).Append(set.mainId))) Treasures.Of(hero, id);
    }

    private static void TellSets(Hero hero)
    {
        if (Strongest(hero) is not [var leader, .. var others]) return;
        hero.Send(new TrumpSetInfoMsg_38_8
        {
            list = [.. new[] { TRUMP_GROUP_TYPE.ZiFuDefense, TRUMP_GROUP_TYPE.ZiFuAttack }.Select(type => new PTrumpSet
            {
                set = (byte)type, mainId = leader.trumpId,
                assistList = [.. others.Select(static (one, place) => new PKeyValue { key = (uint)place + 1, val = one.trumpId })],
            })],
        });
    }

    private static void TellState(Hero hero) => hero.Send(new ZifuStateMsg_60_2
    {
        state = (byte)StateOf(hero), remainTime = (ushort)hero.Clock.Until(hero.Record<Manor>().Done),
    });

    private static void Watch(Hero hero)
    {
        if (StateOf(hero) == ZiFuState.working) hero.After(hero.Clock.Until(hero.Record<Manor>().Done), () => TellState(hero));
    }
}
