using com.game.module.Exploration;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>One journey of each hardness is on offer.</summary>
public static class ExplorationRules
{
    private const uint Rest = WorldClock.Minute, PriceOfOthers = 2000;
    private const int Journeys = 6;

    public sealed class Explorer
    {
        public List<byte> Offer = [1, 3, 5];
        public uint RestedAt;
    }

    public static void On(Hero hero, Came _) => hero.Clock.Shorten(ref hero.Record<Explorer>().RestedAt, Rest);

    /// <summary>Each has one twin. One of them changes for certain.</summary>
    public static object On(Hero hero, Request_8_31 _)
    {
        var explorer = hero.Record<Explorer>();
        hero.Pay(Gold(PriceOfOthers));
        var certain = hero.Chance.Pick(explorer.Offer);
        explorer.Offer = explorer.Offer.ConvertAll(id => id == certain || hero.Chance.Hits(5000) ? (byte)((id - 1 ^ 1) + 1) : id);
        return new DungeonRefreshExplorationMsg_8_31 { price = PriceOfOthers, id = explorer.Offer };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (!IsJourney(journey.Map)) return;
        journey.Charge(() =>
        {
            Need(hero.Record<Explorer>().RestedAt <= hero.Clock.Now, No.TooSoon);
            SetOut(hero, journey.Map, []);
        });
        journey.To = new Instance(hero.World, journey.Map) { IsInEarnest = true, EndsAtDeath = true };
    }

    /// <summary>Brooms can go while the hero rests.</summary>
    public static object? On(Hero hero, Request_8_15 request)
    {
        if (!IsJourney(request.mapid)) return null;
        Need(hero.Level >= ExplorationMode.SweepsFrom, No.Level);
        SetOut(hero, request.mapid, SweepRules.Brooms(hero, ExplorationMode.BroomsASweep));
        return SweepRules.PaidAtOnce(hero, request.mapid);
    }

    private static bool IsJourney(uint map) => map is > ExplorationMode.Maps and <= ExplorationMode.Maps + Journeys;

    private static void SetOut(Hero hero, uint map, PGoodsSimple[] cost)
    {
        var explorer = hero.Record<Explorer>();
        Need(explorer.Offer.Contains((byte)(map - ExplorationMode.Maps)), No.SuchThing);
        Entries(hero).Use(pay: () => hero.Pay(cost));
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_EXPLORATION));
        explorer.RestedAt = hero.Clock.Now + Rest;
        hero.Send(Describe(hero));
    }

    private static Allowance Entries(Hero hero) => hero.Daily("exploration", ExplorationMode.enterCountMax);

    [State]
    public static DungeonExplorationMsg_8_30 Describe(Hero hero) => new()
    {
        enterCounter = (byte)Entries(hero).Used, price = PriceOfOthers, id = hero.Record<Explorer>().Offer,
        coolTime = (ushort)hero.Clock.Until(hero.Record<Explorer>().RestedAt),
    };
}
