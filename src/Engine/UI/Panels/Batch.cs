/*
 * Gathers vertex runs of several widgets under one texture and grey setting, to draw them with one
 * call per slice. After Reset, Add collects the runs and Cover separately grows the bounds, while
 * Takes and Touches tell whether a piece matches or overlaps. Write copies the vertices into the
 * geometry's blocks and records the slices, which Draw uses until the next Write.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Pieces of widgets that share a picture and are drawn together.</summary>
internal sealed class Batch
{
    private readonly List<(Widget Widget, GeometryRun Run)> _parts = [];
    private readonly List<(VertexBlock Block, int First, int Count)> _slices = [];
    private readonly Material _material = new() { DepthTest = false };
    private Vector4 _bounds;

    public void Reset(Texture? texture, bool grey)
    {
        _parts.Clear();
        _material.Texture = texture;
        _material.Grey = grey ? 1 : 0;
        // Inverted bounds touch nothing until the first Cover.
        _bounds = new(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);
    }

    public bool Takes(Texture? texture, bool grey) => _material.Texture == texture && _material.Grey == (grey ? 1 : 0);

    /// <summary>
    /// The comparisons are strict, so areas that only share an edge do not touch.
    /// </summary>
    public bool Touches(in Vector4 area) =>
        area.X < _bounds.Z && area.Z > _bounds.X && area.Y < _bounds.W && area.W > _bounds.Y;

    public Batch Cover(in Vector4 area)
    {
        _bounds = new(Math.Min(_bounds.X, area.X), Math.Min(_bounds.Y, area.Y), Math.Max(_bounds.Z, area.Z), Math.Max(_bounds.W, area.W));
        return this;
    }

    public void Add(Widget widget, in GeometryRun run) => _parts.Add((widget, run));

    public void Write(PanelGeometry geometry, int index, float pixelsPerUnit)
    {
        _slices.Clear();
        foreach (var (widget, run) in _parts)
        {
            widget.Batch = index;
            var left = widget.Geometry.Vertices.Slice(run.First, run.Count);
            // A run longer than the room left in a block continues in the next one.
            while (left.Length > 0)
            {
                var block = geometry.BlockWithRoom();
                var taken = left[..Math.Min(left.Length, block.Room)];
                // Must come before the block's Add, because a new slice starts at the block's
                // present Count.
                Note(block, taken.Length);
                block.Add(taken, widget.ToPanel, widget.OnPixelGrid ? pixelsPerUnit : 0);
                left = left[taken.Length..];
            }
        }
    }

    public void Draw(IGraphics graphics, in Matrix4x4 world, float alpha, in ClipArea? clip)
    {
        if (_material.Texture is { IsDestroyed: true }) return;
        _material.Tint = Color.White.WithAlpha(alpha);
        // Four vertices make six indices: a slice of 12 vertices from vertex 8 draws 18 indices
        // from index 12.
        foreach (var (block, first, count) in _slices)
            graphics.DrawGeometry(block.Geometry, first / 4 * 6, count / 4 * 6, world, _material, clip);
    }

    private void Note(VertexBlock block, int count)
    {
        if (_slices.Count > 0 && _slices[^1].Block == block) _slices[^1] = (block, _slices[^1].First, _slices[^1].Count + count);
        else _slices.Add((block, block.Count, count));
    }
}
