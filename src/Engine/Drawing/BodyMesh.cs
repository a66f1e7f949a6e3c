using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>The triangles of a body with the bones that pull them. <see cref="BindPoses"/> lead from the body's space into each bone's.</summary>
public sealed class BodyMesh(string name, BodyVertex[] vertices, ushort[] indices, Matrix4x4[] bindPoses) : Asset
{
    public override string Name { get; set; } = name;
    public BodyVertex[] Vertices { get; } = vertices;
    public ushort[] Indices { get; } = indices;
    public Matrix4x4[] BindPoses { get; } = bindPoses;
    public object? DeviceData { get; set; }
}
