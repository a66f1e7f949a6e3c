/*
 * Plans one product for each address of a sound text; the text is parsed while planning, but
 * rendered only when a product is made.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Sounds;

/// <summary>Every sound text becomes an audio clip under each of its addresses.</summary>
public sealed class SoundsKind : IContentKind
{
    /// <summary>
    /// The addresses of one file share the lazy clip, so it is rendered once, however many bundles
    /// hold it.
    /// </summary>
    public IEnumerable<Product> Plan(Sources sources) =>
        from file in sources.Files("sounds", "*.sound")
        let sound = SoundReader.Read(Line.Read(sources.ReadText(file), file))
        let clip = new Lazy<AudioClip>(() => Synthesizer.Render(Path.GetFileNameWithoutExtension(file), sound))
        from address in sound.Addresses
        select new Product(address, sources.Hash([file]), () => new BundleWriter(address).Add(clip.Value).ToArray());
}
