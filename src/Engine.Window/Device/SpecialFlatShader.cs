using System.Numerics;

namespace Lanternvale.Engine.Window;

/// <summary>Flat things that are clipped, grey or of one plain colour.</summary>
internal sealed class SpecialFlatShader : FlatShader
{
    private readonly int _toPanel, _grey, _plain, _clipArea, _clipEdge;

    public SpecialFlatShader() : base("SPECIAL")
    {
        _toPanel = Program.Find("toPanel");
        _grey = Program.Find("grey");
        _plain = Program.Find("plain");
        _clipArea = Program.Find("clipArea");
        _clipEdge = Program.Find("clipEdge");
    }

    public void Use(in Matrix4x4 toClip, Material material, in ClipArea? clip)
    {
        Use(toClip, material);
        ShaderProgram.Set(_grey, material.Grey);
        ShaderProgram.Set(_plain, material.Shader.IsPlain ? 1f : 0);
        ShaderProgram.Set(_clipArea, clip is { } area ? new Vector4(area.Center, area.Size.X / 2, area.Size.Y / 2) : new Vector4(-1));
        if (clip is not { } clipped) return;
        ShaderProgram.Set(_toPanel, clipped.ToPanel);
        ShaderProgram.Set(_clipEdge, clipped.Softness);
    }
}
