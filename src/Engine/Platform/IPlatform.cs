namespace Lanternvale.Engine;

/// <summary>All that the engine needs from outside: the window gives the real things, tests the headless ones.</summary>
public interface IPlatform
{
    IGraphics Graphics { get; }
    ISoundDevice Sound { get; }
    IInputSource Input { get; }
    IDevice Device { get; }

    /// <summary>Where downloaded files live. An update may wipe it.</summary>
    string PersistentFolder { get; }

    /// <summary>What the program remembers lies beside that folder.</summary>
    string SettingsFile => Path.TrimEndingDirectorySeparator(PersistentFolder) + ".settings.json";

    /// <summary>Where the files that came with the program live.</summary>
    string PackagedFolder { get; }
}
