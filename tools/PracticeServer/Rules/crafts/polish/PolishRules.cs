using com.game.module.Polish;

namespace Lanternvale.PracticeServer.Rules;

public sealed record Polished(byte Place) : Deed;

/// <summary>A place lists its open slots and the next closed one. A result names the locked attributes first.</summary>
public static class PolishRules
{
    private const int Price = 10000, Lines = 5;

    public static void On(Hero hero, NewHero _)
    {
        foreach (var place in hero.Outfit) place.polishAttrs = [new() { slot = 1, isUpgrade = 1 }, new() { slot = 2 }];
    }

    public static void On(Hero hero, NewVeteran _) => hero.Outfit[0].polishAttrs[0].polish = [106, 203, 302, 404, 508];

    /// <summary>One of the cast has two sets on her weapon, for those who look at it.</summary>
    public static void On(Hero hero, NewInvented _)
    {
        if (hero.Id == Cast.FirstId) hero.Outfit[0].polishAttrs =
        [
            new() { slot = 1, isUpgrade = 1, polish = [109, 207, 308, 406, 511] },
            new() { slot = 2, isUpgrade = 1, polish = [103, 202, 305, 401, 504] },
            new() { slot = 3 },
        ];
    }

    [Paced]
    public static object On(Hero hero, Request_14_11 request)
    {
        var (place, slot) = Slot(hero, request.pos, request.slot);
        var locked = request.locks.Distinct().ToList();
        Need(slot.isUpgrade == 1 && locked.Count < Lines && locked.All(slot.polish.Contains), No.NotNow);
        hero.Pay([Gold(Price), .. Shelves.Cost(hero, PolishMode.POLISH_GOODS, 1, request.isautobuy),
            .. Shelves.Cost(hero, PolishMode.polishLockID, locked.Count, request.isautobuy)]);
        slot.polishTmp = locked;
        while (locked.Count < Lines)
            locked.Add(hero.Chance.Pick([.. Rows<SysPolishVo>().Where(row => !locked.Contains(row.id))], static row => (int)(PolishMode.TopStar + 1 - row.star)).id);
        hero.Did(new Polished(place.pos));
        return hero.Changed(place, new SmeltPolishMsg_14_11());
    }

    public static object On(Hero hero, Request_14_12 request)
    {
        var (place, slot) = Slot(hero, request.pos, request.slot);
        Need(slot.polishTmp.Count > 0, No.NotNow);
        slot.polish = slot.polishTmp;
        slot.polishTmp = [];
        return hero.Changed(place, new SmeltPolishSaveMsg_14_12());
    }

    public static object On(Hero hero, Request_14_10 request)
    {
        var ((place, slot), row) = (Slot(hero, request.pos, request.slot), Row<SysPolishControlVo>(request.slot));
        Need(hero.Level >= row.lvl, No.Level);
        Need(slot.isUpgrade == 0 && place.polishAttrs[^2].polish.Sum(static id => Row<SysPolishVo>(id).star) >= row.star, No.NotNow);
        hero.Pay(Items(row.goods));
        slot.isUpgrade = 1;
        if (FindRow<SysPolishControlVo>(slot.slot + 1) != null) place.polishAttrs.Add(new() { slot = (byte)(slot.slot + 1) });
        return hero.Changed(place, new SmeltPolishUpgradeMsg_14_10());
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var row in hero.Dressed.SelectMany(static worn => worn.Place.polishAttrs)
            .SelectMany(static slot => slot.polish).Select(static id => Row<SysPolishVo>(id)))
            sum.Add((PropertyConst)row.attr, row.value);
    }

    private static (PEquipPos, PPolish) Slot(Hero hero, byte at, byte number)
    {
        var place = hero.Wearing(at).Place;
        hero.NeedGate(PolishMode.GatesOfPlaces + at);
        return (place, place.polishAttrs.Find(slot => slot.slot == number) ?? throw No.SuchThing);
    }
}
