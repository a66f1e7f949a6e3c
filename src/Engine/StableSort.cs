namespace Lanternvale.Engine;

/// <summary>Sorts without allocating and keeps equal entries in their order; quick when little has changed since the last frame.</summary>
public static class StableSort
{
    public static void By<T>(List<T> items, Func<T, int> key)
    {
        for (var i = 1; i < items.Count; i++)
        {
            var item = items[i];
            var rank = key(item);
            var at = i;
            while (at > 0 && key(items[at - 1]) > rank) { items[at] = items[at - 1]; at--; }
            items[at] = item;
        }
    }
}
