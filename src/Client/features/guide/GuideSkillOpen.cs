namespace com.game.module.Guide;

/// <summary>Shows a new skill to the player.</summary>
[Unbuilt]
public sealed partial class GuideSkillOpen : Singleton<GuideSkillOpen>
{
    public void CheckStartStage() { }

    public void CheckMonsterBorn(int monsterId) { }

    /// <summary>The player is old enough for the first to the fourth skill.</summary>
    public bool IsSkillOpen(int index) => true;
    public void CheckEnterScene(uint mapId) { }
    public void ShowTalentSkill() { }
    public void CheckShowGuide() { }
    public int guideSkillId { get; set; } = -1;
}
