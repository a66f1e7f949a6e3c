using System.Numerics;
using Known = com.game.utils.StringUtils;

namespace com.world.bases.utils;

/// <summary>Small tests of texts, and a child put below a parent, for the scene's side.</summary>
public static class StringUtils
{
    public static bool isEmpty(string? param) => Known.isEmpty(param);

    public static bool isEquals(string? param1, string? param2) => Known.isEquals(param1, param2);

    public static bool isEqualsExcFree(string? param1, string? param2) => !isEmpty(param1) && !isEmpty(param2) && param1 == param2;

    /// <summary>Puts the child at the parent's place, on the parent's layer.</summary>
    public static void addChild(SceneObject parent, SceneObject child) => com.game.utils.Tools.Place(child, parent, Vector3.Zero);
}
