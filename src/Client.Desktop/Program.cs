/*
 * Starts the program from the command line and turns the outcome into an exit code. A tour goes
 * its own way and returns early; otherwise window, journal and engine start in that order, and
 * then a panel, a look or the game itself is shown. A look or the game then runs in the window, or
 * for some frames until a picture is saved. The code is 0 for success, 1 for an error or a failed
 * panel, 2 for a wrong command line, or one of Tour's own.
 */
using com.game.account;
using com.game.start;
using Lanternvale.Desktop;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Looks;

// The edition that this program is, and its version.
const string Channel = "000001", Version = "1.1.0";

Terminal.Join();
if (args is ["--help" or "-h"])
{
    Console.WriteLine(Options.Help);
    return 0;
}

Options options;
try { options = Options.Read(args); }
catch (ArgumentException wrong) { Console.Error.WriteLine(wrong.Message); return 2; }

try
{
    if (options.Tour != null)
    {
        if (options.IsVerbose) Log.Written += Journal.Tell;
        return new Tour(options).Play() ? 0 : Tour.Failed;
    }
    using var window = new GameWindow(options.Size.Width, options.Size.Height, forPictures: options.Shot != null)
    {
        PackagedFolder = ContentFolder.Find(),
    };
    using var journal = new Journal(Path.GetDirectoryName(window.PersistentFolder)!, options.IsVerbose);
    App.Start(window);
    // Null for a panel, a look or named services. The practice! further down relies on this: it is
    // read only when Services is null.
    using var practice = options is { Panel: null, Look: null, Services: null } ? OtherSide.Play(journal.IsBesideAnother) : null;
    if (options.Panel != null) return new PanelPictures(window, options).Show(options.Panel) ? 0 : 1;
    if (options.Look != null) Look.Find(options.Look).Show();
    else
    {
        var servers = Servers.Read();
        servers.Use(options.Services ?? practice!.Address, isNamed: options.Services != null);
        if (options.Services != null || Servers.AreNamed) LoginView.BeginsEmpty = journal.IsBesideAnother;
        GameActivity.Install(servers.Channel ?? Channel, Version, servers.HasAccounts);
        AppStart.Launch();
        if (options.Player != null) Guest.Invite(options.Player);
    }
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
    // These kinds carry a message that is enough for the user; any other error is shown with its
    // stack.
    var expected = error is InvalidOperationException or ArgumentException or IOException or UnauthorizedAccessException or InvalidDataException or NoRoadException;
    Terminal.Complain(expected ? error.Message : error.ToString());
    return error is NoRoadException ? Tour.NoRoad : 1;
}
