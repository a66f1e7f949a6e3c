namespace com.game;

/// <summary>Brings the features to life. They say themselves what they do then, see <see cref="AtAttribute"/>.</summary>
public sealed class AppFacde
{
    public static readonly AppFacde instance = new();

    /// <summary>All controls are made, and hear the server from the first connection on; again after signing in anew.</summary>
    public void Init() => Moments.Run<FirstConnect>();

    /// <summary>The player sees the world for the first time after a login: the first requests of most features.</summary>
    public void InitAfterIntoScene()
    {
        AskForAll();
        Moments.Run<NewVisit>();
    }

    /// <summary>The same requests also follow a lost link.</summary>
    public void AskForAll() => AppNet.main.Replies.AskUnbidden(Moments.Run<FirstEntry>);

    /// <summary>A login is complete, the first as well as that on a link made again.</summary>
    public void ReConnect() => Moments.Run<LoggedIn>();
}

/// <summary>What a developer's own surroundings may hook into; nothing in the game itself.</summary>
public static class DevelopHelper
{
    public static void Init() { }

    public static void ApplicationPlaymodeStateChangedCallBack() { }
}
