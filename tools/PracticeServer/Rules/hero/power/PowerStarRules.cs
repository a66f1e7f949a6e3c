namespace Lanternvale.PracticeServer.Rules;

/// <summary>A few strikes a day at the stars on show. Each pays gold, and twice as much in the recommended order.</summary>
public static class PowerStarRules
{
    private const int
        Stars = 6,
        OnShow = 5,
        InOrder = 3,
        StrikesAMap = 5,
        MapsADay = 2,
        GoldAStrike = 500,
        RefreshPrice = 1000,
        MapPrice = 20;

    public sealed class Sky
    {
        public List<ushort> Shown = [1, 2, 3, 4, 5], Order = [2, 5, 1];
        public byte Next;
    }

    public static object On(Hero hero, Request_57_1 _) => Info(hero);

    public static object On(Hero hero, Request_57_2 request)
    {
        var sky = hero.Record<Sky>();
        Need(sky.Shown.Contains(request.id), No.SuchThing);
        Strikes(hero).Use();
        var isInOrder = sky.Order[sky.Next] == request.id;
        hero.Give(Gold(isInOrder ? 2 * GoldAStrike : GoldAStrike));
        sky.Next = (byte)(isInOrder ? (sky.Next + 1) % InOrder : 0);
        return new PowerStarHitMsg_57_2 { remTimes = (byte)Strikes(hero).Left, showList = sky.Shown, recoList = sky.Order, recoIndex = sky.Next };
    }

    public static object On(Hero hero, Request_57_3 _)
    {
        Refreshes(hero).Use(pay: () => hero.Pay(Gold(RefreshPrice)));
        var shown = hero.Record<Sky>().Shown = [.. Enumerable.Range(1, Stars).OrderBy(_ => hero.Chance.Next()).Take(OnShow).Select(static star => (ushort)star)];
        return new PowerStarUpdateMsg_57_3 { updateTimes = (ushort)Refreshes(hero).Used, showList = shown };
    }

    /// <summary>The reply does not tell of the new strikes, so the whole state goes first.</summary>
    public static object On(Hero hero, Request_57_4 _)
    {
        Maps(hero).Use(pay: () => hero.Pay(Diamonds(MapPrice)));
        hero.Send(Info(hero));
        return new PowerStarBuyMsg_57_4 { remBuyTimes = (byte)Maps(hero).Left };
    }

    private static Allowance Strikes(Hero hero) => hero.Daily("powerstar.strikes", StrikesAMap * (1 + Maps(hero).Used));
    private static Allowance Refreshes(Hero hero) => hero.Daily("powerstar.refreshes");
    private static Allowance Maps(Hero hero) => hero.Daily("powerstar.maps", MapsADay);

    private static PowerStarInfoMsg_57_1 Info(Hero hero) => new()
    {
        remTimes = (byte)Strikes(hero).Left, updateTimes = (ushort)Refreshes(hero).Used, remBuyTimes = (byte)Maps(hero).Left,
        showList = hero.Record<Sky>().Shown, recoList = hero.Record<Sky>().Order, recoIndex = hero.Record<Sky>().Next,
    };
}
