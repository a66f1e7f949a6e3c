using System.Collections;

namespace com.game.manager;

/// <summary>Loads ahead what a bundle will need.</summary>
public interface IPreloader
{
    IEnumerator PreloadResource(AssetBundleLoader loader);
    bool HasResource(string url);
}

public sealed class PreloaderFactory
{
    public static readonly PreloaderFactory Instance = new();
}
