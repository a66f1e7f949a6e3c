/*
 * Supplies the steps of the damage formula: chances, kind of hit, skill share, attack against
 * defence, elements and side effects. CalcHitCrit makes chances of the sort that CalcDamageType
 * and CalcHitFatal hold against random draws. The resulting damage type steers CalcDamageInternal,
 * which asks the skill and defence steps for its numbers, and CalcDamageElement. The steps work on
 * the roles they are given, but CalcHitFatalCD is shared by all fights at this client.
 */
using com.world.bases.consts;
using static com.game.consts.GameConst;

namespace com.world.bases;

// The single steps of the formula.
public static partial class GameFormula
{
    /// <summary>
    /// LeastHit and MostCrit bound the chances in CalcHitCrit. The Blocks numbers are compared with
    /// a monster's element, where BlocksAll stops any of the three.
    /// </summary>
    private const int
        LeastHit = 3000,
        MostCrit = 6000,
        BlocksFire = 4,
        BlocksThunder = 5,
        BlocksFrost = 6,
        BlocksAll = 7;
    private const float LeastCritFactor = 1.6f, FatalPause = 10;
    private const uint HarmlessMap = 200001;

    /// <summary>When the last fatal blow fell, whoever struck it.</summary>
    public static float CalcHitFatalCD { get; set; }

    /// <summary>
    /// Unsigned subtraction wraps, and the cast turns it back into a signed number: 5 - 8 gives -3.
    /// This holds while the true difference fits an int.
    /// </summary>
    private static int Difference(uint one, uint other) => unchecked((int)(one - other));

    // ---- what kind of hit ----------------------------------------------------------------------------------------------

    public static void CalcHitCrit(BaseRoleVo aer, BaseRoleVo der, uint derFlex, out uint hit, out uint crit)
    {
        // The sum is made in long, so that a large Dodge can take it below zero before the floor
        // of 3000 applies.
        hit = (uint)Math.Max((long)aer.Hit + PROB_FULL_I - der.Dodge, LeastHit);
        // A Crit of 9000 against 2000 gives 7000 and is cut to 6000; 1000 against 2500 gives 0.
        crit = (uint)Math.Clamp(Difference(aer.Crit, derFlex), 0, MostCrit);
    }

    public static uint CalcDamageType(uint aerHit, uint aerCrit, BaseRoleVo aer, BaseRoleVo der)
    {
        var draw = MathUtils.Random();
        // A miss is settled before a critical hit is thought of. In both tests a draw equal to the
        // chance favours the attacker.
        if (der is TrumpVo dodger && TrumpTalentSkillController.CheckHurtAddShieldMiss(dodger) || draw > aerHit) return DAMAGE_TYPE_MISS;
        return aer is TrumpVo pet && TrumpTalentSkillController.CheckCrit(pet) || MathUtils.Random() <= aerCrit ? DAMAGE_TYPE_CRIT : DAMAGE_TYPE_NORMAL;
    }

    /// <summary>Only players are struck fatally.</summary>
    public static bool CalcHitFatal(BaseRoleVo aer, BaseRoleVo der, uint hit)
    {
        // Any victim but a player gets a chance of 0, which the last test below refuses. With 700
        // against 200 the chance is 500: a draw of 499 passes, one of 500 does not.
        var chance = der.Type == DisplayType.ROLE ? Difference(aer.Fatal, der.DefFatal) : 0;
        var (forHit, forFatal) = (MathUtils.Random(), MathUtils.Random());
        // A fatal blow at 100 bars all others until 110. As the stored time starts at 0, none
        // falls before the clock reaches 10 either.
        if (Clock.Time < CalcHitFatalCD + FatalPause || forHit > hit || forFatal >= chance) return false;
        CalcHitFatalCD = (float)Clock.Time;
        return true;
    }

    /// <summary>
    /// Without a MonsterVO the comparison with null is false, so the state is NONE.
    /// </summary>
    public static uint CalcDamageStateType(BaseRoleVo aer, BaseRoleVo der) =>
        der is MonsterVo { Type: DisplayType.MONSTER } monster && MathUtils.Random() < monster.MonsterVO?.stiff_opp
            ? SKILL_DAMAGE_STATE_STIFF : SKILL_DAMAGE_STATE_NONE;

    // ---- what the skill adds -------------------------------------------------------------------------------------------

    /// <summary>The first blows of a chain grow as the last one, which is the skill that a player learns and refines.</summary>
    public static int GetSkillDataPer(BaseRoleVo act, SysSkillBaseVo skillVO)
    {
        var isChained = SkillConst.normalSkillGroupConvertDic.TryGetValue(skillVO.skill_group, out var group);
        var refined = (int)(act.refineDic.GetValueOrDefault(isChained ? group : skillVO.skill_group)?.data_per ?? 0);
        var bonus = refined + (act.Controller?.passiveSkillController?.GetHurtRatio() ?? 0);
        // With a bonus of 200, a learned 1000, a first skill of 800 and this skill at 600, the
        // chain gives (200 + 1000) / 800 * 600 = 900; unchained it would be 600 + 200 = 800. The
        // pattern asks for more than 0 because that number divides.
        return isChained && SkillConst.GetSkillByGroup(group) is { data_per: > 0 and var first } && act.skillNormalVO is { } learned
            ? (int)((float)(bonus + learned.data_per) / first * skillVO.data_per)
            : skillVO.data_per + bonus;
    }

    public static int GetSkillDataFixed(BaseRoleVo act, SysSkillBaseVo skillVO)
    {
        var isChained = SkillConst.normalSkillGroupConvertDic.TryGetValue(skillVO.skill_group, out var group);
        // The flat part of a chained skill is the learned skill's own, not scaled as the
        // percentage is. Without a learned skill it falls back to this one.
        var skill = isChained ? act.skillNormalVO ?? skillVO : skillVO;
        return skill.data_fixed + (int)(act.refineDic.GetValueOrDefault(isChained ? group : skillVO.skill_group)?.data_fixed ?? 0);
    }

    // ---- attack against defence ----------------------------------------------------------------------------------------

    public static uint GetAerAtt(BaseRoleVo aer, BaseRoleVo der, int attType) => aer.Att;

    public static uint GetDerDef(BaseRoleVo der, BaseRoleVo aer, int attType) => attType == (int)AttType.phy ? der.DefP : der.DefM;

    /// <summary>
    /// Each point of SeqAttack adds half the attack, so 1000 with 2 points becomes 2000. Doubles
    /// are PlayerVo too, but their type keeps them out.
    /// </summary>
    public static uint GetSeqAttDamage(BaseRoleVo aer, uint aerAtt) =>
        aer is PlayerVo { Type: DisplayType.ROLE } player ? (uint)(aerAtt * (1 + 0.5f * player.SeqAttack)) : aerAtt;

    /// <summary>The map says how attack and defence meet. Against pets only the flat part counts, except where they fight each other.</summary>
    public static double CalcDamageInternal(BaseRoleVo aer, BaseRoleVo der, SysSkillBaseVo skillVo, SysMapVo? mapVo, uint damageType)
    {
        if (aer is { Type: DisplayType.MONSTER, mapId: HarmlessMap }) return 1;
        var (att, def) = (GetAerAtt(aer, der, skillVo.att_type), GetDerDef(der, aer, skillVo.att_type));
        if (MathUtils.Random() < aer.DefIgnore) def = 0;
        if (der.Type == DisplayType.PET && mapVo?.unikey != MapTypeConst.ZIFU_FIGHT) att = 0;
        var crit = damageType == DAMAGE_TYPE_CRIT ? aer.CritHurt / All + LeastCritFactor : 1;
        var skill = (aer.SkillHurtRate + GetSkillDataPer(aer, skillVo)) / All;
        // A pair of jobs without an entry counts as 1.
        double job = BaseDataMgr.instance.GetJobDamageRatio(aer.job, der.job)?.ratio / All ?? 1;

        // Equal attack and defence halve the attack: 1000 against 1000 gives 500, and no defence
        // leaves 1000. The lower bound of 1 avoids 0 / 0 when both are zero.
        var divided = (double)att * att / Math.Max((double)att + def, 1);
        // A missing map counts as DIV. A formula not listed gives null, and then the result is 1
        // whatever the flat part is.
        double? struck = (mapVo?.formula ?? FORMULA_TYPE_DIV) switch
        {
            FORMULA_TYPE_SUB => crit * Math.Max(Difference(att, def), 0) * skill,
            FORMULA_TYPE_DIV => divided * crit * skill,
            FORMULA_TYPE_DIV3 => divided * 0.6f * crit * skill,
            FORMULA_TYPE_DIV4 => divided * 0.3f * crit * skill,
            FORMULA_TYPE_DIV5 or FORMULA_TYPE_DIV_6 or FORMULA_TYPE_DIV_7 => divided * 0.1f * crit * skill,
            _ => null,
        };
        var flat = skill * (crit * aer.GetHurtByType(skillVo.att_type));
        return struck is { } part ? Math.Max(1, job * part + job * flat) : 1;
    }

    /// <summary>Who has a chance of fire adds one element to each hit: frost takes what fire and thunder leave.</summary>
    public static double CalcDamageElement(BaseRoleVo aer, BaseRoleVo der, CacheDamageVo damageVo, DamageParms parms)
    {
        // A miss or an absorbed hit clears the three elements in damageVo and returns before parms
        // is touched.
        if (parms.damageType is DAMAGE_TYPE_MISS or DAMAGE_TYPE_ABSORB) return damageVo.DamageFire = damageVo.DamageThunder = damageVo.DamageIce = 0;
        parms.elementDamageVal = 0;
        parms.showDamageFire = false;
        parms.showDamageThunder = false;
        parms.showDamageFrost = false;
        if (aer.RatioFireWall == 0) return 0;
        var draw = MathUtils.Random();
        // One draw runs through stacked ranges: with fire at 2000 and thunder at 3000, 1500 is
        // fire, 4000 is thunder and 5001 is frost.
        var (element, hurt, def, less) = draw <= aer.RatioFireWall ? (BlocksFire, aer.HurtFireWall, der.DefFireWall, der.HurtReFireWall)
            : draw <= aer.RatioFireWall + aer.RatioThunder ? (BlocksThunder, aer.HurtThunder, der.DefThunder, der.HurtReThunder)
            : (BlocksFrost, aer.HurtIceFrost, der.DefIceFrost, der.HurtReIceFrost);
        if (der is MonsterVo { MonsterVO.element: var blocked } && (blocked == element || blocked == BlocksAll)) return 0;

        // Each factor stops at 0 by itself: a defence and a resistance that are both too strong do not multiply to a hit.
        var value = Math.Max((double)hurt - def, 0) * Math.Max(1 - less / All, 0);
        // The fraction stays in damageVo and in the result, while parms gets whole numbers: 225.5
        // is kept there as 225.
        var whole = parms.elementDamageVal = (long)value;
        if (element == BlocksFire)
        {
            damageVo.DamageFire = value;
            parms.showDamageFire = true;
            parms.elementDamageFire = whole;
        }
        else if (element == BlocksThunder)
        {
            damageVo.DamageThunder = value;
            parms.showDamageThunder = true;
            parms.elementDamageThunder = whole;
        }
        else
        {
            damageVo.DamageIce = value;
            parms.showDamageFrost = true;
            parms.elementDamageFrost = whole;
        }
        return value;
    }

    /// <summary>More damage by one who is down to half of its health, and to one who is.</summary>
    public static uint getSpecialSkillAdd(BaseRoleVo aer, BaseRoleVo der) =>
        (aer.Hp / 2 >= aer.CurHp ? aer.Revenge : 0) + (der.Hp / 2 >= der.CurHp ? aer.Combo : 0);

    /// <summary>A hit may give mana to the attacker, and burn the defender's.</summary>
    public static void atkEffect(BaseRoleVo aer, BaseRoleVo der)
    {
        if (aer.MpRecover != 0 && MathUtils.Random() < MP_RECOVER_RATE) aer.CurMp = Math.Min(aer.CurMp + aer.MpRecover, aer.Mp);
        // Only what is there can burn: 50 against 30 left takes 30, so the mana stops at 0.
        if (aer.MpBurn != 0 && MathUtils.Random() < MP_BURN_RATE) der.CurMp -= Math.Min(aer.MpBurn, der.CurMp);
    }
}
