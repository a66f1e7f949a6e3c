namespace Lanternvale.PracticeServer.Rules;

/// <summary>Finding monsters, and those who come along.</summary>
public static class HuntRules
{
    private const uint DrillYard = 20090, PetsHealth = 1000;

    /// <summary>The yard is laid out anew for every visit.</summary>
    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map == DrillYard) journey.To = hero.World.Places.Fresh(DrillYard);
    }

    public static object On(Hero hero, Request_4_50 _) =>
        hero.Place?.Beasts.Where(static beast => beast.IsAlive && Row<SysMonsterVo>(beast.Kind).must_kill)
            .MinBy(beast => Beast.Apart(beast.At, new(hero.X, hero.Y))) is { Tile: var (x, y) }
            ? new MapWhereIsTheEnemyMsg_4_50 { exist = true, x = x, y = y } : new();

    public static void On(Hero hero, Request_4_23 request) =>
        hero.Place?.Tell(new MapPetMoveMsg_4_23 { id = hero.Id, isJump = request.isJump, x = request.x, y = request.y }, except: hero);

    public static void On(Hero hero, Request_4_46 request) =>
        hero.Place?.Tell(new MapFairySyncPathMsg_4_46 { id = hero.Id, paths = request.paths }, except: hero);

    /// <summary>The elf's tile tells nothing that its way has not.</summary>
    public static void On(Hero hero, Request_4_45 _) { }

    /// <summary>Those of the cast who live in the wild have a pet, unless a feature has given them others.</summary>
    [Late]
    public static void On(Hero hero, PMapRole portrait)
    {
        if (Cast.PersonaOf(hero)?.Home is not (null or 0 or Hero.Town) && portrait.petList is [])
            portrait.petList = [new() { trumpId = Rows<SysTrumpVo>().Min(static pet => pet.unikey), grade = 1, hp = PetsHealth, hpFull = PetsHealth }];
    }
}
