/*
 * Packs all language files into one bundle, whose key covers every file of the table, so a change
 * in one of them remakes the whole.
 */
using System.Text;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Language;

/// <summary>The table of all display texts.</summary>
public sealed class LanguageKind : IContentKind
{
    private const string Output = "Design/zh.assetbundle";

    public IEnumerable<Product> Plan(Sources sources)
    {
        var table = sources.Once(LanguageTable.Read);
        return [new(Output, sources.Hash(table.Files), () => new BundleWriter(Output).Add(new TextAsset("zh", Encoding.UTF8.GetBytes(table.Pack()))).ToArray())];
    }
}
