namespace Lanternvale.ContentBuilder;

/// <summary>Keys for the code that decides what the built files look like, so that a change of it makes them anew.</summary>
internal static class Code
{
    private const string Tables = "tools/ContentBuilder/Tables";
    private static readonly Sources Project = new(Content.Project);

    /// <summary>Row classes and their checks change with nearly every feature, and concern nothing but the tables.</summary>
    public static string OfTables { get; } = Of(Tables, "src/Client/data");

    public static string OfAll { get; } = Project.Hash(Files("tools/ContentBuilder", "src/Engine/Assets", "src/Engine/Animation").Except(Files(Tables)))[..12];

    public static string Of(params string[] folders) => Project.Hash(Files(folders))[..12];

    private static IEnumerable<string> Files(params string[] folders) =>
        folders.SelectMany(folder => Project.Files(folder, "*.cs")).Where(file => !file.Contains("/obj/"));
}
