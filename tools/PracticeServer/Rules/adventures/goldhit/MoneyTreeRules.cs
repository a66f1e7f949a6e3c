using com.game.module.GoldHit;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Every blow takes one of the tree's health and pays. Its last cannot be taken: then it is bare.</summary>
public sealed class MoneyGlade(Hero hero) : Instance(hero.World, MapTypeConst.GoldHit_MAP)
{
    private const uint TreeKind = 980004;

    private ulong _paidDownTo = Row<SysMonsterVo>(TreeKind).hp;

    protected override void OnBegun() => Every(0.25, Shake);

    protected override void OnLeft(Hero left) => left.Record<MoneyTreeRules.Tree>().GrownAt = World.Clock.Now + MoneyTreeRules.Rest;

    protected override void OnCleared()
    {
        Shake();
        base.OnCleared();
    }

    private void Shake()
    {
        if (Result != null || Beasts is not [var tree, ..]) return;
        for (var left = tree.IsAlive ? Math.Max(tree.Hp, 1) : 1; _paidDownTo > left; _paidDownTo--)
        {
            var gold = (uint)World.Chance.Next(20, 41);
            hero.Give(Gold(gold));
            hero.Send(new DungeonGoldTreeAddGoldMsg_8_14 { monid = tree.Kind, gold = gold });
        }
        if (_paidDownTo == 1) Win();
    }
}

public static class MoneyTreeRules
{
    public const uint Rest = 10 * WorldClock.Minute;

    /// <summary>The client shows the way in by so many seconds early.</summary>
    private const uint Leeway = 2;
    private const ushort PriceOfRain = 10;

    public sealed class Tree
    {
        public uint GrownAt;
    }

    public static void On(Hero hero, Came _) => hero.Clock.Shorten(ref hero.Record<Tree>().GrownAt, Rest);

    [State]
    public static DungeonGoldTreeInfoMsg_8_11 Standing(Hero hero) =>
        new() { times = (byte)Visits(hero).Used, remainTime = Wait(hero), diam = PriceOfRain };

    public static object On(Hero hero, Request_8_12 _)
    {
        Need(Visits(hero).Left > 0, No.TimesLeft);
        Need(Wait(hero) > 0, No.NotNow);
        hero.Pay(Diamonds(PriceOfRain));
        hero.Record<Tree>().GrownAt = 0;
        return new DungeonGoldTreeClearCdMsg_8_12();
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != MapTypeConst.GoldHit_MAP) return;
        journey.Charge(() =>
        {
            Need(Wait(hero) <= Leeway, No.TooSoon);
            Visits(hero).Use();
            hero.Did(new TookPart(GoldHitMode.Guide));
        });
        journey.To = new MoneyGlade(hero) { EndsAtDeath = true };
    }

    private static Allowance Visits(Hero hero) => hero.Daily("moneytree", GoldHitMode.Visits);

    /// <summary>After the last visit there is nothing to wait for.</summary>
    private static uint Wait(Hero hero) => Visits(hero).Left > 0 ? hero.Clock.Until(hero.Record<Tree>().GrownAt) : 0;
}
