using com.game.module.Camp;
using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The war of the kitchens: harvest is gathered, spoils are won, and both are handed in for credit and tickets.</summary>
public static class KitchenWarRules
{
    public static readonly Timetable DoubleHelpings = new(hour: 12.5, minutes: 30) { AmongVeterans = (4, 11) };

    private const uint BeetRow = 40407, SaltRock = 40408, CreditForHarvest = 5, CreditForSpoils = 10;
    private const byte Harvest = 0, Spoils = 1;

    public static PGoodsSimple Prize => Item(100003, 5, bound: true);

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map == Camps.WarMap) hero.NeedCamp();
    }

    /// <summary>The other camp's harvest is spoils.</summary>
    public static void On(Hero hero, Gathered gathered)
    {
        if (gathered.Row is not (BeetRow or SaltRock)) return;
        gathered.Loot.Clear();
        gathered.Loot.Add(Item(GoodsOf(hero, gathered.Row == BeetRow == (hero.Camp() == Camps.Sugar) ? Harvest : Spoils), bound: true));
    }

    public static void On(Hero hero, Slain _) => WinSpoils(hero);

    public static void On(Hero hero, Fallen fall)
    {
        if (fall.Killer is { } killer && killer.Camp() != hero.Camp()) WinSpoils(killer);
    }

    public static object On(Hero hero, Request_115_21 _) => new CampKitchenInfoMsg_115_21
    {
        reward = [new() { key = Prize.id, val = Prize.count }], list = Allegiances.ByCamp(camp => hero.World.Record<Rivalry>().Larders[camp]),
        time = hero.Clock.Until(DoubleHelpings.In(hero.World).Opens),
    };

    /// <summary>The reply has no room for a refusal: empty hands hand in nothing.</summary>
    public static object On(Hero hero, Request_115_22 request)
    {
        var (goods, isDouble) = (GoodsOf(hero, request.type), DoubleHelpings.In(hero.World).IsOpen);
        var count = hero.Camp() == Camps.None ? 0 : (uint)Math.Min(hero.Count(goods), 999);
        var worth = count * (isDouble ? 2u : 1);
        var credit = worth * (request.type == Harvest ? CreditForHarvest : CreditForSpoils);
        if (count > 0)
        {
            hero.Trade([Item(goods, count)], [Item(Currency.MealTickets, worth)]);
            hero.EarnCredit(credit);
            hero.World.Record<Rivalry>().Larders[hero.Camp()] += worth;
            hero.Record<Allegiance>().HasHelped = true;
            hero.Did(new TookPart(UIGuideConst.UI_GUILD_CAMP_WAR));
        }
        return new CampKitchenCollectMsg_115_22 { flag = isDouble ? (byte)1 : (byte)0, num = (ushort)count, credit = (ushort)credit };
    }

    private static uint GoodsOf(Hero hero, byte type) => (hero.Camp() == Camps.Sugar, type == Harvest) switch
    {
        (true, true) => CAMP_GOODS_SUGAR1,
        (true, false) => CAMP_GOODS_SUGAR2,
        (false, true) => CAMP_GOODS_SALT1,
        _ => CAMP_GOODS_SALT2,
    };

    private static void WinSpoils(Hero hero)
    {
        if (hero is { IsInvented: false, Map: Camps.WarMap }) hero.Give(Item(GoodsOf(hero, Spoils), bound: true));
    }

    [State(IsToldAtEntering = true)]
    public static CampKitchenDoubleMsg_115_23? Helpings(Hero hero) =>
        hero.Camp() != Camps.None && DoubleHelpings.In(hero.World).IsOpen ? new() { time = (ushort)DoubleHelpings.SecondsLeft(hero.World) } : null;
}
