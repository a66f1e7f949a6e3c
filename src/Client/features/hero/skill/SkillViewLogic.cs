namespace com.game.module.Skill;

/// <summary>What can be done with a skill next.</summary>
public enum SkillState { Learn, Upgrade, Change, Max }

/// <summary>The rules of learning, which panels, dots and the fight share.</summary>
public static class SkillViewLogic
{
    private const uint FirstSwordSkill = 10000;

    /// <summary>The buffs that each skill brings.</summary>
    public static readonly Dictionary<int, List<int>> SkillBuffs = [];

    public static void InitConfig()
    {
        foreach (var skill in BaseDataMgr.instance.GetDataListByType<SysSkillBaseVo>())
            if (skill.buff_id is { Length: > 0 } buffs) SkillBuffs.TryAdd(skill.id, [.. buffs]);
    }

    public static List<int>? GetSkillBuffers(int skillId) => SkillBuffs.GetValueOrDefault(skillId);

    /// <summary>What somebody who knows nothing learns first.</summary>
    public static SysSkillBaseVo? GetDefaultSkill(int job) => job == GameConst.JOB_JIAN ? BaseDataMgr.instance.GetSysSkillBaseVo(FirstSwordSkill) : null;

    public static bool IsLastLevel(SysSkillBaseVo row) => row.next == 0;

    public static SkillState GetSkillState(SysSkillBaseVo row) => row switch
    {
        { next: 0 } => SkillState.Max,
        { skill_lvl: 0 } => SkillState.Learn,
        { evolve: 0 } => SkillState.Upgrade,
        _ => SkillState.Change,
    };

    public static bool IsLevelEnough(SysSkillBaseVo row) => MeVo.instance.Level >= row.lvl;

    public static bool IsMoneyEnough(SysSkillBaseVo row) => MeVo.instance.gold >= (ulong)row.beiley;

    public static bool IsSkillPointEnough(SysSkillBaseVo row) => SkillMode.Instance.GetPetSkillPoint() >= row.point;

    public static bool IsPreSkillEnough(SysSkillBaseVo row) => SkillMode.Instance.IsSkillLearned((uint)row.pre);

    public static bool IsConditionEnough(SysSkillBaseVo row) => IsLevelEnough(row) && IsMoneyEnough(row) && IsPreSkillEnough(row);

    /// <summary>What it takes to raise all of them, a level of each in turn, as far as the player's level and gold reach.</summary>
    public static ulong PriceOfAll(IEnumerable<uint> skills)
    {
        var left = MeVo.instance.gold;
        var waiting = new Queue<SysSkillBaseVo>(skills.Select(BaseDataMgr.instance.Find<SysSkillBaseVo>).OfType<SysSkillBaseVo>());
        while (waiting.TryDequeue(out var skill))
        {
            if (BaseDataMgr.instance.Find<SysSkillBaseVo>((uint)skill.next) is not { } next || !IsLevelEnough(next) || left < (ulong)skill.beiley) continue;
            left -= (ulong)skill.beiley;
            waiting.Enqueue(next);
        }
        return MeVo.instance.gold - left;
    }

    /// <summary>Whether there is a next level and the player is old enough for it; says why not.</summary>
    public static bool CheckSkillCanUpgrade(SysSkillBaseVo currentSkill)
    {
        var next = IsLastLevel(currentSkill) ? null : BaseDataMgr.instance.GetSysSkillBaseVo((uint)currentSkill.next);
        if (next != null && IsLevelEnough(next)) return true;
        MessageManager.Show(next == null
            ? Word("SkillViewLogic_100")
            : Word("SkillView_2400") + VoUtils.GetLevelString((uint)next.lvl, false).First + Word("SkillView_2500"));
        return false;
    }
}
