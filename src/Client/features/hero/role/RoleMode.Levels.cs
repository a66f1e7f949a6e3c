namespace com.game.module.Role;

// A new level, and what it opens.
public sealed partial class RoleMode
{
    /// <summary>Before and after the last level-up.</summary>
    public int oldLevel, newLevel;

    public bool Upgraded => oldLevel < newLevel;

    /// <summary>The last level-up has reached this level, or passed it: one task can bring several.</summary>
    public bool HasJustReached(int level) => oldLevel < level && level <= newLevel;

    /// <summary>The dot of the button that shows how to grow stronger.</summary>
    public bool ShowBQTips { get; set; }

    [At(MainDot.Stronger)]
    private bool HasNewAdvice() => ShowBQTips;

    public void PlayerUpgrade(int preLevel, int curLevel)
    {
        oldLevel = preLevel;
        newLevel = curLevel;
        TalkingDataAPI.tkLevelUp(curLevel, LoginMode.Instance.userName, $"{LoginMode.Instance.serverId}", MeVo.instance.Name ?? "");
        ShowBQTips |= HasJustReached(20) || HasJustReached(30) || HasJustReached(40);
        UpdateOpenEffect();
        if (SkillAt(curLevel) is { } skill) Turns.Bring(() => SkillOpenView.Instance.OpenTheView(skill, isSkill: true), anywhere: true);
        DataUpdate(PLAYER_UPGRADE_INFO);
    }

    public void UpdateOpenEffect()
    {
        if (FeatureAt(MeVo.instance.Level) is { } feature) Turns.Bring(() => SkillOpenView.Instance.OpenTheView(feature, isSkill: false), anywhere: true);
    }

    private static SkillOpenView.Skill? SkillAt(int level) => level switch
    {
        4 => SkillOpenView.Skill.Skill1,
        8 => SkillOpenView.Skill.Skill2,
        12 => SkillOpenView.Skill.Skill3,
        18 => SkillOpenView.Skill.Skill4,
        _ => null,
    };

    private static SkillOpenView.Skill? FeatureAt(int level)
    {
        bool Opens(int gate) => OpenLevelLimitManager.GetOpenLevel(gate) == level;

        if (Opens(UIGuideConst.UI_DANCER)) return SkillOpenView.Skill.Dancer;
        if (Opens(UIGuideConst.UI_HALIDOM)) return SkillOpenView.Skill.ShengWu;
        if (Opens(UIGuideConst.UI_ShenBing) && DancerMode.Instance.Stage != 0) return SkillOpenView.Skill.ShenBing;
        return Opens(UIGuideConst.UI_SPELLBOOK) ? SkillOpenView.Skill.Book : null;
    }
}
