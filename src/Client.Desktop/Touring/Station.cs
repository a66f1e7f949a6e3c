using System.Collections;

namespace Lanternvale.Desktop.Touring;

/// <summary>A place on the tour: what the player does to get there, one step a frame, and what must then be true.</summary>
internal sealed record Station(string Name, string Expected, Func<bool> IsReached, IEnumerable? Way = null);
