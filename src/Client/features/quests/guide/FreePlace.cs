using System.Numerics;

namespace com.game.module.Guide;

/// <summary>Finds room on a crowded screen, whose middle is the origin.</summary>
public static class FreePlace
{
    private const float Gap = 6;

    /// <summary>The shortest way that takes a box clear of all others; none if there is no room for it.</summary>
    public static Vector2? WayTo(Bounds box, IReadOnlyList<Bounds> taken, Vector2 screen)
    {
        var others = taken.Where(static other => !other.IsEmpty).ToList();
        float[] across = [0, .. others.Select(other => other.Min.X - Gap - box.Max.X), .. others.Select(other => other.Max.X + Gap - box.Min.X)];
        float[] along = [0, .. others.Select(other => other.Min.Y - Gap - box.Max.Y), .. others.Select(other => other.Max.Y + Gap - box.Min.Y)];
        return across.SelectMany(x => along.Select(y => new Vector2(x, y))).Where(IsFree).OrderBy(static way => way.LengthSquared()).Cast<Vector2?>().FirstOrDefault();

        bool IsFree(Vector2 way)
        {
            var min = new Vector2(box.Min.X, box.Min.Y) + way;
            var max = new Vector2(box.Max.X, box.Max.Y) + way;
            return (way == Vector2.Zero || min.X >= -screen.X / 2 && min.Y >= -screen.Y / 2 && max.X <= screen.X / 2 && max.Y <= screen.Y / 2)
                && others.TrueForAll(other => max.X <= other.Min.X || min.X >= other.Max.X || max.Y <= other.Min.Y || min.Y >= other.Max.Y);
        }
    }
}
