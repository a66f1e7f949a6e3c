namespace com.game.module.Revive;

/// <summary>The line below the hero on which a fight counts down.</summary>
public static class ReviveLine
{
    /// <summary>Getting up for nothing, where the map is safe.</summary>
    public const byte WhereSafe = 4;

    private static Label? Line => MainView.Existing?.FindInChild<Label>("revive");

    /// <summary>Counts the seconds down until a fallen hero gets up by itself.</summary>
    public static void GetUpIn(int seconds, string words = "BossTipsView_700")
    {
        Lifetimes.Map.AtEnd(typeof(ReviveLine), Hide);
        Lifetimes.Map.CountDown(Line!, Deadline.In(seconds, ClockKind.Game), left => left + Word(words), over: static () =>
        {
            Hide();
            RoleMode.Instance.ReLife(WhereSafe);
        });
        Line!.Object.SetActive(true);
    }

    public static void Show(string text)
    {
        Line?.Text = text;
        Line?.Object.SetActive(true);
    }

    public static void Hide() => Line?.Object.SetActive(false);
}
