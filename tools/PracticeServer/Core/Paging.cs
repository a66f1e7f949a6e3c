namespace Lanternvale.PracticeServer;

public static class Paging
{
    /// <summary>One page of a list, counted from 1, and how many pages there are; an empty list has none.</summary>
    public static (List<T> Entries, byte Pages) Page<T>(this IEnumerable<T> list, int page, int perPage)
    {
        var pages = list.Chunk(perPage).ToList();
        return ([.. pages.ElementAtOrDefault(page - 1) ?? []], (byte)Math.Min(pages.Count, byte.MaxValue));
    }
}
