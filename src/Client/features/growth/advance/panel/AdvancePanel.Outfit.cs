namespace com.game.module.Advance;

// Pills, skills and equipment. None of them can be touched before the track has begun.
public abstract partial class AdvancePanel<T>
{
    [Child("left/aptitude")] private Button btn_talent;
    [Child("left/growup")] private Button btn_growth;
    [Child("left/equip/Grid")] private SceneObject equipmentGrid;

    /// <summary>A skill as its slot shows it.</summary>
    protected sealed record SkillSlot(int Icon, bool IsAsleep, bool CanRise, Action? Open);

    protected ItemContainer[] EquipmentSlots { get; private set; } = [];

    protected virtual string SkillGrid => "left/skill/Grid";

    /// <summary>The pieces in the bag that fit a slot.</summary>
    public List<PGoods> GetEquip(byte pos) => Track.Candidates(pos);

    public bool TrumpEquipTip() => EquipmentSlots.Index().Any(slot => IsMarked((byte)(slot.Index + 1)));

    protected virtual void OpenTalentTip(TrackStage stage) => MountTalentTipsView.Instance.OpenView(stage.TalentPill, Track.Traits.Kind);

    protected virtual void OpenGrowthTip(TrackStage stage) =>
        MountGrowupTipsView.Instance.OpenView(stage.GrowthPill, stage.TalentPill[0], Track.Traits.Kind);

    protected virtual void OpenSkillTip(uint skill, int pos) => MountSkillTipsView.Instance.OpenView(skill, pos, Track.Traits.Kind);

    protected virtual IEnumerable<SkillSlot> Skills(TrackStage stage) => HasBegun
        ? Shown.Skills.Select(slot => SlotOf(slot.val, () => OpenSkillTip(slot.val, (int)slot.key)))
        : stage.Skills.Select(static skill => SlotOf((uint)skill, null));

    protected virtual bool IsMarked(byte pos) => HasBegun && Track.HasBetter(pos);

    protected virtual void OnEquipClick(byte pos)
    {
        if (HasBegun) OpenChooser(pos);
    }

    protected void OpenChooser(byte pos) =>
        ChoiceequipView.Instance.OpenView(pos, Track.Traits.Kind, Track.Traits.Samples.ElementAtOrDefault(pos - 1));

    protected PGoods? WornAt(int pos) => Track.Worn.Find(piece => piece.pos == pos);

    protected virtual void ShowOutfit()
    {
        if (Present is not { } stage) return;
        btn_talent.isEnabled = btn_growth.isEnabled = HasBegun;
        btn_talent.SetActive("tips", Track.CheckAptitudeTips());
        btn_growth.SetActive("tips", Track.CheckGrowupTips());
        ShowSkills([.. Skills(stage)]);
        foreach (var (i, slot) in EquipmentSlots.Index())
        {
            slot.ShowQuietly(WornAt(i + 1));
            slot.SetBind(0);
            slot.SetActive("jia", IsMarked((byte)(i + 1)));
        }
    }

    private static SkillSlot SlotOf(uint id, Action? open) => BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id) is { } skill
        ? new(skill.icon, skill.skill_lvl < 1, open != null && Holdings.Holds(skill.goods_need), open)
        : new(0, true, false, null);

    private void ShowSkills(List<SkillSlot> skills)
    {
        foreach (var (i, slot) in FindChild(SkillGrid)!.Children.Index())
        {
            slot.SetActive(i < skills.Count);
            if (skills.ElementAtOrDefault(i) is not { } skill) continue;
            var icon = slot.Get<Sprite>("icon")!;
            icon.SpriteName = skill.Icon == 0 ? "" : $"{skill.Icon}";
            icon.Grey = skill.IsAsleep;
            slot.Find("uptips")!.SetActive(skill.CanRise);
            slot.Get<Button>()!.onClick = _ => skill.Open?.Invoke();
        }
    }

    private void WireOutfit()
    {
        btn_talent.onClick = _ => WithPills(OpenTalentTip);
        btn_growth.onClick = _ => WithPills(OpenGrowthTip);
        EquipmentSlots = [.. equipmentGrid.Children.Select(static slot => slot.Get<ItemContainer>()!)];
        foreach (var (i, slot) in EquipmentSlots.Index()) slot.onClick = _ => OnEquipClick((byte)(i + 1));

        void WithPills(Action<TrackStage> open)
        {
            if (Present is { TalentPill: [_, _, ..], GrowthPill: [_, _, ..] } stage) open(stage);
        }
    }
}
