using com.game.manager;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Engine.Window;
using Lanternvale.Looks;

namespace Lanternvale.Desktop;

/// <summary>Saves a picture of each panel of a feature, or of all features, to look through them in one go.</summary>
internal static class PanelPictures
{
    private const string All = "all", Ending = ".assetbundle";

    public static bool IsSeveral(string panel) => panel == All || Directory.Exists(FolderOf(panel));

    public static void Save(GameWindow window, string feature, string folder)
    {
        Directory.CreateDirectory(folder);
        LiveClient.Start();
        foreach (var file in Directory.EnumerateFiles(FolderOf(feature), "*" + Ending, SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var name = Path.GetRelativePath(FolderOf(All), file).Replace('\\', '/')[..^Ending.Length];
            try
            {
                if ((Bundle.Open(file).Main as SceneObject)?.Get<Panel>() == null) continue; // an atlas, a font
                Save(window, LiveClient.Open(name), Path.Combine(folder, name.Replace('/', '.') + ".png"));
            }
            catch (Exception error) { Log.Exception(error, name); }
        }
    }

    /// <summary>By then it has come in and stands still.</summary>
    private static void Save(GameWindow window, Action close, string file)
    {
        for (var frame = 0; frame < 30; frame++) window.RunFrame();
        window.SaveShot(file);
        close();
        StartLoadingView.Existing?.CloseView(); // some panels lead on into the game
        Clock.Scale = 1; // a pause panel stops the time for all
        window.RunFrame();
    }

    private static string FolderOf(string feature) => Path.Combine(App.Platform.PackagedFolder, "UI", feature == All ? "" : feature);
}
