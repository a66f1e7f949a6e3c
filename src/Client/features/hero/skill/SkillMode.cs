namespace com.game.module.Skill;

/// <summary>
/// The player's skills. The other parts of the class report the player's fights, say who is an enemy, and see to potions and bottles.
/// </summary>
public sealed partial class SkillMode : BaseMode<SkillMode>
{
    public const int
        SkillList = 1,
        PetSkillPointUpdate = 2,
        SkillPos = 3,
        FirstSkill = 4,
        PetSkillUpGrade = 5,
        UpdateRoleSkill = 10;

    /// <summary>With a parameter: the old and the new refinement; the points; the new skill, if it is only one; the streak.</summary>
    public const int RefineSkillUpGrade = 6, UpdateRefinePoint = 7, UpdateSkillLevel = 8, UpdateSeqKill = 9;

    private const int Slots = 5, DefaultSlots = 8;
    public const int PointPrice = 500;

    /// <summary>Points of refinement are bought so many at a time.</summary>
    public const int PointsAtOnce = 40;

    private uint petSkillPoint;
    private List<SysSkillBaseVo?>? zdSkills;

    /// <summary>The first list of skills has come.</summary>
    public bool dataInit { get; set; }

    public SeqKillData? SeqKill { get; private set; }

    public void setSkillIds(List<uint> skillIds, uint restPoint)
    {
        petSkillPoint = restPoint;
        Me.skills = skillIds;
        dataInit = true;
        UpdateSkillList();
    }

    public void setSkillPoint(uint restPoint)
    {
        petSkillPoint = restPoint;
        DataUpdate(PetSkillPointUpdate);
    }

    public uint GetPetSkillPoint() => petSkillPoint;

    public void UpdateSkillList()
    {
        zdSkills = GetPlayerCurrentSkills();
        DataUpdate(SkillList);
    }

    internal void ForgetSkillList() => zdSkills = null;

    /// <summary>The basic attack and the four skills, by position; a slot may be empty.</summary>
    public List<SysSkillBaseVo?> CurrentSkills() => zdSkills ??= GetPlayerCurrentSkills();

    public List<SysSkillBaseVo?> GetPlayerCurrentSkills()
    {
        var slots = new SysSkillBaseVo?[Slots];
        foreach (var id in Me.skills)
            if (Row(id) is { position: >= 0 and < Slots } skill) slots[skill.position] = skill;
        return [.. slots];
    }

    public string GetSkillName(byte job, byte pos) => BaseDataMgr.instance.GetBaseSkillByJob(job).Find(skill => skill?.position == pos)?.name ?? "";

    public SysSkillBaseVo? GetSkillByGroup(uint group) => CurrentSkills().Find(skill => skill?.skill_group == group);

    /// <summary>What a calling can learn first at each position from 1 on.</summary>
    public List<SysSkillBaseVo?> GetDefaultSkills(int job)
    {
        var slots = new SysSkillBaseVo?[DefaultSlots];
        foreach (var skill in BaseDataMgr.instance.GetDataListByType<SysSkillBaseVo>())
            if (skill is { position: >= 1 and <= DefaultSlots, skill_lvl: 0 } && skill.job == job && ComesFirst(skill))
                slots[skill.position - 1] ??= skill;
        return [.. slots];

        static bool ComesFirst(SysSkillBaseVo skill) => skill.pre == 0 || !skill.active && Row(skill.pre) is { active: true };
    }

    public bool IsSkillLearned(uint skillId)
    {
        if (skillId == 0) return true;
        if (Row(skillId) == null) Log.Error("前置技能值为空" + skillId);
        return CurrentSkills().Exists(skill => skill?.id == skillId);
    }

    public void BuyRefinePoint(int count) => QuickBuyWindow.Instance.OpenView(
        new QuickBuyVo(Word("SkillMode_100"), PointPrice, count, PointsAtOnce, -1, StoreShopConst.MoneyType.Gold, ""),
        static order => SkillControl.Instance.ReqBuyRefinePoint((uint)order.num));

    public void OnSeqKill(SkillSeqKillMsg_13_30 message)
    {
        SeqKill = new(message);
        DataUpdateWithParam(UpdateSeqKill, SeqKill);
    }

    private static SysSkillBaseVo? Row(long id) => id == 0 ? null : BaseDataMgr.instance.GetSysSkillBaseVo((uint)id);
}

/// <summary>Kills that followed each other closely.</summary>
public sealed class SeqKillData(SkillSeqKillMsg_13_30 message)
{
    public ushort count = message.count;

    /// <summary>The seconds that are given for the next one, and the real time at which they are over.</summary>
    public float cd = message.cd * 0.001f, endTime = (float)Clock.RealTime + message.cd * 0.001f;
}
