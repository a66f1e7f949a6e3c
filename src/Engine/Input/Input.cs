using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Pointer and keys as of this frame, with what changed since the last one. Places are pixels from the bottom left.</summary>
public static class Input
{
    private static readonly Key[] Keys = Enum.GetValues<Key>();
    private static readonly bool[] Now = new bool[Keys.Length], Before = new bool[Keys.Length];
    private static bool _pointerBefore;

    private static IInputSource Source => App.Platform.Input;

    public static Vector2 Pointer { get; private set; }

    public static bool IsPointerHeld { get; private set; }
    public static bool PointerWentDown => IsPointerHeld && !_pointerBefore;
    public static bool PointerWentUp => !IsPointerHeld && _pointerBefore;

    /// <summary>Where the screen was last touched.</summary>
    public static Vector2 LastTouch { get; private set; }

    /// <summary>Set by the interface: the pointer rests on something of it, so the world behind gets no taps.</summary>
    public static bool IsPointerOverInterface { get; set; }

    /// <summary>Set by the interface: keys go into a text, so they neither walk nor fight.</summary>
    public static bool IsTyping { get; set; }

    public static float Wheel => Source.Wheel;
    public static string TypedText => Source.TypedText;

    /// <summary>-1 for left, 1 for right: arrow keys, or A and D.</summary>
    public static float Horizontal => Axis(Key.Left, Key.A, Key.Right, Key.D);

    /// <summary>-1 for down, 1 for up: arrow keys, or S and W.</summary>
    public static float Vertical => Axis(Key.Down, Key.S, Key.Up, Key.W);

    public static bool IsHeld(Key key) => Now[(int)key];

    public static bool WentDown(Key key) => Now[(int)key] && !Before[(int)key];

    /// <summary>Takes the new state over; the engine calls it at the start of each frame.</summary>
    internal static void Step()
    {
        Now.CopyTo(Before, 0);
        foreach (var key in Keys) Now[(int)key] = Source.IsHeld(key);
        _pointerBefore = IsPointerHeld;
        IsPointerHeld = Source.PointerHeld;
        Pointer = Source.Pointer;
        if (IsPointerHeld) LastTouch = Pointer;
    }

    internal static void Reset()
    {
        Array.Clear(Now);
        Array.Clear(Before);
        IsPointerHeld = _pointerBefore = IsPointerOverInterface = IsTyping = false;
        Pointer = Source.Pointer;
        LastTouch = default;
    }

    private static float Axis(Key low, Key lowToo, Key high, Key highToo) =>
        IsTyping ? 0 : (IsHeld(high) || IsHeld(highToo) ? 1 : 0) - (IsHeld(low) || IsHeld(lowToo) ? 1 : 0);
}
