namespace com.game.module.GuardSprite;

public sealed partial class GuardSpriteMode : BaseMode<GuardSpriteMode>
{
    /// <summary>The player wants to see the companions that do not fight.</summary>
    public bool isShowGuard { get; set; } = true;
}
