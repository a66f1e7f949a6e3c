using com.game.account;
using com.game.manager;
using com.game.start;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.PracticeServer.Http;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Resources;

/// <summary>The program from its first frame, with folders and an update server of its own. Version 100 of the resources came with it.</summary>
internal sealed class Launch : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("launch").FullName;
    private readonly List<string> _errors = [];

    /// <param name="knowsPlayer">The platform has an account; otherwise the player types a name.</param>
    public Launch(string channel = "000001", bool knowsPlayer = true)
    {
        Channel = channel;
        KnowsPlayer = knowsPlayer;
        Directory.CreateDirectory(Packaged);
        foreach (var folder in Directory.GetDirectories(ContentBuilder.Content.Folder))
            Directory.CreateSymbolicLink(Path.Combine(Packaged, Path.GetFileName(folder)), folder);
        File.WriteAllText(Path.Combine(Packaged, "info.txt"), $"1.1.0\n{Server.Address}");
        File.WriteAllText(Path.Combine(Packaged, "Version.txt"), "apk-version:1\nassetVersion:100");
        File.WriteAllText(Path.Combine(Packaged, "subpkg_ver.txt"), "1");
        File.WriteAllText(Path.Combine(Packaged, "login_info.txt"), "usual");
        Server.Shelf.Publish(100);
        Log.Written += Note;
    }

    public WebServer Server { get; } = new();
    public Headless Platform { get; private set; } = null!;
    public string Packaged => Path.Combine(_folder, "packaged");
    public string Downloads => Path.Combine(_folder, "game");
    private string Channel { get; }
    private bool KnowsPlayer { get; }

    public bool IsAtTheGate => SDKLoginView.Instance.IsOpen();

    /// <summary>The question on the update screen, or nothing.</summary>
    public string? Question => UpdateView.Instance.obj?.Find("tip") is { ActiveSelf: true } tip ? tip.Get<Label>("tanchuang1/tip")!.Text : null;

    /// <summary>Starts the program; what an earlier start left behind is there, save for what it had not saved.</summary>
    public Launch Start()
    {
        End();
        Platform = new() { PackagedFolder = Packaged, PersistentFolder = Downloads };
        App.Start(Platform);
        Background.Immediate = false;
        GameActivity.Install(Channel, "1.1.0", KnowsPlayer);
        AppStart.Launch();
        return this;
    }

    public Launch Until(Func<bool> met, string what, int frames = 3000)
    {
        Assert.True(Patience.Lasts(met, frames), $"{what} did not happen; log: {string.Join("; ", _errors)}");
        return this;
    }

    public void Press(string button) => UpdateView.Instance.obj!.Get<Button>("tip/tanchuang1/" + button)!.OnClick();

    public string? Downloaded(string name) => File.Exists(Path.Combine(Downloads, name)) ? File.ReadAllText(Path.Combine(Downloads, name)) : null;

    public void Dispose()
    {
        End();
        Log.Written -= Note;
        Background.Immediate = true;
        Server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private static void End()
    {
        if (!App.IsStarted) return;
        UpdateView.Instance.closeView();
        SDKLoginView.Instance.closeView();
        StartLoadingView.Existing?.Clear();
        com.game.AppNet.gameNet?.close();
        com.game.AppNet.main = null!;
        com.game.AppNet.gameNet = null!;
    }

    private void Note(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception) _errors.Add(text + stack);
    }
}
