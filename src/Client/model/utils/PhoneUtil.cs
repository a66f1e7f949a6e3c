namespace com.game.utils;

/// <summary>What the device itself does. A desktop goes on in the background without being told, and stays awake while someone plays.</summary>
public static class PhoneUtil
{
    public static void Vibrate() => App.Device.Vibrate();
}
