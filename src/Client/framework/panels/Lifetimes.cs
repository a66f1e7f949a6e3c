namespace com.game.Public.core;

/// <summary>The lifetimes that outlast a panel's. What is started through one of them needs nobody to clear it up.</summary>
public static class Lifetimes
{
    /// <summary>Until somebody else signs in.</summary>
    public static Lifetime Player { get; } = new();

    /// <summary>Until the hero leaves the map.</summary>
    public static Lifetime Map { get; } = new();

    /// <summary>Until the connection is lost: for what the server still owes an answer.</summary>
    public static Lifetime Link { get; } = new();

    [At(Relogin.PlayerEnds)]
    private static void EndPlayer()
    {
        Link.End();
        Map.End();
        Player.End();
        Timers.CancelAll();
    }

    [At(ClearingScene.MapEnds)]
    private static void EndMap() => Map.End();

    [At(LinkLost.LinkEnds)]
    private static void EndLink() => Link.End();
}
