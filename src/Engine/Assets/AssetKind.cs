using System.Collections.Concurrent;

namespace Lanternvale.Engine;

/// <summary>How one kind of asset is kept in a bundle. Register a further kind before the first bundle that holds it is opened.</summary>
public abstract class AssetKind(string name, Type type)
{
    private static readonly ConcurrentDictionary<string, AssetKind> Known = new(StringComparer.Ordinal);

    static AssetKind()
    {
        Register(new TemplateKind());
        Register(new SceneKind());
        Register(new TextKind());
        Register(new TextureKind());
        Register(new AudioKind());
        Register(new BodyKind());
        Register(new ClipKind());
        Register(new UI.FontKind());
    }

    public string Name => name;
    public Type Type => type;

    /// <summary>The asset can be made on a worker: nothing in it touches the scene.</summary>
    public virtual bool OnWorker => true;

    public abstract void Write(EngineObject asset, BundleOutput to);

    public abstract EngineObject Read(string name, BundleInput from);

    public static void Register(AssetKind kind) => Known[kind.Name] = kind;

    internal static AssetKind Find(string name) =>
        Known.GetValueOrDefault(name) ?? throw new InvalidDataException($"there is no kind of asset called '{name}'");

    internal static AssetKind Of(EngineObject asset) =>
        Known.Values.FirstOrDefault(kind => kind.Type.IsInstanceOfType(asset))
        ?? throw new ArgumentException($"{asset.GetType().Name} is no registered kind of asset");
}

/// <summary>An <see cref="AssetKind"/> for one class of assets.</summary>
public abstract class AssetKind<T>(string name) : AssetKind(name, typeof(T)) where T : EngineObject
{
    public sealed override void Write(EngineObject asset, BundleOutput to) => Write((T)asset, to);

    public sealed override EngineObject Read(string name, BundleInput from) => Make(name, from);

    protected abstract void Write(T asset, BundleOutput to);

    protected abstract T Make(string name, BundleInput from);
}
