using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Roads;

/// <summary>A real window, for roads that are watched or leave pictures.</summary>
/// <param name="Save">Draws the game and saves it as a PNG file.</param>
/// <param name="Show">Called after every frame, for whoever watches.</param>
public sealed record Window(IGraphics Graphics, Action<string> Save, Action? Show = null);

/// <summary>What the roads of one process share: the content, perhaps a window, the web services, and the memory of a fresh game.</summary>
public sealed class Theatre : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("roads").FullName;
    private readonly Snapshot _fresh;
    private int _trips;

    /// <param name="keepsPictures">Many short games are quicker for it; one long game would look larger than it is.</param>
    public Theatre(string content, Window? window = null, bool keepsPictures = true)
    {
        Content = content;
        Window = window;
        Headless.Start(content);
        UnpackedPictures.AreKept = keepsPictures;
        LanguageManager.SetUp(((TextAsset)Bundle.Open(Path.Combine(content, LanguageManager.URL)).Main!).Text); // classes keep texts from their first use on
        _fresh = new();
    }

    public string Content { get; }
    public Window? Window { get; }
    internal WebServer Web { get; } = new();

    /// <summary>Plays a road in a fresh game, with its pictures into a folder if there is one.</summary>
    public Outcome Play(Script script, string? pictures = null)
    {
        var begin = Clock.Machine;
        var folder = Path.Combine(_folder, $"{++_trips}", "game");
        var trip = new Trip(this, folder, pictures);
        try { script.Play(trip); }
        catch (Exception error) { trip.Break(error); }
        finally
        {
            trip.Dispose();
            _fresh.Restore();
        }
        return new(script.Name, trip.Faults.Found, trip.Album.Remarks, Clock.Machine - begin);
    }

    public void Dispose()
    {
        Web.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}

/// <param name="Remarks">What is worth a look, but fails nothing.</param>
public sealed record Outcome(string Name, IReadOnlyList<string> Faults, IEnumerable<string> Remarks, double Seconds)
{
    public bool Passed => Faults.Count == 0;

    public override string ToString() =>
        $"{(Passed ? "ok" : "FAILED")} {Name} ({Seconds:0.0} s)"
            + string.Concat(Faults.Concat(Remarks.Select(static remark => "remark: " + remark)).Select(static line => "\n    " + line));
}
