namespace com.game.consts;

// The numbers of skills.
public static partial class SkillConst
{
    // Equipment skill kind
    public const uint SkillType_Equipt = 6;

    // Big-skill groups
    public const uint
        SWORD_BIG_SKILL_GROUP1 = 141,
        SWORD_BIG_SKILL_GROUP2 = 142,
        SWORD_BIG_SKILL_GROUP3 = 143,
        YAOHU_BIG_SKILL_GROUP1 = 241,
        YAOHU_BIG_SKILL_GROUP2 = 242,
        YAOHU_BIG_SKILL_GROUP3 = 243,
        CIKE_BIG_SKILL_GROUP1 = 341,
        CIKE_BIG_SKILL_GROUP2 = 342,
        CIKE_BIG_SKILL_GROUP3 = 343;

    // Job 2 groups
    public const uint
        YAOHU_ATTACK_GROUP1 = 201,
        YAOHU_ATTACK_GROUP2 = 202,
        YAOHU_ATTACK_GROUP3 = 203,
        YAOHU_HBC_GROUP1 = 221,
        YAOHU_HBC_GROUP2 = 222,
        YAOHU_HBC_GROUP3 = 223,
        YAOHU_SHS_GROUP1 = 231,
        YAOHU_SHS_GROUP2 = 232,
        YAOHU_SHS_GROUP3 = 233;

    // Counts
    public const uint SKILL_NUM = 5, NORMAL_SKILL_NUM = 3, JOB_JIAN_SKILL_FIRST = 10000;

    // Roll groups
    public const int Sword_Skill_Group_Roll = 100, Magic_Skill_Group_Roll = 600;

    // Skill id ranges
    public const uint
        Sword_Skill3_ID_Min = 13000,
        Sword_Skill3_ID_Max = 13005,
        Sword_Skill4_ID_Min = 14000,
        Sword_Skill4_ID_Max = 14005,
        Assassin_Skill2_ID_Min = 72000,
        Assassin_Skill2_ID_Max = 72005,
        Assassin_Skill3_ID_Min = 73000,
        Assassin_Skill3_ID_Max = 73005,
        Assassin_Skill4_ID_Min = 74000,
        Assassin_Skill4_ID_Max = 74005;

    // Normal attack ids
    public const uint
        Sword_Attack1_ID = 10001,
        Sword_Attack2_ID = 10002,
        Sword_Attack3_ID = 10003,
        Sword_Attack4_ID = 10004,
        Magic_Attack1_ID = 60001,
        Magic_Attack2_ID = 60002,
        Magic_Attack3_ID = 60003,
        Assassin_Attack1_ID = 70001,
        Assassin_Attack2_ID = 70002,
        Assassin_Attack3_ID = 70003,
        Assassin_Attack4_ID = 70004;

    // Buff targets
    public const int
        BUFF_TARGET_SELF = 1,
        BUFF_TARGET_ENEMY = 2,
        BUFF_TARGET_MASTER = 3,
        BUFF_TARGET_SELF_MASTER = 4,
        BUFF_CAMP = 5,
        BUFF_MONSTER_2 = 6,
        BUFF_MONSTER_3 = 7;

    // Magic-treasure special effects
    public const int
        TRUMP_SPECEFF_CHANGE_BODY = 1,
        TRUMP_SPECEFF_EARTH_POWER = 2,
        TRUMP_SPECEFF_ADD_MASTERHP = 3,
        TRUMP_SPECEFF_ADD_MASTERMP = 4,
        TRUMP_SPECEFF_CLEAR_DEBUFF = 5,
        TRUMP_SPECEFF_ADD_SELF_MASTER_HP = 6,
        TRUMP_SPECEFF_ADD_BUFF = 7,
        TRUMP_SPECEFF_ADDATTR = 11,
        TRUMP_SPECEFF_ADDBUFF = 12,
        TRUMP_SPECEFF_BLOODSUCKING = 13,
        TRUMP_SPECEFF_REDUCE_MAGIC = 14,
        TRUMP_SPECEFF_SCOPE_REHURT = 15,
        TRUMP_SPECEFF_HURT_ADD_SHIELD_HP = 16,
        TRUMP_SPECEFF_SCOPE_REDUCE_ATTACK = 17,
        TRUMP_SPECEFF_INTERNAL_ADD_HP = 18,
        TRUMP_SPECEFF_HURT_ADD_SHIELD_MISS = 19,
        TRUMP_SPECEFF_FORCE_CRIT = 20,
        TRUMP_SPECEFF_PROB_CRIT = 21,
        TRUMP_SPECEFF_ADD_TRUMP_SKILL_RATE = 22,
        TRUMP_SPECEFF_REFLECT_DAMAGE = 23,
        TRUMP_SPECEFF_ADD_DAMAGE = 24,
        TRUMP_SPECEFF_PROB_ADD_DAMAGE = 25,
        TRUMP_SPECEFF_DEBUFF_RESISTANT = 26,
        TRUMP_SPECEFF_ADD_ATTACK_BYHURT = 27,
        TRUMP_SPECEFF_INTERNAL_HURT = 28,
        TRUMP_SPECEFF_ADD_DESTROY_SHIELD = 29,
        TRUMP_SPECEFF_INTERNAL_ADD_MASTER_HP = 30,
        TRUMP_SPECEFF_INTERNAL_ADD_MASTER_PET_HP = 31,
        TRUMP_SPECEFF_ADD_MASTER_MP_RECOVER = 32;

    // Skill and equipment special effects
    public const int
        SKILL_SPECEFF_ADD_SHIELD = 33,
        SKILL_SPECEFF_CALL_CRYSTAL_SHIELD = 34,
        Equip_SPECEFF_NEGLECT_DEF = 35,
        Equip_SPECEFF_ADD_DAMAGEPER = 36,
        Equip_SPECEFF_ADD_BUFF_TOENEMY = 36;

    // Passive skills
    public const int
        SubTypePassive_Att = 3,
        SubTypePassive_Hurt = 4,
        PassiveSkill_Suck = 13,
        PassiveSkill_reDef = 35,
        PassiveSkill_hurtRatio = 36,
        PassiveSkill_AddBuff = 37,
        PassiveSkill_Reflect = 38,
        PassiveSkill_HPChangeAddBuff = 45;

    // Refinement and shields
    public const int RefineSkillType1 = 1, RefineSkillType2 = 2, ShuiJingDunGroup = 231;
}
