using Lanternvale.ContentBuilder;
using Lanternvale.Roads;

namespace Lanternvale.Bench;

/// <summary>A veteran who opens and closes every panel of the game, in one sitting and without a window.</summary>
internal abstract class EveryPanel : Sweep
{
    private const uint Town = 10000;

    protected static IEnumerable<Door> Doors =>
        Sweeps.Panels.Select(static panel => new Door(panel)).Where(static door => !door.IsBeforeTheWorld).OrderBy(static door => door.Name);

    /// <summary>Faults on the way are the sweeps' business, who give each panel a fresh game.</summary>
    protected static void Run<T>() where T : EveryPanel, new()
    {
        using var theatre = new Theatre(Content.Folder, keepsPictures: false);
        var isThrough = false;
        var outcome = theatre.Play(new(typeof(T).Name, static () => new T(), road =>
        {
            ((T)road).Play();
            isThrough = true;
        }));
        if (!isThrough) throw new InvalidOperationException(outcome.Faults[0]);
    }

    /// <summary>False for a panel whose stage cannot be set a second time.</summary>
    protected bool TryOpen(Door door)
    {
        try { door.Open(Trip); }
        catch (Exception error) when (door.IsDeclared)
        {
            if (Environment.GetEnvironmentVariable("DETAILS") != null) Console.WriteLine($"  {door.Name} stays shut: {error.Message}");
            return false;
        }
        return door.Root != null;
    }

    protected void Leave(Door door)
    {
        door.Close(Trip);
        AwaitRest();
        Tidy();
        if (Hero.Place!.Map != Town) Travel(Town);
    }

    protected void Travel(uint map)
    {
        Hero.SendTo(Server.World.Places[map]);
        Arrive(map);
        KeepWhatIsOpen();
    }
}
