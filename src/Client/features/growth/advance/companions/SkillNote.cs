namespace com.game.module.Advance;

/// <summary>Tells of a skill that cannot be raised, on the piece "skill-note".</summary>
public abstract partial class SkillNote<T> : BaseView<T> where T : SkillNote<T>, new()
{
    [Child] private UIWidgetContainer mask;
    [Child("title/lab_title")] private Label lab_title;
    [Child] private Sprite touxiang;
    [Child("touxiang/activated")] private Label lab_Active;
    [Child("touxiang/skillname")] private Label skillname;
    [Child("touxiang/grade")] private Label grade;
    [Child("attr/Grid/item")] private Label skillxg;

    private uint m_SkillID;
    private bool m_IsNormal, m_Active;

    public override bool isDestroy => true;

    /// <param name="isNormal">It is no talent.</param>
    public void OpenView(uint skillid, bool isNormal, bool active = true)
    {
        m_SkillID = skillid;
        m_IsNormal = isNormal;
        m_Active = active;
        OpenView();
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        if (BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(m_SkillID) is not { } skill) return;
        lab_title.Text = Word(m_IsNormal ? "TrumpSkillTipsView_100" : "TrumpSkillTipsView_200");
        lab_Active.Text = Word(m_Active ? "TrumpSkillTipsView_300" : "TrumpSkillTipsView_500");
        touxiang.SpriteName = $"{skill.icon}";
        skillname.Text = skill.name;
        skillxg.Text = skill.desc;
        grade.Text = Word("TrumpSkillTipsView_400") + skill.skill_lvl;
    }
}
