namespace Lanternvale.Engine;

/// <summary>All that the engine needs from outside: the window gives the real things, tests the headless ones.</summary>
public interface IPlatform
{
    IGraphics Graphics { get; }
    ISoundDevice Sound { get; }
    IInputSource Input { get; }
    IDevice Device { get; }

    /// <summary>Where downloaded files and settings live.</summary>
    string PersistentFolder { get; }

    /// <summary>Where the files that came with the program live.</summary>
    string PackagedFolder { get; }
}
