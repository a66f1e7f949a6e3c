namespace com.game.module.Trump;

/// <summary>The track's page of the treasure window. Its skills come with the stages, and a stage's figure fights beside the player.</summary>
[InTemplate(TrumpView.Template, "Advance")]
public sealed partial class TrumpAdvanceView : AdvancePanel<TrumpAdvanceView>
{
    [Child("left/skill/Grid/item")] private Button talent;
    [Child("left/skill/Grid/item/icon")] private Sprite talentIcon;
    [Child("left/btn_property")] private Button btn_property;

    public override int panelID => UIGuideConst.UI_GUIDE_TRUMP_MAIN;

    protected override IAdvanceTrack Track => Mode;
    protected override string SkillGrid => "left/normalskill/Grid";
    protected override string? LookCaption => IsAhead ? null : IsGoOutTrump(Viewed) ? "TrumpAdvanceView_1100" : "TrumpAdvanceView_1200";

    private static TrumpMode Mode => TrumpMode.Instance;

    public static uint getTrainAttMax(SysTrumpVo? trump, int attr) => TrumpLogic.getTrainAttMax(trump, attr);

    /// <summary>For scripts.</summary>
    public void UpdateRight() { }

    public bool IsGoOutTrump(int lvl) => LingBaoGroupMode.Instance.IsOut((uint)lvl);

    /// <summary>Unlike the mode's dot, the page's marks compare pieces by their extra attribute alone.</summary>
    public double getAtt(PGoods goods) => VoUtils.GetEquiptVo(goods) is { } row ? TrackPiece.Starred(TrackPiece.Extra(row), goods) : 0;

    public override void Clear()
    {
        WarnOfLapse();
        base.Clear();
    }

    protected override AdvanceBox NewBox(SceneObject root) =>
        new CompanionBox(root, Mode, new("TrumpAdvanceView_700", "TrumpAdvanceView_800", "TrumpAdvanceView_1300")) { EndsQuietly = true };

    protected override bool IsMarked(byte pos) =>
        GetEquip(pos).Exists(piece => VoUtils.GetEquiptVo(piece)?.lvl <= Shown.Stage && (WornAt(pos) is not { } worn || getAtt(piece) > getAtt(worn)));

    protected override void Init()
    {
        base.Init();
        talent.onClick = _ => TrumpSkillTipsView.Instance.OpenView(Mode.TalentSkillAt(Shown.Stage), isNormal: false);
        btn_property.onClick = static _ => TrumpAdvanceTipsView.Instance.OpenView();
    }

    protected override void Browse(int level)
    {
        base.Browse(level);
        ShowOutfit();
    }

    protected override void AskServer() => SendAndWait(Module_38.write_38_49());

    protected override void ShowName(TrackStage stage) => stageName.Text = ColorUtils.GetEquipColor(stage.Color, stage.Name);

    protected override string[] Values(TrackStage stage) => Mode.RowsAt(stage);

    protected override string[] NextValues(TrackStage next, TrackStage stage) => Mode.RowsAt(next);

    protected override void ShowFigure()
    {
        talentIcon.SpriteName = $"{SkillOf(Mode.TalentSkillAt(Shown.Stage))?.icon}";
        figure.ShowTreasure(TrumpLogic.CreateTrumpVo((uint)Viewed, 1, 0, 0));
    }

    protected override IEnumerable<SkillSlot> Skills(TrackStage stage) => (Mode.GetTrumpAdvanceInfo((uint)Viewed)?.normal_skill ?? [])
        .Select(static id => new SkillSlot(SkillOf(id)?.icon ?? 0, IsAsleep: false, CanRise: false, () => TrumpSkillTipsView.Instance.OpenView(id, isNormal: true)));

    protected override void OnLookClick() => LingBaoGroupControl.Instance.RequestActive(IsGoOutTrump(Viewed) ? 0 : (uint)Viewed, 0);

    private static SysSkillBaseVo? SkillOf(uint id) => BaseDataMgr.instance.Find<SysSkillBaseVo>(id);
}
