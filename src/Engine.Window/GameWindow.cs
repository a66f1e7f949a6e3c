using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>The native window: everything that the engine needs from a desktop, and the loop that drives it.</summary>
public sealed class GameWindow : IPlatform, IDisposable
{
    public const int MinWidth = 960, MinHeight = 640;

    private const string NoWindow = "no window can be opened: the graphics driver must know OpenGL 3.3";

    private readonly WindowGraphics _graphics;
    private readonly WindowInput _input = new();
    private readonly WindowSound _sound;
    private bool _isAway, _isClosed;

    /// <summary>
    /// Edges are smoothed by the graphics card. Where there is none, that would take more time than all the rest, so it is done
    /// only <paramref name="forPictures"/>; otherwise <see cref="BodyEdges"/> does what matters most.
    /// </summary>
    public GameWindow(int width, int height, bool forPictures = false)
    {
        var smooth = !OperatingSystem.IsLinux() || LinuxDisplay.HasGraphicsCard() || forPictures;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | (smooth ? ConfigFlags.Msaa4xHint : 0));
        Open(Math.Max(width, MinWidth), Math.Max(height, MinHeight));
        if (forPictures) Raylib.SetWindowMinSize(MinWidth, MinHeight); else FitScreen();
        Raylib.SetExitKey(KeyboardKey.Null); // Escape is the game's back key
        if (OperatingSystem.IsLinux()) LinuxClicks.Listen();
        if (OperatingSystem.IsWindows()) WindowsClicks.Listen();
        _graphics = new(smooth);
        _sound = new();
    }

    public IGraphics Graphics => _graphics;
    public ISoundDevice Sound => _sound.Device;
    public IInputSource Input => _input;

    public IDevice Device { get; } = new Engine.Desktop();
    public string PersistentFolder { get; init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Lanternvale", "game");
    public string PackagedFolder { get; init; } = AppContext.BaseDirectory;

    /// <summary>Steps the game at its fixed rate and draws it until the person or the game ends it, or the given number of frames is over.</summary>
    public void Run(int? frames = null)
    {
        const double step = 1.0 / Clock.FramesPerSecond;
        var due = Raylib.GetTime();
        var before = due - step;
        for (var frame = 0; frame != frames && !_isClosed && !App.QuitRequested; frame++)
        {
            if (Raylib.IsWindowMinimized() != _isAway) App.Pause(_isAway = !_isAway);
            var now = Raylib.GetTime();
            Clock.PictureRate = (float)(1 / (now - before));
            before = now;
            if (now - 5 * step - due is > 0 and var late) // after a long pause the game goes on from where it was
            {
                due += late;
                Clock.PassOver(late);
            }
            for (; due <= now; due += step) Step();
            Draw();
            ListenUntil(due);
        }
    }

    /// <summary>One step and its picture, whatever the time.</summary>
    public void RunFrame()
    {
        Step();
        Draw();
        Listen();
    }

    /// <summary>Shows the game as it stands, for whoever steps it.</summary>
    public void ShowFrame()
    {
        Draw();
        Listen();
    }

    /// <summary>Draws the game as it stands and saves the picture as a PNG file.</summary>
    public void SaveShot(string file) => Draw(beforeShowing: () =>
    {
        var picture = Raylib.LoadImageFromScreen(); // where the display is enlarged, with as much emptiness above and beside the game
        Raylib.ImageCrop(ref picture, new(0, picture.Height - _graphics.Height, _graphics.Width, _graphics.Height));
        var saved = Raylib.ExportImage(picture, file);
        Raylib.UnloadImage(picture);
        if (!saved) throw new IOException($"the picture cannot be written to {file}");
    });

    public void Dispose()
    {
        App.End();
        _sound.Dispose();
        _graphics.Dispose();
        Raylib.CloseWindow();
    }

    private static unsafe void Open(int width, int height)
    {
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, "Lanternvale");
        Raylib.SetTraceLogCallback(null);
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException(NoWindow);
    }

    /// <summary>Where the driver refuses, the window's library says so and then crashes: the program ends before that.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe void Hear(int level, sbyte* format, sbyte* values)
    {
        var news = Logging.GetLogMessage((nint)format, (nint)values);
        Console.Error.WriteLine($"warning: {news}");
        if (Raylib.IsWindowReady() || !news.StartsWith("GLFW: Error", StringComparison.Ordinal)) return;
        Terminal.Complain(NoWindow);
        Environment.Exit(1);
    }

    /// <summary>What reaches beyond a small screen could be neither seen nor clicked.</summary>
    private static void FitScreen()
    {
        var monitor = Raylib.GetCurrentMonitor();
        int width = Raylib.GetMonitorWidth(monitor), height = Raylib.GetMonitorHeight(monitor);
        Raylib.SetWindowMinSize(Math.Min(MinWidth, width), Math.Min(MinHeight, height));
        if (Raylib.GetScreenWidth() > width || Raylib.GetScreenHeight() > height)
            Raylib.SetWindowSize(Math.Min(Raylib.GetScreenWidth(), width), Math.Min(Raylib.GetScreenHeight(), height));
        else if (OperatingSystem.IsWindows()) Enlarge(monitor, new(width, height));
    }

    /// <summary>Windows leaves it to the program to be as large as the person has everything else, here with room for the frame and the task bar.</summary>
    private static void Enlarge(int monitor, Vector2 screen)
    {
        const float room = 0.85f;
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var times = Math.Min(Raylib.GetWindowScaleDPI().X, room * Math.Min(screen.X / size.X, screen.Y / size.Y));
        if (times <= 1) return;
        size *= times;
        var corner = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>Waits, but not with closed ears: a quick click must not be lost between two frames.</summary>
    private void ListenUntil(double time)
    {
        Listen();
        while (time - Raylib.GetTime() is > 0 and var left)
        {
            Raylib.WaitTime(Math.Min(left, 0.004));
            Raylib.PollInputEvents();
            Listen();
        }
    }

    /// <summary>The window tells each piece of news once.</summary>
    private void Listen()
    {
        _isClosed |= Raylib.WindowShouldClose();
        _input.Gather();
    }

    private void Step()
    {
        App.Step();
        _input.Forget();
    }

    private void Draw(Action? beforeShowing = null)
    {
        _graphics.NextFrame();
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        App.Draw();
        beforeShowing?.Invoke();
        Raylib.EndDrawing();
    }
}
