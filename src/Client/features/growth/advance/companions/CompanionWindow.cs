namespace com.game.module.Advance;

/// <summary>The window of a companion's track, on the piece "companion-track": each stage is a figure with a talent, which can be sent out.</summary>
public abstract partial class CompanionWindow<T, TMode> : AdvanceWindow<T>
    where T : CompanionWindow<T, TMode>, new() where TMode : CompanionTrackMode<TMode>, new()
{
    /// <summary>Its icon stands for a stage without a talent.</summary>
    private const uint NoTalent = 61000;

    [Child("left/skill/Grid/item")] private Button talent;
    [Child("left/skill/Grid/item/icon")] private Sprite talentIcon;
    [Child("left/skill/Grid/item/bg/Label")] private Label talentName;

    private int staged;

    protected static TMode Mode => CompanionTrackMode<TMode>.Instance;

    protected override IAdvanceTrack Track => Mode;
    protected override string SkillGrid => "left/normalskill/Grid";
    protected override bool PreviewsUnbegun => true;

    /// <summary>Puts the figure of a stage on <see cref="AdvancePanel{T}.figure"/>.</summary>
    protected abstract void StageFigure(int level);

    protected abstract void OpenTalent(uint skill);

    protected override void ShowName(TrackStage stage) => stageName.Text = ColorUtils.GetEquipColor(stage.Color, stage.Name);

    protected override string[] Values(TrackStage stage) => Mode.RowsAt(stage);

    protected override string[] NextValues(TrackStage next, TrackStage stage) => Mode.RowsAt(next);

    protected sealed override void ShowFigure()
    {
        ShowTalent(Mode.TalentSkillAt(Viewed));
        if (staged != Viewed || figure.Display == null) StageFigure(staged = Viewed);
    }

    private void ShowTalent(uint id)
    {
        if (BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id != 0 ? id : NoTalent) is not { } skill) return;
        talentIcon.SpriteName = $"{skill.icon}";
        talentName.Text = id != 0 ? skill.name : "";
        talent.onClick = id != 0 ? _ => OpenTalent(id) : null;
    }
}
