using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Finds out what a widget lies on.</summary>
internal static class Ground
{
    /// <summary>The colour of the nearest widget that comes before it in the tree and covers its middle.</summary>
    public static Color? Beneath(Widget widget)
    {
        var point = widget.Transform.Point(new(widget.LocalArea.AreaCenter, 0));
        for (var at = widget.Object; at.Parent is { } parent; at = parent)
        {
            // What is scrolled out of a window will be seen on the ground of that window.
            if (at.Get<Panel>() is { Clipped: true } window) point = at.Transform.Point(new(window.ViewArea.AreaCenter, 0));
            if (parent.GetAbove<Panel>() == null) break; // other windows come and go
            if (Among(parent, at.SiblingIndex, point) is { } found) return found;
        }
        return null;
    }

    /// <summary>The colour of one pixel of a picture, tinted; none where it lets more than half shine through.</summary>
    public static Color? Of(Texture? picture, int x, int y, Color tint)
    {
        if (picture is not { IsDestroyed: false } || (y * picture.Width + x) * 4 is var at && at + 4 > picture.Pixels.Length) return null;
        var pixel = picture.Pixels.AsSpan(at, 4);
        float alpha = pixel[3];
        return alpha * tint.A < 128 ? null : new Color(pixel[0] / alpha, pixel[1] / alpha, pixel[2] / alpha) * tint.WithAlpha(1);
    }

    /// <summary>Looks at an object's first children from front to back, then at the object itself.</summary>
    private static Color? Among(SceneObject parent, int count, Vector3 point)
    {
        for (var i = count - 1; i >= 0; i--)
            if (parent.ChildList[i] is { ActiveSelf: true } child && child.Get<Panel>() == null && Among(child, child.ChildList.Count, point) is { } found)
                return found;
        if (parent.Get<Widget>() is not { Enabled: true, GroundColor: { } color } widget) return null;
        var local = parent.Transform.InversePoint(point);
        return widget.LocalArea.Holds(new(local.X, local.Y)) ? color : null;
    }
}
