namespace com.game.module.Spellbook;

/// <summary>The spellbook's window.</summary>
[Guide(UIGuideConst.UI_SPELLBOOK)]
public sealed class SpellbookView : ClaimableWindow<SpellbookView, SpellbookMode>
{
    /// <summary>It hovers, and leans its pages towards the reader.</summary>
    private const float Height = 70, Tilt = 40;

    public override string url => "UI/Spellbook/SpellbookView.assetbundle";
    public override int panelID => UIGuideConst.UI_SPELLBOOK;

    protected override bool IsFree => Mode.isFree;
    protected override string? LookCaption => IsAhead ? null : IsOut ? "SpellbookView_200" : "SpellbookView_300";

    private bool IsOut => MeVo.instance.spellbookVo?.m_Lvl == Viewed;

    /// <param name="posed">The row that says how it lies.</param>
    internal static void ShowBook(ModelStage stage, int level, SysSpellbook? posed) => stage.Show(
        ready => Exhibits.Spellbook((uint)level, ready), new(posed?.model_radio ?? 0, posed?.show_angle ?? 0, Height) { Tilt = Tilt }, _ => stage.PlayOnce("show"));

    public bool SpellbookEquipTip() => TrumpEquipTip();

    protected override void AskServer() => SendAndWait(Module_125.write_125_1());

    protected override AdvanceBox NewBox(SceneObject root) => new CompanionBox(root, Mode, new("WingView_1600", "WingView_1700", "WingView_2000"));

    protected override void Claim()
    {
        CloseView();
        SpellbookControl.Instance.GetSpellbook();
    }

    protected override void StageFigure(int level) => ShowBook(figure, level, Mode.GetSpellbookAdvanceInfo((uint)level));

    protected override void OpenTalent(uint skill) => TrumpSkillTipsView.Instance.OpenView(skill, isNormal: false, active: true);

    protected override void OpenSkillTip(uint skill, int pos) => SpellbookSkillTipsView.Instance.OpenView(skill, pos);

    protected override void OnLookClick()
    {
        if (IsOut) Mode.Recall();
        else SpellbookControl.Instance.Active((uint)Viewed);
    }
}
