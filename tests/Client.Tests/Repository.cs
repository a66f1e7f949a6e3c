namespace Lanternvale.Tests;

/// <summary>Where the project lies, for tests of the content itself.</summary>
public static class Repository
{
    public static string Root { get; } = Find(new DirectoryInfo(AppContext.BaseDirectory));

    public static string Content => Path.Combine(Root, "content");

    private static string Find(DirectoryInfo? folder) =>
        folder is null ? throw new DirectoryNotFoundException("The tests run outside the project")
        : File.Exists(Path.Combine(folder.FullName, "Lanternvale.slnx")) ? folder.FullName
        : Find(folder.Parent);
}
