using com.game;
using com.game.Public.core;
using com.net;
using Lanternvale.Engine;
using Lanternvale.PracticeServer;

namespace Lanternvale.Tests.Framework;

/// <summary>A running client without a window, connected to a practice server of its own.</summary>
internal sealed class Game : IDisposable
{
    private readonly List<string> _errors = [];

    public Game(string? content = null)
    {
        Platform = Headless.Start(content);
        Log.Written += Note;
        ViewManager.CloseAllLoadingView();
        ViewManager.openViewList.Clear();
        AppNet.uniq = 99;
        NetSocket.crypto = 0;
        Main = Main.Create();
        Main.SignIn = new Unsigned(); // a test that signs in starts the whole game
        Main.MakeSocket();
        Server = new();
        Server.World.FollowFrames();
    }

    public Headless Platform { get; }
    public Main Main { get; }
    public GameServer Server { get; }
    public IReadOnlyList<string> Errors => _errors;

    public void Connect()
    {
        AppNet.ip = "127.0.0.1";
        AppNet.port = Server.Port;
        AppNet.gameNet.connect(AppNet.ip, AppNet.port);
    }

    /// <summary>Without a hero the server has no rule for most requests, so the test says what it answers.</summary>
    public void Answer(string request, object reply)
    {
        StepUntil(() => Server.Requests.Contains(request), $"the request {request}");
        Server.Sessions.Single().Send(reply);
    }

    /// <summary>Steps frames until something is so.</summary>
    public void StepUntil(Func<bool> met, string what, int frames = 600)
    {
        Assert.True(Patience.Lasts(met, frames), $"{what} did not happen; server: {string.Join("; ", Server.Complaints)}; log: {string.Join("; ", _errors)}; last requests: {string.Join(" ", Server.Requests.TakeLast(5))}");
    }

    public void Dispose()
    {
        Log.Written -= Note;
        AppNet.gameNet?.close();
        Server.Dispose();
        AppNet.main = null!;
        AppNet.gameNet = null!;
    }

    private void Note(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception) _errors.Add(text);
    }
}
