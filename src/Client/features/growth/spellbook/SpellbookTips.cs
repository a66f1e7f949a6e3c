namespace com.game.module.Spellbook;

public sealed class SpellbookAdvancetipsMode(TrackInfo m_CurSpellbookAdvanceInfo)
    : TrackAdvancetipsMode(SpellbookMode.Instance, m_CurSpellbookAdvanceInfo.lvl)
{
    public static Dictionary<PropertyConst, int> AllAttr(uint ilvl) => SpellbookMode.Instance.AllAttr(ilvl);

    public SysSpellbook? GetDataVo() => SpellbookMode.Instance.GetSpellbookAdvanceInfo((uint)Left);
    public override string AdvanceName() => Title("AdvancetipsView_600");
    public override void LoadMode(ModelStage stage) => SpellbookView.ShowBook(stage, Reached, GetDataVo());
}

public sealed class SpellbookSkillTipsView : SkillTip<SpellbookSkillTipsView>
{
    protected override IAdvanceTrack Track => SpellbookMode.Instance;
}
