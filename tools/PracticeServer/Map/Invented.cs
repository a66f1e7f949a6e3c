using System.Numerics;
using com.world.bases;

namespace Lanternvale.PracticeServer.Map;

/// <summary>One of the cast who lives on a map: strolls from one place to another, and stops to look.</summary>
public sealed partial class Invented
{
    private const double Speed = 3.9, Absence = 15;

    /// <summary>So far apart, people of the town leave each other's names to be read.</summary>
    private const float Elbowroom = 3;

    /// <summary>Every so many times the person does not stroll but goes home.</summary>
    private const int Moods = 20;

    private readonly Place _place;
    private readonly Vector2 _home;
    private Vector2 _at;
    private double _restsUntil;

    /// <summary>Off, the person is somewhere else for a while.</summary>
    public bool IsHere { get; private set; } = true;

    internal Invented(Place place, Vector2 home, Hero hero)
    {
        _place = place;
        _home = home;
        _at = home;
        Hero = hero;
        hero.Map = place.Map;
        hero.Place = place;
        Stand(home);
    }

    public Hero Hero { get; }

    /// <summary>The people of a map; each keeps to one of the spots where something is to be seen.</summary>
    public static IEnumerable<Invented> For(Place place)
    {
        Vector2[] spots = [.. place.Data!.elements.Where(static element => element.itemType is ItemTypeConstant.NPC or ItemTypeConstant.BORN_POINT)
            .Select(static element => new Vector2(element.tx, element.ty))];
        if (spots.Length == 0) yield break;
        var number = 0;
        foreach (var person in place.World.Cast.Where(hero => Cast.PersonaOf(hero)?.Home == place.Map && hero.Place == null))
        {
            var spot = spots[number++ % spots.Length];
            if ((Room(place, spot, 6) ?? place.Near(spot, 6)) is { } home) yield return new(place, home, person);
        }
    }

    /// <summary>A free tile near another one where nobody else is in the way.</summary>
    private static Vector2? Room(Place place, Vector2 spot, int range)
    {
        for (var tries = 0; tries < 10; tries++)
        {
            if (place.Near(spot, range) is not { } tile) return null;
            if (!IsCrowded(place, tile)) return tile;
        }
        return null;
    }

    /// <summary>Whether somebody of the town stands there, or comes back to there. Elsewhere people go where their prey is.</summary>
    private static bool IsCrowded(Place place, Vector2 tile)
    {
        return place.Map == Hero.Town && (place.Folk.Exists(one => IsClose(one._at) || IsClose(one._home))
            || place.Data?.elements.Any(element => element.itemType == ItemTypeConstant.NPC && IsClose(new(element.tx, element.ty))) == true);

        bool IsClose(Vector2 other) => Beast.Apart(tile, other) <= Elbowroom;
    }

    public void Live(double now)
    {
        if (now < _restsUntil || Hero.IsFallen) return;
        _restsUntil = now + 2 + _place.World.Chance.NextDouble() * 7;
        if (!IsHere) Return();
        else if (Foes != null) Spar(Foes(), now);
        else if (_leader != null) KeepUp(_leader, now);
        else if (_prey == null && _place.World.Chance.Next(Moods) == 0) Leave(now);
        else if (!Hunt(now) && Room(_place, _home, 14) is { } goal) WalkTo(goal);
    }

    /// <summary>Goes nowhere for a while.</summary>
    public void Stay(double seconds) => _restsUntil = Math.Max(_restsUntil, _place.World.Clock.Seconds + seconds);

    /// <summary>Walks to a tile, and does not stroll off again for a while.</summary>
    public void GoTo(Vector2 goal, double staysFor)
    {
        if (!IsHere) Return();
        WalkTo(goal);
        _restsUntil = _place.World.Clock.Seconds + staysFor;
    }

    private void Return()
    {
        IsHere = true;
        Stand(_home);
        _place.Tell(new MapRoleEnterMsg_4_4 { roles = [Hero.Portrait()] });
    }

    private void Leave(double now)
    {
        IsHere = false;
        _restsUntil = now + Absence;
        _place.Tell(new MapRoleLeaveMsg_4_5 { roles = [Hero.Id] });
    }

    private bool WalkTo(Vector2 goal)
    {
        var isHeld = (Hero.Buffs.State() >> GameConst.STATE_POS_NO_MOVE & 1) != 0;
        if (isHeld || _place.Way(_at, goal) is not { Count: > 0 } way) return false;
        _place.Tell(new MapSyncPathMsg_4_18 { id = Hero.Id, paths = [.. way.Select(Point)] });
        var length = way.Prepend(_at).Zip(way, Vector2.Distance).Sum() * TileConstant.TILE_SIZE;
        _restsUntil += length / (Speed * Hero.Buffs.Pace());
        Stand(way[^1]);
        LeadPet();
        return true;
    }

    /// <summary>Without a way: a skill may have pulled the person there.</summary>
    internal void Stand(Vector2 tile)
    {
        _at = tile;
        Hero.X = (ushort)tile.X;
        Hero.Y = (ushort)tile.Y;
    }

    internal static PPath Point(Vector2 tile) => new() { x = Hundredths(tile.X), y = Hundredths(tile.Y) };

    private static ushort Hundredths(float tile) => (ushort)(TileConstant.ToWorld((int)tile) * 100);
}
