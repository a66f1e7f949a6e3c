using com.game;
using com.game.account;
using com.game.manager;
using com.net;
using Lanternvale.Engine;
using Lanternvale.PracticeServer;

namespace Lanternvale.Desktop;

/// <summary>The practice server, played by the first game on this machine. When that one closes, another takes it over.</summary>
internal sealed class OtherSide : Component, IDisposable
{
    private const double BetweenTries = 1;

    private PracticeHost? _host;
    private int _webPort = PracticeHost.UsualWebPort;
    private double _next;
    private bool _hasNotedWait;

    /// <summary>Where its web services are.</summary>
    public string Address => PracticeHost.AddressAt(_webPort);

    private static bool IsGone => (NetSocket.netErrorCode != 0 || ServerListInfo.IsMissing) && AppNet.main is { connected: false };

    public static OtherSide Play(bool isBesideAnother)
    {
        var side = new SceneObject("other side") { SurvivesSceneChange = true }.Add<OtherSide>();
        side._host = Servers.StartPractice(ref side._webPort, side.Wait, isBesideAnother);
        LoginView.BeginsEmpty = side._host == null && !Servers.AreNamed;
        LoginControl.HasWorldsElsewhere = LoginView.BeginsEmpty && !isBesideAnother && PracticeHost.AreAsleep(PracticeHost.UsualFolder);
        return side;
    }

    public void Dispose() => _host?.Dispose();

    protected override void OnStep()
    {
        if (_host != null || !IsGone || Clock.RealTime < _next) return;
        _next = Clock.RealTime + BetweenTries;
        _host = Servers.StartPractice(ref _webPort, Wait, isBesideAnother: true, ports: 1); // whoever plays already looks nowhere else
        LoginControl.HasWorldsElsewhere &= _host == null;
    }

    /// <summary>The heroes are open in another game: the log says so once, the sign-in until the list of worlds comes.</summary>
    private void Wait(string why)
    {
        if (!_hasNotedWait) Log.Info(why);
        _hasNotedWait = true;
        LoginView.Existing?.SetServerTips(LanguageManager.GetWord("LoginView.InUse"));
    }
}
