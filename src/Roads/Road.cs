using System.Diagnostics.CodeAnalysis;

namespace Lanternvale.Roads;

/// <summary>
/// The roads of one feature: each public method without arguments is one. A road says what a player does and what must come of it;
/// every verb lets as many frames pass as it needs. This part begins a road and sets the stage. See README.md.
/// </summary>
public abstract partial class Road
{
    /// <summary>How long anything may take that should come at once, in seconds of the game.</summary>
    protected const float Soon = 5;

    internal Trip Trip { get; set; } = null!;

    /// <summary>The player as the client knows it.</summary>
    protected static MeVo Me => MeVo.instance;

    /// <summary>Where the hero stands in the scene.</summary>
    protected static Vector3 Here => AppMap.Instance.me!.Controller!.Transform.Position;

    /// <summary>The player as the server knows it: the place to set the stage.</summary>
    protected Hero Hero => Trip.Practice.Hero;

    protected GameServer Server => Trip.Practice.Server;

    /// <summary>The web services, whose answers can be made to go wrong.</summary>
    protected PracticeServer.Http.WebServer Web => Trip.Web;

    /// <summary>The invented players: <c>Cast["Odette"].Ask(request)</c> makes one act.</summary>
    protected Cast Cast => Server.World.Cast;

    /// <summary>The answers of the machine: the picture that is chosen, what the microphone hears, the addresses that were opened.</summary>
    protected HeadlessDevice Device => Trip.Device;

    /// <summary>Begins in the world with a new hero of level 1. <paramref name="stage"/> changes it on the server before it enters.</summary>
    protected void AsBeginner(int job = 1, uint map = 0, int level = 0, Action<Hero>? stage = null) => Trip.Enter(new(IsVeteran: false, job, map, level, stage));

    /// <summary>Begins in the world with a rich hero to whom every gate is open.</summary>
    protected void AsVeteran(int job = 1, uint map = 0, int level = 0, Action<Hero>? stage = null) => Trip.Enter(new(IsVeteran: true, job, map, level, stage));

    /// <summary>A beginner who has yet to be welcomed, and is then sent to the first task. All others are spared that.</summary>
    protected void AsNewcomer() => Trip.Enter(new(IsVeteran: false, IsWelcomed: true));

    /// <summary>Begins at the sign-in, with no account yet.</summary>
    protected void AtSignIn() => Trip.Launch();

    /// <summary>The server says something of its own accord.</summary>
    protected void Push(object message) => Act(() => Trip.Practice.Send(message));

    /// <summary>The server's clock jumps ahead, and all happens that falls due on the way.</summary>
    protected void Advance(TimeSpan time) => Act(() => Server.World.Advance(time));

    /// <summary>Opens a panel to which no click leads from here.</summary>
    protected T Open<T>() where T : BaseView<T>, new()
    {
        Open(BaseView<T>.Instance.OpenView);
        return Opened<T>();
    }

    /// <summary>The same by a call of its own, for a panel that needs arguments.</summary>
    protected void Open(Action open) => Act(open);

    /// <summary>The same by its number among the links of guides and tasks.</summary>
    protected void Open(int guideId) => Act(() => UIGuideConst.openByUIGuideID(guideId));

    /// <summary>For a panel that hangs in a window: without one it would lie under the main screen's buttons.</summary>
    protected static SceneObject BareHost()
    {
        var host = new SceneObject("host", ViewTree.go) { Layer = Layers.UI };
        host.Add<Panel>().Depth = MainView.Instance.gameObject!.GetAllBelow<Panel>(includeInactive: true).Max(static panel => panel.Depth) + 1;
        return host;
    }

    /// <summary>An error or a missing thing whose report holds these words is meant here, such as the row after the highest level.</summary>
    protected void Allow(string words) => Trip.Faults.Allow(words);

    [DoesNotReturn]
    protected static void Fail(string reason) => throw new RoadFailure(reason);

    /// <summary>What is said and sent from now on counts as the outcome of this deed; the game comes to rest after it.</summary>
    private void Act(Action deed)
    {
        Trip.ForgetOutcome();
        deed();
        Trip.Settle();
    }
}

/// <summary>The road cannot go on.</summary>
public sealed class RoadFailure(string reason) : Exception(reason);
