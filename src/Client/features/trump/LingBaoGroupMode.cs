namespace com.game.module.Trump;

/// <summary>The groups in which treasures fight.</summary>
[Unbuilt]
public sealed partial class LingBaoGroupMode : BaseMode<LingBaoGroupMode>
{
    /// <summary>For scripts to fill.</summary>
    public void clearTempVO() { }
}
