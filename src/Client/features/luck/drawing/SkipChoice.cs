namespace com.game.module.Drawing;

public static class SkipChoice
{
    /// <summary>The box that skips the show begins as its mode remembers it, and tells every change.</summary>
    public static void Remember(this Toggle box, bool isOn, Action<bool> changed)
    {
        box.Value = box.StartsOn = isOn;
        box.OnChange.Add(() => changed(box.Value));
    }
}
