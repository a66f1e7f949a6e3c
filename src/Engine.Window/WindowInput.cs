using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>
/// Pointer, keys and typed text of the window. The window is asked more often than the game steps: what was pressed and let go
/// between two steps still counts as held for one.
/// </summary>
internal sealed class WindowInput : IInputSource
{
    private static readonly KeyboardKey[] Keys = [.. Enum.GetValues<Key>().Select(Translate)], Twins = [.. Enum.GetValues<Key>().Select(TwinOf)];

    private readonly bool[] _pressed = new bool[Keys.Length];
    private readonly StringBuilder _typed = new();
    private bool _pointerPressed;

    /// <summary>A Mac tells the pointer's place in points, of which a fine screen has fewer than the dots of the picture.</summary>
    private static Vector2 DotsPerPoint => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : Vector2.One;

    public Vector2 Pointer { get; private set; }
    public bool PointerHeld => _pointerPressed || Raylib.IsMouseButtonDown(MouseButton.Left);
    public float Wheel { get; private set; }
    public string TypedText { get; private set; } = "";

    public string Clipboard
    {
        get => Raylib.GetClipboardText_() ?? "";
        set => Raylib.SetClipboardText(value);
    }

    public bool IsHeld(Key key) => _pressed[(int)key] || Raylib.IsKeyDown(Keys[(int)key]) || Raylib.IsKeyDown(Twins[(int)key]);

    /// <summary>Takes in what the window has heard; once for each time that it listens, since it then forgets the old news.</summary>
    public void Gather()
    {
        var place = Raylib.GetMousePosition();
        Pointer = new Vector2(place.X, Raylib.GetScreenHeight() - place.Y) * DotsPerPoint;
        _pointerPressed |= Raylib.IsMouseButtonPressed(MouseButton.Left) | LinuxClicks.TakePress() | WindowsClicks.TakePress();
        Wheel += Raylib.GetMouseWheelMove();
        while ((KeyboardKey)Raylib.GetKeyPressed() is not KeyboardKey.Null and var key) // also one that is up again already
            for (var i = 1; i < Keys.Length; i++) _pressed[i] |= key == Keys[i] || key == Twins[i];
        while (Raylib.GetCharPressed() is var letter and not 0) _typed.Append(new Rune(letter).ToString());
        if (_typed.Length > 0) TypedText = _typed.ToString();
    }

    /// <summary>The game has stepped: what it saw is over.</summary>
    public void Forget()
    {
        Array.Clear(_pressed);
        _typed.Clear();
        _pointerPressed = false;
        Wheel = 0;
        TypedText = "";
    }

    private static KeyboardKey Translate(Key key) => key switch
    {
        Key.None => KeyboardKey.Null,
        Key.Back => KeyboardKey.Escape,
        Key.Shift => KeyboardKey.LeftShift,
        Key.Control => KeyboardKey.LeftControl,
        Key.Alt => KeyboardKey.LeftAlt,
        >= Key.A and <= Key.Z => KeyboardKey.A + (key - Key.A),
        >= Key.Digit0 and <= Key.Digit9 => KeyboardKey.Zero + (key - Key.Digit0),
        >= Key.F1 and <= Key.F12 => KeyboardKey.F1 + (key - Key.F1),
        _ => Enum.Parse<KeyboardKey>(key.ToString()),
    };

    /// <summary>The other key of the keyboard that means the same.</summary>
    private static KeyboardKey TwinOf(Key key) => key switch
    {
        Key.Shift => KeyboardKey.RightShift,
        Key.Control => OperatingSystem.IsMacOS() ? KeyboardKey.LeftSuper : KeyboardKey.RightControl,
        Key.Alt => KeyboardKey.RightAlt,
        Key.Enter => KeyboardKey.KpEnter,
        _ => KeyboardKey.Null,
    };
}
