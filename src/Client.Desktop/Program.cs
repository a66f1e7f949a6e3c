using com.game.account;
using com.game.start;
using Lanternvale.Desktop;
using Lanternvale.Desktop.Touring;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Looks;

// The edition that this program is, and its version.
const string Channel = "000001", Version = "1.1.0";

if (args is ["--help" or "-h"])
{
    Console.WriteLine(Options.Help);
    return 0;
}

Options options;
try { options = Options.Read(args); }
catch (ArgumentException wrong) { Console.Error.WriteLine(wrong.Message); return 2; }

Log.Written += static (text, stack, kind) =>
{
    var error = kind is LogKind.Error or LogKind.Exception or LogKind.Assertion;
    (error ? Console.Error : Console.Out).WriteLine($"{kind.ToString().ToLowerInvariant()}: {(stack == "" ? text : $"{text}\n{stack}")}");
};

try
{
    var tourist = options.IsTour ? new HeadlessInput() : null;
    using var window = new GameWindow(options.Size.Width, options.Size.Height, forPictures: options.Shot != null)
    {
        PackagedFolder = ContentFolder.Find(), Player = tourist,
    };
    App.Start(window);
    if (options is { Panel: { } several, Shot: { } folder } && PanelPictures.IsSeveral(several))
    {
        PanelPictures.Save(window, several, folder);
        return 0;
    }
    if (options.Panel != null)
    {
        LiveClient.Start();
        LiveClient.Open(options.Panel);
    }
    else if (options.Look != null) Look.Find(options.Look).Show();
    else
    {
        var servers = Servers.Read();
        servers.Use(options.Services);
        GameActivity.Install(servers.Channel ?? Channel, Version, servers.HasAccounts);
        AppStart.Launch();
        if (options.Player != null) Guest.Invite(options.Player);
    }
    if (tourist != null) return new Tour(window, tourist, options.Shot).Play() ? 0 : 1;
    if (options.Shot == null) window.Run(options.Frames);
    else
    {
        for (var frame = 0; frame < (options.Frames ?? 60); frame++) window.RunFrame();
        window.SaveShot(options.Shot);
    }
    return 0;
}
catch (Exception error)
{
    var expected = error is InvalidOperationException or ArgumentException or IOException or InvalidDataException;
    Console.Error.WriteLine($"error: {(expected ? error.Message : error)}");
    return 1;
}
