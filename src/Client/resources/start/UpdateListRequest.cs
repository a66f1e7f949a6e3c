using System.Collections;

namespace com.game.start;

/// <summary>Asks the update server for the channel's list: three attempts of five seconds; an answer that says no ends them.</summary>
internal sealed class UpdateListRequest
{
    private const int Attempts = 3;
    private const double Seconds = 5;

    /// <summary>The number at the end only keeps caches from answering.</summary>
    public string Address { get; } = $"{ClientUpdate.UpdateURL}/update_{SDKType.GetValue()}.xml?random={Randomizer.Range(1, int.MaxValue)}";

    /// <summary>The list; nothing when it could not be had.</summary>
    public string? Text { get; private set; }

    /// <summary>The server has said something, if only no.</summary>
    public bool IsAnswered { get; private set; }

    public IEnumerator Fetch()
    {
        Log.Info("serverVersionPath:" + Address);
        for (var attempt = 1; attempt <= Attempts; attempt++)
        {
            var call = HttpCall.Get(Address);
            var end = Clock.RealTime + Seconds;
            yield return Wait.Until(() => call.IsDone || Clock.RealTime > end);
            if (call.IsDone)
            {
                IsAnswered = true;
                Text = call.Error == null ? call.Text : null;
                yield break;
            }
            call.Abort();
        }
    }
}
