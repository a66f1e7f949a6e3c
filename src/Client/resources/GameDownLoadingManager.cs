namespace com.game.manager;

/// <summary>A file that is still to be downloaded, and what stands in for it meanwhile.</summary>
public sealed record MissingFile(string fileName, string? rePlaceUrl);

/// <summary>Downloads the resources that a small package left out, while the game runs.</summary>
public sealed partial class GameDownLoadingManager : Singleton<GameDownLoadingManager>
{
    private readonly Dictionary<string, MissingFile> missing = [];

    /// <summary>Moves the file of a failed load to the front; nothing when it is not one that is still to come.</summary>
    public MissingFile? FetchNow(AssetBundleLoader loader) => missing.GetValueOrDefault(loader.fileName);

    public bool CheckNeedForceLoad(string fileName) => missing.ContainsKey(fileName);

    public bool IsReplaceAsset(string url) => missing.TryGetValue(url, out var file) && file.rePlaceUrl != null;
}
