namespace Lanternvale.PracticeServer.Map;

/// <summary>A tile of a map; (0, 0) stands for the place where that map is usually entered.</summary>
public readonly record struct Spot(uint Map, ushort X = 0, ushort Y = 0);

/// <summary>
/// A player asks to go to a map. Rules <c>On(Hero, Journey)</c> may refuse, take a fee, and say where it leads. If none does, a
/// dungeon's map gives a plain <see cref="Instance"/> and any other the place that all share.
/// </summary>
public sealed class Journey(SysMapVo row)
{
    public uint Map => row.unikey;
    public SysMapVo Row => row;
    public Place? To { get; set; }

    /// <summary>Back to what ended with the server that it ran on: the way in has been paid for.</summary>
    public bool IsReturn { get; init; }

    /// <summary>Takes an entry and whatever else the way in costs.</summary>
    public void Charge(Action fee)
    {
        if (!IsReturn) fee();
    }
}
