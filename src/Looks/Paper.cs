/*
 * Draws its local area as one quad and leaves the shading to the blending between the corner
 * colours.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>A plain area that darkens a little towards its lower edge.</summary>
public sealed class Paper : Widget
{
    public Paper() => Color = Color.Bytes(250, 240, 218);

    protected override Color? GroundColor => Color;

    protected override void Fill(GeometryBuilder geometry)
    {
        var area = LocalArea;
        // The lower colour is the widget's own, moved 35 percent towards a brown, so a change of
        // Color changes both edges.
        var (high, low) = (Color.Pack(), Color.Lerp(Color, Color.Bytes(214, 184, 140), 0.35f).Pack());
        geometry.Quad(
            new(new(area.X, area.Y, 0), Vector2.Zero, low), new(new(area.X, area.W, 0), Vector2.Zero, high),
            new(new(area.Z, area.W, 0), Vector2.Zero, high), new(new(area.Z, area.Y, 0), Vector2.Zero, low));
    }
}
