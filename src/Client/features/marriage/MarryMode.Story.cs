namespace com.game.module.marry;

public sealed partial class MarryMode
{
    /// <summary>The story of a wedding plays.</summary>
    public static bool IsOnMarryStroy { get; set; }
}
