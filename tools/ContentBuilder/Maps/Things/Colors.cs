/*
 * Keeps the looks and light colours in one place, so that a change here shows in all things that
 * use them. A look joins a colour with the stuff whose pattern Surfaces.Shade lays over it.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.ContentBuilder.Maps.Painting;

namespace Lanternvale.ContentBuilder.Maps.Things;

/// <summary>The colours that the things of all maps share.</summary>
internal static class Colors
{
    public static readonly Look
        Timber = new(new(0.42f, 0.28f, 0.20f), Stuff.Wood), Board = new(new(0.66f, 0.47f, 0.30f), Stuff.Wood), Bark = new(new(0.44f, 0.31f, 0.23f), Stuff.Wood),
        Plaster = new(new(0.96f, 0.88f, 0.74f), Stuff.Plaster), Stone = new(new(0.70f, 0.66f, 0.64f), Stuff.Bricks), Boulder = new(new(0.66f, 0.64f, 0.64f), Stuff.Rock),
        Iron = new(new(0.26f, 0.25f, 0.32f)), Brass = new(new(0.82f, 0.62f, 0.30f)), Straw = new(new(0.90f, 0.74f, 0.40f), Stuff.Leaves),
        Flame = new(new(1.0f, 0.80f, 0.42f), Stuff.Plain, 1.15f), Pane = new(new(1.0f, 0.80f, 0.44f), Stuff.Plain, 1.0f);

    public static readonly Vector3 LampLight = new(0.95f, 0.62f, 0.30f), TorchLight = new(1.05f, 0.58f, 0.26f), ColdLight = new(0.35f, 0.55f, 0.95f);

    /// <summary>
    /// Gives a changed copy with the same stuff; the shared look stays as it is. Nothing is
    /// clamped: Timber by 0.5 gives (0.21, 0.14, 0.10), and a large factor can exceed 1.
    /// </summary>
    public static Look Tint(Look look, float by) => look with { Color = look.Color * by };

    public static Vector3 Of(Color color) => new(color.R, color.G, color.B);
}
