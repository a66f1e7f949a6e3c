namespace com.game.module.Elf;

/// <summary>Chooses souls for an elf's empty slots, others of its kind to open more, or the skill that the player wears.</summary>
public sealed partial class ElfUpgradeView : ElfPanel<ElfUpgradeView>
{
    public enum EELF_UPGRADE_TYPE { Spirit, Advance, Skill }

    [Child] private Button btn_ok;
    [Child] private Label lab_title, lab_desc;
    [Child("btn_ok/label")] private Label okCaption;
    [Child("store/none")] private SceneObject none;
    [Child("store/storelist")] private SceneObject storelist;
    [Child("store/SkillList/grid")] private RowList skills;

    private EELF_UPGRADE_TYPE m_OpenType;
    private uint m_CurID, CurSkillId;
    private List<uint> pos = [];
    private ElfChoice m_SelectList = new(0);

    public ElfStoreScroll m_Scroll { get; } = new();

    public override string url => "UI/Elf/ElfUpgradeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    private bool IsForSouls => m_OpenType == EELF_UPGRADE_TYPE.Spirit;

    /// <param name="pos">The slots that may be filled, or opened.</param>
    public void OpenView(uint id, List<uint> pos, EELF_UPGRADE_TYPE t)
    {
        m_CurID = id;
        this.pos = [.. pos];
        m_OpenType = t;
        m_SelectList = new(pos.Count);
        OpenView();
    }

    public void OpenView(EELF_UPGRADE_TYPE t)
    {
        if (t == EELF_UPGRADE_TYPE.Skill) Control.Send_110_18();
        m_OpenType = t;
        OpenView();
    }

    public int GetSelectMax() => pos.Count;

    public void UpdateInfo()
    {
        var kind = Mode.GetElfByID(m_CurID)?.elfId;
        var offered = IsForSouls
            ? Mode.Spare(ElfMode.R)
            : Mode.Spare(0).Where(elf => elf.elfId == kind).OrderBy(static elf => elf.star);
        m_Scroll.SetSelect(m_SelectList);
        m_Scroll.Show([.. offered.Where(elf => elf.id != m_CurID)], paged: false);
        none.SetActive(m_Scroll.i_Count == 0);
        lab_desc.Text = m_Scroll.i_Count == 0 ? Word(IsForSouls ? "ElfUpgradeView_1300" : "ElfUpgradeView_1400")
            : Word(IsForSouls ? "ElfUpgradeView_600" : "ElfUpgradeView_700");
    }

    public void OnItemClick(ElfItem sel)
    {
        m_SelectList.Switch(sel);
        if (!IsForSouls) lab_desc.Text = Word("ElfUpgradeView_1100", m_SelectList.Count, m_SelectList.Count);
    }

    public void UpdateSkillList()
    {
        var offered = Mode.MapSkills(2);
        skills.Show(offered, (row, id) =>
        {
            var skill = BaseDataMgr.instance.GetSysSkillBaseVo(id);
            row.Object.Name = $"{id}";
            row.Icon("icon", $"{skill?.icon}");
            row.Text("name", skill?.name);
            row.OnClick(() => UpdateChangeSkill(id));
        });
        lab_desc.Text = Word(offered is [] ? "ElfUpgradeView_900" : "ElfUpgradeView_1000");
        UpdateChangeSkill(CurSkillId != 0 ? CurSkillId : Mode.SkillId != 0 ? Mode.SkillId : offered.FirstOrDefault());
    }

    public void UpdateChangeSkill(SysSkillBaseVo skill) => UpdateChangeSkill(skill.unikey);

    public void UpdateChangeSkill(uint skillId)
    {
        CurSkillId = skillId;
        for (var i = 0; i < skills.Count; i++) skills[i].Show("select", skills[i].Name == $"{skillId}");
        if (BaseDataMgr.instance.GetSysSkillBaseVo(skillId) is { } skill) lab_desc.Text = skill.desc;
    }

    protected override void Init()
    {
        btn_ok.onClick = _ => Confirm();
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
    }

    protected override void HandleAfterOpenView()
    {
        var (title, caption) = m_OpenType switch
        {
            EELF_UPGRADE_TYPE.Spirit => ("ElfUpgradeView_100", "ElfUpgradeView_100"),
            EELF_UPGRADE_TYPE.Advance => ("ElfUpgradeView_200", "ElfUpgradeView_400"),
            _ => ("ElfUpgradeView_300", "ElfUpgradeView_500"),
        };
        lab_title.Text = Word(title);
        okCaption.Text = Word(caption);
        var isForSkill = m_OpenType == EELF_UPGRADE_TYPE.Skill;
        storelist.SetActive(!isForSkill);
        skills.Object.Parent!.SetActive(isForSkill);
        WhileOpen.Listen(Mode, CloseView, ElfMode.UPDATE_ELF_ADVANCE, ElfMode.UPDATE_ELF_STAR);
        if (isForSkill)
        {
            WhileOpen.Listen(Mode, UpdateSkillList, ElfMode.UPDATE_ELF_EARN_SkillList);
            UpdateSkillList();
        }
        else UpdateInfo();
    }

    private void Confirm()
    {
        var isForSkill = m_OpenType == EELF_UPGRADE_TYPE.Skill;
        if (isForSkill ? CurSkillId == 0 : m_SelectList is [])
        {
            MessageManager.Show(Word(isForSkill ? "ElfUpgradeView_1200" : "ElfUpgradeView_800"));
            return;
        }
        if (isForSkill) Control.Send_110_19(CurSkillId);
        else if (IsForSouls) Control.Send_110_16(m_CurID, ElfControl.Pairs(pos.Zip(m_SelectList)));
        else
        {
            Control.FreeSoulsOf(m_SelectList);
            Control.Send_110_4(m_CurID, m_SelectList);
        }
        CloseView();
    }
}
