using System.Globalization;

namespace com.game.account;

/// <summary>An area of an edition whose servers stand in files of their own, from the sign-in's "3_1" or "3_1$7".</summary>
/// <param name="Number">Names the file.</param>
/// <param name="First">The position of the first server that belongs to it, from 1.</param>
/// <param name="Replacement">The number that it is shown under; 0 for its own.</param>
public sealed record ListArea(int Number, int First, int Replacement)
{
    public int Key => Replacement >= 1 ? Replacement : Number;

    /// <summary>An area without a replacement has that of the next one that names any.</summary>
    public static List<ListArea> Read(string areas)
    {
        var read = new List<ListArea>();
        var replacement = 0;
        foreach (var item in areas.Split(',', StringSplitOptions.RemoveEmptyEntries).Reverse())
        {
            int[] numbers = [.. item.Split('_', '$')
                .Select(static part => int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : -1)];
            if (numbers.Length is not (2 or 3) || numbers.Contains(-1))
            {
                Log.Warning($"'{item}' names no area of the server list");
                continue;
            }
            if (numbers is [_, _, var own]) replacement = own;
            read.Insert(0, new(numbers[0], numbers[1], replacement));
        }
        return read;
    }
}
