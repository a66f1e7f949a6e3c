namespace Lanternvale.Engine.UI;

/// <summary>The letters of some scripts, and the font files that have them, best first: "regular, bold | regular, bold".</summary>
internal sealed record FaceGroup(string Letters, string Files)
{
    public static FaceGroup[] Read(string description) =>
        [.. description.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Where(line => line[0] != '#').Select(ReadLine)];

    /// <summary>Opens the first files that the machine has.</summary>
    public (FontFace Regular, FontFace? Bold)? Open()
    {
        foreach (var choice in Files.Split('|'))
        {
            var names = choice.Split(',', StringSplitOptions.TrimEntries);
            if (FontFiles.Open(names[0]) is not { } regular) continue;
            var bold = names.Length > 1 ? FontFiles.Open(names[1]) : null;
            return (new(regular), bold == null ? null : new(bold));
        }
        return null;
    }

    private static FaceGroup ReadLine(string line)
    {
        var colon = line.IndexOf(':');
        if (colon <= 0) throw new FormatException($"'{line}' does not begin with the name of its letters and a colon");
        return new(line[..colon], line[(colon + 1)..].Trim());
    }
}
