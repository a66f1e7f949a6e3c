/*
 * Keeps a scene as a template and puts a fresh copy of its children into the world at each entry,
 * stored in the same form as a template.
 */
namespace Lanternvale.Engine;

/// <summary>What a scene consists of: the children of one template become top-level objects when it is entered.</summary>
public sealed class SceneAsset(string name, SceneObject content) : Asset
{
    public override string Name { get; set; } = name;
    public SceneObject Content { get; } = content;

    internal void PutIntoWorld()
    {
        var copy = SceneObject.Copy(Content, keepPose: true);
        // Walks a snapshot, since moving a child out changes the list.
        foreach (var part in copy.Children.ToArray()) part.SetParent(null);
        // Only the emptied holder goes; its children have left it.
        copy.Destroy();
    }
}

internal sealed class SceneKind() : AssetKind<SceneAsset>("scene")
{
    private readonly TemplateKind _template = new();

    public override bool OnWorker => false;

    protected override void Write(SceneAsset asset, BundleOutput to) => _template.Write((EngineObject)asset.Content, to);

    protected override SceneAsset Make(string name, BundleInput from) => new(name, (SceneObject)_template.Read(name, from));
}
