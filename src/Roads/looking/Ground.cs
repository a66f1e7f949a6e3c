namespace Lanternvale.Roads;

/// <summary>Works out, without drawing, what colour the interface has behind a text. Colours are multiplied by their alpha.</summary>
internal sealed class Ground
{
    private readonly List<Widget> _backToFront =
    [
        .. Screen.Panels.Reverse().SelectMany(static root => root.GetAllBelow<Panel>())
            .OrderBy(static panel => (Screen.CameraOf(panel.Object)?.Depth, panel.Depth)).SelectMany(static panel => panel.Widgets).Where(Screen.IsShown),
    ];

    /// <summary>Nothing where the scene or a model shines through, or where the text itself is out of sight.</summary>
    public Vector4? Below(Label label, Vector3 place)
    {
        var (pixel, sum) = (Screen.PixelOf(place), Vector4.Zero);
        if (!Screen.WindowOf(label.Object).Holds(pixel)) return null;
        for (var i = _backToFront.IndexOf(label) - 1; i >= 0 && sum.W < 0.95f; i--)
        {
            var widget = _backToFront[i];
            var local = widget.Transform.InversePoint(place).AsVector2();
            if (widget is Label || !widget.LocalArea.Holds(local) || !Screen.WindowOf(widget.Object).Holds(pixel)) continue;
            if (widget is Picture { Texture: RenderTarget }) break;
            sum += (1 - sum.W) * ColorAt(widget, local);
        }
        return sum.W < 0.75f ? null : sum;
    }

    /// <summary>The corners of a widget's pieces, four each, as far as they show pictures of a kind.</summary>
    public static List<Vertex> CornersOf(Widget widget, Func<Texture?, bool> showing)
    {
        if (widget.Panel is not { } panel) return [];
        if (widget.Refresh()) panel.MarkWidgetsChanged(); // the panel must still learn of the change
        return [.. widget.Geometry.Runs.Where(run => showing(run.Texture)).SelectMany(run => widget.Geometry.Vertices.Slice(run.First, run.Count).ToArray())];
    }

    public static Vector4 Unpack(uint color) => new Vector4(color & 255, color >> 8 & 255, color >> 16 & 255, color >> 24) / 255;

    private static Vector4 ColorAt(Widget widget, Vector2 local)
    {
        var piece = CornersOf(widget, static _ => true).Chunk(4)
            .LastOrDefault(piece => new Vector4(piece[0].Position.AsVector2(), piece[2].Position.X, piece[2].Position.Y).Holds(local));
        if (piece is not [var low, _, var high, _]) return Vector4.Zero;
        if (widget.Geometry.Runs[0].Texture is not { Pixels.Length: > 0 } picture) return Unpack(low.Color);

        var uv = low.Uv + (high.Uv - low.Uv) * (local - low.Position.AsVector2()) / Vector2.Max((high.Position - low.Position).AsVector2(), new(0.001f));
        var x = Math.Clamp((int)(uv.X * picture.Width), 0, picture.Width - 1);
        var y = Math.Clamp((int)(uv.Y * picture.Height), 0, picture.Height - 1);
        return Unpack(low.Color) * Unpack(BitConverter.ToUInt32(picture.Pixels, 4 * (y * picture.Width + x)));
    }
}
