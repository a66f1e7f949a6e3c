namespace com.game.utils;

/// <summary>What the device itself does. A desktop keeps its screen on and goes on in the background without being told.</summary>
public static class PhoneUtil
{
    public static void Vibrate() => App.Device.Vibrate();
}
