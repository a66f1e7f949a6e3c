namespace com.game.module.Copy;

public sealed partial class CopyMode
{
    /// <summary>The player runs towards the gate of a dungeon.</summary>
    public static bool IsRunOpenCopy { get; set; }
}
