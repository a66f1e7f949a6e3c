using System.Diagnostics;
using Lanternvale.ContentBuilder;
using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Bench;

/// <summary>From the start of the program, as a player starts it, to the sign-in panel, with no update due.</summary>
internal static class StartBench
{
    /// <summary>The program says so when the panel stands.</summary>
    private const string SignIn = "callSDKLogin";
    private const int WebPort = 8901;

    public static void Run()
    {
        using var server = new WebServer(WebPort);
        server.Shelf.Publish(100);
        Figure.Print("start.signin", Figure.BestOf(3, Start) / 1000, "s");
    }

    private static void Start()
    {
        var program = Path.Combine(Content.Project, "src", "Client.Desktop", "bin", "Debug", "net10.0", "Lanternvale.dll");
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "--verbose"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        game.ErrorDataReceived += static (_, _) => { };
        game.BeginErrorReadLine();
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
        using var watch = patience.Token.Register(game.Kill);
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (!line.Contains(SignIn)) continue;
            game.Kill();
            return;
        }
        throw new InvalidOperationException("the program did not come to the sign-in");
    }
}
