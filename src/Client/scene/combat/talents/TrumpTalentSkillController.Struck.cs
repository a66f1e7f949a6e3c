/*
 * Answers blows on the pet and works on enemies near it. PetBeAttack is the way in after a hit: it
 * counts towards the burst, raises or drains guards and reflects damage, while
 * CheckHurtAddShieldMiss decides whether a blow misses at all. Damage dealt here passes through
 * Note into damageList, and SendReports must follow to send and empty it. The guards and the
 * burning keep a deadline in effectTime, and value holds remaining strength, charges or a count of
 * blows. The weakening aura remembers its targets between its checks, once a second.
 */
using System.Numerics;
using static com.game.consts.SkillConst;

namespace com.world.bases;

// Talents that act when the pet is struck, or on whoever comes near it.
public partial class TrumpTalentSkillController
{
    private static readonly Vector3 Chest = new(0, 0.55f, 0);

    /// <summary>
    /// Reports gathered during one action; it stays empty unless the map is synchronised and the
    /// pet belongs to this client's player.
    /// </summary>
    private readonly List<PHurt> damageList = [];

    /// <summary>Those whom the aura weakens.</summary>
    private readonly List<ActionDisplay> reduceAttackTargets = [];

    public void PetBeAttack(ActionDisplay? attacker, ulong cutHp)
    {
        if (attacker == null || Pet == null) return;
        CheckScopeRehurt();
        // On synchronised maps the guards are not raised from here, but the burst and the
        // reflection still run and decide for themselves who deals the damage.
        if (!NeedSyn)
        {
            CheckHurtAddShieldMissBuff(cutHp, attacker);
            CheckHurtAddShieldBuff(cutHp);
        }
        CheckReflectDamage(attacker, cutHp);
    }

    public int CheckDebuffResistant() => First(Pet, TRUMP_SPECEFF_DEBUFF_RESISTANT)?.intArg1 ?? 0;

    // ---- guarding itself -----------------------------------------------------------------------------------------------

    /// <summary>A shield that gives back what the blows of its time take, up to its strength.</summary>
    public void CheckHurtAddShieldBuff(ulong cutHp)
    {
        if (Pet is not { CurHp: > 0 } pet || pet.isNouseHp() || First(pet, TRUMP_SPECEFF_HURT_ADD_SHIELD_HP) is not { } shield) return;
        if (Raise(shield, Display)) Caption(Display, Word("TrumpTalentSkillController_1300"), type: HeadInfoItemType.TypeNormal);
        // Raising comes first, so the blow that calls up the shield is already absorbed by it. A
        // strength of 1000 gives back a blow of 300 in full and keeps 700; a following 900 gets
        // 700 back. The test for less than 1 also protects the unsigned cast below.
        if (Now > shield.effectTime || cutHp == 0 || shield.value < 1) return;
        var absorbed = Math.Min((ulong)shield.value, cutHp);
        shield.value -= (int)absorbed;
        DirectHit.Heal(pet, absorbed);
        HitNumbers.ShowGain(Display, absorbed);
    }

    /// <summary>The next so many blows will miss.</summary>
    public void CheckHurtAddShieldMissBuff(ulong cutHp, ActionDisplay attacker)
    {
        if (Pet is { CurHp: > 0 } pet && First(pet, TRUMP_SPECEFF_HURT_ADD_SHIELD_MISS) is { } dodges && Raise(dodges, attacker))
            Caption(Display, Word("TrumpTalentSkillController_1500"), type: HeadInfoItemType.TypePetTalentMp);
    }

    /// <summary>By its chance, charges a guard for as long as its buff lasts.</summary>
    private bool Raise(TrumpSpecialEffectVo guard, ActionDisplay? giver)
    {
        if (!CheckTrumpRate(guard.rate) || BaseDataMgr.instance.GetSysBuffVo((uint)guard.intArg1, (uint)guard.intArg2) is not { } buff) return false;
        // Sets the full charge instead of adding to it, so a guard raised again while it lasts is
        // refilled and its time starts over.
        guard.value = guard.intArg3;
        guard.effectTime = Now + buff.last_val * Thousandths;
        BuffMode.Instance.AddBuff(buff, Display, false, giver);
        return true;
    }

    /// <summary>Whether a blow on the pet misses, which spends a charge.</summary>
    public static bool CheckHurtAddShieldMiss(TrumpVo trumpVo)
    {
        // Charges left after the deadline don't count. A true answer has used one up, so ask once
        // for a blow.
        if (First(trumpVo, TRUMP_SPECEFF_HURT_ADD_SHIELD_MISS) is not { value: > 0 } dodges || dodges.effectTime < Now) return false;
        // The last charge takes the buff away before its time is over.
        if (--dodges.value < 1) BuffMode.Instance.RemoveBuff((uint)dodges.intArg1, AppMap.Instance.GetPet($"{trumpVo.Id}"), false);
        return true;
    }

    // ---- striking back -------------------------------------------------------------------------------------------------

    /// <summary>After so many blows taken, a burst that is divided among the enemies around.</summary>
    public void CheckScopeRehurt()
    {
        // The count goes up inside the test: with an intArg1 of 5 the fifth blow sets off the
        // burst. It starts again from zero even if nobody is in range.
        if (First(Pet, TRUMP_SPECEFF_SCOPE_REHURT) is not { } burst || ++burst.value < burst.intArg1) return;
        burst.value = 0;
        if (burst.effects is [> 0 and var around, ..])
            EffectMgr.Instance.CreateSkillEffect(
                new() { URL = UrlUtils.GetMainEffectUrl($"{around}"), BasePosition = Transform.Position, AutoDestroy = true }, false, false);
        var enemies = EnemiesWithin(burst.intArg3);
        if (enemies.Count == 0) return;
        if (burst.effects is [_, > 0 and var onPet, ..]) ShowOn(Object, UrlUtils.GetMainEffectUrl($"{onPet}"), Chest);
        Caption(Display, Word("TrumpTalentSkillController_1200"));
        // Effects and caption above are shown on other clients too; the damage below is dealt
        // where the fight is settled.
        if (!IsSettledHere) return;
        // Rounded up for each enemy: 1000 among three is 334 each, 1002 together. The early return
        // above keeps the count from being zero.
        foreach (var enemy in enemies) Hurt(enemy, (ulong)MathF.Ceiling((float)burst.intArg2 / enemies.Count), showsLastBlow: false);
        SendReports();
    }

    public void CheckReflectDamage(ActionDisplay attacker, ulong cutHp)
    {
        if (!IsSettledHere || attacker is not { NoBeFind: false, Vo: BaseRoleVo { CurHp: > 0 } }) return;
        if (Pet?.trumpSpecialEffects.GetValueOrDefault(TRUMP_SPECEFF_REFLECT_DAMAGE) is not { } mirrors) return;
        var back = 0ul;
        // Several mirrors add up: shares of 1000 and 500 on a blow of 2000 return 200 + 100 = 300.
        foreach (var mirror in mirrors) back += DirectHit.ShareOf(cutHp, mirror.intArg1);
        Hurt(attacker, back, showsLastBlow: true);
        SendReports();
    }

    /// <summary>Burns the enemies around, when the time for that has come.</summary>
    public void CheckInternalHurt()
    {
        if (First(Pet, TRUMP_SPECEFF_INTERNAL_HURT) is not { } fire || fire.effectTime > Now) return;
        fire.effectTime = Now + fire.intArg1 * Thousandths;
        // Reports the amount that DirectHit.Hurt returns, so here the blow comes before the note,
        // the other way round than in Hurt below.
        foreach (var enemy in EnemiesWithin(fire.intArg2)) Note(enemy, DirectHit.Hurt(enemy, (ulong)fire.intArg3, ColorConst.Blood, showsLastBlow: false));
        SendReports();
    }

    /// <summary>Weakens the enemies around, and lets go of those that have left.</summary>
    public void CheckScopeReduceAttack()
    {
        if (First(Pet, TRUMP_SPECEFF_SCOPE_REDUCE_ATTACK) is not { } aura) return;
        var buff = (uint)aura.intArg2;
        // While the pet itself carries this buff, no new enemies are weakened, but those already
        // listed are still checked below.
        foreach (var enemy in Pet!.GetBuffForBuffId(buff) == null ? EnemiesWithin(aura.intArg1) : [])
        {
            BuffMode.Instance.AddBuff(buff, (uint)aura.intArg3, enemy, false, Display);
            if (!reduceAttackTargets.Contains(enemy)) reduceAttackTargets.Add(enemy);
        }
        // Runs backwards so that RemoveAt doesn't shift entries not yet looked at.
        for (var i = reduceAttackTargets.Count - 1; i >= 0; i--)
        {
            var enemy = reduceAttackTargets[i];
            // An enemy that no longer exists is dropped from the list without touching its buffs;
            // one that has walked out of range loses the buff first.
            if (enemy.Controller.Exists && IsWithin(enemy, aura.intArg1)) continue;
            if (enemy.Controller.Exists) BuffMode.Instance.RemoveBuff(buff, enemy, false);
            reduceAttackTargets.RemoveAt(i);
        }
    }

    /// <summary>
    /// FindAll builds a new list, so callers can hurt the enemies while they walk through it.
    /// Without a controller the list is empty.
    /// </summary>
    private List<ActionDisplay> EnemiesWithin(int range) =>
        MeController?.SkillController?.GetEnemyDisplay(null, false)
            .FindAll(enemy => DamageCheck.Strikable(enemy, null) != null && IsWithin(enemy, range)) ?? [];

    /// <summary>
    /// The distance is scaled up to the thousandths of the range: 3000 reaches three units, the
    /// edge included.
    /// </summary>
    private bool IsWithin(ActionDisplay enemy, int range) => Vector3.Distance(Transform.Position, enemy.GoBase.Transform.Position) * 1000 <= range;

    private void Hurt(ActionDisplay enemy, ulong amount, bool showsLastBlow)
    {
        // Noted before the blow, so the report is made from the enemy's state before this damage.
        Note(enemy, amount);
        DirectHit.Hurt(enemy, amount, showsLastBlow: showsLastBlow);
    }

    private void Note(ActionDisplay enemy, ulong amount)
    {
        if (NeedSyn && IsMyPet && enemy.Vo is BaseRoleVo role) damageList.Add(DamageCheck.Instance.GetSkillPDamage(role, Display!, amount, 0, 0));
    }

    private void SendReports()
    {
        if (damageList.Count > 0) SkillMode.Instance.SendHeroSkillDamageList(damageList);
        damageList.Clear();
    }

    private static void ShowOn(SceneObject target, string url, Vector3 offset = default) => EffectMgr.Instance.CreateSkillEffect(
        new() { URL = url, Target = target, BasePosition = target.Transform.Position, Offset = offset, Zoom = 1, NeedCache = true }, false, false);
}
