/*
 * Plans one bundle from all action texts, or nothing when there are none; reading and packing wait
 * until the product is made.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Actions;

/// <summary>All texts about actions together make one data set.</summary>
public sealed class ActionsKind : IContentKind
{
    private const string DataSet = "Design/ActData.assetbundle";

    public IEnumerable<Product> Plan(Sources sources)
    {
        var files = sources.Files("actions", "*.actions");
        if (files.Count == 0) yield break;
        yield return new(DataSet, sources.Hash(files), () =>
        {
            // One reader takes all files in turn, so 'like' can name a set from an earlier file.
            var data = ActionReader.Read(files.SelectMany(file => Line.Read(sources.ReadText(file), file)));
            return new BundleWriter(DataSet).Add(new TextAsset("ActData", ActionDataFile.Pack(data))).ToArray();
        });
    }
}
