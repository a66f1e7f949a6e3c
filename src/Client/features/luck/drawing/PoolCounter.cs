using System.Collections;

namespace com.game.module.Drawing;

/// <summary>A pool that all players feed: its number runs up or down to the new value in thirty frames. A view has one.</summary>
public sealed class PoolCounter(Label label, Lifetime whileOpen)
{
    private const int Frames = 30;

    private long shown;

    public void CountTo(long pool) => whileOpen.Run(Count(pool));

    private IEnumerator Count(long pool)
    {
        var step = (pool - shown) / Frames;
        for (var frame = 1; frame <= Frames; frame++)
        {
            shown = frame == Frames ? pool : shown + step;
            label.Text = $"{shown}";
            if (shown == pool) yield break;
            yield return null;
        }
    }
}
