using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>The bundles of models and of their looks.</summary>
public sealed class ModelsKind : IContentKind
{
    public IEnumerable<Product> Plan(Sources sources)
    {
        var files = sources.Files("models", "*");
        if (files.Count == 0) return [];
        var key = sources.Hash(files);
        var bundles = new Lazy<Dictionary<string, BundleContent>>(() => ModelContent.Build(sources.FullPath("models")).ToDictionary(bundle => bundle.Address));
        return from address in ModelContent.Addresses(sources.FullPath("models"))
               select new Product(address, key, () => Pack(bundles.Value[address]));
    }

    private static byte[] Pack(BundleContent bundle)
    {
        var writer = new BundleWriter(bundle.Address);
        foreach (var asset in bundle.Assets) writer.Add(asset);
        return writer.ToArray();
    }
}
