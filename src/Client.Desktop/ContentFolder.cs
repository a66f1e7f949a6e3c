namespace Lanternvale.Desktop;

/// <summary>Where the packed content lies: beside the program, or in the project that it was built from.</summary>
internal static class ContentFolder
{
    public static string Find()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            foreach (var folder in (string[])["content", "build/content"])
                if (File.Exists(Path.Combine(at.FullName, folder, ".made"))) return Path.Combine(at.FullName, folder);
        throw new DirectoryNotFoundException("the game's packed content is missing; ./play.sh makes it");
    }
}
