namespace com.game.module.Love;

/// <summary>The couple's skills, a page of the window of married life. A skill is fed crystal by crystal until it can rise.</summary>
[InTemplate(MarryLifeView.Template, "right/LoveSkill")]
public sealed partial class LoveSkillView : BaseView<LoveSkillView>
{
    [Child("SpriteLeft/list/Grid")] private RowList grid;
    [Child] private Button btn, btn_auto, btn_stop, rules;
    [Child] private Label skillName, skillDesc1, skillDesc2, needNum;
    [Child] private Sprite progress, skillIcon;
    [Child("item")] private ItemContainer itemIc;

    private AutoRun run = null!;
    private int selected;

    private static List<PartnerSkillVO> Skills => LoveMode.Instance.getPartnerSkills();
    private static bool HasCrystal => GoodsMode.Instance.getGoodsCountInBag(GoodsConst.LOVE_CRYSTAL) > 0;
    private PartnerSkillVO? curVO => Skills.ElementAtOrDefault(selected);

    /// <summary>For scripts that name the window around it.</summary>
    public void OpenView(Panel parentPanel) => OpenView();

    protected override void Init()
    {
        run = new(btn, btn_auto, btn_stop, AutoStep);
        btn.onClick = _ => Once();
        rules.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_LOVESKILL);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(LoveMode.Instance, (_, code, _) =>
    {
        if (code is not (LoveMode.UPDATE_SKILL_LIST or LoveMode.UPDATE_SKILL_FEED_SUM or LoveMode.UPDATE_SKILL_ITEM)) return;
        gameObject!.SetActive(true);
        if (code != LoveMode.UPDATE_SKILL_LIST) run.GoOn();
    });

    protected override void AskServer() => LoveControl.Instance.requestSkillInfo();

    /// <summary>Hidden until the skills have come.</summary>
    protected override void HandleAfterOpenView()
    {
        gameObject!.SetActive(false);
        WhileOpen.StopWithLink(run.Stop);
    }

    protected override void HandleBeforeCloseView() => run.Stop();

    private static string Title(PartnerSkillVO skill) => $"{skill.skillName} LV.{skill.skillLevel}";

    private static void ShowIcon(Sprite icon, PartnerSkillVO skill)
    {
        icon.Atlas = AtlasManager.Instance.GetAtlas("SkillIcon");
        icon.SpriteName = $"{skill.skillIcon}";
        icon.Grey = skill.isLocked;
    }

    protected override void Fill()
    {
        grid.Show(Skills, (row, skill) =>
        {
            ShowIcon(row.Get<Sprite>("spr_icon"), skill);
            row.Text("skillName", Title(skill));
            row.Text("skillTips", Word("LoveSkillView_100", skill.unLockLoveValue));
            row.Show("skillTips", skill.isLocked);
            row.Show("spr_lock", skill.isLocked);
            row.Show("spr_hhhd", skill.canUpgrade || skill.canFeed);
            row.OnClick(() => Select(row.Index));
        });
        if (curVO is not { } chosen) return;
        grid.Selected = selected;
        ShowDetail(chosen);
    }

    private void Select(int index)
    {
        run.Stop();
        selected = index;
        Fill();
    }

    private void ShowDetail(PartnerSkillVO skill)
    {
        ShowIcon(skillIcon, skill);
        skillName.Text = Title(skill);
        skillDesc1.Text = skill.skillDesc;
        needNum.Text = $"{skill.needConsumeItemNum}";
        skillDesc2.Text = skill.nextSkillDesc is { Length: > 0 } next ? next : Word("LoveSkillView_200");
        progress.FillAmount = skill.curProgress;
        btn.label!.Text = Word(skill.canUpgrade ? "LoveSkillView_300" : "LoveSkillView_400");
        itemIc.SetActive(skill.consumeItemId != 0);
        if (skill.consumeItemId == 0) return;
        itemIc.Show(skill.consumeItemId);
        itemIc.labelNumber.Object.SetActive(true);
        itemIc.labelNumber.Text = $"{GoodsMode.Instance.getGoodsCountInBag(skill.consumeItemId)}/1";
    }

    private void Once()
    {
        if (curVO is not { } skill) return;
        if (!HasCrystal) ShowSources();
        Advance(skill);
    }

    private bool AutoStep(bool isFirst)
    {
        if (curVO is not { } skill) return false;
        if (HasCrystal) return Advance(skill);
        if (isFirst) ShowSources();
        return false;
    }

    private static void ShowSources() => GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.LOVE_CRYSTAL);

    /// <summary>Tells whether there was anything to ask for.</summary>
    private static bool Advance(PartnerSkillVO skill)
    {
        if (skill.canUpgrade) LoveControl.Instance.requestSkillUpgrade((byte)skill.id);
        else if (skill.canFeed) LoveControl.Instance.requestSkillFeed((byte)skill.id, 1);
        else return false;
        return true;
    }
}
