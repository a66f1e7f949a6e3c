using System.Numerics;
using com.world.bases;

namespace com.game.module.Map;

/// <summary>
/// A copy of the scene's map laid flat on a panel, and where places of the world lie on it. The scene's far layer faces the camera, so a
/// place seen from there is a place of the picture.
/// </summary>
internal static class FlatMap
{
    private const string Picture = "Stages", Effects = "_me(Clone)";

    /// <summary>Shows the map below a panel's object; of all that lives on it only the picture stays.</summary>
    public static SceneObject? Copy(SceneObject owner, Vector2 scale, string? without = null)
    {
        if (MapParser.Instance.MapObject is not { IsDestroyed: false } map) return null;
        var copy = SceneObject.Copy(map, owner);
        if (copy.Find(Picture)?.Children is not [var far, ..]) return copy;
        foreach (var child in far.Children.ToArray())
            if (child.Name.EndsWith(Effects, StringComparison.Ordinal) || child.Get<ClipAnimation>() != null || child.Get<Animator>() != null) child.Destroy();
        if (without != null) copy.Children.FirstOrDefault(child => child.Name.Contains(without, StringComparison.Ordinal))?.Destroy();
        far.Transform.LocalPosition = Vector3.Zero;
        far.Transform.LocalRotation = Quaternion.Identity;
        far.Transform.LocalScale = new(scale, 0);
        copy.SetLayer(Layers.Viewport);
        return copy;
    }

    /// <summary>The lower edge of the picture on the panel.</summary>
    public static float Bottom(Vector2 scale)
    {
        var pieces = MapParser.Instance.FarLayer1?.Object.Children.Select(static child => child.Get<WorldSprite>()).OfType<WorldSprite>() ?? [];
        return pieces.Select(piece => (piece.Transform.LocalPosition.Y - piece.DrawnSize.Y / 2) * scale.Y).DefaultIfEmpty(float.MinValue).Min();
    }

    /// <summary>Where a place of the world lies on the panel.</summary>
    public static Vector3 Place(Vector3 world, Vector2 scale)
    {
        var at = MapParser.Instance.FarLayer1?.InversePoint(world) ?? default;
        return new(at.X * scale.X, at.Y * scale.Y, 0);
    }

    public static Vector3 Place(float x, float z, Vector2 scale) => Place(new Vector3(x, 0, z), scale);
}

/// <summary>Lists of widgets that use their children again: the first is the template, and what is too many is hidden.</summary>
internal static class Markers
{
    public static void Fill<T>(SceneObject container, IReadOnlyList<T> items, Action<SceneObject, T> fill)
    {
        for (var i = 0; i < Math.Max(items.Count, container.Children.Count); i++)
        {
            if (i >= items.Count)
            {
                container.Children[i].SetActive(false);
                continue;
            }
            var marker = i < container.Children.Count ? container.Children[i] : Another(container);
            marker.SetActive(true);
            fill(marker, items[i]);
        }
    }

    private static SceneObject Another(SceneObject container)
    {
        var marker = SceneObject.Copy(container.Children[0], container);
        marker.Transform.LocalScale = container.Children[0].Transform.LocalScale;
        return marker;
    }
}
