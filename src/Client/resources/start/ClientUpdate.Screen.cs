using System.Collections;

namespace com.game.start;

// The update screen with all that it needs: font, pictures, texts.
public static partial class ClientUpdate
{
    /// <summary>In no table, as the table may be what is damaged.</summary>
    internal const string Damaged = "Some of the game's files are damaged or missing. Please install it again.";

    /// <summary>Loads what the screen is made of and shows it; a program that lacks one of these files ends its start here, and says so.</summary>
    private static IEnumerator ShowScreen(Versions installed)
    {
        var font = new StartBundle<Font>(fontAssetFileName, "获取本地字体文件失败");
        var common = new StartBundle<SceneObject>(commonAssetFileName, "获取本地common图集失败");
        var language = new StartBundle<TextAsset>(LanguageManager.URL, "获取语言文件失败");
        var picture = new StartBundle<Texture>(UpdateView.RandomBgPath, "获取本地加载文件LoadingBg失败");
        var template = new StartBundle<SceneObject>(UpdateView.url, "获取本地加载文件View失败");
        foreach (var load in (IEnumerator[])[font.Load(), common.Load(), language.Load(), picture.Load(), template.Load()]) yield return load;
        if (font.Main == null || common.Main == null || language.Main is not { } texts || picture.Main == null || template.Main is not { } view)
        {
            ViewTree.TellBelowLogo(Damaged);
            yield break;
        }
        LanguageManager.SetUp(texts.Text);
        language.Close(all: true);

        ViewTree.go.Find("Logo")?.Destroy();
        AppStart.Setlog("a3", 1, "", "", false);
        var screen = UpdateView.Instance;
        screen.openView(view);
        screen.ShowBg(picture.Main);
        screen.setCurrentVersion($"v{installed.Apk}.{installed.Asset}");
        screen.setResource(font, common);
        template.Close(all: false);
        picture.Close(all: false);
        if (screen.button?.Get<Button>() is { } button) button.onClick = OnButtonClick;
        SDKManager.instance = SDKManager.Create();
        SDKManager.instance.extFunc("UpdateLoading", "");
    }
}

/// <summary>A bundle that the start reads before the asset service runs. It begins to load at once.</summary>
internal sealed class StartBundle<T>(string file, string problem) where T : EngineObject
{
    private readonly BundleReading _read = new(AssetManager.getAssetBundleLoaderPath(file), file,
        static bundle => bundle.Main as T ?? throw new InvalidDataException($"it holds no {typeof(T).Name}"), DigestOf(file));

    private readonly string _source = SourceOf(file);

    /// <summary>No update has brought another since it was read.</summary>
    public bool IsCurrent => _source == SourceOf(file);

    /// <summary>What the bundle stands for; nothing when it could not be loaded.</summary>
    public T? Main => (T?)_read.Asset;

    public IEnumerator Load()
    {
        yield return _read.Run();
        if (Main == null) Log.Error($"{problem}: {_read.Error}\n{AssetManager.getAssetBundleLoaderPath(file)}{file}");
    }

    public void Close(bool all) => _read.Bundle?.Close(all);

    private static string DigestOf(string file) => App.Settings.GetText("md5_" + file);

    private static string SourceOf(string file) => AssetManager.getAssetBundleLoaderPath(file) + DigestOf(file);
}
