namespace com.game;

/// <summary>
/// The root of the running client: it starts the game, polls the connection, hands messages to the controls and steps
/// everything that is stepped. One part per file: start, frame, messages, connection, sign-in, host, registry.
/// </summary>
public sealed partial class Main : Component, ISocketOwner
{
    public const int targetFrame = Clock.FramesPerSecond;

    /// <summary>Scene and interface are stepped once in this many frames.</summary>
    public static int frameGap = 2;

    /// <summary>The frame rate measured in the last frame.</summary>
    public static float FPS => Clock.PictureRate;

    /// <summary>The game connection is up; nothing is sent while it is not.</summary>
    public bool connected;

    /// <summary>Holds every request but the heartbeat back for some seconds; scripts may switch it on.</summary>
    public bool isSocketTimeInterval;

    /// <summary>The platform sign-in has completed once: panels are loaded at once from now on.</summary>
    public bool assetInit { get; private set; }

    /// <summary>The controls have been made, in the frame after the first connection.</summary>
    private bool isInit;
}
