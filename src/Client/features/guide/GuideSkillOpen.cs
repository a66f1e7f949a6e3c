namespace com.game.module.Guide;

/// <summary>Shows a new skill to the player.</summary>
[Unbuilt]
public sealed partial class GuideSkillOpen : Singleton<GuideSkillOpen>
{
    public void CheckStartStage() { }

    public void CheckMonsterBorn(int monsterId) { }
}
