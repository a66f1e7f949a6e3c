namespace com.game.module.Drawing;

/// <summary>An arrow over a wheel whose fields are counted clockwise from the top.</summary>
/// <param name="offset">Degrees beyond the middle of its field at which the arrow rests.</param>
/// <param name="sound">Heard while it spins.</param>
public sealed class ArrowWheel(SceneObject arrow, int fields, Lifetime whileOpen, float offset = 0, string? sound = null)
{
    public const float Seconds = 5, NineTurns = 3240;

    public bool IsSpinning { get; private set; }

    /// <summary>The field that the arrow is over.</summary>
    public int Field => ((int)MathF.Round((-arrow.Transform.LocalEuler.Z - offset) * fields / 360) % fields + fields) % fields;

    /// <param name="stopped">Called as well when the view closes first: what was won is always told.</param>
    public void Spin(int field, Action stopped)
    {
        whileOpen.Stop(this);
        Point(Field); // from within one turn, or the second spin would have nowhere to go
        var spin = Tweens.Rotate(arrow, new(0, 0, AngleOf(field) - NineTurns), Seconds).Ease(Easing.CubicEaseOut).Then(() => whileOpen.Stop(this));
        whileOpen.AtEnd(this, () =>
        {
            spin.Stop();
            IsSpinning = false;
            if (sound != null) SoundMgr.Instance.Stop(sound, false);
            stopped();
        });
        IsSpinning = true;
        if (sound != null) SoundMgr.Instance.PlayUIAudio(sound);
    }

    public void Point(int field) => arrow.Transform.LocalEuler = new(0, 0, AngleOf(field));

    private float AngleOf(int field) => -(360f / fields * field + offset);
}
