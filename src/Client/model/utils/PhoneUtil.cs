namespace com.game.utils;

/// <summary>What the device itself does.</summary>
public static class PhoneUtil
{
    public static void Vibrate() => App.Device.Vibrate();

    /// <summary>The screen stays on. In the background the game goes on without being told.</summary>
    public static void DonotSleep() => App.Device.KeepAwake();
}
