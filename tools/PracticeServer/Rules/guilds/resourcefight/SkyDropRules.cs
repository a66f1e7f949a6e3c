namespace Lanternvale.PracticeServer.Rules;

/// <summary>Parcels fall on the town, and each player may open a few a day.</summary>
public static class SkyDropRules
{
    public const uint Parcel = 40019;

    public static readonly Scatter Drop =
        new(new(hour: 18, minutes: 10) { AmongVeterans = (8, 11) }, UIGuideConst.UI_SKY_DROP_ITEM, Hero.Town, [.. Enumerable.Repeat(Parcel, 6)], Middle: new(91, 121));

    private const int PickupsADay = 5;

    private static readonly PGoodsSimple[] Contents = [Gold(4000), Item(100002, 2, true), Item(100238, 3, true), BoundDiamonds(10)];

    public static void On(World world, Started _) => Drop.Keep(world, News);

    /// <summary>It may have ended while the link was lost.</summary>
    public static void On(Hero hero, Entered _) => hero.Send(News(hero));

    public static void On(Hero hero, Arrived _) => Drop.Lay(hero);

    public static void On(Hero hero, LevelGained gained)
    {
        if (gained.Level == Drop.Level) Drop.Lay(hero);
    }

    public static void On(Hero hero, Request_62_1 request)
    {
        if (CollectRules.TrapOf(hero, request) == Parcel) Need(Pickups(hero).Left > 0, No.TimesLeft);
    }

    public static void On(Hero hero, Gathered gathered)
    {
        if (gathered.Row != Parcel) return;
        Pickups(hero).Use();
        gathered.Loot.Clear();
        gathered.Loot.Add(hero.Chance.Pick(Contents));
        hero.Did(new TookPart(Drop.Feature));
    }

    private static Allowance Pickups(Hero hero) => hero.Daily("skydrop", PickupsADay);

    [State]
    public static ResourceRobTreasureActivityCountMsg_80_13 Left(Hero hero) => new() { count = (byte)Pickups(hero).Left };

    private static ResourceRobTreasureActivityMsg_80_12 News(Hero hero) => new() { state = (ushort)Drop.SecondsLeft(hero.World) };
}
