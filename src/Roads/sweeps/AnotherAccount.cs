using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

/// <summary>
/// A veteran opens every panel, ticks its boxes and fills its fields; then a newcomer signs in. The game must remember no more than it does
/// of a newcomer in a fresh program.
/// </summary>
internal sealed class AnotherAccount : Sweep
{
    private const string Scribble = "42";

    public override void Play()
    {
        Begin(isVeteran: false, isBeforeTheWorld: true);
        Trip.SignInAnew(new(IsVeteran: false));
        var fresh = Remember();
        Trip.SignInAnew(new(IsVeteran: true));
        KeepWhatIsOpen();
        foreach (var panel in Sweeps.Panels.Select(static panel => new Door(panel)).Where(static door => !door.IsBeforeTheWorld)) LeaveTraces(panel);
        Trip.SignInAnew(new(IsVeteran: false));
        Faults.During = "";
        foreach (var difference in Remember().DifferencesFrom(fresh)) Faults.Add(difference);
    }

    private static Memories Remember() => new(static path => IsOfProgram.Contains(path.Split('.', '[')[0]));

    private static readonly HashSet<string> IsOfProgram = ["BaseDataMgr", "AssetManager", "LocalVarManager"];

    private void LeaveTraces(Door door)
    {
        var known = Faults.Found.Count;
        try
        {
            door.Open(Trip);
            if (door.Root is { } root)
            {
                foreach (var input in root.GetAllBelow<TextInput>()) input.Text = Scribble;
                foreach (var toggle in root.GetAllBelow<Toggle>()) toggle.Value = !toggle.Value;
                Trip.Settle();
            }
            AwaitRest();
            door.Close(Trip);
            Tidy();
        }
        catch (Exception) { }
        Faults.Found.RemoveRange(known, Faults.Found.Count - known); // the other sweep's business
    }
}
