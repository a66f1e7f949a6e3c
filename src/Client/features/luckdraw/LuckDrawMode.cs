namespace com.game.module.LuckDraw;

[Unbuilt]
public sealed partial class LuckDrawMode : BaseMode<LuckDrawMode>
{
    /// <summary>The player skips the show of a draw.</summary>
    public bool IsJumpAnima { get; set; }
}
