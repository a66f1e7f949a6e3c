/*
 * Collects the passive skills of one player or pet and passes the events of the fight on to them.
 * Init needs Me and rebuilds both collections: attackSkillList receives the blow and skill events,
 * while skillDic is stepped by OnStep and read by GetHurtRatio, GetDefRe and CheckReflect. One
 * action can stand in both. All actions share commonCD, which they start through StartCommonCD.
 */
using com.world.bases.consts;
using static com.game.consts.SkillConst;

namespace com.world.bases;

/// <summary>The skills of a player or a pet that are never cast, but answer to the fight.</summary>
public sealed class PassiveSkillController : Component
{
    private const float CommonCooldown = 3;

    /// <summary>Those that hear of blows.</summary>
    private readonly List<PassiveSkillBaseAction> attackSkillList = [];

    /// <summary>The first of each kind. Only these cool down and answer questions.</summary>
    private readonly OrderedDictionary<int, PassiveSkillBaseAction> skillDic = [];

    private readonly CDAction commonCD = new(CommonCooldown);

    public BaseControler? baseControler { get; set; }
    public ActionDisplay? Me { get; set; }

    public bool IsCommonCD => commonCD.IsCD;

    public void StartCommonCD() => commonCD.Start();

    /// <summary>Begins anew with the skills that the owner has now.</summary>
    public void Init()
    {
        if (Me == null) return;
        attackSkillList.Clear();
        // Must come before the dictionary is emptied: an action that still keeps a low-health buff
        // on its owner takes it off here.
        foreach (var action in skillDic.Values) action.Clear();
        skillDic.Clear();
        if (Me.Vo is PlayerVo { Type: DisplayType.ROLE } player) TakeSkillsOf(player);
        if (Me.Vo is not TrumpVo { Type: DisplayType.PET } pet) return;
        // The kind is fixed to PassiveSkill_AddBuff whatever the row's spcID says, and a row
        // without a positive chance is left out.
        foreach (var skill in pet.normalSkillList)
            if (skill.skillInfo is { subtype: SubTypePassive_Hurt, buff_condition: > 0 } row) Add(row, PassiveSkill_AddBuff, hearsBlows: true);
    }

    private void TakeSkillsOf(PlayerVo player)
    {
        // Equipped skills go in before the lent ones, so where both have the same kind, the
        // equipped one stays in skillDic and answers the questions.
        foreach (var id in player.equipSkillList)
            if (BaseDataMgr.instance.GetSysSkillBaseVo(id) is { } row) Add(row, row.spcID, row.subtype == SubTypePassive_Att);

        // A copy, so that the additions below do not end up in the player's own list.
        List<uint> lent = [.. player.m_ElfNSkillList];
        if (player == MeVo.instance && ElfMode.Instance.SkillId != 0) lent.Add(ElfMode.Instance.SkillId);
        if (Me is PlayerDisplay { spellbookDisplay.Vo: SpellbookVo { SpellbookInfo: { } book } }) lent.Add(book.talent_skill);
        foreach (var id in lent)
        {
            if (BaseDataMgr.instance.GetSysSkillBaseVo(id) is not { } row) Log.Error("找不到技能 id ===" + id);
            else if (!Add(row, row.spcID, row.subtype == SubTypePassive_Att) && row.spcID != 0)
                Log.Info($"skill {id} ({row.name}) is of kind {row.spcID}, which is no passive one");
        }
    }

    /// <summary>
    /// Answers false, and adds nothing, when the factory has no action for the kind. A second skill
    /// of a kind can still join attackSkillList, but TryAdd leaves the first in skillDic.
    /// </summary>
    private bool Add(SysSkillBaseVo row, int kind, bool hearsBlows)
    {
        if (PassiveSkillFactory.instance.GetSkill(kind) is not { } action) return false;
        action.controller = this;
        action.skillVO = row;
        if (hearsBlows) attackSkillList.Add(action);
        skillDic.TryAdd(kind, action);
        return true;
    }

    protected override void OnStep()
    {
        // Stepped before the actions, since their Update asks IsCD, which includes this cooldown.
        commonCD.Loop();
        for (var i = 0; i < skillDic.Count; i++) skillDic.GetAt(i).Value.Loop();
    }

    // ---- questions -----------------------------------------------------------------------------------------------------

    private int[]? ArgumentsOf(int kind) => skillDic.TryGetValue(kind, out var action) ? action.skillVO.spcArg : null;

    /// <summary>
    /// The first argument of the skill, or 0 when the owner has no such skill or its arguments are
    /// null or empty.
    /// </summary>
    public int GetHurtRatio() => ArgumentsOf(PassiveSkill_hurtRatio) is [var ratio, ..] ? ratio : 0;

    public int GetDefRe() => ArgumentsOf(PassiveSkill_reDef) is [var defence, ..] ? defence : 0;

    /// <summary>May throw a part of a hit on the owner back at the attacker. Answers how much.</summary>
    public ulong CheckReflect(ulong hurt, BaseRoleVo enemyVo, ActionDisplay enemyDisplay)
    {
        if (ArgumentsOf(PassiveSkill_Reflect) is not [var chance, var share, var most, ..] || chance < MathUtils.Random()) return 0;
        // A most of 0 means no limit. If the share comes to 800 and most is 500, the attacker is
        // dealt 500 and 500 is returned. No cooldown is asked or started.
        var cut = Math.Min(DirectHit.ShareOf(hurt, share), most == 0 ? ulong.MaxValue : (ulong)most);
        if (cut > 0) DirectHit.Hurt(enemyDisplay, cut);
        return cut;
    }

    // ---- what happens in the fight -------------------------------------------------------------------------------------

    public void OnAttackDamageCheck(PassiveSkillDamageCheckVO vo)
    {
        foreach (var action in attackSkillList) action.OnAttackDamageCheck(vo);
    }

    public void OnAttackOver(BaseDisplay attacker, BaseDisplay enemy, ulong cutHp, Damage damage, DamageParms parms)
    {
        // Order matters: the first action to give a buff starts the common cooldown, and buff
        // actions after it then refuse the same blow. No handler may call Init from here, because
        // changing the list makes the foreach throw.
        foreach (var action in attackSkillList) action.OnAttackOver(attacker, enemy, cutHp, damage, parms);
    }

    public void OnSkillOver(BaseDisplay attacker)
    {
        foreach (var action in attackSkillList) action.OnSkillOver(attacker);
    }

    public void OnBeAttack(BaseDisplay attacker, BaseDisplay enemy)
    {
        foreach (var action in attackSkillList) action.OnBeAttack(attacker, enemy);
    }
}
