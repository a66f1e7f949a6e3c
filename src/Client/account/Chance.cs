namespace com.game.account;

internal static class Chance
{
    /// <summary>One of several. The last one is kept back, unless it is alone.</summary>
    public static T? Pick<T>(IReadOnlyList<T> candidates) where T : class =>
        candidates.Count == 0 ? null : candidates[Randomizer.Range(0, candidates.Count - 1)];
}
