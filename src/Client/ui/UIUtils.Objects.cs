using System.Numerics;

namespace com.game.Public.UICommon;

// Small things that panels do with the objects of their templates.
public static partial class UIUtils
{
    private const float PressSeconds = 0.15f;

    /// <summary>Another one beside it, in the same place.</summary>
    public static SceneObject CloneObj(Transform obj) => SceneObject.Copy(obj.Object, obj.Object.Parent, keepPose: true);

    /// <summary>-1 for what is no direct child.</summary>
    public static int GetChildIndex(SceneObject? go, SceneObject? child) => child != null && child.Parent == go ? child.SiblingIndex : -1;

    public static void TogglePress(SceneObject go, bool isPress)
    {
        if (go.Get<Sprite>("highlight") is { } light) AlphaTween.Begin(light.Object, PressSeconds, isPress ? 1 : 0);
    }

    /// <summary>Where something of the scene is seen: in pixels from the middle of the screen, with its distance.</summary>
    public static Vector3 ChangeScenePosToUIPos(Transform sceneTarget)
    {
        var seen = Camera.ForLayer(sceneTarget.Object.Layer)!.WorldToViewport(sceneTarget.Position);
        return new((seen.X - 0.5f) * App.Graphics.Width, (seen.Y - 0.5f) * App.Graphics.Height, seen.Z);
    }

    /// <summary>
    /// Shows so many items in groups of one size, with a dot for each group. Groups and dots are named "1", "2" and so on; the first
    /// ones are the templates of the others.
    /// </summary>
    public static void UpdateItemAndPoint(int itemNum, Transform itemGroups, Transform fanye, int itemNumPerGroup)
    {
        var (groups, dots) = (itemGroups.Object, fanye.Object);
        var (full, rest) = Math.DivRem(itemNum, itemNumPerGroup);
        var needed = rest > 0 ? full + 1 : full;
        while (groups.Children.Count < needed)
        {
            var name = $"{groups.Children.Count + 1}";
            CloneObj(groups.Find("1")!.Transform).Name = name;
            CloneObj(dots.Find("1")!.Transform).Name = name;
        }
        var count = groups.Children.Count;
        for (var i = 1; i <= count; i++)
        {
            groups.Find($"{i}")!.SetActive(i <= needed);
            dots.Find($"{i}")!.SetActive(i <= needed);
        }
        for (var i = rest + 1; rest > 0 && i <= itemNumPerGroup; i++) groups.Find($"{needed}/Items/{i}")!.SetActive(false);

        groups.Get<Grid>()!.Reposition();
        groups.Get<CenterOnChild>()!.CenterOn(groups.Find("1")!);
        var row = dots.Get<Grid>()!;
        fanye.LocalPosition = new(fanye.LocalPosition.X - row.CellWidth * (count - 1) / 2, fanye.LocalPosition.Y, 0);
        row.Reposition();
        dots.Get<Toggle>("1")!.Value = true;
    }
}
