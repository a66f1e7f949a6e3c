namespace com.game.module.Guide;

/// <summary>Shows a new skill to the player.</summary>
[Unbuilt]
public sealed partial class GuideSkillOpen : Singleton<GuideSkillOpen>
{
    public void CheckStartStage() { }

    public void CheckMonsterBorn(int monsterId) { }

    /// <summary>The player is old enough for the first to the fourth skill.</summary>
    public bool IsSkillOpen(int index) => MeVo.instance.Level >= GetSkillOpenLevel(index);

    public int GetSkillOpenLevel(int index) => index switch { 1 => 4, 2 => 8, 3 => 12, 4 => 18, _ => 0 };

    public void SetSkillOpen(int index, int value) => LocalVarManager.SetInt("Guide_SkillOpen" + index, value);

    /// <summary>Two dungeons each show a skill that is still to come.</summary>
    public void CheckEnterScene(uint mapId)
    {
        var skill = mapId switch { 20012 => 2, 20022 => 3, _ => 0 };
        if (!IsSkillOpen(skill)) BattleSkillsView.Instance.ShowSkillGuide(skill);
    }

    public void ShowTalentSkill() { }
    public void CheckShowGuide() { }
    public int guideSkillId { get; set; } = -1;
}
