namespace com.game.module.Elf;

// Certain elves in one team have a skill together. Each that is complete acts in fights, and the player wears one more.
public sealed partial class ElfMode
{
    private const int TeamSkillIds = 1;

    /// <summary>The team skills that the player has, each with the skill that is worn for it.</summary>
    public List<PKeyValue> list { get; private set; } = [];

    /// <summary>The skill worn; 0 for none.</summary>
    public uint SkillId { get; private set; }

    public static List<SysElfSkillVo> m_ElfSkills => field ??= BaseDataMgr.instance.GetDataListByType<SysElfSkillVo>();

    /// <summary>Those that the present team completes.</summary>
    public static List<SysElfSkillVo> GetElfSkill() =>
        Instance.m_elfList == null ? [] : m_ElfSkills.FindAll(static skill => skill.elf_team.All(Instance.IsElfGroupByElfid));

    public static List<SysElfSkillVo> GetElfSkillByElfID(uint id) => m_ElfSkills.FindAll(skill => skill.elf_team.Contains((int)id));

    /// <summary>A kind's own skill; the plain ones have none.</summary>
    public static SysSkillBaseVo? SkillOf(SysElfVo? kind) => BaseDataMgr.instance.GetSysSkillBaseVo((uint)(kind?.skill ?? 0));

    /// <summary>The skill that is worn for a team skill; 0 if the player lacks that.</summary>
    public uint ChangeId(uint id) => list.Find(pair => pair.key == id)?.val ?? 0;

    /// <param name="n">1 for the team skills, else the skills worn for them.</param>
    public List<uint> MapSkills(int n) => list.ConvertAll(pair => n == TeamSkillIds ? pair.key : pair.val);

    public void UpdateSkillList(ElfSkillListMsg_110_18 message)
    {
        list = message.list;
        SkillId = message.skillId;
        DataUpdate(UPDATE_ELF_EARN_SkillList);
        RestartPassives();
    }

    public void UpdateSkillOn(ElfSkillOnMsg_110_19 message)
    {
        SkillId = message.skillId;
        DataUpdate(UPDATE_ELF_EARN_SkillOn);
        MessageManager.Show(Word("ElfMode_600"));
        RestartPassives();
    }

    private static void RestartPassives() => AppMap.Instance.me?.Controller?.passiveSkillController?.Init();
}
