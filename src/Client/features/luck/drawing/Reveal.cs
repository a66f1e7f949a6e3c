using System.Collections;

namespace com.game.module.Drawing;

/// <summary>Prizes that come one after another. Playing it again starts afresh, and closing the view ends it.</summary>
/// <param name="Show">Sets the prize of that number going.</param>
public sealed record Reveal(Action<int> Show)
{
    /// <summary>Seconds from showing a prize until it has landed.</summary>
    public float Flight { get; init; }

    /// <summary>A prize has landed. The next waits until the callback is called, which may be after a showcase.</summary>
    public Action<int, Action>? Landed { get; init; }

    /// <summary>Seconds from then until the next is shown.</summary>
    public float Pause { get; init; }

    public Action? Done { get; init; }

    public void Play(Lifetime whileOpen, int count, bool lastFirst = false) => whileOpen.Run(typeof(Reveal), Steps(count, lastFirst));

    public static void Stop(Lifetime whileOpen) => whileOpen.Stop(typeof(Reveal));

    private IEnumerator Steps(int count, bool lastFirst)
    {
        for (var step = 0; step < count; step++)
        {
            if (step > 0 && Pause > 0) yield return Wait.Seconds(Pause);
            var prize = lastFirst ? count - 1 - step : step;
            Show(prize);
            if (Flight > 0) yield return Wait.Seconds(Flight);
            var isHeld = Landed != null;
            Landed?.Invoke(prize, () => isHeld = false);
            while (isHeld) yield return null;
        }
        Done?.Invoke();
    }
}
