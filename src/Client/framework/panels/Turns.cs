namespace com.game.Public.core;

/// <summary>Marks the small panels that wait for an answer beside the hero. What a guide says keeps clear of them.</summary>
public interface ICard;

/// <summary>
/// What comes up by itself comes one at a time: cards, offers and achievements wait for each other, until the player has read what is open, for
/// the end of a talk or a story, and until the stars of a new level have fallen.
/// </summary>
public static class Turns
{
    private const float StarsFall = 3;

    [OfPlayer] private static List<Action> Waiting { get; } = [];
    [OfPlayer] private static double starsEnd;

    private static bool IsQuiet => Clock.RealTime >= starsEnd && !MapMode.IsChangingScene && !ViewManager.IsReading && !ViewManager.IsLoading
        && !ViewManager.openViewList.Exists(static view => view is ICard or AchievementMessageView);

    /// <summary>The hero is about to have a new level.</summary>
    public static void LetStarsFall() => starsEnd = Clock.RealTime + StarsFall;

    /// <summary>Opens something now, or when its turn comes.</summary>
    public static void Await(Action open)
    {
        if (!Holds(open)) open();
    }

    /// <summary>Whether it has to wait for its turn; then it is opened later. Asking twice is asking once.</summary>
    internal static bool Holds(Action open)
    {
        if (IsQuiet) return false;
        if (!Waiting.Contains(open)) Waiting.Add(open);
        return true;
    }

    internal static void CallNext()
    {
        if (Waiting is not [var next, ..] || !IsQuiet) return;
        Waiting.RemoveAt(0);
        next();
    }
}
