/*
 * Plans one product for each address of a model and one for each of its looks. Planning reads the
 * model texts to learn addresses and keys; meshes, clips and textures are made only when a
 * product's function is called. Pack then writes the template first and after it the assets it
 * refers to.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Every model text with an address becomes an object template, and each of its looks a texture.</summary>
public sealed class ModelsKind : IContentKind
{
    public IEnumerable<Product> Plan(Sources sources)
    {
        var library = new ModelLibrary(sources);
        // All rigs and clip files go into each key, so a change to one of them renews the products
        // of every model.
        var rigs = sources.Hash(library.RigFiles);
        foreach (var name in library.ModelNames)
        {
            var model = library.Model(name);
            var key = sources.Hash(model.Files, rigs);
            foreach (var address in model.Addresses)
                yield return new(address.Bundle, key, () => Pack(address.Bundle, new ModelBuilder(library).Build(model)));
            foreach (var (address, print, colors) in model.LookAddresses)
                yield return new(address, key, () => new BundleWriter(address).Add(colors.Paint(print)).ToArray());
        }
    }

    /// <summary>The template with the bodies, pictures and clips that it refers to.</summary>
    public static byte[] Pack(string address, SceneObject template)
    {
        var bundle = new BundleWriter(address).Add(template);
        var bodies = template.GetAllBelow<MeshRenderer>(includeInactive: true);
        var pictures = template.GetAllBelow<IPainted>(includeInactive: true).Select(PictureOf);
        var clips = template.GetAllBelow<ClipAnimation>(includeInactive: true).SelectMany(animation => animation.Clips);
        // Assets count as the same when their names match, and the first one wins, so two
        // different ones in a template need different names. OfType drops the missing ones.
        foreach (var asset in bodies.Select(body => body.Mesh).Concat<Asset?>(pictures).Concat(clips).OfType<Asset>().DistinctBy(asset => asset.Name))
            bundle.Add(asset);
        return bundle.ToArray();
    }

    private static Texture? PictureOf(IPainted painted) => painted is WorldSprite sprite ? sprite.Texture : painted.Material.Texture;
}
