namespace Lanternvale.Engine;

/// <summary>The ears of the player, mostly on a camera. While none is enabled, sources play on unheard.</summary>
public sealed class AudioListener : Component
{
    private static int _count;

    internal static bool Hears => _count > 0;

    protected override void OnEnable() => Count(1);

    protected override void OnDisable() => Count(-1);

    private static void Count(int change)
    {
        _count += change;
        AudioSource.AdjustAll();
    }
}
