namespace Lanternvale.Engine.UI;

/// <summary>Gives a key as it goes down, and again and again while it stays held.</summary>
internal sealed class KeyRepeat
{
    private const float FirstPause = 0.45f, Pause = 0.05f;
    private static readonly Key[] Keys = Enum.GetValues<Key>();
    private Key _held;
    private double _due;

    public Key? Next()
    {
        foreach (var key in Keys)
        {
            if (key is Key.Shift or Key.Control or Key.Alt || !Input.WentDown(key)) continue;
            _held = key;
            _due = Clock.RealTime + FirstPause;
            return key;
        }
        if (_held == Key.None || !Input.IsHeld(_held) || Clock.RealTime < _due) return null;
        _due = Clock.RealTime + Pause;
        return _held;
    }
}
