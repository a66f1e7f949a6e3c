namespace Lanternvale.PracticeServer.Rules;

/// <summary>Falling, getting up, and getting better.</summary>
public static class HealthRules
{
    private const byte WithScroll = 2, InTown = 3, WhereSafe = 4;
    private const double Breather = 3, RestsAfter = 8;
    private const int BreathsToFull = 12;

    /// <summary>Who is left in peace recovers.</summary>
    public static void On(Hero hero, Entered _) => hero.Every(Breather, () =>
    {
        if (hero.Place is not { IsSynchronised: true } || hero.IsFallen || hero.SecondsUnhurt < RestsAfter) return;
        hero.Heal(hero.Health / BreathsToFull);
    });

    /// <summary>Each map is begun whole. The client keeps its wounds until it is told.</summary>
    public static void On(Hero hero, Arrived _) => hero.TellHealth();

    public static void On(Hero hero, Departed left)
    {
        hero.Recover();
        left.Place.Revivals.Remove(hero);
    }

    public static void On(Hero hero, LevelGained _)
    {
        hero.Heal(hero.Health);
        if (hero is { IsFallen: false, Place.IsSynchronised: false }) hero.TellHealth(); // there only the client knows of wounds
    }

    public static void On(Hero hero, PMapRole portrait)
    {
        portrait.hp = hero.HealthLeft;
        portrait.battleInfo[0].attr.hp = portrait.hp;
        portrait.state = hero.StateWord().state;
    }

    public static void On(Hero hero, Request_3_6 request)
    {
        if (hero.Place is { IsSynchronised: false }) hero.HealthLeft = request.hp;
    }

    public static void On(Hero hero, Request_13_18 request) => hero.Place?.Tell(new SkillSyncMpMsg_13_18 { id = hero.Id, mp = request.mp }, except: hero);

    /// <summary>A pet's health is always the same.</summary>
    public static void On(Hero hero, Request_38_18 _) { }

    /// <summary>The client has seen its hero fall. Where the server had decided that, it is no news; and who has set out meanwhile is whole again.</summary>
    public static void On(Hero hero, Request_4_13 request)
    {
        if (request.id == hero.Id && hero.Place?.Visitors.Contains(hero) == true) hero.Fall();
    }

    /// <summary>On the spot it costs more each time; at the map's entrance it is free.</summary>
    [Late]
    public static object? On(Hero hero, Request_3_20 request)
    {
        if (hero.Place is not { Row: { } map } place) throw No.NotNow;
        Need(hero.IsFallen, No.NotNow);
        if (request.type is InTown or WhereSafe) (hero.X, hero.Y) = place.Arrival();
        else if (request.type == WithScroll) hero.Pay(Item(GoodsConst.FUHUO_GOODS_ID));
        else if (map.revive_cost is [_, ..] costs) hero.Pay(hero.BoundFirst(costs[Math.Min(place.ReviveCount(hero), costs.Length - 1)]));
        place.Revivals[hero] = place.Revivals.GetValueOrDefault(hero) + 1;
        var risen = Raise(hero);
        if (request.type != InTown) return risen;
        hero.Send(risen);
        hero.SendTo(new Spot(Hero.Town));
        return null;
    }

    /// <summary>Lets a hero get up where it is, tells the others, and returns what its own client is to hear.</summary>
    public static RoleReviveMsg_3_20 Raise(Hero hero)
    {
        hero.Recover();
        var risen = new RoleReviveMsg_3_20 { id = hero.Id, x = hero.X, y = hero.Y };
        hero.Place?.Tell(risen, except: hero);
        return risen;
    }
}
