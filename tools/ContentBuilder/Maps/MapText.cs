namespace Lanternvale.ContentBuilder.Maps;

/// <summary>
/// A map as it is written: lines about the whole place, the rows that are drawn below "grid" up to "end", then what the signs mean
/// that are this map's own. See the README beside the maps.
/// </summary>
public sealed class MapText
{
    private MapText(string file) => File = file;

    public string File { get; }

    /// <summary>From the farthest row to the nearest, all equally long.</summary>
    public string[] Rows { get; private set; } = [];

    /// <summary>The number of the map's data, which also names its scene.</summary>
    public int Number { get; private set; }

    /// <summary>Instead of a number: the map is only looked at, as a picture with this address.</summary>
    public string? Picture { get; private set; }

    public string Mood { get; private set; } = "morning";

    /// <summary>Nobody can be attacked here.</summary>
    public bool IsSafe { get; private set; }

    /// <summary>What a sign stands for, with the sign already read.</summary>
    public Dictionary<char, Line> Signs { get; } = [];

    public static MapText Read(string text, string file)
    {
        var lines = text.Split('\n').Select(line => line.TrimEnd()).ToList();
        int begin = lines.IndexOf("grid"), end = lines.IndexOf("end");
        if (begin < 0 || end < begin) throw new ContentException(file, 1, "the map is drawn between a line 'grid' and a line 'end'");
        var map = new MapText(file) { Rows = [.. lines[(begin + 1)..end]] };
        var width = map.Rows.Max(row => row.Length);
        map.Rows = [.. map.Rows.Select(row => row.PadRight(width))];
        for (var i = begin; i <= end; i++) lines[i] = "";
        foreach (var line in Line.Read(string.Join('\n', lines), file)) map.Take(line);
        return map.Number > 0 || map.Picture != null ? map : throw new ContentException(file, 1, "the number of the map's data is missing: map 1001");
    }

    private void Take(Line line)
    {
        if (line.Next.Length == 1)
        {
            if (!Signs.TryAdd(line.Word("sign")[0], line)) throw line.Error("this sign has a meaning already");
            return;
        }
        if (line.Take("map")) Number = (int)line.Float("the number of the map's data");
        else if (line.Take("picture")) Picture = line.Word("the address of the picture");
        else if (line.Take("mood")) Mood = line.Choose("mood", Painting.Mood.Known.ToDictionary(mood => mood.Key, mood => mood.Key));
        else if (line.Take("safe")) IsSafe = true;
        line.End();
    }
}
