namespace com.game.module.Guild;

/// <summary>Six bonuses that a member raises for gold and devotion.</summary>
[Guide(UIGuideConst.UI_GUIDE_GUILD_SKILL)]
public sealed partial class GuildSkillView : GuildWindow<GuildSkillView>
{
    [Child("left/item{0}", 6)] private UIWidgetContainer[] slots;
    [Child("right/name")] private Label labName;
    [Child("right/desc")] private Label labDesc;
    [Child("right/now/name")] private Label labNowName;
    [Child("right/now/value")] private Label labNowValue;
    [Child("right/next/name")] private Label labNextName;
    [Child("right/next/value")] private Label labNextValue;
    [Child("right/next/toptip")] private SceneObject topTip;
    [Child("right/gold/value")] private Label labGold;
    [Child("right/gold/held")] private Label labGoldHeld;
    [Child("right/devotion/value")] private Label labDevotion;
    [Child("right/devotion/held")] private Label labDevotionHeld;
    [Child("right/btn_learn")] private Button btnLearn;

    /// <summary>A skill keeps its slot when it rises.</summary>
    [OfPlayer] private static int selected;

    public override string url => "UI/Guild/GuildSkillView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_GUILD_SKILL;

    private SysSkillBaseVo? Selected => selected < Mode.GuildSkills?.Count ? GuildMode.SkillOf(Mode.GuildSkills[selected]) : null;

    public override void OpenView()
    {
        if (Me.guildId == 0)
        {
            MessageManager.Show(Word("GuildSkillView_600"));
            return;
        }
        base.OpenView();
    }

    public void ShowSkillList()
    {
        if (Mode.GuildSkills is not { } held) return;
        foreach (var (i, slot) in slots.Index())
        {
            var isHeld = i < held.Count;
            if (GuildMode.SkillOf(isHeld ? held[i] : Mode.initGuildSkills[i]) is not { } skill) continue;
            slot.FindChild("item/hightlight")!.SetActive(isHeld && i == selected);
            slot.FindChild("lock")!.SetActive(isHeld);
            slot.FindChild("unlock")!.SetActive(!isHeld);
            slot.Object.Get<Sprite>("item/pzk")!.SpriteName = isHeld ? $"{skill.icon}" : "";
            slot.Object.Get<Label>("lock/name")!.Text = $"{skill.name} Lv.{skill.skill_lvl}";
            slot.Object.Get<Label>("unlock/name")!.Text = Word("GuildSkillView_200") + skill.lvl + Word("GuildSkillView_300");
        }
        SetSelectItem();
    }

    protected override void Init()
    {
        btnLearn.onClick = _ => LearnOnClick();
        foreach (var (i, slot) in slots.Index()) slot.onClick = _ => SkillOnClick(i);
    }

    protected override void AskServer() => Mode.RequestSkillInfo();

    protected override void Fill() => ShowSkillList();

    private void SkillOnClick(int slot)
    {
        if (slot < Mode.GuildSkills?.Count) selected = slot;
        ShowSkillList();
    }

    private void SetSelectItem()
    {
        if (Selected is not { } skill) return;
        var next = skill.next < 1 ? null : GuildMode.SkillOf((uint)skill.next);
        labName.Text = $"{skill.name}  Lv.{skill.skill_lvl}";
        labDesc.Text = skill.desc;
        (labNowName.Text, labNowValue.Text) = BonusOf(skill);
        (labNextName.Text, labNextValue.Text) = next == null ? ("", "") : BonusOf(next);
        topTip.SetActive(next == null);
        ShowPrice(labGold, skill.beiley, Me.gold >= (ulong)skill.beiley);
        ShowPrice(labDevotion, skill.need_value, Mode.Devotion >= skill.need_value);
        labGoldHeld.Text = Word("Guild.Held", Me.gold);
        labDevotionHeld.Text = Word("Guild.Held", Mode.Devotion);
    }

    private static (string, string) BonusOf(SysSkillBaseVo skill) => ($"{VoUtils.GetRoleAttr(skill.key)}:", $"+{skill.data_fixed}");

    private void LearnOnClick()
    {
        if (Selected is not { } skill || !GoodsConst.isGoldEnough((ulong)skill.beiley, null)) return;
        if (Mode.Devotion < skill.need_value)
        {
            CloseView();
            GuildQifuView.Instance.OpenView();
            return;
        }
        Mode.LearnSkill(skill.unikey);
    }
}
