namespace com.game.module.Elf;

// What the page tells of the team: its places, its leader, what it gives and its skills.
public sealed partial class ElfGroupView
{
    [Child("groups/Label")] private Label power;
    [Child("groups/skills/item0/icon")] private Sprite skillIcon;
    [Child("groups/skills/item0/jia")] private SceneObject noSkill;
    [Child("groups/skills/desc")] private Label skillText;
    [Child("groups/skills/btn_change")] private Button btn_change;
    [Child("right/buff/item{0}/icon", ElfMode.ELF_GROUP_SIZE)] private Sprite[] m_Buff;
    [Child("right/attr/grid")] private RowList attributes;

    private ElfCard leader = null!;

    public void UpdateElfList()
    {
        if (Mode.m_elfList == null) return;
        var team = Mode.m_elfList.OrderBy(static elf => elf.pos).ToList();
        m_SelectList.Become(team.Select(static elf => elf.id));
        m_Scroll.ShowMarks();
        power.Text = Word("ElfGroupView_100") + team.Sum(ElfMode.PowerOf);

        var head = Mode.GetElfGroupByPos(ElfMode.Leader);
        foreach (var (i, slot) in m_Elfs.Index()) slot.Hold(team.ElementAtOrDefault(i));
        UpdateFirst(head);

        var skills = team.Select(static elf => ElfMode.SkillOf(ElfMode.KindOf(elf.elfId))).OfType<SysSkillBaseVo>().ToList();
        foreach (var (i, icon) in m_Buff.Index()) ElfSkillBlock.ShowIcon(icon, skills.ElementAtOrDefault(i));

        var sum = ElfMode.Sum(team.SelectMany(static elf => new[] { ElfMode.ClaceElfProperty(elf), ElfMode.ClaceElfEquipProperty(elf) }));
        attributes.Show(sum, static (line, attribute) => line.Text("", ElfMode.AttributeLine(attribute)));
    }

    public void UpdateSkill()
    {
        var skill = BaseDataMgr.instance.GetSysSkillBaseVo(Mode.SkillId);
        noSkill.SetActive(skill == null);
        (skillIcon.SpriteName, skillText.Text) = skill == null ? ("", Word("ElfGroupView_200")) : ($"{skill.icon}", skill.desc);
    }

    public void UpdateFirst(PElf? elf)
    {
        first.Find("nobody")!.SetActive(elf == null);
        if (elf != null && ElfMode.KindOf(elf.elfId) is { } kind) leader.Show(kind, elf.star);
        else leader.Clear();
    }
}
