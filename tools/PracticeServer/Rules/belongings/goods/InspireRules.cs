namespace Lanternvale.PracticeServer.Rules;

/// <summary>Cheers that make the hero hit harder until the map is left: two kinds, five of each, at the prices of the map's row.</summary>
public static class InspireRules
{
    public static readonly Refusal Hoarse = new(507);

    private const int Most = 5, Bonus = 1000, InDiamonds = 1;

    private sealed class Cheers : List<PMapEmbrave>;

    public static void On(Hero hero, Departed _) => hero.Note<Cheers>().Clear();

    public static void On(Hero hero, Attributes sum) => sum.Add(PropertyConst.hurt_add, hero.Note<Cheers>().Sum(static cheer => cheer.hurtAdd));

    public static object On(Hero hero, Request_4_30 request) => new MapEmbraveInfoMsg_4_30 { mapId = request.mapId, list = hero.Note<Cheers>() };

    /// <summary>Kind 0 buys as many of the first kind as the hero can pay for.</summary>
    public static object On(Hero hero, Request_4_31 request)
    {
        var kind = Math.Max(request.id, (byte)1);
        var price = Row<SysMapVo>(hero.Map).embrave.ElementAtOrDefault(kind - 1) ?? throw No.NotNow;
        var cheers = hero.Note<Cheers>();
        var cost = price[1] == InDiamonds ? Diamonds(price[2]) : Gold(price[2]);
        var bought = cheers.Find(cheer => cheer.id == kind) ?? new() { id = kind };
        Need(bought.num < Most, Hoarse);
        do
        {
            hero.Pay(cost);
            bought.hurtAdd = (uint)(++bought.num * Bonus);
        }
        while (request.id == 0 && bought.num < Most && hero.Has(cost));
        if (!cheers.Contains(bought)) cheers.Add(bought);
        return new MapEmbraveMsg_4_31 { mapId = request.mapId, list = cheers };
    }
}
