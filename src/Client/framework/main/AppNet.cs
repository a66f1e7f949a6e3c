namespace com.game;

/// <summary>The one connection and the one main object.</summary>
public static class AppNet
{
    /// <summary>The game server chosen last.</summary>
    public static string ip = "";
    public static int port;

    /// <summary>None until the start-up has come as far as the main initialisation.</summary>
    public static Main main = null!;

    /// <summary>Every request of the game goes out here.</summary>
    public static ISocket gameNet = null!;

    /// <summary>Counts the requests of the whole run, whatever connection they use.</summary>
    public static int uniq = 99;
}
