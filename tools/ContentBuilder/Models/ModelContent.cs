using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>The assets of one bundle, the one that it stands for first.</summary>
public sealed record BundleContent(string Address, IReadOnlyList<EngineObject> Assets);

/// <summary>Everything that comes of the model texts: a bundle for each model, and one for each look.</summary>
public static class ModelContent
{
    private const string Ending = ".assetbundle";

    public static IEnumerable<BundleContent> Build(string folder)
    {
        var library = new ModelLibrary(folder);
        var builder = new ModelBuilder(library);
        return library.ModelNames.SelectMany(name => Build(library.Model(name), builder));
    }

    /// <summary>Where the bundles will be, without building any.</summary>
    public static IEnumerable<string> Addresses(string folder)
    {
        var library = new ModelLibrary(folder);
        return from model in library.ModelNames.Select(name => library.Model(name))
               from address in model.Addresses
               from path in model.Looks.Where(_ => address.Looks != null).Select(look => $"{address.Looks}/{look.Print}").Prepend(address.Bundle)
               select path + Ending;
    }

    public static IEnumerable<BundleContent> Build(ModelScript model, ModelBuilder builder)
    {
        if (model.Addresses.Count == 0) yield break;
        var template = builder.Build(model);
        foreach (var address in model.Addresses) yield return new(address.Bundle + Ending, [template, .. PartsOf(template)]);
        foreach (var (bundle, look) in ModelBuilder.Looks(model)) yield return new(bundle + Ending, [look]);
    }

    /// <summary>The bodies, pictures and clips that a template refers to.</summary>
    private static IEnumerable<EngineObject> PartsOf(SceneObject template)
    {
        var renderers = template.GetAllBelow<MeshRenderer>(includeInactive: true);
        var clips = template.GetAllBelow<ClipAnimation>(includeInactive: true).SelectMany(animation => animation.Clips);
        return renderers.Select(r => r.Mesh).Concat<EngineObject?>(renderers.Select(r => r.Texture)).Concat(clips)
            .OfType<EngineObject>().Distinct();
    }
}
