using System.Numerics;
using com.world.bases;

namespace Lanternvale.PracticeServer.Map;

/// <summary>Monsters of one kind that come together: around a tile, or else where the map's own stand.</summary>
public sealed record Pack(uint Kind, int Count = 1, Vector2? At = null);

/// <summary>Monsters that have to be beaten before the next ones come.</summary>
public sealed record Wave(params Pack[] Packs)
{
    /// <summary>Seconds of rest before it.</summary>
    public double Rest { get; init; }

    /// <summary>The waves that a map is drawn with. Monsters of no group come with the first.</summary>
    public static List<Wave> Of(MapDataVo? map) =>
    [
        .. from mark in Marks(map)
           group new Pack((uint)mark.id, At: new(mark.tx, mark.ty)) by Math.Max(mark.monsterGroup, 1) into wave
           orderby wave.Key
           select new Wave([.. wave]),
    ];

    internal static IEnumerable<MapElementVo> Marks(MapDataVo? map) =>
        map?.elements.Where(static element => element.itemType == ItemTypeConstant.MONSTER) ?? [];
}
