namespace Lanternvale.PracticeServer.Rules;

/// <summary>Vigour comes back by itself, also while the player is away. Diamonds buy more, a few times a day and dearer each time.</summary>
public static class VigourRules
{
    private const int SecondsAPoint = 6 * WorldClock.Minute;
    private const int Bought = 40, FirstPrice = 20, PurchasesADay = 2;

    private sealed class Rest
    {
        public uint Since;
    }

    public static void On(Hero hero, NewHero _) => hero.Record<Rest>().Since = hero.Clock.Now;

    public static void On(Hero hero, Entered _)
    {
        Recover(hero);
        hero.Send(hero.VigourInfo());
        hero.Every(WorldClock.Minute, () => Recover(hero));
    }

    public static object On(Hero hero, Request_3_40 _)
    {
        Purchases(hero).Use(pay: () => hero.Pay(hero.BoundFirst(Price(hero))));
        hero.Vigour += Bought;
        return new RoleVigourBuyMsg_3_40();
    }

    public static void On(Hero hero, RoleVigourInfoMsg_3_41 info)
    {
        info.diam = (ushort)Price(hero);
        info.buyTime = (ushort)Purchases(hero).Used;
        info.times = (ushort)(PurchasesADay + hero.Vip);
    }

    private static Allowance Purchases(Hero hero) => hero.Daily("vigour", PurchasesADay + hero.Vip);

    private static int Price(Hero hero) => FirstPrice * (1 + Purchases(hero).Used);

    private static void Recover(Hero hero)
    {
        var rest = hero.Record<Rest>();
        hero.Clock.Shorten(ref rest.Since, 0);
        var points = (hero.Clock.Now - rest.Since) / SecondsAPoint;
        rest.Since += points * SecondsAPoint;
        hero.Vigour = (int)Math.Max(hero.Vigour, Math.Min(Hero.FullVigour, hero.Vigour + points));
    }
}
