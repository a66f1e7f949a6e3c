using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Scripts;

/// <summary>The scripts that come with the program; downloaded ones take their places.</summary>
public sealed class ScriptsKind : IContentKind
{
    private const string Folder = "scripts";

    public IEnumerable<Product> Plan(Sources sources) => sources.Files(Folder, "*.lua").Select(file =>
    {
        var output = $"LuaScripts{Path.ChangeExtension(file, ".assetbundle")[Folder.Length..]}";
        return new Product(output, sources.Hash([file]), () => new BundleWriter(output).Add(new TextAsset(file, File.ReadAllBytes(sources.FullPath(file)))).ToArray());
    });
}
