using System.Collections;

namespace com.game.start;

// The update screen with all that it needs: font, pictures, texts.
public static partial class ClientUpdate
{
    /// <summary>Loads what the screen is made of and shows it; without one of these files the start ends here, with an entry in the log.</summary>
    private static IEnumerator ShowScreen(Versions installed)
    {
        var (font, common, language, picture, template) = (
            new StartBundle(fontAssetFileName, "获取本地字体文件失败"), new StartBundle(commonAssetFileName, "获取本地common图集失败"),
            new StartBundle(LanguageManager.URL, "获取语言文件失败"), new StartBundle(UpdateView.RandomBgPath, "获取本地加载文件LoadingBg失败"),
            new StartBundle(UpdateView.url, "获取本地加载文件View失败"));
        foreach (var bundle in (StartBundle[])[font, common, language, picture, template])
        {
            yield return bundle.Load();
            if (bundle.Main == null) yield break;
        }
        LanguageManager.SetUp(((TextAsset)language.Main!).Text);
        language.Close(all: true);

        ViewTree.go.Find("Logo")?.Destroy();
        AppStart.Setlog("a3", 1, "", "", false);
        var screen = UpdateView.Instance;
        screen.openView((SceneObject)template.Main!);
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
internal sealed class StartBundle(string file, string problem)
{
    private readonly Job<Bundle> _read = Bundle.Load(ClientUpdate.GetLocalAssetBundlePath(file, false)["file://".Length..]);

    private readonly string _source = SourceOf(file);

    /// <summary>No update has brought another since it was read.</summary>
    public bool IsCurrent => _source == SourceOf(file);

    /// <summary>What the bundle stands for; nothing when it could not be loaded.</summary>
    public EngineObject? Main => _read.Result?.Main;

    public IEnumerator Load()
    {
        yield return _read;
        if (Main == null) Log.Error($"{problem}: {_read.Error}\n{ClientUpdate.GetLocalAssetBundlePath(file, false)}");
    }

    public void Close(bool all) => _read.Result?.Close(all);

    private static string SourceOf(string file) => ClientUpdate.GetLocalAssetBundlePath(file, false) + App.Settings.GetText("md5_" + file);
}
