/*
 * Builds a sheet in code with one row per easing, each a label, a rope and a lamp that a tween
 * moves to and fro, and a moth that springs to the pointer. Show creates the sheet first, because
 * the Add helper hangs everything below it and takes depths from its child count. AddRow keeps the
 * tweens in a list, and Try reads their positions to see that the easings differ. The moth is
 * steered by its own Seeker component, which looks at the pointer on each step.
 */
using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>Every easing as a lamp that travels its way and back; a moth springs to wherever one clicks.</summary>
public sealed class TweensLook : Look
{
    private const int Way = 280, RowHeight = 25;
    private static readonly Color Dusk = Color.Bytes(44, 40, 66), Rope = Color.Bytes(92, 84, 128), Glow = Color.Bytes(255, 206, 120);

    /// <summary>
    /// Both are set by Show, which has to run before Try or the Add helper uses them.
    /// </summary>
    private SceneObject _sheet = null!, _moth = null!;
    private readonly List<PositionTween> _lamps = [];

    public override void Show()
    {
        // A repeated Show would otherwise leave the tweens of the earlier sheet in the list.
        _lamps.Clear();
        _sheet = new("tweens", UIRoot.Create().Object);
        _sheet.Add<Panel>();
        Add<Paper>("dusk", 0, 0, dusk => (dusk.Width, dusk.Height, dusk.Color) = (2400, 1400, Dusk));
        var easings = Enum.GetValues<Easing>();
        // Eleven rows fill a column, 50 units apart. Entry 0 lands at (-440, 230), entry 10 at
        // (-440, -270), and entry 12 at (40, 180), since 12 / 11 is 1 and 12 % 11 is 1.
        for (var i = 0; i < easings.Length; i++) AddRow(easings[i], -440 + i / 11 * 480, 230 - i % 11 * 2 * RowHeight);
        Label("title", -440, 290, 880, 26, "How things get from here to there").Color = Glow;

        var moth = Add<Paper>("moth", 0, -300, moth => (moth.Width, moth.Height, moth.Color) = (18, 18, Color.Bytes(190, 230, 255)));
        moth.Transform.LocalEuler = new(0, 0, 45);
        _moth = moth.Object;
        _moth.Add<Seeker>();
    }

    public override IEnumerable Try(Visitor visitor)
    {
        for (var i = 0; i < 20; i++) yield return null;
        // The tweens share one duration, so after the same number of frames it is the easings,
        // along with the column offsets, that set the lamps apart.
        visitor.Expect(_lamps.Select(lamp => lamp.Transform.LocalPosition.X).Distinct().Count() > 15);
        // Seeker subtracts half the window from the pointer, so in a window of 960 by 640 this
        // click means the point (0, 0), which the moth must reach within one unit.
        yield return visitor.Click(new Vector2(480, 320));
        for (var i = 0; i < 60; i++) yield return null;
        visitor.Expect(_moth.Transform.LocalPosition.Length() < 1);
    }

    private void AddRow(Easing easing, int x, int y)
    {
        Label(easing.ToString(), x, y + 10, 130, 14, easing.ToString()).Color = Color.Bytes(206, 200, 230);
        // The rope is placed by its middle: with x at -440 that is -170, halfway along the lamp's
        // way from -310 to -30.
        Add<Paper>("rope", x + 130 + Way / 2, y, rope => (rope.Width, rope.Height, rope.Color) = (Way, 2, Rope));
        var lamp = Add<Paper>("lamp", x + 130, y, lamp => (lamp.Width, lamp.Height, lamp.Color) = (14, 18, Glow)).Object.Add<PositionTween>();
        lamp.From = new(x + 130, y, 0);
        lamp.To = new(x + 130 + Way, y, 0);
        lamp.Duration = 1.6f;
        lamp.Style = PlayStyle.PingPong;
        lamp.Easing = easing;
        _lamps.Add(lamp);
    }

    /// <summary>
    /// The position is the text's top left corner, because the pivot is set so; AddRow therefore
    /// passes a y that lies 10 above the middle of its row.
    /// </summary>
    private Label Label(string name, int x, int y, int width, int size, string text) => Add<Label>(name, x, y, label =>
    {
        label.Pivot = Pivot.TopLeft;
        label.Overflow = Overflow.Height;
        label.Width = width;
        label.FontSize = size;
        label.Text = text;
    });

    private T Add<T>(string name, int x, int y, Action<T> set) where T : Widget, new()
    {
        var made = new SceneObject(name, _sheet);
        made.Transform.LocalPosition = new(x, y, 0);
        var widget = made.Add<T>();
        // The depth grows with each child of the sheet, so the order of the calls decides the
        // layering: the backdrop is added first, and a rope before its lamp.
        widget.Depth = _sheet.Children.Count;
        set(widget);
        return widget;
    }

    /// <summary>Flies to where the pointer goes down.</summary>
    private sealed class Seeker : Component
    {
        protected override void OnStep()
        {
            if (!Input.PointerWentDown) return;
            // The pointer counts from a corner of the window and the sheet from its middle, so
            // half the window is taken off before pixels become units. At 2 pixels per unit, a
            // pointer 200 pixels right of the middle gives x = 100.
            var view = new Vector2(App.Graphics.Width, App.Graphics.Height) / 2;
            SpringPosition.Begin(Object, new((Input.Pointer - view) / UIRoot.PixelsPerUnit, 0), 5);
        }
    }
}
