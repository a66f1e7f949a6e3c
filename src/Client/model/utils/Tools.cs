using System.Numerics;

namespace com.game.utils;

/// <summary>Handles scene objects and what is below them.</summary>
public static class Tools
{
    public static SceneObject? find(SceneObject gameObject, string url) => gameObject.Find(url);

    public static List<SceneObject> getChildren(SceneObject gameObject) => [.. gameObject.Children];

    public static void clearChildren(SceneObject gameObject)
    {
        foreach (var child in getChildren(gameObject)) child.Destroy();
    }

    public static int getActiveChildCount(SceneObject gameObject) => gameObject.Children.Count(static child => child.ActiveSelf);

    public static SceneObject? getParent(SceneObject gameObject) => gameObject.Parent;

    /// <summary>A new object; below a parent it lies at this depth.</summary>
    public static SceneObject addChild(SceneObject? parent, float layer) => Placed(new(""), parent, layer);

    /// <summary>A copy of a template, placed in the same way.</summary>
    public static SceneObject addChild(SceneObject? parent, SceneObject template, float layer) =>
        Placed(SceneObject.Copy(template), parent, layer);

    public static void setLayerRecursively(SceneObject? parent, int layer) => parent?.SetLayer(layer);

    /// <summary>Moves an object; a coordinate of <see cref="float.MaxValue"/> stays as it is.</summary>
    public static void SetLocalPos(Transform? tf, float x, float y, float z)
    {
        if (tf == null) return;
        var now = tf.LocalPosition;
        tf.LocalPosition = new(Or(x, now.X), Or(y, now.Y), Or(z, now.Z));

        static float Or(float wanted, float kept) => wanted == float.MaxValue ? kept : wanted;
    }

    internal static void Place(SceneObject child, SceneObject parent, Vector3 position)
    {
        child.SetParent(parent);
        child.Transform.LocalPosition = position;
        child.Transform.LocalRotation = Quaternion.Identity;
        child.Transform.LocalScale = Vector3.One;
        child.Layer = parent.Layer;
    }

    private static SceneObject Placed(SceneObject child, SceneObject? parent, float depth)
    {
        if (parent != null) Place(child, parent, new(0, 0, depth));
        return child;
    }
}
