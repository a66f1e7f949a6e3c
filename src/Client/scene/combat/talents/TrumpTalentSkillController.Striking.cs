/*
 * Works out what a pet's blow does besides its plain damage. PetAttackOther runs the effects on
 * enemy and master and counts hits; BloodSucking turns damage dealt into health. The static checks
 * serve the damage formula and leave their results in the pet's record: CheckCrit sets critType
 * and critRatio, CheckAddDamage sets poisonHurt, and CheckShowCrit reads them afterwards, so it
 * has to follow the other two for the same blow.
 */
using com.world.bases.consts;
using static com.game.consts.SkillConst;
using static com.world.bases.HeadInfoItemManager;

namespace com.world.bases;

// Talents that act when the pet strikes.
public partial class TrumpTalentSkillController
{
    /// <summary>
    /// Values of critType, which say what made the blow critical; 0 stands for an ordinary blow.
    /// </summary>
    private const int CritByChance = 1, CritByCount = 2;

    public void PetAttackOther(ActionDisplay petDisplay, TrumpVo petVo, ActionDisplay enemyDisplay, BaseRoleVo enemyVo)
    {
        AddSpecBuff(enemyDisplay, petVo, BUFF_TARGET_ENEMY);
        AddSpecBuff(MasterDisplay, petVo, BUFF_TARGET_MASTER);
        if (enemyVo.Type == DisplayType.ROLE && First(petVo, TRUMP_SPECEFF_REDUCE_MAGIC) is { } drain) ReduceEnemyMagic(drain, enemyDisplay, enemyVo);
        // CheckCrit spends this count. With an intArg1 of 5, five hits make the next check a sure
        // critical.
        if (First(petVo, TRUMP_SPECEFF_FORCE_CRIT) is { } charge) charge.value++;
    }

    /// <summary>Gives the buffs that are meant for one side of the pet's blow.</summary>
    public void AddSpecBuff(ActionDisplay? display, TrumpVo petVo, int target)
    {
        if (!petVo.trumpSpecialEffects.TryGetValue(TRUMP_SPECEFF_ADDBUFF, out var records)) return;
        foreach (var record in records)
        {
            // The records roll separately, so one blow can give several buffs or none.
            if (record.intArg3 != target || !CheckTrumpRate(record.rate)) continue;
            BuffMode.Instance.AddBuff((uint)record.intArg1, (uint)record.intArg2, display, false, Display);
            Caption(display, record.strArg);
        }
    }

    public void ReduceEnemyMagic(TrumpSpecialEffectVo effectVo, ActionDisplay enemyDisplay, BaseRoleVo enemyVo)
    {
        // The drain is limited to the mana that is there: 50 against 30 takes 30, and an empty
        // target ends the method. This also keeps the unsigned subtraction below from wrapping
        // round.
        if (!CheckTrumpRate(effectVo.rate) || Math.Min(effectVo.intArg1, enemyVo.CurMp) is not (>= 1 and var amount)) return;
        enemyVo.CurMp -= (uint)amount;
        HitNumbers.Show(enemyDisplay, HeadInfoItemType.MP, $"-{amount}", -1);
        var map = MapParser.Instance;
        if (enemyVo.Type == DisplayType.ROLE
            && (map.IsPVPMap || map.IsGuildPreBattleMap || map.isBraveDuel || map.IsGuildPromotionMap || map.IsKingWarRank))
            SkillMode.Instance.SendChangeOtherMp(enemyVo.Id, (ushort)amount);
    }

    public void BloodSucking(ActionDisplay petDisplay, TrumpVo petVo, ulong cutHp)
    {
        if (First(petVo, TRUMP_SPECEFF_BLOODSUCKING) is not { } steal || petVo.CurHp == 0 || !CheckTrumpRate(steal.rate) || petVo.CurHp >= petVo.Hp)
            return;
        // A share of the damage with intArg2 as its ceiling: 1000 of 10000 on a blow of 8000 is
        // 800, which a ceiling of 500 cuts to 500.
        var heal = Math.Min((ulong)steal.intArg2, DirectHit.ShareOf(cutHp, steal.intArg1));
        DirectHit.Heal(petVo, heal);
        HitNumbers.ShowGain(petDisplay, heal);
    }

    /// <summary>What the pet's first skill takes off a monster's shield besides.</summary>
    public int CheckAddDestroyShield(int skillId) =>
        First(Pet, TRUMP_SPECEFF_ADD_DESTROY_SHIELD) is { } breaker
        && MeController?.SkillController?.LearnedSkillList is [var first, ..] && first == skillId
            ? breaker.intArg1 : 0;

    /// <summary>Some pets hit harder the more they have lost, in ten-thousandths.</summary>
    public void CheckAddAttackByHurt(uint lost)
    {
        if (Pet is not { } pet || First(pet, TRUMP_SPECEFF_ADD_ATTACK_BYHURT) is not { } rage) return;
        // The division drops the remainder, so the bonus grows in whole steps: with intArg1 1000
        // and intArg2 200, a loss of 3500 gives 3 steps, or 600.
        var level = rage.intArg1 == 0 ? 0 : rage.intArg2 * (int)(lost / rage.intArg1);
        // The bonus is worked out again when the step changes, which also keeps the captions from
        // repeating.
        if (level == pet.attackByHurtPer) return;
        var before = pet.attackByHurt;
        pet.attackByHurtPer = level;
        // The old bonus is taken out of Att first, or it would be counted into the new one. With
        // Att 1060 and 60 granted before, a level of 800 gives 80 from 1000, not from 1060.
        pet.attackByHurt = (int)MathF.Ceiling((pet.Att - before) * level / GameConst.PROB_FULL_F);
        if (pet.attackByHurt <= before) return;
        Caption(Display, Word("TrumpTalentSkillController_1900"));
        Caption(Display, Word("TrumpTalentSkillController_2000") + (pet.attackByHurt - before), NumColor.Color_blue, dir: 2);
    }

    // ---- asked by the formula, which knows only the record -------------------------------------------------------------

    private static bool Passes(TrumpVo pet, int rate) => AppMap.Instance.GetPet($"{pet.Id}")?.talentSkillController?.CheckTrumpRate(rate) == true;

    /// <summary>Whether a talent makes this blow a critical one: after so many hits, or by chance.</summary>
    public static bool CheckCrit(TrumpVo trumpVo)
    {
        // The counted critical goes before the lucky one and starts the count again from zero. As
        // asking spends the charge, ask once for a blow.
        if (First(trumpVo, TRUMP_SPECEFF_FORCE_CRIT) is { } charge && charge.value >= charge.intArg1)
        {
            trumpVo.critType = CritByCount;
            trumpVo.critRatio = charge.intArg2 / 1000f;
            charge.value = 0;
        }
        else if (First(trumpVo, TRUMP_SPECEFF_PROB_CRIT) is { } luck && Passes(trumpVo, luck.rate))
        {
            trumpVo.critType = CritByChance;
            trumpVo.critRatio = luck.intArg1 / 1000f;
        }
        else
        {
            // Written back so that the result of an earlier blow doesn't cling to this one.
            trumpVo.critType = 0;
            trumpVo.critRatio = 1;
        }
        return trumpVo.critType != 0;
    }

    /// <summary>Poison is a part of the blow that is shown apart: the damage stays as it is.</summary>
    public static long CheckAddDamage(TrumpVo trumpVo, BaseRoleVo der, long damage)
    {
        // The share is of the target's full health, not of the damage: 50 of 10000 on 200000 is
        // 1000. The result is capped to fit an int, and a pet that can't be found on the map gives
        // no poison.
        trumpVo.poisonHurt = First(trumpVo, TRUMP_SPECEFF_PROB_ADD_DAMAGE) is { } poison
            && der is not MonsterVo { monsterId: BuffMode.POISON_PROOF_MONSTER }
            && Passes(trumpVo, poison.rate)
                ? (int)Math.Min(der.Hp * (ulong)poison.intArg1 / GameConst.PROB_FULL_I, int.MaxValue)
                : 0;
        return damage;
    }

    /// <summary>Shows what talents have made of a blow. True when that stands for its number.</summary>
    public static bool CheckShowCrit(TrumpVo trumpVo, ActionDisplay enemyDisplay, ulong cutHp)
    {
        if (trumpVo.poisonHurt > 0) Caption(enemyDisplay, Word("TrumpTalentSkillController_1600") + trumpVo.poisonHurt);
        // Cleared once shown, so the same poison isn't named twice; critType stays until the next
        // CheckCrit.
        trumpVo.poisonHurt = 0;
        if (trumpVo.critType < 1) return false;
        var word = Word(trumpVo.critType == CritByChance ? "TrumpTalentSkillController_1700" : "TrumpTalentSkillController_1800");
        Caption(enemyDisplay, word + cutHp, NumColor.Color_purple);
        return true;
    }
}
