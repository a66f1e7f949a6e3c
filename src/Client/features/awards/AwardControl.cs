namespace com.game.module.Copy;

public sealed partial class AwardControl : BaseControl<AwardControl>
{
    /// <summary>The player has cheered; now the reward is shown.</summary>
    [Unbuilt]
    public void winActionPlayOver() { }

    [Unbuilt]
    public void AwardEnd() { }
    [Unbuilt] public bool bWaitPlayWinAnim { get; set; }
    [Unbuilt] public void PlayWinAnim() { }
    [Unbuilt] public bool CanInterrupt => true;
}
