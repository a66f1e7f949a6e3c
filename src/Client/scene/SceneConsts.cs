/*
 * Holds the numbers by which scene code tells actors, drops and monster behaviour apart, together
 * with tuning values. Controllers match on them, as DoDeath does on MONSTER and ROLE, and such
 * patterns accept only compile-time constants.
 */
namespace com.world.bases.consts;

/// <summary>Kinds of display objects and map elements, and of what lies about.</summary>
public static class DisplayType
{
    /// <summary>
    /// The 10000 range can't be reckoned from the plain kinds: DANCER_Mode is DANCER + 10000, but
    /// SPELLBOOK_Mode is 10405 while SPELLBOOK is 406.
    /// </summary>
    public const int
        ROLE = 100,
        ROLE_MODE = 101,
        NPC = 200,
        SERVER_NPC = 201,
        BOSS = 300,
        MONSTER = 400,
        PET = 402,
        PET_MODE = 403,
        DANCER = 404,
        FOLLOW = 405,
        SPELLBOOK = 406,
        MAP_POINT = 500,
        Trap = 501,
        COPY_POINT = 600,
        GUARD = 701,
        ELF = 702,
        CONVOY_TASK = 703,
        ELFN = 704,
        Monument = 800,
        GuildTemperance = 900,
        Holy = 1000,
        ANIMATION = 10000,
        DANCER_Mode = 10404,
        SPELLBOOK_Mode = 10405,
        ELFN_Mode = 10704;

    public const int
        SUBTYPE_HP = 1,
        SUBTYPE_MP = 2,
        SUBTYPE_BAOXIANG = 698,
        SUBTYPE_BAOXIANGKAI = 699,
        SUBTYPE_MONEY = 700;
}

/// <summary>How a monster behaves.</summary>
public static class MonsterType
{
    /// <summary>
    /// Compared with the type in a monster's base data, not with DisplayType: RUN_TO_POINT_MONSTER
    /// decides whether a living monster fades out instead of falling.
    /// </summary>
    public const int
        NOAI_MONSTER = 2,
        TRANSPARENT_MONSTER = 3,
        TRANSPARENT_MONSTER_ATT = 4,
        RUN_MONSTER = 5,
        RUN_TO_POINT_MONSTER = 6,
        RUN_SUPER_MONSTER = 7,
        COLLECTION_MONSTER = 8,
        CIRCLE_SHOOTER = 9,
        COLLECTION_MONSTER_MISSION = 10;
}

/// <summary>Tuning values of the scene.</summary>
public static class Global
{
    public const float HERO_WEIGHT = 1;
    public const int ROLE_RUN_SPEED = 3888;
    public const int ROLE_STIFF_OPP = 6000;
    public const uint ROLE_STIFF_TIME = 800;
    public const int MAX_STIFF_OPP = 10000;
    public const int ADD_STIFF_OPP = 1000;
    public const float HIT_CLIP_FRAME_TIME = 400;
    public const float STIFF_PROTECT_TIME = 0.5f;
    public const float ROLE_PLAY_SPEED = 1;
    public const float MONSTER_PLAY_SPEED = 1;
    public const int DEFAULT_FONT_SIZE = 25;
    /// <summary>
    /// Fields, unlike the constants above: they can change at run time and can't stand in a
    /// pattern.
    /// </summary>
    public static float MIN_Y = 0.2f, MAX_Y = 2;
}
