using System.Numerics;
using System.Text;

namespace com.game.module.Elf;

/// <summary>Tells of a team skill and whom it takes, or of an elf's own skill and how far the player has brought it.</summary>
[InTemplate(ElfView.Template, "elfskilltips")]
public sealed partial class ElfSkillTips : ElfPanel<ElfSkillTips>
{
    private const string Reached = "[5b3818]", NotYet = "[a0a0a0]";
    private static readonly Vector2 AtLeft = new(58, -50), AtRight = new(300, -50);

    [Child] private UIWidgetContainer mask;
    [Child] private RowList grid;
    [Child("Panel")] private ScrollView scroll;
    [Child("Panel/lab_text")] private Label lab_text;
    [Child] private Label lab_name, lab_num, lab_desc;

    private uint m_SkillID;
    private bool m_special, m_left;

    private SysSkillBaseVo? Skill => BaseDataMgr.instance.GetSysSkillBaseVo(m_SkillID);

    /// <summary>Takes the tip from any window that has held it before.</summary>
    public static void MoveInto(SceneObject root)
    {
        Existing?.CloseView();
        Existing?.Clear();
        Instance.HostIn(root);
    }

    /// <param name="special">An elf's own skill.</param>
    public void OpenView(uint skillid, bool special, bool left)
    {
        if (MeVo.instance.campGroup != 0) CampControl.Instance.Send115_1();
        m_SkillID = skillid;
        m_special = special;
        m_left = left;
        OpenView();
    }

    public void UpdateInfo()
    {
        lab_name.Text = Skill?.name ?? "";
        lab_text.Text = Skill?.desc ?? "";
        lab_num.Text = Word("Elf.Together");
        grid.Object.SetActive(true);
        grid.Show(ElfMode.m_ElfSkills.Find(team => team.unikey == m_SkillID)?.elf_team ?? [], static (ElfRow row, int kind) => row.Cell.SetSysElfVo((uint)kind));
    }

    public void UpdateSpecialSkill()
    {
        grid.Object.SetActive(false);
        if (Skill is not { } skill) return;
        var measure = ElfTalent.Measure(skill.spcID, GuildMode.Instance.totalDevotion);
        var (line, standing) = WordsFor(skill.spcID, measure);
        lab_name.Text = skill.name;
        lab_num.Text = standing;
        lab_text.Text = skill.spcID == ElfTalent.Fixed ? Bonuses(skill, line) : Tiers(skill, line, measure);
        lab_desc.Object.SetActive(skill.spcID != ElfTalent.Fixed);
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        var place = m_left ? AtLeft : AtRight;
        var depth = transform!.LocalPosition.Z;
        transform.LocalPosition = new(place, depth);
        mask.Transform.LocalPosition = new(-place, depth);
        lab_desc.Object.SetActive(false);
        if (m_special) UpdateSpecialSkill();
        else UpdateInfo();
        scroll.ResetPosition();
        WhileOpen.Listen(CampMode.Instance, ShowNewCredit, CampMode.UPDATE_CAMP_INFO);
    }

    private void ShowNewCredit()
    {
        if (m_special && Skill?.spcID == ElfTalent.Credit) UpdateSpecialSkill();
    }

    private static (string Line, string Standing) WordsFor(int kind, long measure) => kind switch
    {
        ElfTalent.Charm => (Word("ElfSkillTips_100"), Word("ElfSkillTips_200") + measure),
        ElfTalent.Tower => (Word("ElfSkillTips_300"), measure != 0 ? Word("ElfSkillTips_500") + FloorName(measure) : Word("ElfSkillTips_400")),
        ElfTalent.Devotion => (Word("ElfSkillTips_600"), Word("ElfSkillTips_700") + measure),
        ElfTalent.Credit => (Word("ElfSkillTips_800"), Word("ElfSkillTips_900") + measure),
        ElfTalent.Achievements => (Word("ElfSkillTips_1000"), Word("ElfSkillTips_1100") + measure),
        ElfTalent.Fixed => (Word("ElfSkillTips_1200"), ""),
        _ => ("", ""),
    };

    private static string? FloorName(long id) => BaseDataMgr.instance.GetDataById<SysThroughVo>((uint)id)?.name;

    private static string Bonuses(SysSkillBaseVo skill, string line) => Reached + string.Concat(ElfTalent.Bonuses(skill).Select(bonus =>
        bonus.Form == ElfTalent.Percent ? StringUtils.Format(line, VoUtils.GetRoleAttr(bonus.Attribute), $"{bonus.Value}%")
        : VoUtils.PlainAttribute(bonus.Attribute, (ulong)bonus.Value, Word("ElfSkillTips_1300"))));

    /// <summary>Grey from the first tier that is not reached.</summary>
    private static string Tiers(SysSkillBaseVo skill, string line, long measure)
    {
        var tiers = ElfTalent.Tiers(skill).ToList();
        var text = new StringBuilder(tiers is [var lowest, ..] && measure < lowest.Threshold ? NotYet : Reached);
        foreach (var (i, (threshold, attribute, value)) in tiers.Index())
        {
            text.Append(StringUtils.Format(line, skill.spcID == ElfTalent.Tower ? FloorName(threshold) : threshold, VoUtils.GetRoleAttr(attribute), value));
            if (threshold <= measure && (i + 1 == tiers.Count || tiers[i + 1].Threshold > measure)) text.Append("[-]" + NotYet);
        }
        return text.ToString();
    }
}
