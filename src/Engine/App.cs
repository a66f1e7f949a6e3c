namespace Lanternvale.Engine;

/// <summary>The running program: what it runs on, its frame, its end.</summary>
public static class App
{
    private static IPlatform? _platform;

    public static IPlatform Platform => _platform ?? throw new InvalidOperationException("the engine has not been started: call App.Start first");
    public static IGraphics Graphics => Platform.Graphics;
    public static ISoundDevice Sound => Platform.Sound;
    public static IInputSource Input => Platform.Input;
    public static IDevice Device => Platform.Device;
    public static bool IsStarted => _platform != null;
    public static bool QuitRequested { get; private set; }

    /// <summary>The values that the program remembers from run to run.</summary>
    public static SettingsStore Settings { get; private set; } = null!;

    /// <summary>After each step, also across a fresh start: for what runs beside the game and keeps its pace.</summary>
    public static event Action? Stepped;

    /// <summary>Starts afresh on a platform: an empty world and clocks at zero.</summary>
    public static void Start(IPlatform platform)
    {
        World.Reset();
        Clock.Reset();
        QuitRequested = false;
        _platform = platform;
        Settings = new(platform.SettingsFile);
        Engine.Input.Reset();
    }

    /// <summary>One fixed step of game logic.</summary>
    public static void Step()
    {
        Clock.Advance();
        Engine.Input.Step();
        World.Step();
        Settings.SaveWhenDue();
        Stepped?.Invoke();
    }

    /// <summary>Tells every component that the program goes to the background, or comes back.</summary>
    public static void Pause(bool paused)
    {
        if (paused) Settings.Save();
        Lifecycle.Pause(paused);
    }

    /// <summary>Draws what the last step left.</summary>
    public static void Draw() => Painter.Draw();

    /// <summary>Asks the window to end the program after this frame.</summary>
    public static void Quit()
    {
        Settings.Save();
        QuitRequested = true;
    }

    /// <summary>Saves what is to be remembered and empties the world, while the devices still stand.</summary>
    public static void End()
    {
        if (!IsStarted) return;
        Settings.Save();
        World.Reset();
    }
}
