using System.Collections;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Looks;

namespace Lanternvale.Desktop.Touring;

/// <summary>Plays the first road of a new player in the window, with a picture of every station. It ends at the first one that is missed.</summary>
internal sealed class Tour(GameWindow window, HeadlessInput input, string? folder)
{
    /// <summary>In frames of the game. The other side lives in real time, so there are at least so many seconds too.</summary>
    private const int Patience = 1200, LookAround = 30, Seconds = 30;

    /// <summary>So many steps of the game for each picture in the window: nobody has to watch.</summary>
    private const int Hurry = 4;

    private int _number, _frame;

    public bool Play()
    {
        if (folder != null) Directory.CreateDirectory(folder);
        foreach (var station in new FirstRoad(new(input)).Stations)
            if (!Reach(station)) return false;
        return true;
    }

    private bool Reach(Station station)
    {
        Follow(station.Way ?? Array.Empty<object>());
        var begin = Clock.Machine;
        for (var wait = 0; !station.IsReached() && (wait < Patience || Clock.Machine - begin < Seconds); wait++) Step();
        var isReached = station.IsReached();
        for (var i = 0; isReached && i < LookAround; i++) Step();
        if (folder != null) window.SaveShot(Path.Combine(folder, $"{++_number:00}-{station.Name}.png"));
        if (isReached) Console.WriteLine($"tour: {station.Name}");
        else Console.Error.WriteLine($"error: the tour missed the station '{station.Name}': {station.Expected}");
        return isReached;
    }

    private void Follow(IEnumerable way)
    {
        foreach (var step in way)
        {
            if (step is IEnumerable nested) Follow(nested);
            else Step();
        }
    }

    private void Step()
    {
        if (_frame++ % Hurry == 0) window.RunFrame();
        else window.SkipFrame();
    }
}
