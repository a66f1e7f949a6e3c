namespace com.game.consts;

/// <summary>NPCs that features lead to.</summary>
public static class NpcIdConst
{
    public const int
        NpcWantedTask = 20000,
        Identify_Npc = 100124,
        SILK_ROAD = 200003,
        SHOP = 100115,
        GOLD_TASK = 100113,
        EXP_TASK = 100105,
        Week_TASK = 100120,
        SWORD_KAEN = 100116,
        MARRY = 100002,
        CONVOY = 103002;
}

public static class EquipIdentificationConst
{
    public const int PAGEMIN_1 = 1, EQUIPMAX_12 = 12, COPYSOURCE_3 = 3, POOR_GRADES_10 = 10;
}

/// <summary>Scripts may look for it; the mall keeps its numbers itself.</summary>
public static class MallConst;

public static class SpeedConst
{
    public const int PlayerHurtBackMoveSpeed = 4;
}

/// <summary>Functions of the system.</summary>
public static class SysFunConst
{
    public const short
        SF_10 = 10,
        SF_11 = 11,
        SF_12 = 12,
        SF_13 = 13,
        SF_14 = 14,
        SF_15 = 15,
        SF_16 = 16,
        SF_17 = 17,
        SF_18 = 18,
        SF_19 = 19,
        SF_20 = 20,
        SF_21 = 21,
        SF_22 = 22;
}

/// <summary>Titles, and the kind that stays visible in the brawl.</summary>
public static class TitleConst
{
    public const uint MARRY_TITLE = 30005, RANK_FIRST = 20301, SUGAR = 20419, SALT = 20420;
    public const int TYPE_LUANDOU = 6;
}

/// <summary>Privileges of VIP levels.</summary>
public static class VIPDroitConst
{
    public const int AlchemyLevel1 = 16, AlchemyLevel2 = 17, AlchemyLevel3 = 18, Strengthen_ten = 23;
}
