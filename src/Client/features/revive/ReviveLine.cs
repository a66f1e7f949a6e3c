namespace com.game.module.Revive;

/// <summary>The line below the hero on which a fight counts down.</summary>
public static class ReviveLine
{
    /// <summary>Getting up for nothing, where the map is safe.</summary>
    public const byte WhereSafe = 4;

    private static Label? Line => MainView.Existing?.FindInChild<Label>("revive");

    public static void Show(string text)
    {
        Line?.Text = text;
        Line?.Object.SetActive(true);
    }

    public static void Hide() => Line?.Object.SetActive(false);
}
