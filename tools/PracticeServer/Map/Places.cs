using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lanternvale.PracticeServer.Map;

/// <summary>All maps that somebody has been to. Life goes on there four times a second.</summary>
public sealed class Places : IDisposable
{
    private static readonly TimeSpan Pulse = TimeSpan.FromMilliseconds(250);
    private readonly ConcurrentDictionary<uint, Lazy<Place>> _places = [];
    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private readonly Timer _timer;

    public Places() => _timer = new(_ => Live(), null, Pulse, Pulse);

    public Place this[uint map] => _places.GetOrAdd(map, static id => new(() => new(id))).Value;

    public void Dispose() => _timer.Dispose();

    private void Live()
    {
        foreach (var place in _places.Values)
            if (place.IsValueCreated) place.Value.Live(_clock.Elapsed.TotalSeconds);
    }
}
