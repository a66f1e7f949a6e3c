using System.Numerics;

namespace Lanternvale.Engine;

public enum Key
{
    None, Back, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, Space, Shift, Control, Alt,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

/// <summary>The state of pointer and keys at the start of a frame. Pixels count from the bottom left.</summary>
public interface IInputSource
{
    Vector2 Pointer { get; }

    /// <summary>A press and release between two frames still counts as held for one.</summary>
    bool PointerHeld { get; }
    float Wheel { get; }
    bool IsHeld(Key key);

    /// <summary>Text typed since the last frame, already composed by the system's input method.</summary>
    string TypedText { get; }
    string Clipboard { get; set; }
}
