using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>Does one thing over and over, with a short breath in between.</summary>
internal sealed class Habit : Component
{
    private const float Breath = 0.5f;
    private double _idleSince;

    public string Clip = "";

    protected override void OnStep()
    {
        if (Get<ClipAnimation>() is not { } animation) return;
        if (!animation.IsPlaying) { animation.Play("idel"); _idleSince = Clock.Time; }
        if (animation.IsPlayingClip("idel") && Clock.Time - _idleSince >= Breath) animation.Play(Clip);
    }
}
