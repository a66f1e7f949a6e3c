/*
 * Carries the blows of monsters through the steps of HitCheck, with a simpler loss: Wound and Kill
 * change the victim's health directly. Where the server settles fights, only hits on the own
 * player and his pets go past Begin. Their losses are handed to SkillMode by ReportLoss, while
 * shielded and reflected amounts go through the list that End sends.
 */
using static com.game.consts.SkillConst;

namespace com.world.bases;

/// <summary>The blows of monsters. Each client answers for its own player and pets, and tells the server their losses in sums.</summary>
internal sealed class MonsterHitCheck : HitCheck
{
    private const uint FirstDungeon = 20011;
    private const float SparedBelow = 0.3f;

    /// <summary>The bullets of a fallen monster fly on, but its arm does not fall.</summary>
    protected override bool IsCalledOffBy(ActionDisplay target) => !IsBullet && Role.CurHp == 0 && DamageCheck.Strikable(target, Damage) != null;

    protected override bool IsEvadedBy(ActionDisplay target) => DamageCheck.Evades(target);

    protected override void AfterTarget()
    {
        if (Role is MonsterVo { MonsterVO: { } kind }) Role.HurtResist = (uint)kind.hurt_resist;
    }

    protected override float MoveRatioOf(BaseRoleVo victim) => 1;

    protected override void Begin(Hit hit)
    {
        // Strike returns right after Begin for such a victim, so this is its only chance to
        // flinch.
        if (NeedSyn && !IsSettledHere(hit)) hit.React();
    }

    protected override bool IsSettledHere(Hit hit) => hit.Role == MeVo.instance || AppMap.Instance.me?.ContainsPet(hit.Target) == true;

    protected override bool GetsThrough(Hit hit)
    {
        // False keeps the hit from Land and its Show, so a dodge must be shown here; a hit that
        // buffs swallowed whole shows no number from here.
        if (base.GetsThrough(hit)) return true;
        if (hit.IsDodge) Show(hit);
        return false;
    }

    protected override void ApplyMonsterRules(Hit hit, MonsterVo monster, SysMonsterVo kind) { }

    /// <summary>Nobody falls in the first dungeon.</summary>
    protected override bool BeforeLoss(Hit hit)
    {
        if (!hit.IsDodge) hit.React();
        var (map, victim) = (MeVo.instance.mapId, hit.Role);
        // On the guarded maps a victim with 1000 at full health is spared any hit while it has
        // 290; with 400 it takes a hit of 399, but is spared one of 400.
        if (map != FirstDungeon && !GuideModel.IsFirstGuideMap(map) || victim.CurHp >= victim.Hp * SparedBelow && victim.CurHp > hit.Hurt) return true;
        // Land still reports, shows and reflects after a false answer, so the amount must be 0 by
        // then.
        hit.Hurt = 0;
        hit.IsDodge = true;
        return false;
    }

    protected override void Kill(Hit hit)
    {
        hit.Role.CurHp = 0;
        DirectHit.Kill(hit.Target.Controller);
    }

    protected override void Wound(Hit hit)
    {
        // Land comes here only if CurHp is above Hurt, so the unsigned health cannot wrap.
        hit.Role.CurHp -= hit.Hurt;
        GiveBuffs(hit.Target, BUFF_TARGET_ENEMY, needSyn: false);
        Check.PetBeAttacked(hit.Target as PetDisplay, hit.Role as TrumpVo, Attacker, hit.Hurt);
    }

    protected override void ReportLoss(Hit hit) => SkillMode.Instance.CacheSyncMonHurt(hit.Role, hit.Hurt);

    protected override uint ReflectionReport => AsVictimsKind;

    protected override void AfterHit(Hit hit)
    {
        if (Attacker is MonsterDisplay { isTransparent: false }) RouseCompanionsOf(hit.Target);
    }

    protected override void End(bool hasStruck)
    {
        SendReports();
        if (hasStruck && SurviveDungeonMode.Instance.IsInDungeon()) RoleControl.Instance.SendHpMpChange();
        GiveBuffs(Attacker, BUFF_TARGET_SELF, needSyn: false);
    }
}
