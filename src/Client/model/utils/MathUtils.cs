namespace com.game.utils;

/// <summary>Chance, and shares in ten-thousandths: 10,000 is all, 1,500 is 15 %.</summary>
public static class MathUtils
{
    private const int All = 10_000;

    public static int Random() => Random(All);

    public static int Random(int n) => Random(0, n);

    public static uint Random(uint n) => Random(0, n);

    /// <summary>A whole number from the least up to, but without, the greatest; the least one when there is nothing between.</summary>
    public static int Random(int min, int max) => max > min ? Randomizer.Range(min, max) : min;

    public static uint Random(uint min, uint max) => max > min ? min + (uint)Randomizer.Range(0, (int)Math.Min(max - min, int.MaxValue)) : min;

    public static int PercentAdd(int var, int percent) => Round(var + Share(var, percent));

    public static int PercentMul(int var, int percent) => Round(Share(var, percent));

    public static int PercentSub(int var, int percent) => Math.Max(Round(var - Share(var, percent)), 0);

    /// <summary>Whether something of this chance happens. Even 0 happens once in ten thousand times.</summary>
    public static bool CanDo(uint prob) => Random() <= prob;

    public static bool CanDo(double prob) => Random() <= prob;

    /// <summary>Different numbers of a range in any order, as many as asked for or as there are.</summary>
    public static int[] RandomSequence(int min, int max, int length)
    {
        var drawn = new List<int>();
        while (drawn.Count < Math.Min(length, (long)max - min))
        {
            var next = Random(min, max);
            if (!drawn.Contains(next)) drawn.Add(next);
        }
        return [.. drawn];
    }

    /// <summary>Different numbers of a range, any count of them below the greatest.</summary>
    public static int[] RandomRsequence(int min, int max, int maxLength) => RandomSequence(min, max, Random(maxLength));

    /// <summary>A place of the list, chosen as often as its weight says.</summary>
    public static int RandomByWeights(int[] weights)
    {
        var left = Random((int)Math.Min(weights.Sum(static weight => (long)weight), int.MaxValue));
        for (var i = 0; i < weights.Length; i++)
        {
            if (left < weights[i]) return i;
            left -= weights[i];
        }
        return Random(weights.Length);
    }

    private static double Share(int var, int percent) => (double)((long)var * percent) / All;

    /// <summary>To the nearest number, from the middle to the even one, with the precision of the server's sums.</summary>
    private static int Round(double value) => (int)MathF.Round((float)value);
}
