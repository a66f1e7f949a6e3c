using System.Collections;
using com.world.bases.consts;

namespace com.world.bases;

// From the wish to cast to the clip that does it.
public partial class SkillController
{
    private const uint Stealth = 100010;
    private const float Refused = 0, Queued = 1, AfterTalent = 1;

    /// <summary>The skill whose clip plays and has not yet let it go.</summary>
    private (SysSkillBaseVo Skill, SysSkillActionVo Action)? started;
    private int startedSlot;

    /// <summary>The one skill that waits for the end of a blow.</summary>
    public List<int> SkillList { get; } = [];

    /// <summary>When a pet began its talent; for a second it casts nothing else.</summary>
    public float LastPetTalentSkillTime { get; set; }

    private int LastSlot => LearnedSkillList.Count - 1;

    /// <summary>Whose mana a cast costs: a pet's is its master's.</summary>
    private BaseRoleVo? Payer => Pet is { } pet ? pet.MasterVo : Record;

    /// <summary>Casts a slot if the rules allow it. Answers the length of the clip, 1 when the skill waits its turn, and 0 when it is refused.</summary>
    public float RequestUseSkill(int slot)
    {
        if (!MayCast(slot)) return Refused;
        if (State is ActionState.IDLE or ActionState.RUN || FollowsAtOnce(slot)) return UseSkill(slot);
        if (State is < ActionState.ATTACK1 or > ActionState.ATTACK4 || slot <= Attack4 || SkillList.Count > 0) return Refused;
        SkillList.Add(slot);
        return Queued;
    }

    private bool MayCast(int slot)
    {
        var map = MapParser.Instance;
        return map is { IsMarryMap: false, IsGuildMap: false } && (IsSkillCdReady(slot) || MapMode.InStory)
            && Record is { } record && !record.isNoUseSkill() && Pet?.MasterVo?.isPetCanAttack() != true && IsHaveMP(slot)
            && !(record.Type == DisplayType.ROLE && IsOnSafeGround(Transform))
            && !(slot == Roll && record is { ChangedBody: true, ChangedTargetType: GameConst.CHANGE_TARGET_NPC }); // an NPC's shape never gets up again
    }

    /// <summary>The next blow of the chain cuts the last one's tail off, and so does the duskrunner's second skill after its first.</summary>
    private bool FollowsAtOnce(int slot) => (slot, State) switch
    {
        (Attack2, ActionState.ATTACK1) or (Attack3, ActionState.ATTACK2) or (Attack4, ActionState.ATTACK3) or (Attack1, ActionState.ATTACK4) =>
            MeController!.ACTControler!.TempState == ActionState.IDLE,
        (Skill2, ActionState.SKILL1) => Record!.job == GameConst.JOB_CHIKE,
        _ => false,
    };

    /// <summary>Only the hero is ever short of mana, and is told so.</summary>
    public bool IsHaveMP(int slot)
    {
        if (MapMode.InStory || Payer != MeVo.instance || MeVo.instance.CurMp >= SkillMpCost.ElementAtOrDefault(slot)) return true;
        MessageManager.Show(Word("SkillController_300"));
        return false;
    }

    /// <summary>Ready, and it can be paid for.</summary>
    public bool IsSkillCanUse(int slot) =>
        IsSkillCdReady(slot) && RowAt(slot) is { } skill && (skill.need_type == 0 || skill.need_type == CostsMana && Record?.CurMp >= skill.need_value);

    /// <summary>Casts a slot without asking.</summary>
    public float UseSkill(int slot)
    {
        slot = Math.Min(slot, LastSlot);
        return UseSkillById(SkillAt(slot), slot);
    }

    public float UseSkillById(uint skillId, int slot)
    {
        if (Record is not { } record || MeController!.ACTControler is not { } actions) return Refused;
        if (record.isHide() && Caster is { } hidden) BuffMode.Instance.RemoveBuff(Stealth, hidden, MapParser.Instance.NeedSyn);
        if (RowsOf(skillId) is not var (skill, action) || record.isNormalAttack() && !skill.is_normal_attack) return Refused;
        OnLineHook(record);
        if (IsHero && MapParser.Instance.IsShowMount) AppMap.Instance.me?.Dismount();

        if (Pet != null && LastPetTalentSkillTime != 0 && Clock.Time - LastPetTalentSkillTime < AfterTalent) return Refused;
        if (IsTalent(skill)) actions.SetImmediately(ActionState.NAME_IDLE);
        if (!actions.SetState(action.action_id)) return Refused;
        if (IsTalent(skill)) BeginTalent(skill);
        started = (skill, action);
        startedSlot = slot;
        MeController.AiController?.UseSkill(skillId);
        return actions.getAnimationLength(action.action_id);
    }

    /// <summary>A hero who sits and lets the game go on by itself gets up to cast.</summary>
    public void OnLineHook(BaseRoleVo vo)
    {
        if (vo == MeVo.instance) RoleMode.Instance.GetUp();
    }

    /// <summary>A hit early in a skill that can be broken ends it.</summary>
    public void CheckBreak()
    {
        if (!ActionState.IsAttack(State) || curDamage.skillVo is not { can_break: true } skill) return;
        var actions = MeController!.ACTControler!;
        if (actions.CurrAnimationTime() >= skill.warn_time / Thousand) return;
        actions.SetImmediately(ActionState.NAME_IDLE);
        EffectMgr.Instance.Clear(this);
        MeController.MoveController?.StopMoveMent();
    }

    private void TakeWaitingSkill()
    {
        if (Record is { CurHp: 0 }) SkillList.Clear();
        if (SkillList is not [var slot] || State is not (ActionState.IDLE or ActionState.RUN)) return;
        SkillList.Clear();
        MeController?.AttackController?.AttackList.Clear();
        RequestUseSkill(slot);
    }

    // ---- the last slot: a pet's talent, or how a monster gets up ------------------------------------------------------

    public void RequestUseTrumpSkill(bool bAuto)
    {
        if (MeController?.trumpSkillController?.CheckCanUseTalentSkill(bAuto) == true && IsSkillCdReady(LastSlot) && IsHaveMP(LastSlot)) DoUseTrumpSkill();
    }

    public float DoUseTrumpSkill() => UseSkill(LastSlot);

    public void RequestUseMonsterStandUpSkill() => UseSkill(LastSlot);

    private bool IsTalent(SysSkillBaseVo skill) => skill.subtype == Talent && Pet != null;

    private void BeginTalent(SysSkillBaseVo skill)
    {
        if (skill.unikey != Pet!.talentSkill)
        {
            Log.Error($"不匹配的宠物天赋技能：{skill.name} ID:{skill.unikey}");
            return;
        }
        LastPetTalentSkillTime = (float)Clock.Time;
        MeController!.trumpSkillController?.UseTalentSkill();
    }

    // ---- for scripts -------------------------------------------------------------------------------------------------

    private bool isSlowing;

    /// <summary>Slows the whole game down after some frames. Whoever does so has to bring it up to speed again.</summary>
    public IEnumerator SlowSpeed(int frames)
    {
        const float SlowerBy = 0.7f;
        isSlowing = true;
        for (var i = 0; i < frames && isSlowing; i++) yield return null;
        if (isSlowing) Clock.Scale = Math.Max(Clock.Scale - SlowerBy, 0);
        yield return null;
    }

    public void StopSlowSpeed() => isSlowing = false;
}
