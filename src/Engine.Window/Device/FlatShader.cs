using System.Numerics;

namespace Lanternvale.Engine.Window;

/// <summary>Interface, world sprites and particles.</summary>
internal sealed class FlatShader : IDisposable
{
    private readonly ShaderProgram _program = new("flat");
    private readonly int _toClip, _toPanel, _textureArea, _tint, _grey, _additive, _plain, _clipArea, _clipEdge;

    public FlatShader()
    {
        (_toClip, _toPanel, _textureArea) = (_program.Find("toClip"), _program.Find("toPanel"), _program.Find("textureArea"));
        (_tint, _grey) = (_program.Find("tint"), _program.Find("grey"));
        (_additive, _plain) = (_program.Find("additive"), _program.Find("plain"));
        (_clipArea, _clipEdge) = (_program.Find("clipArea"), _program.Find("clipEdge"));
    }

    public void Use(in Matrix4x4 toClip, Material material, in ClipArea? clip)
    {
        _program.Use();
        ShaderProgram.Set(_toClip, toClip);
        ShaderProgram.Set(_textureArea, new Vector4(material.TextureOffset, material.TextureScale.X, material.TextureScale.Y));
        ShaderProgram.Set(_tint, material.Tint.Multiplied());
        ShaderProgram.Set(_grey, material.Grey);
        ShaderProgram.Set(_additive, material.Blend == Blend.Add ? 1f : 0);
        ShaderProgram.Set(_plain, material.Shader.IsPlain ? 1f : 0);
        ShaderProgram.Set(_clipArea, clip is { } area ? new Vector4(area.Center, area.Size.X / 2, area.Size.Y / 2) : new Vector4(-1));
        if (clip is not { } clipped) return;
        ShaderProgram.Set(_toPanel, clipped.ToPanel);
        ShaderProgram.Set(_clipEdge, clipped.Softness);
    }

    public void Dispose() => _program.Dispose();
}
