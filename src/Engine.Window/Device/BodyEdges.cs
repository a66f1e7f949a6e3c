using System.Numerics;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>
/// Smooths the edges of bodies where no graphics card does: two faint copies, a third of a pixel to either side, are laid over each.
/// That draws it three times, so a crowd goes without.
/// </summary>
internal sealed class BodyEdges(BodyShader shader)
{
    /// <summary>Triangles a frame; the gap between the two keeps the look from flickering.</summary>
    private const int Few = 20_000, Crowd = 25_000;

    /// <summary>Where the copies lie: aside on the screen, and just before the body: any further, and they would cover its fine details.</summary>
    private Vector2 _aside;
    private float _forward;
    private int _triangles;
    private bool _isCrowded;

    public void NextFrame()
    {
        _isCrowded = _triangles > (_isCrowded ? Few : Crowd);
        _triangles = 0;
    }

    public void Begin(in Pass pass, int width, int height)
    {
        _aside = new Vector2(0.7f) / new Vector2(width, height);
        _forward = -0.4f / (pass.Projection.M22 * height);
    }

    /// <summary>Right after the body itself was drawn.</summary>
    public void Smooth(DeviceGeometry body, Material material)
    {
        _triangles += body.IndexCount / 3;
        if (_isCrowded || material is not { Blend: Blend.Solid, DepthTest: true, Tint.A: >= 1 }) return;
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        shader.Nudge(new(_aside, _forward), material.Tint.WithAlpha(1 / 2f));
        body.Draw(0, body.IndexCount);
        shader.Nudge(new(-_aside, _forward), material.Tint.WithAlpha(1 / 3f)); // so that all three count alike
        body.Draw(0, body.IndexCount);
    }
}
