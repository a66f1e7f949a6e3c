using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// The triangles of a body with the bones that pull them. <see cref="BindPoses"/> lead from the body's space into each bone's.
/// Seen from outside, the corners of a triangle run clockwise: Cross(b - a, c - a) points outwards. Alike for all instances.
/// </summary>
public sealed class BodyMesh : Asset
{
    private IDisposable? _onDevice;
    private IGraphics? _device;

    public BodyMesh(string name, BodyVertex[] vertices, ushort[] indices, Matrix4x4[] bindPoses)
    {
        Name = name;
        Vertices = vertices;
        Indices = indices;
        BindPoses = bindPoses;
        (Center, Radius) = Surround(vertices);
    }

    public BodyVertex[] Vertices { get; }
    public ushort[] Indices { get; }
    public Matrix4x4[] BindPoses { get; }

    /// <summary>A ball around the body at rest, in its own space.</summary>
    public Vector3 Center { get; }
    public float Radius { get; }

    internal IDisposable OnDevice(IGraphics graphics)
    {
        if (_device != graphics)
        {
            _onDevice = graphics.CreateBody(Vertices, Indices);
            _device = graphics;
        }
        return _onDevice!;
    }

    protected override void Released()
    {
        _onDevice?.Dispose();
        _onDevice = null;
        _device = null;
    }

    private static (Vector3, float) Surround(BodyVertex[] vertices)
    {
        if (vertices.Length == 0) return default;
        Vector3 low = vertices[0].Position, high = low;
        foreach (var vertex in vertices)
        {
            low = Vector3.Min(low, vertex.Position);
            high = Vector3.Max(high, vertex.Position);
        }
        return ((low + high) / 2, Vector3.Distance(low, high) / 2);
    }
}
