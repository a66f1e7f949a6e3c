/*
 * Estimates a width from the total area, then fills rows from left to right and lets the height
 * follow. Places come back in the order of the given sizes, not in that of packing.
 */
namespace Lanternvale.ContentBuilder.Art;

/// <summary>Finds a place for every picture on one sheet: the highest first, in rows from the top.</summary>
internal sealed record Sheet(int Width, int Height, (int X, int Y)[] Places)
{
    /// <summary>
    /// Drawing.CopyTo adds a pixel around each picture, which leaves one empty between neighbours.
    /// </summary>
    private const int Gap = 3;

    public static Sheet Pack(IReadOnlyList<(int Width, int Height)> sizes)
    {
        var area = sizes.Sum(size => (long)(size.Width + Gap) * (size.Height + Gap));
        var width = Math.Max(64, sizes.Max(size => size.Width) + 2 * Gap);
        width = Math.Max(width, (int)Math.Sqrt(area * 1.1) + Gap);
        // Rounds up to a multiple of 64: 130 becomes 192.
        width = (width + 63) / 64 * 64;

        var places = new (int X, int Y)[sizes.Count];
        var x = Gap;
        var y = Gap;
        var row = 0;
        foreach (var i in Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width))
        {
            if (x + sizes[i].Width + Gap > width)
            {
                x = Gap;
                y += row + Gap;
                row = 0;
            }
            places[i] = (x, y);
            x += sizes[i].Width + Gap;
            row = Math.Max(row, sizes[i].Height);
        }
        return new(width, y + row + Gap, places);
    }
}
