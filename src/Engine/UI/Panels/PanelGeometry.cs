/*
 * Sorts the runs of a panel's widgets into batches and draws these in order. Build fills the
 * batches first, then has each write itself into vertex blocks, and sends the blocks last, since
 * several batches can share one. Batches and blocks are kept between builds and used again. Draw
 * shows what the last Build left.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// The triangles of a panel on the device. A widget joins the draw call of an earlier one with the same picture, unless
/// something that lies between the two would then be on the wrong side of it.
/// </summary>
internal sealed class PanelGeometry : IDisposable
{
    private const int LookBack = 24;
    private readonly List<Batch> _batches = [];
    private readonly Stack<Batch> _spare = [];
    private readonly List<VertexBlock> _blocks = [];
    private int _blockCount;

    public int BatchCount => _batches.Count;

    public void Build(List<Widget> widgets, float pixelsPerUnit)
    {
        foreach (var batch in _batches) _spare.Push(batch);
        _batches.Clear();
        foreach (var widget in widgets)
            foreach (var run in widget.Geometry.Runs)
                BatchFor(run.Texture, widget.Grey, PanelBounds(widget, run.Bounds)).Add(widget, run);

        _blockCount = 0;
        for (var i = 0; i < _batches.Count; i++) _batches[i].Write(this, i, pixelsPerUnit);
        for (var i = 0; i < _blockCount; i++) _blocks[i].Send();
    }

    public void Draw(IGraphics graphics, Camera camera, in Matrix4x4 world, float alpha, in ClipArea? clip, int queue)
    {
        foreach (var batch in _batches)
        {
            batch.Draw(graphics, world, alpha, clip);
            // Whatever is queued for the gap behind this batch is drawn before the next one:
            // starting at 3000, the gaps are 3001, 3003, 3005.
            Painter.DrawQueued(queue + 1, graphics, camera);
            queue += 2;
        }
    }

    public void Dispose()
    {
        foreach (var block in _blocks) block.Dispose();
        _blocks.Clear();
        _batches.Clear();
    }

    /// <summary>The block that still has room for some pieces.</summary>
    internal VertexBlock BlockWithRoom()
    {
        // Any room counts, however little, so the block returned may not hold all that is to be
        // written.
        if (_blockCount > 0 && _blocks[_blockCount - 1].Room > 0) return _blocks[_blockCount - 1];
        if (_blockCount == _blocks.Count) _blocks.Add(new());
        var block = _blocks[_blockCount++];
        block.Clear();
        return block;
    }

    private Batch BatchFor(Texture? texture, bool grey, in Vector4 bounds)
    {
        for (var i = _batches.Count - 1; i >= Math.Max(0, _batches.Count - LookBack); i--)
        {
            // Takes is asked first: a run may join a batch that it overlaps, but may not pass one
            // that it overlaps to reach an earlier one. With 30 batches the search covers 29 down
            // to 6.
            if (_batches[i].Takes(texture, grey)) return _batches[i].Cover(bounds);
            if (_batches[i].Touches(bounds)) break;
        }
        var batch = _spare.Count > 0 ? _spare.Pop() : new();
        batch.Reset(texture, grey);
        _batches.Add(batch);
        return batch.Cover(bounds);
    }

    private static Vector4 PanelBounds(Widget widget, in Vector4 local)
    {
        var m = widget.ToPanel;
        var center = new Vector2(local.X + local.Z, local.Y + local.W) / 2;
        var half = new Vector2(local.Z - local.X, local.W - local.Y) / 2;
        var at = new Vector2(center.X * m.M11 + center.Y * m.M21 + m.M41, center.X * m.M12 + center.Y * m.M22 + m.M42);
        // Absolute values keep the box around a turned widget: half sizes (10, 2) turned by 90
        // degrees reach (2, 10).
        var reach = new Vector2(Math.Abs(half.X * m.M11) + Math.Abs(half.Y * m.M21), Math.Abs(half.X * m.M12) + Math.Abs(half.Y * m.M22));
        return new(at - reach, at.X + reach.X, at.Y + reach.Y);
    }
}
