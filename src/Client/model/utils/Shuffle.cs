namespace com.game.utils;

public static class Shuffle
{
    /// <summary>A new list, into which the entries are put from the last to the first, each before one chosen by chance.</summary>
    /// <param name="first">Where the first entry has ended up.</param>
    public static List<T> ByInsertion<T>(IReadOnlyList<T> entries, out int first)
    {
        var shuffled = new List<T>(entries.Count);
        first = 0;
        for (var i = entries.Count - 1; i >= 0; i--) shuffled.Insert(first = shuffled.Count == 0 ? 0 : Randomizer.Range(0, shuffled.Count), entries[i]);
        return shuffled;
    }
}
