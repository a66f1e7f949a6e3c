/*
 * Draws the caret and the selection of a text input as plain quads over its label. Show stores the
 * label and the places and must run before the first Fill, which looks them up in the label's
 * layout as it then stands. OnStep does no more than flip the blink and mark the widget changed.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>The blinking caret and the selection of a text input, drawn over its label.</summary>
internal sealed class TextMarks : Widget
{
    private const double BlinkSeconds = 0.55;
    private static readonly Color Selection = new(0.25f, 0.55f, 0.95f, 0.35f);

    private Label _label = null!;
    private int _from, _to, _caret;
    private double _since;
    private bool _isLit;

    /// <summary>Marks places of the label's text.</summary>
    public void Show(Label label, int from, int to, int caret)
    {
        _label = label;
        _from = from;
        _to = to;
        _caret = caret;
        _since = Clock.RealTime;
        _isLit = true;
        Depth = label.Depth;
        MarkChanged();
    }

    protected override void OnStep()
    {
        // Counts whole blink spans since Show: after 0.6 s one has passed and the caret is dark,
        // after 1.2 s two and it is lit again.
        var lit = (int)((Clock.RealTime - _since) / BlinkSeconds) % 2 == 0;
        if (lit == _isLit) return;
        _isLit = lit;
        MarkChanged();
    }

    protected override void Fill(GeometryBuilder geometry)
    {
        var layout = _label.Layout;
        var (solid, corner) = (GlyphAtlas.Solid, _label.TopLeft);
        geometry.Texture = solid.Texture;
        var (first, last) = (layout.PlaceOf(_from), layout.PlaceOf(_to));
        // Lines between the two ends are covered from 0 to their full width. With equal ends the
        // loop does not run.
        for (var line = first.Line; line <= last.Line && _from < _to; line++)
            Add(line, line == first.Line ? first.X : 0, line == last.Line ? last.X : layout.Lines[line].Width, Selection);
        var (caretLine, x) = layout.PlaceOf(_caret);
        if (_isLit) Add(caretLine, x - 0.5f, x + 1, _label.Color.WithAlpha(1));

        void Add(int line, float left, float right, Color color)
        {
            var top = corner.Y - line * layout.LinePitch;
            geometry.Quad(new(corner.X + left, top - layout.LinePitch, corner.X + right, top), solid.Uv, color.Pack());
        }
    }
}
