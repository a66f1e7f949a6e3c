namespace com.game.module.main;

/// <summary>How parts of the main screen come and go: they fade while they slide.</summary>
public static class Slide
{
    public const float Seconds = 0.5f;

    public static void Across(SceneObject part, bool isComing, float rest, float away)
    {
        var at = part.Transform.LocalPosition;
        Fade(part, isComing);
        TweenUtils.AddTweenPositionComponent(part, at with { X = isComing ? away : rest }, at with { X = isComing ? rest : away }, Seconds, true);
    }

    public static void Upwards(SceneObject part, bool isComing, float rest, float away)
    {
        var at = part.Transform.LocalPosition;
        Fade(part, isComing);
        TweenUtils.AddTweenPositionComponent(part, at with { Y = isComing ? away : rest }, at with { Y = isComing ? rest : away }, Seconds, true);
    }

    public static void Fade(SceneObject part, bool isComing, float seconds = Seconds) =>
        TweenUtils.AddTweenAlphaComponent(part, isComing ? 0 : 1, isComing ? 1 : 0, seconds, true);
}

/// <summary>Lets a panel's step do something once a second of the game, beginning with the first step.</summary>
public sealed class Pulse(float seconds = 1)
{
    private double next;

    public bool IsDue()
    {
        if (Clock.Time <= next) return false;
        next = Clock.Time + seconds;
        return true;
    }
}
