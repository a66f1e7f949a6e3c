using com.world.bases.consts;

namespace com.world.bases;

/// <summary>One blow: who strikes, with what, and whether the server settles the fight.</summary>
internal readonly record struct Blow(
    ActionDisplay Attacker, BaseRoleVo? Role, Damage Damage, Transform Owner, int Index, bool NeedSyn, bool IsBullet = false);

/// <summary>A blow on its way into one victim.</summary>
internal sealed class Hit(ActionDisplay target, BaseRoleVo role, ActionVo record)
{
    public ActionDisplay Target => target;
    public BaseRoleVo Role => role;
    public ActionVo Record => record;
    public DamageParms Parms => field ??= new();

    /// <summary>What is left of the damage.</summary>
    public ulong Hurt { get; set; }

    public bool IsDodge { get; set; }

    public void React() => target.Controller?.BeAttackedController?.BeAttacked(record);
}

/// <summary>
/// The way of a blow, the same for the player, other players, pets and monsters: <see cref="Run"/> finds the victims, and <see cref="Strike"/> takes
/// each through the steps. Every kind of attacker says in which of them it differs.
/// Where the server settles fights nobody dies here: the hit is shown and reported, and the victim keeps a last point of health.
/// </summary>
internal abstract class HitCheck
{
    protected const uint AsVictimsKind = 0, AsReflection = 2, AsShielded = 4;

    private Blow blow;

    protected static DamageCheck Check => DamageCheck.Instance;

    protected ActionDisplay Attacker => blow.Attacker;
    protected BaseRoleVo Role => blow.Role!;
    protected Damage Damage => blow.Damage;
    protected SysSkillBaseVo Skill => Damage.skillVo!;
    protected bool NeedSyn => blow.NeedSyn;
    protected bool IsBullet => blow.IsBullet;
    protected PassiveSkillController? Passives => Attacker.Controller?.passiveSkillController;

    /// <summary>Players fight while they live, and not in town.</summary>
    protected bool PlayerMayFight => Role.CurHp > 0 && MapParser.Instance.MapVo is { type: not MapTypeConst.CITY_MAP };

    public bool Run(Blow next, List<ActionDisplay> candidates)
    {
        blow = next;
        Check.damageList.Clear();
        Check.pullList.Clear();
        if (blow.Role == null || Damage.skillVo == null || !MayBegin) return false;
        var hasStruck = false;
        for (var i = 0; i < candidates.Count && !IsHarmless; i++)
        {
            var target = candidates[VisitsLastFirst ? ^(i + 1) : i];
            if (IsCalledOffBy(target)) return false;
            Notice(target);
            if (DamageCheck.Strikable(target, Damage) is not { } victim) continue;
            if (Check.IsSkillCovered(Damage, blow.Owner, target))
            {
                Damage.enemyList?.Add(victim.Id);
                hasStruck |= Strike(target, victim);
            }
            AfterTarget();
        }
        End(hasStruck);
        return hasStruck;
    }

    private bool Strike(ActionDisplay target, BaseRoleVo victim)
    {
        if (IsEvadedBy(target)) return false;
        var hit = new Hit(target, victim, Check.GetSkillActionVo(Damage, blow.Owner, Attacker, target, NeedSyn, MoveRatioOf(victim)));
        hit.Record.HurtEffectIndex = blow.Index;
        Begin(hit);
        if (NeedSyn && !IsSettledHere(hit)) return true;

        Roll(hit);
        if (Check.CheckShieldAbsorb(hit.Hurt, victim, target.GoBase.Transform.Position)) Report(hit, AsShielded);
        else if (GetsThrough(hit)) Land(hit);
        return true;
    }

    private void Land(Hit hit)
    {
        if (hit.Target is MonsterDisplay { Monster.MonsterVO: { } kind } monster) ApplyMonsterRules(hit, monster.Monster, kind);
        if (BeforeLoss(hit))
        {
            if (NeedSyn && hit.Role.CurHp <= hit.Hurt) hit.Role.SetAttrById(PropertyConst.hp_cur, hit.Hurt + 1); // only the loss is shown
            if (hit.Role.CurHp <= hit.Hurt) Kill(hit);
            else Wound(hit);
        }
        if (NeedSyn) ReportLoss(hit);
        Show(hit);
        Check.CheckBuffSpread(hit.Role, Attacker, hit.Target, NeedSyn);
        Reflect(hit);
        AfterHit(hit);
    }

    // ---- finding the victims -------------------------------------------------------------------------------------------

    protected virtual bool MayBegin => true;

    /// <summary>It strikes nobody, but ends as any blow does.</summary>
    protected virtual bool IsHarmless => false;

    protected virtual bool VisitsLastFirst => false;

    /// <summary>The whole blow ends at this candidate, and nothing of it is sent.</summary>
    protected virtual bool IsCalledOffBy(ActionDisplay target) => false;

    protected virtual void Notice(ActionDisplay target) { }

    protected virtual bool IsEvadedBy(ActionDisplay target) => false;

    /// <summary>Neither the player nor who fights for him strikes at what the own guild holds.</summary>
    protected static bool IsOwnFlag(ActionDisplay target) =>
        target.Vo is MonsterVo { monsterId: SiegeMode.FlagMonster } && SiegeMode.Instance.IsHolder(MeVo.instance.guildName);

    protected virtual void AfterTarget() { }

    // ---- one victim ----------------------------------------------------------------------------------------------------

    protected virtual float MoveRatioOf(BaseRoleVo victim) => victim.MoveRatio;

    protected virtual void Begin(Hit hit) { }

    /// <summary>Where the server settles fights: whether this client works the hit out, or leaves it to another one.</summary>
    protected virtual bool IsSettledHere(Hit hit) => true;

    protected virtual void Roll(Hit hit)
    {
        GameFormula.CalcDamage(Role, hit.Role, Skill, hit.Parms);
        hit.Hurt = (ulong)(hit.Parms.damageVal * Damage.DamageCoefficient);
        hit.IsDodge = hit.Parms.damageType == GameConst.DAMAGE_TYPE_MISS;
    }

    /// <summary>Whether anything is left of the hit behind the victim's buffs.</summary>
    protected virtual bool GetsThrough(Hit hit) => (hit.Hurt = Check.CheckBuffAbsorb(hit.Hurt, hit.Role, hit.Target)) > 0;

    protected virtual void ApplyMonsterRules(Hit hit, MonsterVo monster, SysMonsterVo kind)
    {
        FixInjury(hit, kind);
        if (kind.special_type != 0 && ShareAgainst(kind.special_type) is { } share) hit.Hurt = (ulong)(monster.CurHp * share * 0.0001f) + 1;
        if (Check.CheckShield(monster)) hit.Hurt = 1;
    }

    protected static void FixInjury(Hit hit, SysMonsterVo kind)
    {
        if (kind.fixed_injury != 0)
        {
            hit.Parms.elementDamageVal = 0;
            hit.Hurt = hit.Role.CurHp < 2 ? 0 : kind.fixed_injury;
        }
    }

    private uint? ShareAgainst(uint specialType)
    {
        foreach (var pair in Skill.vs_special ?? [])
            if (pair is [var kind, var share, ..] && kind == specialType) return share;
        return null;
    }

    /// <summary>False spares the victim.</summary>
    protected virtual bool BeforeLoss(Hit hit) => true;

    protected virtual void Kill(Hit hit)
    {
        var before = hit.Role.CurHp;
        hit.Record.isDead = true;
        Check.OnObjectDead(Attacker, hit.Target);
        ShowLastBlow(hit);
        Check.OtherDead(hit.Role, hit.Target, blow.Owner, before, hit.Record, true);
    }

    protected virtual void ShowLastBlow(Hit hit) => hit.React();

    protected virtual void Wound(Hit hit) =>
        Check.OtherReduceHp(hit.Role, hit.Target, Attacker, hit.Hurt, hit.Role.lastHp = hit.Role.CurHp, Skill, NeedSyn, true);

    protected virtual void ReportLoss(Hit hit) => Report(hit, AsVictimsKind);

    protected virtual void Show(Hit hit) => Check.AddHubView(
        hit.Target, hit.Role, (long)hit.Hurt, hit.IsDodge, hit.Parms.damageType == GameConst.DAMAGE_TYPE_CRIT, hit.Parms.isFatal, false,
        hit.Record.isMe, hit.Parms);

    protected virtual uint ReflectionReport => AsReflection;

    private void Reflect(Hit hit)
    {
        var back = Check.CheckBuffReflect(hit.Hurt, hit.Role, Role, Attacker)
            + (hit.Target.Controller?.passiveSkillController?.CheckReflect(hit.Hurt, Role, Attacker) ?? 0);
        if (back != 0 && NeedSyn) Check.damageList.Add(Check.GetSkillPDamage(Role, hit.Target, back, ReflectionReport, (uint)Skill.id));
    }

    protected abstract void AfterHit(Hit hit);

    protected abstract void End(bool hasStruck);

    // ---- what the kinds share ------------------------------------------------------------------------------------------

    protected void Report(Hit hit, uint type)
    {
        if (NeedSyn) Check.damageList.Add(Check.GetSkillPDamage(hit.Role, Attacker, hit.Hurt, type, (uint)Skill.id));
    }

    protected void SendReports()
    {
        if (Check.damageList.Count > 0) SkillMode.Instance.SendHeroSkillDamageList(Check.damageList);
        if (Check.pullList.Count > 0) SkillMode.Instance.SendPullOther((uint)Skill.id, Check.pullList);
    }

    protected void GiveBuffs(ActionDisplay? receiver, int side, bool needSyn) => Check.DoSkillBuff(Skill, receiver, needSyn, side, Attacker);

    /// <summary>A player's weapon, passive skills and buffs answer to a hit. Returns the health that the weapon gave back.</summary>
    protected ulong AfterPlayersHit(Hit hit)
    {
        var stolen = Role.CurHp > 0 && Attacker is PlayerDisplay player ? player.BloodSucking(hit.Hurt) : 0;
        Passives?.OnAttackOver(Attacker, hit.Target, hit.Hurt, Damage, hit.Parms);
        BuffEffect.Instance.OnAttackOver(Role, hit.Role, hit.Hurt);
        return stolen;
    }

    /// <summary>The victim's companions turn on the attacker, unless they have an enemy already.</summary>
    /// <param name="forgetsTheGone">An enemy that has left the scene counts as none.</param>
    protected void RouseCompanionsOf(ActionDisplay victim, bool forgetsTheGone = false)
    {
        if (victim is PetDisplay pet) pet.attackPetDisplay ??= Attacker;
        if (victim is not PlayerDisplay master) return;
        master.dancerDisplay?.attackMasterDisplay = Attacker;
        foreach (var guard in master.PetList)
            if (guard.attackMasterDisplay is not { } enemy || forgetsTheGone && !enemy.Controller.Exists) guard.attackMasterDisplay = Attacker;
    }
}
