using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>As many four-cornered pieces as one device geometry can number.</summary>
internal sealed class VertexBlock : IDisposable
{
    private const int MostVertices = 65536;
    private static ushort[] _indices = [];
    private Vertex[] _vertices = new Vertex[256];

    public IGeometry Geometry { get; } = App.Graphics.CreateGeometry();
    public int Count { get; private set; }
    public int Room => MostVertices - Count;

    public void Clear() => Count = 0;

    /// <summary>Takes pieces over into the panel's space; with a pixel size their corners move to whole pixels.</summary>
    public void Add(ReadOnlySpan<Vertex> pieces, in Matrix4x4 toPanel, float pixelsPerUnit)
    {
        if (Count + pieces.Length > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, Count + pieces.Length));
        var aligned = pixelsPerUnit > 0 && toPanel is { M12: 0, M21: 0, M11: 1, M22: 1 };
        var to = _vertices.AsSpan(Count, pieces.Length);
        for (var i = 0; i < pieces.Length; i++)
        {
            var at = Vector3.Transform(pieces[i].Position, toPanel);
            if (aligned) at = new(PixelGrid.Round(at.X * pixelsPerUnit) / pixelsPerUnit, PixelGrid.Round(at.Y * pixelsPerUnit) / pixelsPerUnit, at.Z);
            to[i] = new(at, pieces[i].Uv, pieces[i].Color);
        }
        Count += pieces.Length;
    }

    public void Send() => Geometry.Set(_vertices.AsSpan(0, Count), Indices(Count / 4));

    public void Dispose() => Geometry.Dispose();

    /// <summary>Every piece is two triangles: the same row of indices serves all panels.</summary>
    private static ReadOnlySpan<ushort> Indices(int pieces)
    {
        if (_indices.Length < pieces * 6)
        {
            var row = new ushort[Math.Max(pieces * 2, 256) * 6];
            for (var i = 0; i < row.Length; i++)
                row[i] = (ushort)(i / 6 * 4 + (i % 6) switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
            _indices = row;
        }
        return _indices.AsSpan(0, pieces * 6);
    }
}
