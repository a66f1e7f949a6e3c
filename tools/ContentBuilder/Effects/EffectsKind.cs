/*
 * Plans one bundle for each address that an effect text names; the effect itself is built by the
 * ModelLibrary only when Make runs.
 */
using Lanternvale.ContentBuilder.Models;

namespace Lanternvale.ContentBuilder.Effects;

/// <summary>Every effect text becomes an object template under each of its addresses.</summary>
public sealed class EffectsKind : IContentKind
{
    public IEnumerable<Product> Plan(Sources sources)
    {
        var models = new ModelLibrary(sources);
        var modelFiles = sources.Hash(sources.Files("models", "*.*"));
        foreach (var file in sources.Files("effects", "*.effect"))
        {
            var lines = Line.Read(sources.ReadText(file), file);
            // Only effects with a "model" line depend on the model files, so a changed model
            // leaves the keys of the others as they were.
            var key = sources.Hash([file], lines.Any(line => line.Next == "model") ? modelFiles : "");
            foreach (var address in EffectReader.Addresses(lines))
                yield return new(address, key, () => ModelsKind.Pack(address, models.Effect(file)));
        }
    }
}
