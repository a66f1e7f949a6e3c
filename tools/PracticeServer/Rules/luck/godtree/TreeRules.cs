using com.game.module.GodTree;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The wishing tree: a new one is planted each week, and three waterings a day are free.</summary>
public static class TreeRules
{
    public const byte Top = 5;
    public static readonly Refusal FullGrown = new(12201);

    private const ushort Id = 1, Growth = 10;
    private const uint FreeEvery = 10 * WorldClock.Minute;

    private static readonly List<PGodtreeLvl> Levels = [.. Enumerable.Range(0, Top + 1).Select(static lvl => new PGodtreeLvl
    {
        lvl = (byte)lvl, cost = (ushort)(10 + 2 * lvl), expOnce = Growth, expSum = (uint)(50 + 50 * lvl),
        waterReward = [Pair(lvl < 3 ? 100001u : 100002u, 1 + lvl % 3), Pair(Currency.Gold, 1000 + 500 * lvl)],
        lvlReward = lvl == 0 ? [] : [Pair(100003, 2 * lvl), Pair(lvl < Top ? ExchangeRules.Lantern : 100095, 1 + lvl), Pair(Currency.BoundDiamonds, 20 * lvl)],
    })];

    public sealed class Tree
    {
        public byte Level;
        public uint Exp, NextFree;
        public List<byte> Claimed = [];
    }

    public static void On(Hero hero, Came _) => hero.Clock.Shorten(ref hero.Record<Tree>().NextFree, FreeEvery);

    [State]
    public static GodtreeDataMsg_122_1 Trees(Hero hero) => new() { list = [new() { id = Id, time = hero.Clock.Until(hero.Clock.WeekEnd()), list = Levels }] };

    [State]
    public static GodtreeInfoMsg_122_2 Grown(Hero hero) => new() { list = [Describe(hero)] };

    public static object On(Hero hero, Request_122_3 request)
    {
        var tree = TreeOf(hero, request.id);
        Need(!IsFullGrown(tree), FullGrown);
        var (level, times) = (Levels[tree.Level], request.type == GodTreeControl.TenTimes ? 10 : 1);
        if (times == 1 && FreeOnes(hero).Left > 0 && tree.NextFree <= hero.Clock.Now)
        {
            FreeOnes(hero).Use();
            tree.NextFree = hero.Clock.Now + FreeEvery;
        }
        else hero.Pay(Diamonds(level.cost * times));

        for (tree.Exp += (uint)(Growth * times); tree.Level < Top && tree.Exp >= Levels[tree.Level].expSum; tree.Level++) tree.Exp -= Levels[tree.Level].expSum;
        tree.Exp = Math.Min(tree.Exp, Levels[tree.Level].expSum);
        hero.Present(Goods(level.waterReward).Times(times));
        hero.Did(new TookPart(UIGuideConst.UI_GodTree) { Times = times });
        return new GodtreeWaterMsg_122_3 { list = [Describe(hero)] };
    }

    public static object On(Hero hero, Request_122_4 request)
    {
        var tree = TreeOf(hero, request.id);
        GiftRules.Check(GiftRules.StateOf(request.lvl > 0 && request.lvl <= tree.Level, tree.Claimed.Contains(request.lvl)));
        tree.Claimed.Add(request.lvl);
        hero.Present(Goods(Levels[request.lvl].lvlReward));
        return new GodtreeLvlRewardMsg_122_4 { id = Id, lvl = request.lvl };
    }

    public static void On(Hero hero, NewWeek _)
    {
        var tree = hero.Record<Tree>();
        var left = Levels.Where(level => level.lvl <= tree.Level && !tree.Claimed.Contains(level.lvl)).SelectMany(static level => Goods(level.lvlReward)).ToList();
        if (left is not []) hero.Mail("The wishing tree", "Your last tree still held these for you.", left);
        tree.Level = 0;
        tree.Exp = 0;
        tree.Claimed = [];
    }

    private static Tree TreeOf(Hero hero, ushort id)
    {
        hero.NeedGate(UIGuideConst.UI_GodTree);
        return id == Id ? hero.Record<Tree>() : throw No.SuchThing;
    }

    private static bool IsFullGrown(Tree tree) => tree.Level == Top && tree.Exp == Levels[Top].expSum;

    private static Allowance FreeOnes(Hero hero) => hero.Daily("tree.free", 3);

    private static PKeyValue Pair(uint item, int count) => new() { key = item, val = (uint)count };

    private static List<PGoodsSimple> Goods(List<PKeyValue> pairs) => pairs.ConvertAll(static pair => Item(pair.key, pair.val));

    private static PGodtreeInfo Describe(Hero hero)
    {
        var tree = hero.Record<Tree>();
        return new()
        {
            id = Id, lvl = tree.Level, exp = tree.Exp, lvlReward = tree.Claimed, freeTime = (ushort)hero.Clock.Until(tree.NextFree),
            isFreeEmpty = (byte)(FreeOnes(hero).Left > 0 && !IsFullGrown(tree) ? 1 : 0),
        };
    }
}
