using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Engine.Window;
using Lanternvale.Roads;

namespace Lanternvale.Desktop;

/// <summary>Opens one panel in a veteran's game; or saves a picture of each panel of a feature, or of all, to look through them in one go.</summary>
internal sealed class PanelPictures(GameWindow window, Options options)
{
    private const string All = "all", Ending = ".assetbundle";

    public bool Show(string name)
    {
        using var theatre = new Theatre(window.PackagedFolder, new(window.Graphics, window.SaveShot));
        if (!Directory.Exists(FolderOf(name))) return Show(theatre, name, options.Shot);

        var folder = Directory.CreateDirectory(options.Shot ?? throw new ArgumentException("several panels need --shot FOLDER")).FullName;
        return TemplatesOf(name).Count(template => !Show(theatre, template, Path.Combine(folder, template.Replace('/', '.') + ".png"))) == 0;
    }

    private bool Show(Theatre theatre, string template, string? file)
    {
        var outcome = theatre.Play(PanelShow.Of(template, window.Input, file == null ? () => window.Run(options.Frames) : () => window.SaveShot(file)));
        if (!outcome.Passed) Console.Error.WriteLine(outcome);
        return outcome.Passed;
    }

    /// <summary>Without the atlases and fonts between them.</summary>
    private List<string> TemplatesOf(string feature) =>
    [
        .. Directory.EnumerateFiles(FolderOf(feature), "*" + Ending, SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Where(static file => (Bundle.Open(file).Main as SceneObject)?.Get<Panel>() != null)
            .Select(file => Path.GetRelativePath(FolderOf(All), file).Replace('\\', '/')[..^Ending.Length]),
    ];

    private string FolderOf(string feature) => Path.Combine(window.PackagedFolder, "UI", feature == All ? "" : feature);
}
