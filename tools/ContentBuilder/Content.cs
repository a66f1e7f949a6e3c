namespace Lanternvale.ContentBuilder;

/// <summary>The project's built content, for tests and tools: brought up to date once a process.</summary>
public static class Content
{
    private static readonly Lazy<string> Built = new(Build);

    /// <summary>The folder with the bundles.</summary>
    public static string Folder => Built.Value;

    /// <summary>The project's top folder.</summary>
    public static string Project { get; } = FindProject(new DirectoryInfo(AppContext.BaseDirectory));

    private static string Build()
    {
        var output = Path.Combine(Project, "build", "content");
        using var turn = TakeTurn(output);
        var (_, problems) = Builder.Build(Path.Combine(Project, "content"), output);
        return problems.Count == 0 ? output : throw new ContentException(problems);
    }

    /// <summary>Several test programs may start together: one builds, the others wait and find everything done.</summary>
    internal static FileStream TakeTurn(string output)
    {
        Directory.CreateDirectory(output);
        while (true)
        {
            try { return new(Path.Combine(output, ".turn"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
            catch (IOException) { Thread.Sleep(50); }
        }
    }

    private static string FindProject(DirectoryInfo? folder) =>
        folder is null ? throw new DirectoryNotFoundException("the program runs outside the project")
        : File.Exists(Path.Combine(folder.FullName, "Lanternvale.slnx")) ? folder.FullName
        : FindProject(folder.Parent);
}
