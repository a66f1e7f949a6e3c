namespace com.game.module.Trump;

/// <summary>What sun stones are to do for one treasure. The protocol has no request for it: the buttons lead to the stones, or to an empty sender.</summary>
[InTemplate(TrumpOperationView.Template, "trans")]
public sealed partial class TrumpRebirthView : BaseView<TrumpRebirthView>
{
    private const byte FirstSkill = 1, SecondSkill = 2;

    [Child("body/zhuansheng")] private SceneObject rebirth;
    [Child("body/zhuansheng/btn_trans")] private Button btn_trans;
    [Child("body/zhuansheng/demand/Sprite/add")] private Button addForRebirth;
    [Child("body/zhuansheng/demand/stones")] private ItemContainer stones;
    [Child("body/skill{0}", 2, From = 1)] private UIWidgetContainer[] skills;
    [Child("ChoicePanel")] private SceneObject skillChoicePanel;
    [Child("ChoicePanel/btn_close")] private Button closeChoice;
    [Child("ChoicePanel/title")] private Label title;
    [Child("ChoicePanel/text/skill1")] private Label now;
    [Child("ChoicePanel/text/skill2")] private Label next;
    [Child("ChoicePanel/demand")] private SceneObject demand;
    [Child("ChoicePanel/demand/stone")] private ProgressBar stone;
    [Child("ChoicePanel/demand/stone/num")] private Label num;
    [Child("ChoicePanel/demand/Sprite/Sprite/add")] private Button addForSkill;
    [Child("ChoicePanel/demand/btn_skillup")] private Button btn_skillup;

    private uint trumpId;

    public override int panelID => UIGuideConst.UI_PET_REBIRTH_LEARN;

    public TrumpVo? currentTrumpVo => TrumpMode.Instance.GetTrumpByTrumpId(trumpId);
    public byte CurrentSkill { get; private set; }

    public void OpenView(uint trumpId)
    {
        this.trumpId = trumpId;
        OpenView();
    }

    public void SetRebirthButton()
    {
        rebirth.SetActive(true);
        stones.Show(GoodsConst.SUN_STONE, (uint)Holdings.Count(GoodsConst.SUN_STONE));
    }

    public void SetSkillChoicePanel(SysSkillBaseVo skillvo, byte type)
    {
        title.Text = Word(type == FirstSkill ? "TrumpRebirthView_200" : "TrumpRebirthView_300");
        Describe(now, "TrumpRebirthView_100", skillvo);
        var higher = skillvo.next == 0 ? null : BaseDataMgr.instance.GetSysSkillBaseVo((uint)skillvo.next);
        demand.SetActive(higher != null);
        next.Object.SetActive(higher != null);
        if (higher == null) return;

        Describe(next, "TrumpRebirthView_400", higher);
        var count = Holdings.Count(GoodsConst.SUN_STONE);
        stone.Value = count / Math.Max(1f, skillvo.need_value);
        num.Text = $"{count}/{skillvo.need_value}";
        btn_skillup.onClick = count < skillvo.need_value ? OnAddUpgradeItemClick : _ => TrumpControl.Instance.SendUpgradeRebirthSkill(trumpId, type);
    }

    public void OnAddUpgradeItemClick(SceneObject? go) => GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.SUN_STONE);

    protected override void Init()
    {
        btn_trans.onClick = addForRebirth.onClick = addForSkill.onClick = OnAddUpgradeItemClick;
        closeChoice.onClick = _ => skillChoicePanel.SetActive(false);
    }

    protected override void HandleAfterOpenView()
    {
        var row = currentTrumpVo?.SysTrump;
        ShowSkill(FirstSkill, row?.talent_skill ?? 0);
        ShowSkill(SecondSkill, row?.normal_skill.FirstOrDefault() ?? 0);
        skillChoicePanel.SetActive(false);
    }

    protected override void Fill() => SetRebirthButton();

    private static void Describe(Label line, string key, SysSkillBaseVo skill)
    {
        line.Text = $"[009CED]{Word(key)}{skill.skill_lvl}[-]";
        line.Object.Get<Label>("skilltxt")!.Text = $"[7A93B1]{skill.desc}[-]";
    }

    private void ShowSkill(byte slot, uint id)
    {
        var (button, skill) = (skills[slot - 1], id == 0 ? null : BaseDataMgr.instance.GetSysSkillBaseVo(id));
        TrumpLogic.setSkillItem(skill, button.Object, isGray: false, isLock: false);
        button.Object.Get<Label>("name")!.Text = skill?.name ?? "";
        button.onClick = _ =>
        {
            CurrentSkill = slot;
            skillChoicePanel.SetActive(true);
            if (skill != null) SetSkillChoicePanel(skill, slot);
        };
    }
}
