using System.Collections;

namespace com.game.manager;

/// <summary>
/// One reading of a resource file and of the asset that it is wanted for. It begins at once. When a downloaded copy is damaged, or was
/// made for a newer program, it is forgotten, and the copy that came with the program counts.
/// </summary>
/// <param name="choose">Takes the asset from the open bundle.</param>
/// <param name="digest">What the update has noted of the downloaded copy; "" trusts it unseen.</param>
internal sealed class BundleReading(string folder, string file, Func<Bundle, EngineObject?> choose, string digest = "")
{
    private Job<Bundle> _read = Bundle.Load(PathIn(folder, file), digest);

    public Bundle? Bundle { get; private set; }
    public EngineObject? Asset { get; private set; }
    public string? Error { get; private set; }
    public float Progress => _read.Progress;

    public IEnumerator Run()
    {
        yield return _read;
        Take();
        if (Error == null || folder == AssetManager.dataPathURL) yield break;
        ClientUpdate.Forget(file);
        if (!Files.Exists(AssetManager.dataPathURL + file)) yield break;
        Log.Error($"the downloaded {file} cannot be used, so the one that came with the program is: {Error}");
        _read = Bundle.Load(PathIn(AssetManager.dataPathURL, file));
        yield return _read;
        Take();
    }

    private void Take()
    {
        Bundle = _read.Result;
        Asset = null;
        Error = _read.Error;
        if (Bundle == null) return;
        try { Asset = choose(Bundle); }
        catch (InvalidDataException error) // templates are made here, on the main thread
        {
            Bundle.Close(destroyAssets: true);
            Bundle = null;
            Error = error.Message;
        }
    }

    private static string PathIn(string folder, string file) => (folder + file).Replace("file://", "", StringComparison.Ordinal);
}
