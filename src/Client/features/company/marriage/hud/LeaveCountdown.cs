namespace com.game.module.marry;

/// <summary>Counts the last seconds of a feast down, and then leaves its map.</summary>
/// <param name="last">The number with which it leaves.</param>
public sealed class LeaveCountdown(Label label, int last, Func<int, string> words)
{
    private int? next;

    public static void Leave() => CopyMode.Instance.ApplyQuitCopy();

    /// <summary>Without seconds it rests.</summary>
    public void Reset(int? seconds = null)
    {
        next = seconds;
        label.Object.SetActive(false);
    }

    /// <summary>Once a second.</summary>
    public void Tick()
    {
        if (next is not { } seconds) return;
        label.Object.SetActive(true);
        label.Text = words(seconds);
        next = seconds > last ? seconds - 1 : null;
        if (next == null) Leave();
    }
}
