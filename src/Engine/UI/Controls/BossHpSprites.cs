namespace Lanternvale.Engine.UI;

/// <summary>The sprites of a health bar's layers: the one that is being lost, over the one beneath it.</summary>
internal static class BossHpSprites
{
    public static bool TryGet(int leftCount, out string foreground, out string? background)
    {
        foreground = $"hp{leftCount}";
        background = leftCount > 1 ? $"hp{leftCount - 1}" : null;
        return leftCount is >= 1 and <= 5;
    }
}
