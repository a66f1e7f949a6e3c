/*
 * Plans one bundle for all tables, with a hash over their yaml files and Code.OfTables.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>The design tables, all in one file.</summary>
public sealed class TablesKind : IContentKind
{
    public IEnumerable<Product> Plan(Sources sources) =>
        [new("Design/DesignData.assetbundle", sources.Hash(sources.Files("tables", "*.yaml"), Code.OfTables), () =>
        {
            var (data, problems) = DesignDataBuilder.Build(sources.Root);
            // A single problem stops the product before any bundle is written, and all of them are
            // reported together.
            if (problems.Count > 0) throw new ContentException(problems);
            return new BundleWriter("Design/DesignData.assetbundle").Add(new TextAsset("DesignData", data)).ToArray();
        })];
}
