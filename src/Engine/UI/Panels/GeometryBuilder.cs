using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>A row of four-cornered pieces of one widget that share a picture; their bounds are in the widget's space.</summary>
public readonly record struct GeometryRun(Texture? Texture, int First, int Count, Vector4 Bounds);

/// <summary>
/// Takes a widget's pieces in the widget's own space: interface units from its pivot, y upwards. Pieces lie over one another
/// in the order in which they are added. Set the picture first; pieces without one are plain colour.
/// </summary>
public sealed class GeometryBuilder
{
    private Vertex[] _vertices = new Vertex[4];
    private readonly List<GeometryRun> _runs = [];
    private Texture? _texture;
    private int _runStart;
    private Vector2 _low, _high;

    /// <summary>The picture of the pieces that follow. A widget may use several; each change may cost a draw call.</summary>
    public Texture? Texture
    {
        get => _texture;
        set
        {
            if (_texture == value) return;
            CloseRun();
            _texture = value;
        }
    }

    /// <summary>Four corners for each piece.</summary>
    public int VertexCount { get; private set; }

    internal ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, VertexCount);

    internal List<GeometryRun> Runs => _runs;

    /// <summary>An upright rectangle: (left, bottom, right, top), the same sides on the picture as fractions from its top left.</summary>
    public void Quad(in Vector4 area, in Vector4 uv, uint color) => Quad(
        new(new(area.X, area.Y, 0), new(uv.X, uv.Y), color),
        new(new(area.X, area.W, 0), new(uv.X, uv.W), color),
        new(new(area.Z, area.W, 0), new(uv.Z, uv.W), color),
        new(new(area.Z, area.Y, 0), new(uv.Z, uv.Y), color));

    /// <summary>Four corners in order round the piece.</summary>
    public void Quad(in Vertex a, in Vertex b, in Vertex c, in Vertex d)
    {
        if (VertexCount + 4 > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        var at = _vertices.AsSpan(VertexCount, 4);
        at[0] = a;
        at[1] = b;
        at[2] = c;
        at[3] = d;
        VertexCount += 4;
        Cover(a.Position);
        Cover(b.Position);
        Cover(c.Position);
        Cover(d.Position);
    }

    public void Triangle(in Vertex a, in Vertex b, in Vertex c) => Quad(a, b, c, c);

    internal void Clear()
    {
        _runs.Clear();
        _texture = null;
        VertexCount = 0;
        _runStart = 0;
        ResetBounds();
    }

    internal void Finish() => CloseRun();

    private void CloseRun()
    {
        if (VertexCount > _runStart) _runs.Add(new(_texture, _runStart, VertexCount - _runStart, new(_low, _high.X, _high.Y)));
        _runStart = VertexCount;
        ResetBounds();
    }

    private void Cover(Vector3 corner)
    {
        _low = Vector2.Min(_low, new(corner.X, corner.Y));
        _high = Vector2.Max(_high, new(corner.X, corner.Y));
    }

    private void ResetBounds()
    {
        _low = new(float.MaxValue);
        _high = new(float.MinValue);
    }
}
