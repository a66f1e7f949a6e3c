using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Builds flat rectangles and keeps them on the drawing device; the room for them is used again every time.</summary>
internal sealed class Quads : IDisposable
{
    private Vertex[] _vertices = new Vertex[4];
    private ushort[] _indices = new ushort[6];
    private IGeometry? _geometry;
    private IGraphics? _device;
    private int _count;

    public void Clear() => _count = 0;

    /// <summary>Adds a rectangle by its middle and the ways to its right and upper edge.</summary>
    public void Add(Vector3 middle, Vector3 right, Vector3 up, uint color)
    {
        if (_count * 4 == _vertices.Length)
        {
            Array.Resize(ref _vertices, _vertices.Length * 2);
            Array.Resize(ref _indices, _indices.Length * 2);
        }
        var v = _count * 4;
        _vertices[v] = new(middle - right + up, new(0, 0), color);
        _vertices[v + 1] = new(middle + right + up, new(1, 0), color);
        _vertices[v + 2] = new(middle + right - up, new(1, 1), color);
        _vertices[v + 3] = new(middle - right - up, new(0, 1), color);
        var i = _count * 6;
        _indices[i] = (ushort)v;
        _indices[i + 1] = (ushort)(v + 1);
        _indices[i + 2] = (ushort)(v + 2);
        _indices[i + 3] = (ushort)v;
        _indices[i + 4] = (ushort)(v + 2);
        _indices[i + 5] = (ushort)(v + 3);
        _count++;
    }

    public void Draw(IGraphics graphics, in Matrix4x4 world, Material material)
    {
        if (_count == 0) return;
        Send(graphics);
        graphics.DrawGeometry(_geometry!, 0, _count * 6, world, material);
    }

    /// <summary>Draws the same rectangles as last time, without sending them again.</summary>
    public void DrawAgain(IGraphics graphics, in Matrix4x4 world, Material material)
    {
        if (_device != graphics) Send(graphics);
        graphics.DrawGeometry(_geometry!, 0, _count * 6, world, material);
    }

    public void Dispose()
    {
        _geometry?.Dispose();
        _geometry = null;
        _device = null;
    }

    private void Send(IGraphics graphics)
    {
        if (_device != graphics)
        {
            _geometry = graphics.CreateGeometry();
            _device = graphics;
        }
        _geometry!.Set(_vertices.AsSpan(0, _count * 4), _indices.AsSpan(0, _count * 6));
    }
}
