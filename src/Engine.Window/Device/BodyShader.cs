using System.Numerics;

namespace Lanternvale.Engine.Window;

/// <summary>Lit bodies that follow their bones.</summary>
internal sealed class BodyShader : IDisposable
{
    private const int MaxBones = 64;

    private readonly ShaderProgram _program = new("body");
    private readonly Vector4[] _columns = new Vector4[MaxBones * 3];
    private readonly int _bones, _toClip, _textureArea, _tint, _grey, _glow, _additive;
    private readonly int _sunDirection, _sunColor, _skyColor, _groundColor, _toEye, _nudge;

    public BodyShader()
    {
        _bones = _program.Find("bones");
        _toClip = _program.Find("toClip");
        _textureArea = _program.Find("textureArea");
        _tint = _program.Find("tint");
        _grey = _program.Find("grey");
        _glow = _program.Find("glow");
        _additive = _program.Find("additive");
        _sunDirection = _program.Find("sunDirection");
        _sunColor = _program.Find("sunColor");
        _skyColor = _program.Find("skyColor");
        _groundColor = _program.Find("groundColor");
        _toEye = _program.Find("toEye");
        _nudge = _program.Find("nudge");
    }

    public void Begin(in Pass pass, in Matrix4x4 toClip)
    {
        _program.Use();
        ShaderProgram.Set(_toClip, toClip);
        ShaderProgram.Set(_sunDirection, pass.Lighting.SunDirection);
        ShaderProgram.Set(_sunColor, Parts(pass.Lighting.Sun));
        ShaderProgram.Set(_skyColor, Parts(pass.Lighting.Sky));
        ShaderProgram.Set(_groundColor, Parts(pass.Lighting.Ground));
        ShaderProgram.Set(_toEye, -new Vector3(pass.View.M13, pass.View.M23, pass.View.M33));
    }

    public void Use(ReadOnlySpan<Matrix4x4> bones, Material material)
    {
        var count = Math.Min(bones.Length, MaxBones);
        for (var i = 0; i < count; i++)
        {
            ref readonly var m = ref bones[i];
            _columns[i * 3] = new(m.M11, m.M21, m.M31, m.M41);
            _columns[i * 3 + 1] = new(m.M12, m.M22, m.M32, m.M42);
            _columns[i * 3 + 2] = new(m.M13, m.M23, m.M33, m.M43);
        }
        _program.Use();
        ShaderProgram.Set(_bones, _columns.AsSpan(0, count * 3));
        ShaderProgram.Set(_textureArea, new Vector4(material.TextureOffset, material.TextureScale.X, material.TextureScale.Y));
        ShaderProgram.Set(_tint, material.Tint.Multiplied());
        ShaderProgram.Set(_grey, material.Grey);
        ShaderProgram.Set(_glow, material.Glow);
        ShaderProgram.Set(_additive, material.Blend == Blend.Add ? 1f : 0);
        ShaderProgram.Set(_nudge, Vector3.Zero);
    }

    /// <summary>For drawing the same body once more, faint and a little out of place.</summary>
    public void Nudge(Vector3 way, Color tint)
    {
        ShaderProgram.Set(_nudge, way);
        ShaderProgram.Set(_tint, tint.Multiplied());
    }

    public void Dispose() => _program.Dispose();

    private static Vector3 Parts(Color color) => new(color.R, color.G, color.B);
}
