namespace Lanternvale.Engine;

/// <summary>
/// A file of named assets in a fixed order. It is read whole; an asset is made when it is first asked for and then kept.
/// The main asset is the one that the file stands for; templates of other bundles find it by the bundle's address.
/// </summary>
public sealed class Bundle
{
    private readonly BundleEntry[] _entries;
    private readonly EngineObject?[] _assets;
    private bool _closed;

    private Bundle(string address, BundleEntry[] entries)
    {
        Address = address;
        _entries = entries;
        _assets = new EngineObject?[entries.Length];
        Names = [.. entries.Select(entry => entry.Name)];
        HoldsScene = entries.Any(entry => entry.Kind is SceneKind);
    }

    /// <summary>The path below the content folder, such as "UI/Common/common.assetbundle".</summary>
    public string Address { get; }

    public IReadOnlyList<string> Names { get; }

    public EngineObject? Main => _entries.Length == 0 ? null : Get(0);

    /// <summary>
    /// Reads a bundle file on a worker, where its pictures and the like are made as well. A missing or damaged file ends the job with an
    /// error and no result.
    /// </summary>
    /// <param name="digest">The MD5 digest that the file must have; "" for any.</param>
    public static Job<Bundle> Load(string file, string digest = "")
    {
        Bundle? bundle = null;
        return Background.Run<Bundle>(job =>
        {
            var bytes = ReadFile(file, job);
            if (digest != "" && !Digest.Md5(bytes).Equals(digest, StringComparison.OrdinalIgnoreCase)) throw new InvalidDataException($"{file} is damaged");
            bundle = Read(bytes, file);
            for (var i = 0; i < bundle._entries.Length; i++)
                if (bundle._entries[i].Kind.OnWorker) bundle.Get(i);
        }, () => bundle!.WithScenesKnown());
    }

    /// <summary>Reads a bundle file at once.</summary>
    public static Bundle Open(string file) => Open(File.ReadAllBytes(file), file);

    public static Bundle Open(byte[] bytes, string shownAs = "bundle") => Read(bytes, shownAs).WithScenesKnown();

    /// <summary>The asset of that exact name, or nothing.</summary>
    public EngineObject? Get(string name)
    {
        var at = Array.FindIndex(_entries, entry => entry.Name == name);
        return at < 0 ? null : Get(at);
    }

    /// <summary>
    /// Lets go of the file's data. The assets made from it stay usable unless they are to be destroyed too; its scenes can
    /// no longer be entered.
    /// </summary>
    public void Close(bool destroyAssets = false)
    {
        _closed = true;
        foreach (var scene in SceneNames) Scenes.Remove(scene);
        foreach (var entry in _entries) entry.Data = default;
        if (!destroyAssets) return;
        foreach (var asset in _assets)
        {
            if (asset is Asset data) data.Unload();
            if (asset is SceneObject template) template.Destroy();
        }
    }

    private static Bundle Read(byte[] bytes, string shownAs)
    {
        var (address, entries) = BundleFile.Read(bytes, shownAs);
        return new(address, entries);
    }

    /// <summary>A map has a hundred pictures of its ground, and the camera sees a dozen.</summary>
    internal bool HoldsScene { get; }

    /// <summary>A scene is entered by the name of its file: "Scene/1001.scene" is "1001".</summary>
    private IEnumerable<string> SceneNames => _entries.Where(entry => entry.Kind is SceneKind).Select(entry => Path.GetFileNameWithoutExtension(entry.Name));

    private Bundle WithScenesKnown()
    {
        foreach (var (at, entry) in _entries.Index())
            if (entry.Kind is SceneKind) Scenes.Add(Path.GetFileNameWithoutExtension(entry.Name), () => ((SceneAsset)Get(at)!).PutIntoWorld());
        return this;
    }

    private EngineObject? Get(int at)
    {
        lock (_entries)
        {
            if (_assets[at] != null || _closed) return _assets[at];
            var asset = _assets[at] = Make(_entries[at]);
            if (at == 0) SharedAssets.Offer(Address, asset);
            return asset;
        }
    }

    private EngineObject Make(BundleEntry entry)
    {
        using var input = new BundleInput(entry.Data, this);
        try { return entry.Kind.Read(entry.Name, input); }
        catch (Exception error) when (error is not InvalidDataException)
        {
            throw new InvalidDataException($"'{entry.Name}' in the bundle {Address} is damaged: {error.Message}", error);
        }
    }

    private static byte[] ReadFile(string file, Job<Bundle> job)
    {
        using var stream = File.OpenRead(file);
        var bytes = GC.AllocateUninitializedArray<byte>((int)stream.Length);
        for (var read = 0; read < bytes.Length; job.Progress = (float)read / bytes.Length)
        {
            var count = stream.Read(bytes, read, Math.Min(bytes.Length - read, 1 << 18));
            if (count == 0) throw new EndOfStreamException($"{file} ended early");
            read += count;
        }
        return bytes;
    }
}
