using System.Numerics;

namespace com.game.module.main;

/// <summary>How parts of the main screen come and go: they fade while they slide.</summary>
public static class Slide
{
    public const float Seconds = 0.5f;

    private static bool isAtOnce;

    /// <summary>What this call slides is at its end straight away.</summary>
    public static void AtOnce(Action slide)
    {
        var before = isAtOnce;
        isAtOnce = true;
        try { slide(); }
        finally { isAtOnce = before; }
    }

    public static void Across(SceneObject part, bool isComing, float rest, float away)
    {
        var at = part.Transform.LocalPosition;
        Move(part, isComing, at with { X = rest }, at with { X = away }, Easing.Linear);
    }

    public static void Upwards(SceneObject part, bool isComing, float rest, float away, Easing easing = Easing.Linear)
    {
        var at = part.Transform.LocalPosition;
        Move(part, isComing, at with { Y = rest }, at with { Y = away }, easing);
    }

    public static AlphaTween Fade(SceneObject part, bool isComing, float seconds = Seconds) =>
        TweenUtils.AddTweenAlphaComponent(part, isComing ? 0 : 1, isComing ? 1 : 0, isAtOnce ? 0 : seconds, true);

    private static void Move(SceneObject part, bool isComing, Vector3 rest, Vector3 away, Easing easing)
    {
        Fade(part, isComing).Easing = easing;
        TweenUtils.AddTweenPositionComponent(part, isComing ? away : rest, isComing ? rest : away, isAtOnce ? 0 : Seconds, true).Easing = easing;
    }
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
