namespace Lanternvale.Tests;

/// <summary>Where the project lies, for tests of the content itself.</summary>
public static class Repository
{
    public static string Root => ContentBuilder.Content.Project;

    public static string Content => Path.Combine(Root, "content");
}
