using com.world.bases.consts;
using static com.game.consts.GameConst;

namespace com.world.bases;

/// <summary>
/// The damage of one hit. Chances and shares are in ten-thousandths. The server checks the results, so it matters where a sum is done in single
/// precision, how it is rounded, and in which order chance is asked. The other part of the class holds the single steps.
/// </summary>
public static partial class GameFormula
{
    public const int
        FORMULA_TYPE_SUB = 1,
        FORMULA_TYPE_DIV = 2,
        FORMULA_TYPE_DIV3 = 3,
        FORMULA_TYPE_DIV4 = 4,
        FORMULA_TYPE_DIV5 = 5,
        FORMULA_TYPE_DIV_6 = 6,
        FORMULA_TYPE_DIV_7 = 7;
    public const int MP_RECOVER_RATE = 500, MP_BURN_RATE = 500, MOST_ROBBERIES = 3;

    private const float All = PROB_FULL_F;
    private const int LessPerTarget = 700, LeastOfLastTarget = 1000;

    /// <summary>The hit that is being worked out, by element.</summary>
    private static readonly CacheDamageVo cacheDamageVo = new();

    [At(EnterScene.DamageCache)]
    public static void ClearDamage() => cacheDamageVo.Clear();

    /// <summary>Runs once through the formula, so that the first real blow does not stall a frame. Nobody real takes part.</summary>
    public static void TestDamage()
    {
        if (BaseDataMgr.instance.GetSysSkillBaseVo(SkillConst.Sword_Attack1_ID) is { } skill) CalcDamage(new PlayerVo(), new PlayerVo(), skill, new());
    }

    public static void CalcDamage(BaseRoleVo aer, BaseRoleVo der, SysSkillBaseVo skillVo, DamageParms parms) =>
        CalcDamage(aer, der, skillVo, 1, parms, null);

    /// <summary>Fills <paramref name="parms"/>. The defender's health is left alone; mana, and the health of a pet that shares the hit, are not.</summary>
    /// <param name="targetNum">Which of the blow's victims this is, from 1.</param>
    public static void CalcDamage(BaseRoleVo aer, BaseRoleVo der, SysSkillBaseVo skillVo, uint targetNum, DamageParms parms, List<int>? buffList)
    {
        if (IsSettledWithout(aer, der, parms)) return;
        var map = BaseDataMgr.instance.GetMapVo(MeVo.instance.mapId);
        CalcHitCrit(aer, der, der.Flex, out var hit, out var crit);
        parms.damageType = CalcDamageType(hit, crit, aer, der);

        var value = parms.damageType == DAMAGE_TYPE_MISS ? 0 : PlainDamage(aer, der, skillVo, map, parms.damageType);
        cacheDamageVo.Clear();
        cacheDamageVo.DamageNormal = value;
        value += CalcDamageElement(aer, der, cacheDamageVo, parms);
        parms.isFatal = CalcHitFatal(aer, der, hit);
        if (parms.isFatal)
        {
            parms.damageType = DAMAGE_TYPR_FATAL;
            value = Math.Max(value, der.Hp * 0.5f);
        }
        value *= PowerFactor(aer, map);
        if (parms.damageType == DAMAGE_TYPE_CRIT && aer is TrumpVo { critRatio: > 1 and var ratio }) value *= ratio;
        parms.stateType = CalcDamageStateType(aer, der);
        value *= Math.Max(LeastOfLastTarget, PROB_FULL_I - LessPerTarget * (long)unchecked(targetNum - 1)) / (double)All;

        parms.damageVal = Weakened(aer, der, map, (long)Math.Max(Math.Round(value, MidpointRounding.ToEven), 0));
        cacheDamageVo.Scale(cacheDamageVo.DamageAll == 0 ? 0 : parms.damageVal / cacheDamageVo.DamageAll);
        if (skillVo.blood_per != 0 && parms.damageType != DAMAGE_TYPE_MISS)
        {
            var extra = (long)((long)der.Hp * skillVo.blood_per / All);
            parms.damageVal += extra;
            cacheDamageVo.DamageNormal += extra;
        }
        ShareWithPet(der, parms);
        cacheDamageVo.DamageReal = Math.Min(cacheDamageVo.DamageAll, der.CurHp);
        aer.CacheDamageVo?.AddValue(cacheDamageVo);
    }

    /// <summary>An escorted elf loses a fixed amount to each who may still rob it; a player who cannot be hurt loses nothing.</summary>
    private static bool IsSettledWithout(BaseRoleVo aer, BaseRoleVo der, DamageParms parms)
    {
        (long Value, uint Type)? result = der switch
        {
            ElfVo { RobbedTimes: >= MOST_ROBBERIES } => (0, DAMAGE_TYPE_ELF_ROBBED_TIME),
            ElfVo elf when elf.robRoles.Contains(aer.Id) => (0, DAMAGE_TYPE_ELF_ROBBED),
            ElfVo { ConvoyVo: { } convoy } => ((long)convoy.hurt, DAMAGE_TYPE_NORMAL),
            ElfVo => (parms.damageVal, parms.damageType),
            { Type: DisplayType.ROLE, IsUnbeatable: true } => (0, DAMAGE_TYPE_NORMAL),
            _ => null,
        };
        if (result != null) (parms.damageVal, parms.damageType) = result.Value;
        return result != null;
    }

    private static double PlainDamage(BaseRoleVo aer, BaseRoleVo der, SysSkillBaseVo skill, SysMapVo? map, uint damageType)
    {
        var flat = (long)GetSkillDataFixed(aer, skill) + getSpecialSkillAdd(aer, der);
        atkEffect(aer, der);
        var raised = Math.Max(Difference(aer.GetHurtAddPerByType(skill.att_type), der.GetHurtReByType(skill.att_type)) / All + 1, 0);
        return CalcDamageInternal(aer, der, skill, map, damageType) * raised + flat + aer.HurtFinal;
    }

    /// <summary>Players and pets strike harder or softer as their power stands to what the map was made for.</summary>
    private static double PowerFactor(BaseRoleVo aer, SysMapVo? map)
    {
        if (map is not { fight_capacity: not 0 } || aer.Type is not (DisplayType.ROLE or DisplayType.PET)) return 1;
        var percent = (float)aer.FightPoint / map.fight_capacity * 100;
        foreach (var row in MapMode.Instance.MapPowerFactorList)
            if (percent >= row.power_percentage) return row.factor / 100.0;
        return 1;
    }

    /// <summary>Doubles deal only a share, and so do murderers where bosses roam.</summary>
    private static long Weakened(BaseRoleVo aer, BaseRoleVo der, SysMapVo? map, long value)
    {
        if (aer is TrumpVo pet) value = TrumpTalentSkillController.CheckAddDamage(pet, der, value);
        if (aer.damage_per is > 0 and < 1) value = (long)(aer.damage_per * value);
        if (map?.type == MapTypeConst.WILD_BOSS_MAP && aer is PlayerVo { Type: DisplayType.ROLE, RedCostVo: { } penalty })
            value = (long)((1 - penalty.attr / All) * value);
        return value;
    }

    private static void ShareWithPet(BaseRoleVo der, DamageParms parms)
    {
        if (der.BuffDamageShareEndTime < (float)Clock.RealTime || der.BuffDamageShareRole is not { Controller.IsDestroyed: false, CurHp: > 0 } pet) return;
        if ((der as PlayerVo)?.GetLingBaoVO((uint)pet.Id) == null) return;
        var kept = (long)((1 - der.BuffDamageShareRate) * parms.damageVal);
        var shared = (ulong)Math.Max(parms.damageVal - kept, 0);
        parms.damageVal = kept;
        var falls = shared >= pet.CurHp;
        pet.CurHp -= Math.Min(shared, pet.CurHp);
        if (falls) DirectHit.Kill(pet.Controller);
        HitNumbers.Show(pet.Controller.Me as ActionDisplay, HeadInfoItemType.HP, $"-{shared}", 1);
        cacheDamageVo.DamageNormal += shared;
    }
}
