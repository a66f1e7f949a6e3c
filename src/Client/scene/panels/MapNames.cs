using System.Numerics;

namespace com.game.module.Map;

/// <summary>Moves the names on the map apart: each takes the nearest place that is free.</summary>
public static class MapNames
{
    /// <summary>The shortest first. A name is wide, so it can go further to the side before it seems to mean another place.</summary>
    private static readonly Vector2[] Ways =
    [
        .. from x in Enumerable.Range(-12, 25) from y in Enumerable.Range(-12, 25)
           let way = new Vector2(12 * x, 6 * y) orderby (way * new Vector2(0.7f, 1)).Length() select way,
    ];

    /// <summary>How far each name has to move to lie inside the sheet, clear of the others and of what is fixed. Areas are (left, bottom, right, top).</summary>
    public static List<Vector2> Spread(IEnumerable<Vector4> names, IEnumerable<Vector4> fixedAreas, Vector4 sheet)
    {
        var taken = fixedAreas.ToList();
        var ways = new List<Vector2>();
        foreach (var name in names)
        {
            var inwards = new Vector2(Math.Max(0, sheet.X - name.X) + Math.Min(0, sheet.Z - name.Z), 0);
            var way = inwards + Array.Find(Ways, tried => IsFree(Moved(name, inwards + tried)));
            taken.Add(Moved(name, way));
            ways.Add(way);
        }
        return ways;

        bool IsFree(Vector4 area) =>
            Area.Overlap(area, sheet) == area && !taken.Exists(other => area.X < other.Z && other.X < area.Z && area.Y < other.W && other.Y < area.W);
    }

    /// <summary>The room that a marker's letters and signs take, in the space of the object above it.</summary>
    public static Vector4 AreaOf(SceneObject marker) => AreaOf(marker, marker.Parent!);

    public static Vector4 AreaOf(SceneObject marker, SceneObject space)
    {
        var bounds = WidgetBounds.Of(marker, space.Transform);
        return new(bounds.Min.X, bounds.Min.Y, bounds.Max.X, bounds.Max.Y);
    }

    private static Vector4 Moved(Vector4 area, Vector2 way) => area + new Vector4(way.X, way.Y, way.X, way.Y);
}
