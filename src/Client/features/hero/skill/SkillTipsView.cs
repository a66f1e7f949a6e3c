/*
 * Fills a tip panel for one of the player's skills. OpenView takes the panel's object and passes
 * on to SetSkillDetailInfo, which works out the skill's state and next row once and hands them to
 * helpers that write their own labels. SkillViewLogic supplies the state and the checks of level,
 * gold, points and earlier skill. SkillVo keeps the row for the learn button until closeClick
 * drops it.
 */
namespace com.game.module.Skill;

/// <summary>A skill, its next level, and what it takes to get there. Its owner hands it a copy of its template.</summary>
public sealed partial class SkillTipsView : BaseView<SkillTipsView>
{
    private const string Locked = "suo";

    [Child] private Button btn_close;
    [Child] private Button btn_learn;
    [Child("title/icon")] private Sprite icon;
    [Child("title/name")] private Label labName;
    [Child("title/level/value")] private Label labLevel;
    [Child("title/state")] private Label labLimit;
    [Child("info/type/value")] private Label labType;
    [Child("info/cost/value")] private Label labCost;
    [Child("info/distance/value")] private Label labDistance;
    [Child("info/time/value")] private Label labTime;
    [Child("info/describe/value")] private Label labDescribe;
    [Child] private SceneObject condition;
    [Child("condition/title")] private Label labConditions;
    [Child("condition/name")] private Label labNextName;
    [Child("condition/level/value")] private Label labNextLevel;
    [Child("condition/describe")] private Label labNextDescribe;
    [Child("condition/money")] private SceneObject money;
    [Child("condition/roleLevel")] private SceneObject roleLevel;
    [Child("condition/point")] private SceneObject point;
    [Child("condition/preSkill")] private SceneObject preSkill;

    public SysSkillBaseVo? SkillVo { get; private set; }

    public override string url => "UI/Skill/SkillTips.assetbundle";

    public void OpenView(SysSkillBaseVo skillVo, SceneObject obj)
    {
        obj.SetActive(true);
        // Must be assigned before the fill, because SetSkillDetailInfo returns at once while there
        // is no object.
        gameObject = obj;
        SetSkillDetailInfo(skillVo);
    }

    public void SetSkillDetailInfo(SysSkillBaseVo skill)
    {
        if (gameObject == null) return;
        SkillVo = skill;
        var state = SkillViewLogic.GetSkillState(skill);
        // A row whose next is 0 offers its evolve row instead. GetSkillState still calls it Max,
        // so the limit label turns red while the conditions and the button stay on show. If the id
        // finds no row, both are hidden below.
        var next = Row(skill.next != 0 ? skill.next : skill.evolve);
        // A skill not yet learned is shown by the row it would become: skill_lvl 0 whose next is
        // the row of level 1 shows level 1. SkillVo goes on holding the row of level 0.
        var shown = state == SkillState.Learn && next != null ? next : skill;
        // Picture and atlas are chosen as a pair, since the lock lies in another atlas than the
        // skill icons. A row with lvl 30 shows the lock to a player of level 29.
        var (atlas, picture) = SkillViewLogic.IsLevelEnough(shown) ? (AtlasManager.SkillIcon, $"{shown.icon}") : (AtlasManager.Common, Locked);
        icon.Atlas = AtlasManager.Instance.GetAtlas(atlas);
        icon.SpriteName = picture;
        icon.Color = state == SkillState.Learn ? ColorConst.GRAY_COLOR : ColorConst.WHITE_COLOR;
        labName.Text = shown.name;
        labLevel.Text = $"{shown.skill_lvl}";
        Judge(labLimit, state != SkillState.Max, "SkillTipsView.UnLimit", "SkillTipsView.Limit");
        setSkillInfo(shown);
        setSkillSate(state);
        condition.SetActive(next != null);
        btn_learn.SetActive(next != null);
        if (next != null) setSkillCondition(shown, next);
    }

    protected override void Init()
    {
        btn_close.onClick = _ => closeClick();
        // Sends the id of the row that was handed in, not of the next one. SkillVo is null after
        // closeClick, so the button relies on a filled panel.
        btn_learn.onClick = _ => SkillControl.Instance.LearnSkill((uint)SkillVo!.id);
    }

    /// <summary>The next opening may bring another object.</summary>
    private void closeClick()
    {
        gameObject?.SetActive(false);
        SkillVo = null;
        Clear();
    }

    private void setSkillInfo(SysSkillBaseVo skill)
    {
        labType.Text = Word(skill.active ? "SkillTipsView.TypeZD" : "SkillTipsView.TypeBD");
        labDistance.Text = $"{skill.cover_width}";
        labCost.Text = $"{skill.need_value}";
        labDescribe.Text = skill.desc;
        // The float divisor keeps fractions: a cd of 1500 becomes 1.5.
        labTime.Text = StringUtils.Text(skill.cd / 1000f) + Word("SkillTipsView.Seconds");
    }

    private void setSkillSate(SkillState state)
    {
        // The word for a change goes with Max, where an evolve row may be on offer; the state
        // Change itself falls to the default and reads as an upgrade.
        var deed = Word(state switch { SkillState.Learn => "SkillTipsView.Learn", SkillState.Max => "SkillTipsView.Change", _ => "SkillTipsView.Upgrade" });
        btn_learn.label!.Text = deed;
        labConditions.Text = deed + Word("SkillTipsView.NextSkill");
    }

    private void setSkillCondition(SysSkillBaseVo shown, SysSkillBaseVo next)
    {
        labNextName.Text = next.name;
        labNextLevel.Text = $"{next.skill_lvl}";
        labNextDescribe.Text = next.desc;
        // An earlier skill counts only if its row exists and has a level above 0; otherwise its
        // line is hidden and asks nothing.
        var before = Row(shown.pre) is { skill_lvl: not 0 } learned ? learned : null;
        preSkill.SetActive(before != null);
        // Single & on purpose: each Line call also writes its labels. With && a player short of
        // level would see old text in the lines for gold and points.
        btn_learn.isEnabled = Line(roleLevel, next.lvl, SkillViewLogic.IsLevelEnough(next))
            & Line(money, next.beiley, SkillViewLogic.IsMoneyEnough(next))
            & Line(point, next.point, SkillViewLogic.IsSkillPointEnough(next))
            & (before == null || Line(preSkill, before.name, SkillViewLogic.IsPreSkillEnough(next)));
        btn_learn.background!.Color = btn_learn.isEnabled ? ColorConst.WHITE_COLOR : ColorConst.GRAY_COLOR;
    }

    /// <summary>
    /// Returns isMet unchanged, so that the caller can write a line and judge it in one step. The
    /// line needs children named "value" and "state".
    /// </summary>
    private static bool Line(SceneObject line, object needed, bool isMet)
    {
        line.Get<Label>("value")!.Text = $"{needed}";
        Judge(line.Get<Label>("state")!, isMet, "SkillTipsView.Enough", "SkillTipsView.NotEnough");
        return isMet;
    }

    private static void Judge(Label label, bool isGood, string good, string bad) =>
        (label.Text, label.Color) = isGood ? (Word(good), ColorConst.GREEN_COLOR) : (Word(bad), ColorConst.RED_COLOR);

    private static SysSkillBaseVo? Row(int id) => BaseDataMgr.instance.Find<SysSkillBaseVo>((uint)id);
}
