namespace com.game.module.Skill;

public sealed partial class SkillMode
{
    /// <summary>Players at whom the player may hit back.</summary>
    public List<ulong> BackKillFlags { get; } = [];

    /// <summary>Takes potions when the settings say so.</summary>
    public void CheckAutoEatHpMp() { }
}
