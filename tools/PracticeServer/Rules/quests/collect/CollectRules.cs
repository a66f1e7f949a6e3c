using System.Numerics;
using com.game.module.Collect;
using com.world.bases.consts;
using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Something has been gathered. Rules that hear it may add to the loot.</summary>
/// <param name="Row">Of the trap or the monster.</param>
public sealed record Gathered(CollectType Kind, uint Row) : Deed
{
    public List<PGoodsSimple> Loot { get; init; } = [];

    /// <summary>What others have of it, such as the guild.</summary>
    public List<PGoodsSimple> Shares { get; } = [];
}

/// <summary>Gathering. What grows at the points that are numbered after it is each player's own, and grows again.</summary>
public static class CollectRules
{
    public const uint Loot = 100125;
    private const double MonsterSeconds = 2.5, Leeway = 0.5, GrowsIn = 20;
    private const float Reach = 6;

    private sealed record Target(CollectType Kind, uint Id, uint Row, Vector2 Tile, double Seconds);

    private sealed class Harvest
    {
        public List<PMapElem> Growing = [], Sprouting = [];
        public Target? Target;
        public double Since;
    }

    public static void On(Hero hero, Arrived arrival)
    {
        var harvest = hero.Note<Harvest>();
        harvest.Sprouting = [];
        harvest.Growing = [.. from mark in arrival.Place.Data?.elements ?? []
            where mark.itemType == ItemTypeConstant.PLAYGROUND && FindRow<SysTrapVo>((uint)mark.id)?.collect_time > 0
            select new PMapElem { id = hero.World.NewId(), elemId = (uint)mark.id, x = (ushort)mark.tx, y = (ushort)mark.ty }];
        if (harvest.Growing.Count > 0) hero.Send(new MapElemEnterMsg_4_26 { elems = harvest.Growing });
    }

    /// <summary>Whoever comes back after a lost link has not left the map, and yet has to begin anew.</summary>
    public static void On(Hero hero, Request_4_2 _) => hero.Note<Harvest>().Target = null;

    /// <summary>Others read it over the hero's head.</summary>
    public static void On(Hero hero, BuffUpdateStateMsg_35_5 word)
    {
        if (hero.Note<Harvest>().Target != null) word.state |= 1u << GameConst.STATE_POS_COLLECTION;
    }

    /// <summary>Puts something down for one player, until the player leaves the map. It grows again like the rest.</summary>
    public static void Lay(Hero hero, uint trap, Vector2 tile)
    {
        var laid = new PMapElem { id = hero.World.NewId(), elemId = trap, x = (ushort)tile.X, y = (ushort)tile.Y };
        hero.Note<Harvest>().Growing.Add(laid);
        hero.Send(new MapElemEnterMsg_4_26 { elems = [laid] });
    }

    /// <summary>Takes all of these kinds away, also what is about to grow again.</summary>
    public static void Withdraw(Hero hero, params uint[] traps)
    {
        var harvest = hero.Note<Harvest>();
        var gone = harvest.Growing.FindAll(plant => traps.Contains(plant.elemId));
        harvest.Growing.RemoveAll(gone.Contains);
        harvest.Sprouting.RemoveAll(plant => traps.Contains(plant.elemId));
        if (gone.Count > 0) hero.Send(new MapElemLeaveMsg_4_27 { ids = [.. gone.Select(static plant => plant.id)] });
    }

    /// <summary>The row of the trap that a player asks to gather, for a feature that may refuse.</summary>
    public static uint? TrapOf(Hero hero, Request_62_1 request) =>
        (CollectType)request.type == CollectType.Trap ? Find(hero, CollectType.Trap, request.id)?.Row : null;

    [Late]
    public static object On(Hero hero, Request_62_1 request)
    {
        var harvest = hero.Note<Harvest>();
        var target = Find(hero, (CollectType)request.type, request.id) ?? throw No.SuchThing;
        NeedReach(hero, target);
        harvest.Since = hero.Clock.Seconds;
        Aim(hero, target);
        return new CollectStartMsg_62_1 { type = request.type, id = request.id };
    }

    [Late]
    public static object On(Hero hero, Request_62_2 _)
    {
        var harvest = hero.Note<Harvest>();
        var begun = harvest.Target ?? throw No.NotNow;
        Aim(hero, null);
        Need(hero.Clock.Seconds - harvest.Since >= begun.Seconds - Leeway, No.TooSoon);
        NeedReach(hero, Find(hero, begun.Kind, begun.Id) ?? throw No.SuchThing);
        if (begun.Kind == CollectType.Monster) hero.Place!.Fell(hero.Place.Beasts.Find(beast => beast.Id == begun.Id)!, hero);
        else Pluck(hero, begun.Id);
        var deed = new Gathered(begun.Kind, begun.Row) { Loot = [Item(Loot)] };
        hero.Did(deed);
        return new CollectEndMsg_62_2 { type = (byte)begun.Kind, id = begun.Id, elemId = begun.Row, goods = hero.Give(deed.Loot), other = deed.Shares };
    }

    public static object On(Hero hero, Request_62_3 _)
    {
        Aim(hero, null);
        return new CollectQuitMsg_62_3();
    }

    /// <summary>Clients also quit after each change of map. A state word without news would undo what they have set there by themselves.</summary>
    private static void Aim(Hero hero, Target? target)
    {
        var harvest = hero.Note<Harvest>();
        if (harvest.Target == target) return;
        harvest.Target = target;
        hero.ShowState();
    }

    /// <summary>What the client lays by itself from the map goes by the number of its row.</summary>
    private static Target? Find(Hero hero, CollectType kind, uint id)
    {
        if (kind == CollectType.Monster)
            return hero.Place?.Beasts.Find(beast => beast.Id == id && beast.IsAlive) is { } beast
                && Row<SysMonsterVo>(beast.Kind).type is MonsterType.COLLECTION_MONSTER or MonsterType.COLLECTION_MONSTER_MISSION
                ? new(kind, id, beast.Kind, new(beast.Tile.X, beast.Tile.Y), MonsterSeconds) : null;
        if (hero.Note<Harvest>().Growing.Find(plant => plant.id == id) is { } grown) return Trap(grown.elemId, new(grown.x, grown.y));
        return hero.Place?.Data?.getMapBackGroundVos()?.Find(mark => mark.id == id) is { } laid ? Trap(id, new(laid.tx, laid.ty)) : null;

        Target? Trap(uint row, Vector2 tile) => FindRow<SysTrapVo>(row) is { collect_time: > 0 } trap ? new(kind, id, row, tile, trap.collect_time) : null;
    }

    private static void NeedReach(Hero hero, Target target) => Need(Vector2.Distance(new(hero.X, hero.Y), target.Tile) <= Reach, No.TooFar);

    private static void Pluck(Hero hero, uint id)
    {
        var growing = hero.Note<Harvest>().Growing;
        if (growing.Find(plant => plant.id == id) is not { } plant) return;
        growing.Remove(plant);
        hero.Note<Harvest>().Sprouting.Add(plant);
        hero.After(0, () => hero.Send(new MapElemLeaveMsg_4_27 { ids = [plant.id] })); // after the reply, at which the client still looks at it
        hero.After(GrowsIn, () =>
        {
            if (!hero.Note<Harvest>().Sprouting.Remove(plant)) return;
            growing.Add(plant);
            hero.Send(new MapElemEnterMsg_4_26 { elems = [plant] });
        });
    }
}
