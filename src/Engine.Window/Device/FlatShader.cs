using System.Numerics;

namespace Lanternvale.Engine.Window;

/// <summary>Interface, world sprites and particles: a picture times a colour.</summary>
internal class FlatShader : IDisposable
{
    private readonly int _toClip, _textureArea, _tint;

    public FlatShader(string? variant = null)
    {
        Program = new("flat", variant);
        _toClip = Program.Find("toClip");
        _textureArea = Program.Find("textureArea");
        _tint = Program.Find("tint");
    }

    protected ShaderProgram Program { get; }

    public void Use(in Matrix4x4 toClip, Material material)
    {
        Program.Use();
        ShaderProgram.Set(_toClip, toClip);
        ShaderProgram.Set(_textureArea, new Vector4(material.TextureOffset, material.TextureScale.X, material.TextureScale.Y));
        var tint = material.Tint.Multiplied();
        ShaderProgram.Set(_tint, material.Blend == Blend.Add ? tint with { W = 0 } : tint); // what covers nothing is added
    }

    public void Dispose() => Program.Dispose();
}
