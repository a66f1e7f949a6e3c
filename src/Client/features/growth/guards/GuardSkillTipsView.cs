namespace com.game.module.GuardSprite;

/// <summary>A guardian's skill wakes with a stage, and the last digit of its id tells its level.</summary>
public sealed class GuardSkillTipsView : SkillTip<GuardSkillTipsView>
{
    private const int TopLevel = 10;

    private bool IsSkillActive;
    private int acnum;

    public override ViewLayer layerType => ViewLayer.TopUILabyer;

    protected override IAdvanceTrack Track => GuardSpriteMode.Instance;
    protected override bool isActive => IsSkillActive;
    protected override SysSkillBaseVo skillbase => skillIsActive;
    protected override string? Obstacle => !IsSkillActive ? "GuardSkillTipsView_1000" : Level == TopLevel ? "GuardSkillTipsView_1100" : null;

    private int Level => skillbase.id % TopLevel + 1;

    /// <param name="acnum">The stage at which a sleeping skill wakes.</param>
    public void OpenView(bool active, uint skillid, int pos, int acnum)
    {
        IsSkillActive = active;
        this.acnum = acnum;
        OpenView(skillid, pos);
    }

    protected override void ShowStep(bool isRaised)
    {
        var (needs, free, level) = isRaised
            ? ("GuardSkillTipsView_800", "GuardSkillTipsView_700", "GuardSkillTipsView_900")
            : ("SkilltipsView_300", "SkilltipsView_200", "SkilltipsView_600");
        grade.Text = Word(level) + Level;
        cost.Text = !IsSkillActive ? $"[9cff00]{acnum}{Word("SkilltipsView_500")}"
            : Level < TopLevel && goodsneeds is var (item, count) ? $"{Word(needs)}{GoodsNames.Coloured(item)} x({Held(item, count)}/{count})"
            : Word(free);
    }
}
