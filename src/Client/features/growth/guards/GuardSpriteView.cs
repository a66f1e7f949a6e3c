namespace com.game.module.GuardSprite;

/// <summary>The guardian's page of the character window.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.GuardSpriteView))]
public sealed partial class GuardSpriteView : AdvancePanel<GuardSpriteView>
{
    private static readonly StagePose Pose = new(Scale: 130);

    [Child("left/name/name")] private Label guardname;

    public override int panelID => UIGuideConst.UI_GUIDE_Guard;

    protected override IAdvanceTrack Track => GuardSpriteMode.Instance;

    /// <summary>A guardian always has some look.</summary>
    protected override string? LookCaption => IsAhead || MeVo.instance.guardVO?.guardID == Viewed ? null : "GuardSpriteView_700";

    internal static void ShowGuard(ModelStage stage, int level) =>
        stage.Show(ready => Exhibits.Guard((uint)level, ready), Pose, _ => (stage.Display as GuardDisplay)?.effectControler?.SetVisible(true));

    protected override AdvanceBox NewBox(SceneObject root) => new GuardAdvanceBox(root);

    protected override void Init()
    {
        base.Init();
        foreach (var hold in EquipmentSlots.Select(HoldOf))
        {
            hold.onRepeatPress = onItemRepeatePress;
            hold.onRelease = onItemRelease;
        }
    }

    /// <summary>The name is a rank and a name proper, with a dot between them.</summary>
    protected override void ShowName(TrackStage stage)
    {
        var parts = stage.Name.Split('·', StringSplitOptions.TrimEntries);
        stageName.Text = parts[0].InQuality(stage.Color);
        guardname.Text = parts[^1].InQuality(stage.Color);
    }

    protected override void ShowFigure()
    {
        if ((figure.Display?.Vo as GuardVo)?.guardID != Viewed) ShowGuard(figure, Viewed);
    }

    protected override void OnLookClick() => GuardSpriteControl.Instance.request9((byte)Viewed);

    protected override string[] Values(TrackStage stage) => [.. TrackSum.ByPlace(stage, stage, Shown, Track.Worn, isAhead: false).Select(TrackSum.Written)];

    /// <summary>The wish value itself counts as attack.</summary>
    protected override uint[] Gains(TrackStage stage) => [Shown.Wish];
    protected override string GainWords => "GuardSpriteView_1400";

    protected override void OpenTalentTip(TrackStage stage) => GuardTalentTipsView.Instance.OpenView(stage.TalentPill);
    protected override void OpenGrowthTip(TrackStage stage) => GuardGrowupTipsView.Instance.OpenView(stage.GrowthPill, stage.TalentPill[0]);

    protected override IEnumerable<SkillSlot> Skills(TrackStage present) => GuardSpriteMode.Instance.StagesWithSkill()
        .Select((stage, i) => new SkillSlot((int)stage.Brings!.val, IsAsleep: present.Level < stage.Level, CanRise: false, () => OnSkillClick(i + 1, stage)));

    protected override bool IsMarked(byte pos) => WornAt(pos) != null;

    protected override void ShowOutfit()
    {
        base.ShowOutfit();
        foreach (var (i, slot) in EquipmentSlots.Index()) HoldOf(slot).SetData(WornAt(i + 1));
    }

    /// <summary>Its pieces can be looked at before it has come.</summary>
    protected override void OnEquipClick(byte pos)
    {
        if (WornAt(pos) == null || !HoldOf(EquipmentSlots[pos - 1]).WasHeld) OpenChooser(pos);
    }

    private void OnSkillClick(int slot, TrackStage bringer)
    {
        var (pos, first) = ((int)bringer.Brings!.key, bringer.Brings.val);
        if (Shown.Skills.Count < slot) GuardSkillTipsView.Instance.OpenView(false, first, pos, bringer.Level);
        else if (Shown.Skills.LastOrDefault(skill => skill.key == slot) is { } learned) GuardSkillTipsView.Instance.OpenView(true, learned.val, pos, 0);
    }

    private static SimpleRepeatButton HoldOf(ItemContainer slot) => slot.Object.GetOrAdd<SimpleRepeatButton>();

    private static void onItemRepeatePress(SceneObject go, object? data)
    {
        if (data is PGoods piece) WingEquipView.Instance.OpenView(piece, false);
    }

    private static void onItemRelease(SceneObject go, object? data) => WingEquipView.Existing?.CloseView();
}
