/*
 * Maps file names to paths by walking the font folders of the system and the user, and opens
 * typefaces through that map. The walk happens once, on the first Open that needs it. A font
 * installed later is not found until the program starts again.
 */
using SkiaSharp;

namespace Lanternvale.Engine.UI;

/// <summary>Finds the machine's font files by their names, wherever its system keeps them.</summary>
internal static class FontFiles
{
    private static readonly Lazy<Dictionary<string, string>> Paths = new(Search);

    /// <summary>Opens "name.ttf" or "name.ttc#2"; nothing when the machine has no such file or cannot read it.</summary>
    public static SKTypeface? Open(string name)
    {
        // "name.ttc#2" opens face 2 of the collection; without a number it is face 0, and a number
        // that does not parse throws.
        var parts = name.Split('#');
        if (!Paths.Value.TryGetValue(parts[0], out var path)) return null;
        return SKTypeface.FromFile(path, parts.Length > 1 ? int.Parse(parts[1]) : 0);
    }

    private static Dictionary<string, string> Search()
    {
        // Names match whatever their case, and TryAdd keeps the first path of a name, so an
        // earlier folder wins over a later one.
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        var all = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        foreach (var folder in Folders().Where(Directory.Exists))
            foreach (var path in Directory.EnumerateFiles(folder, "*.*", all))
                if (Path.GetExtension(path).ToLowerInvariant() is ".ttf" or ".ttc" or ".otf") found.TryAdd(Path.GetFileName(path), path);
        return found;
    }

    private static IEnumerable<string> Folders()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsWindows())
            return [Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
                Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Microsoft", "Windows", "Fonts")];
        if (OperatingSystem.IsMacOS())
            return ["/System/Library/Fonts", "/Library/Fonts", Path.Combine(home, "Library", "Fonts")];
        return ["/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(home, ".local", "share", "fonts"), Path.Combine(home, ".fonts")];
    }
}
