using com.world.bases.consts;

namespace com.world.bases;

/// <summary>Which kind of actor a report of a skill's result is about.</summary>
public enum SkillSynType { Monster = 1, Player = 2, Pet = 3, FOLLOW = 7, Elf = 9 }

/// <summary>The mark on the ground before a monster's great blow.</summary>
public sealed record SkillWarnData(string effectId, float scaleX, float scaleZ, float warnTime)
{
    public static SkillWarnData? Of(SysSkillActionVo? action) =>
        action?.warn_eff is [var effect, var x, var z, var milliseconds, ..] ? new($"{effect}", x / 100f, z / 100f, milliseconds / 1000f) : null;
}

/// <summary>
/// Casts an actor's skills. A cast is requested, which starts its clip; the clip releases it, which costs, cools, reports and shows it; and
/// the clip or its bullets then check whom it hits. This part of the class holds the slots, the others those steps in their order.
/// </summary>
public partial class SkillController : Component
{
    /// <summary>A player's slots: the chain of blows, the four skills, the roll.</summary>
    public const int
        Attack1 = 0,
        Attack2 = 1,
        Attack3 = 2,
        Attack4 = 3,
        Skill1 = 4,
        Skill2 = 5,
        Skill3 = 6,
        Skill4 = 7,
        Roll = 8;

    /// <summary>The slot of a cast that the server has ordered: it costs nothing and cools nothing.</summary>
    public const int Replayed = -1;

    public const int CostsMana = 1;

    private const int Slots = 9, Talent = 1;
    private const uint RollOfJob = 10000;
    private const float Thousand = 1000;

    [NotStored] public ActionControler? MeController;

    /// <summary>The skill of each slot; 0 where there is none.</summary>
    public List<uint> LearnedSkillList { get; private set; } = [];

    /// <summary>Of a monster: the warning of each slot.</summary>
    public List<SkillWarnData?> WarnSkillData { get; private set; } = [];

    public int[] SkillMpCost { get; private set; } = new int[Slots];

    /// <summary>The slot that a monster falls back on.</summary>
    public int MinCDIndex { get; set; }

    private ActionDisplay? Caster => MeController?.Me as ActionDisplay;

    private BaseRoleVo? Record => MeController?.GetMeVo();

    private int State => MeController?.ACTControler?.State ?? ActionState.IDLE;

    private bool IsHero => Record == MeVo.instance;

    private TrumpVo? Pet => Record is TrumpVo { Type: DisplayType.PET } pet ? pet : null;

    private bool IsHerosPet => Pet?.MasterVo == MeVo.instance;

    private bool IsHerosCopy => Record is PlayerVo { Type: DisplayType.FOLLOW } copy && copy.followMasterId == MeVo.instance.Id;

    public uint SkillAt(int slot) => slot >= 0 && slot < LearnedSkillList.Count ? LearnedSkillList[slot] : 0;

    public SysSkillBaseVo? RowAt(int slot) => SkillAt(slot) is not 0 and var id ? BaseDataMgr.instance.GetSysSkillBaseVo(id) : null;

    /// <summary>A skill with its motion; nothing when either is unknown.</summary>
    public static (SysSkillBaseVo Skill, SysSkillActionVo Action)? RowsOf(uint skillId) =>
        skillId != 0 && BaseDataMgr.instance.GetSysSkillBaseVo(skillId) is { } skill && BaseDataMgr.instance.GetSysSkillActionVo(skill.skill_group) is { } action
            ? (skill, action) : null;

    /// <summary>From how far those who fight by themselves cast a skill.</summary>
    public static float SpacingOf(SysSkillBaseVo skill) => skill.mon_spacing * 0.001f;

    /// <summary>Begins anew with what the actor's record says. All is ready afterwards.</summary>
    public void Init()
    {
        started = null;
        LockEnemy = null;
        SkillList.Clear();
        ForgetCooldowns();
        InitTotalCdTime();
        WarnSkillData = Record is MonsterVo ? LearnedSkillList.ConvertAll(static id => SkillWarnData.Of(RowsOf(id)?.Action)) : [];
        InitPassiveSkill();
    }

    /// <summary>The actor has another body, and perhaps other skills with it. Whatever has begun ends with the old one; what cools goes on.</summary>
    public void TakeShape()
    {
        for (var slot = 0; slot < Slots; slot++)
            if (_LeftCdTimes[slot] > 0 && LeftCdTimeRadio[slot] == 1) readyAt[SkillAt(slot)] = Clock.Time + _LeftCdTimes[slot];
        Init();
        for (var slot = 0; slot < Slots; slot++) _LeftCdTimes[slot] = (float)Math.Max(readyAt.GetValueOrDefault(SkillAt(slot)) - Clock.Time, 0);
    }

    public void InitPassiveSkill()
    {
        if (MeController == null) return;
        var passives = MeController.passiveSkillController = Object.GetOrAdd<PassiveSkillController>();
        passives.baseControler = MeController;
        passives.Me = Caster;
        passives.Init();
    }

    private IEnumerable<uint> SkillsOf(BaseRoleVo? record) => record switch
    {
        PlayerVo { Type: DisplayType.ROLE, ChangedBody: true, ChangedTargetType: GameConst.CHANGE_TARGET_PET } =>
            PlainSkillsOf((Caster as PlayerDisplay)?.ChangeBodyPet?.Vo as TrumpVo ?? TrumpLogic.CreateTrumpVo(record.ChangeId, 1, 0, 5)),
        PlayerVo { Type: DisplayType.ROLE or DisplayType.FOLLOW, FightSpirit.skills: [var blow, ..] all } => [blow, blow, blow, .. all],
        PlayerVo { Type: DisplayType.ROLE, skills.Count: > 0 } => WithRoll(SkillConst.AddNomalSkillList(record), record),
        PlayerVo { Type: DisplayType.ROLE or DisplayType.FOLLOW } player => WithRoll(Listed(player.SysRoleBaseInfo?.SkillList), record),
        MonsterVo { Type: DisplayType.MONSTER, skills.Count: > 0 } monster => monster.isRobot ? SkillConst.AddNomalSkillList(monster) : monster.skills,
        MonsterVo { Type: DisplayType.MONSTER, MonsterVO: { ai: (int)MonsterAiController.MonsterAi.AI_PROBABILITY } kind } =>
            Listed(kind.skill_ids).Chunk(2).Select(static weighted => weighted[0]),
        MonsterVo { Type: DisplayType.MONSTER } monster => Listed(monster.MonsterVO?.skill_ids),
        TrumpVo { Type: DisplayType.PET_MODE } pet => [pet.talentSkill],
        TrumpVo { Type: DisplayType.PET } pet => [.. PlainSkillsOf(pet).Take(Slots - 1), pet.talentSkill],
        DancerVo { Type: DisplayType.DANCER } dancer => dancer.normalSkillList.Select(static skill => skill.id).Distinct(),
        _ => [],
    };

    private static IEnumerable<uint> PlainSkillsOf(TrumpVo pet) => pet.normalSkillList.Select(static skill => skill.id).Distinct();

    private static IEnumerable<uint> Listed(string? ids) => StringUtils.GetArrayStringToInt(ids ?? "").Select(static id => (uint)id);

    /// <summary>The roll has its own slot, however few skills there are before it.</summary>
    private static IEnumerable<uint> WithRoll(IEnumerable<uint> skills, BaseRoleVo player) =>
        [.. skills.Where(static id => !IsRoll(id)).Concat(new uint[Roll]).Take(Roll), player.job * RollOfJob];

    private static bool IsRoll(uint skillId) => skillId is RollOfJob or 2 * RollOfJob or 3 * RollOfJob;
}
