namespace com.game.module.Achievements;

/// <summary>What the player has achieved.</summary>
[Unbuilt]
public sealed partial class AchievementMode : BaseMode<AchievementMode>
{
    public uint MyPoint { get; set; }
}
