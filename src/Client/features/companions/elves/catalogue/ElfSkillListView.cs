namespace com.game.module.Elf;

/// <summary>Every team skill and whom it takes. One that the player has can be worn.</summary>
[InTemplate(ElfView.Template, "map/skill")]
public sealed partial class ElfSkillListView : ElfPanel<ElfSkillListView>
{
    [Child] private Button rule, btn_use;
    [Child("btn_use/label")] private Label useCaption;
    [Child("storelist/grid")] private RowList m_grid;
    [Child("right/skill/grid")] private Grid memberGrid;
    [Child("right/skill/grid/item{0}", ElfMode.ELF_GROUP_SIZE)] private SceneObject[] memberNodes;
    [Child("right/skillinfo/icon")] private Sprite icon;
    [Child("right/skillinfo/lab_name")] private Label lab_name;
    [Child("right/skillinfo/lab_txt")] private Label lab_txt;
    [Child("right/skillinfo/lab_qlty")] private Label lab_qlty;

    private ElfItem[] m_Elflist = [];
    private List<SysElfSkillVo> m_skillList = [];

    public uint m_CurSkillID { get; private set; }

    public void UpdateSkill() => m_skillList = ElfMode.m_ElfSkills;

    public void UpdateInfo()
    {
        m_grid.Show(m_skillList, (row, team) =>
        {
            var skill = BaseDataMgr.instance.GetSysSkillBaseVo(team.unikey);
            row.Icon("icon", $"{skill?.icon}");
            row.Text("name", skill?.name);
            row.Show("zhezhao", !Has(team.unikey));
            row.OnClick("bg", () => SetItemData(team.unikey));
        });
        if (m_skillList is [var first, ..]) ShowDetails(m_CurSkillID != 0 ? m_CurSkillID : first.unikey);
    }

    public void SetItemData(uint id)
    {
        if (id != m_CurSkillID) ShowDetails(id);
    }

    protected override void Init()
    {
        rule.onClick = ShowRules;
        m_Elflist = ElfItem.On(memberNodes);
        UpdateSkill();
    }

    protected override void AskServer() => Control.Send_110_18();

    protected override void Fill() => UpdateInfo();

    private static bool Has(uint teamSkill) => Mode.MapSkills(1).Contains(teamSkill);

    private void ShowDetails(uint id)
    {
        m_CurSkillID = id;
        m_grid.Selected = m_skillList.FindIndex(team => team.unikey == id);
        if (BaseDataMgr.instance.GetSysSkillBaseVo(id) is not { } skill || m_grid.Selected < 0) return;
        var members = m_skillList[m_grid.Selected].elf_team;
        icon.SpriteName = $"{skill.icon}";
        lab_name.Text = skill.name;
        lab_txt.Text = skill.desc;
        lab_qlty.Text = ElfMode.GetElfQlty(members is [var first, ..] ? ElfMode.KindOf((uint)first)?.qlty ?? 0 : 0);
        btn_use.isEnabled = Has(id);
        btn_use.onClick = _ => Wear(Mode.ChangeId(id));
        useCaption.Text = Word(Has(id) ? "ElfSkillListView_100" : "ElfSkillListView_300");
        ElfItem.ShowKinds(m_Elflist, members);
        memberGrid.Reposition();
        foreach (var (cell, kind) in m_Elflist.Zip(members)) cell.SetZheZhao(!Mode.HasEarned((uint)kind));
    }

    private static void Wear(uint skill)
    {
        if (skill == Mode.SkillId) MessageManager.Show(Word("ElfSkillListView_200"));
        else Control.Send_110_19(skill);
    }
}
