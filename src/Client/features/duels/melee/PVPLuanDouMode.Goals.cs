namespace com.game.module.Melee;

public sealed partial class PVPLuanDouMode
{
    /// <summary>Where the goals stand along their bar.</summary>
    private static readonly float[] stepRates = [0.068f, 0.361f, 0.654f, 0.952f, 1];

    /// <summary>How full a bar of ascending goals is, which begins at <paramref name="start"/> points.</summary>
    /// <param name="rates">Where the goals stand, on a bar that is not the melee's with its five.</param>
    public static float GetSBBarRate(int[] steps, int value, int start, float[]? rates = null)
    {
        rates ??= stepRates;
        var next = Array.FindIndex(steps, step => step > value);
        if (next < 0 || value >= steps[^1]) return 1;
        var (low, reached) = next == 0 ? (start, 0) : (steps[next - 1], rates[next - 1]);
        return steps[next] == low ? 0 : reached + (float)(value - low) / (steps[next] - low) * (rates[next] - reached);
    }
}
