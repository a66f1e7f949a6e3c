using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>A pair of shaders from the embedded files "name.vert" and "name.frag", with its values by name.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly string _name;
    private readonly uint _id;

    /// <param name="variant">A name that is defined for both files.</param>
    public ShaderProgram(string name, string? variant = null)
    {
        _name = name;
        fixed (byte* vertex = Source(name + ".vert", variant), fragment = Source(name + ".frag", variant))
            _id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        if (_id == 0 || _id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"the graphics driver does not take the shader '{name}'; it must know OpenGL 3.3");
    }

    public void Use() => Rlgl.EnableShader(_id);

    /// <summary>Where a value is set; asked once, at start.</summary>
    public int Find(string value)
    {
        int found;
        fixed (byte* text = Encoding.UTF8.GetBytes(value + '\0')) found = Rlgl.GetLocationUniform(_id, (sbyte*)text);
        return found >= 0 ? found : throw new InvalidOperationException($"the shader '{_name}' has no value '{value}'");
    }

    public static void Set(int at, float value) => Rlgl.SetUniform(at, &value, (int)ShaderUniformDataType.Float, 1);

    public static void Set(int at, Vector2 value) => Rlgl.SetUniform(at, &value, (int)ShaderUniformDataType.Vec2, 1);

    public static void Set(int at, Vector3 value) => Rlgl.SetUniform(at, &value, (int)ShaderUniformDataType.Vec3, 1);

    public static void Set(int at, Vector4 value) => Rlgl.SetUniform(at, &value, (int)ShaderUniformDataType.Vec4, 1);

    public static void Set(int at, in Matrix4x4 value) => Rlgl.SetUniformMatrix(at, value);

    public static void Set(int at, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Rlgl.SetUniform(at, first, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(_id);

    private static byte[] Source(string file, string? variant)
    {
        using var reader = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)!);
        var version = reader.ReadLine(); // must stay the first line
        return Encoding.UTF8.GetBytes($"{version}\n{(variant == null ? "" : $"#define {variant}\n")}{reader.ReadToEnd()}\0");
    }
}
