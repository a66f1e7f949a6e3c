namespace Lanternvale.ContentBuilder.Start;

/// <summary>The plain files that the program reads before anything else: versions and the update server. They go out as they are.</summary>
public sealed class StartFilesKind : IContentKind
{
    private const string Folder = "start";

    public IEnumerable<Product> Plan(Sources sources) => sources.Files(Folder, "*.txt").Select(file =>
        new Product(Path.GetFileName(file), sources.Hash([file]), () => File.ReadAllBytes(sources.FullPath(file))));
}
