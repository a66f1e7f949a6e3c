using System.Text;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Language;

/// <summary>Words that are hidden in the chat, and words that no name may hold: one a line, lines that begin with "#" are remarks.</summary>
public sealed class FiltersKind : IContentKind
{
    private const char Between = '、';

    public IEnumerable<Product> Plan(Sources sources) => sources.Files("filters", "*.txt").Select(file =>
    {
        var name = "filters_" + Path.GetFileNameWithoutExtension(file);
        var output = $"Design/{name}.assetbundle";
        return new Product(output, sources.Hash([file]),
            () => new BundleWriter(output).Add(new TextAsset(name, Encoding.UTF8.GetBytes(Words(sources.FullPath(file))))).ToArray());
    });

    private static string Words(string path) =>
        string.Join(Between, File.ReadLines(path).Select(static line => line.Trim()).Where(static line => line is not ("" or ['#', ..])));
}
