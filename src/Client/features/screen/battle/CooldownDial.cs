namespace com.game.module.Battle;

/// <summary>The shade or gauge on a button that needs time, with the seconds left. It may be told the same every frame at no cost.</summary>
public sealed class CooldownDial : Component
{
    private int? written;

    [Stored] public Sprite? Shade { get; set; }
    [Stored] public Label? Seconds { get; set; }

    public float Fill { get => Shade!.FillAmount; set => Shade!.FillAmount = float.IsFinite(value) ? value : 0; }

    public bool IsCounting => written != null;

    /// <summary>Without seconds there is no number.</summary>
    public void Show(float fill, int? seconds = null)
    {
        Fill = fill;
        if (seconds == written) return;
        written = seconds;
        Seconds!.Text = $"{seconds}";
    }

    /// <summary>The second that has begun counts as a whole one.</summary>
    public static int? Begun(float left) => left > 0 ? (int)left + 1 : null;
}
