namespace com.game.consts;

/// <summary>Kinds of maps, maps with a part of their own, and what changes on the actors of a map.</summary>
public static class MapTypeConst
{
    // Map kinds
    public const int
        NONE_MAP = 0,
        CITY_MAP = 1,
        COPY_MAP = 2,
        SPECIAL_MAP = 3,
        WILD_BOSS_MAP = 4,
        CROSS = 5,
        MMO_COPY_MAP = 6,
        QUIZ_MAP = 7,
        MARRY_MAP_TYPE = 8,
        GUILD_MAP_TYPE = 9,
        LOVE_MAP = 10,
        PARTY_MAP = 11;

    // Sub-kinds, first group
    public const int
        MAIN_COPY = 1,
        ELITE_COPY = 2,
        HARD_COPY = 3,
        DUNGEON_TOWER = 4,
        TEAM_COPY = 5,
        FENG_YUN_BANG = 6,
        ADVENTURE_COPY = 7,
        EXPLORATION_COPY_MIN = 8,
        EXPLORATION_COPY_MAX = 15,
        TRAP_COPY = 11,
        MYSTICAL_COPY = 13,
        GUILDTREASURE = 13,
        GUARD_COPY = 16,
        THUNDER_COPY = 17,
        DEVILME_COPY = 18,
        LoveCopySubtype = 19,
        DUNGEON_EXP = 14,
        DUNGEON_GOLD = 21,
        STAR_MAZE = 22,
        ZHIXIAN_COPY = 28,
        VIP_BOSS_COPY = 29,
        ZHUXIAN_COPY = 25,
        FRIEND_GUAJI = 20,
        STAR_MAZE_MMO = 12,
        PK_ROOM = 16,
        CONVOY = 17,
        LIMITTIMECHALLENGE = 27;

    // Sub-kinds, second group
    public const int
        RAND_EVEL = 4,
        CAMP_WAR = 5,
        BOSS_HOME = 6,
        SHEN_MO_DIAN = 8,
        CALL_BOSS = 3,
        DALUANDOU = 9,
        DALUANDOU_MINI = 23,
        CRYSTAL = 6,
        SUB_GUILD_BATTLE_Pre = 11,
        SUB_GUILD_BATTLE_PROMOTED = 12;

    // Sub-kinds of cross-server maps
    public const int CROSS_PVP = 1, CROSS_TEAMCOPY = 2;

    // Point kinds
    public const int WORLDMAP_POINT = 1, COPY_POINT = 2, MAP_POINT = 3;

    // Map ids
    public const uint
        FirstCityMap = 10000,
        MajorCity = 10001,
        ANMO_FOREST = 10002,
        SNOW_LAND = 10003,
        CONVOYMAP = 10004,
        CRYSTAL_PLACE = 15001,
        LOVE_COPY = 19001,
        FirstFightMapScene = 20005,
        FirstFightMap = 20011,
        FirstCopy = 20011,
        WORLD_BOSS = 40001,
        GuardGuild_MAP = 40002,
        Guild_Quiz = 40003,
        PVP_MAP = 40006,
        PVP_MAP_MS = 40007,
        GUILD_BATTLE_PRE = 40009,
        GUILD_BATTLE_PROMOTED = 40010,
        GUILDPROMOTION = 40015,
        MARRY_MAPID = 41000,
        Guild_MAP = 42000,
        ARENA_MAP = 60001,
        JOBDUEL_FINALS = 60003,
        GUILD_RIFT_MAP = 60004,
        SIEGE_BATTLE = 60008,
        SIEGE_KING = 60009,
        KITCHEN_WAR = 60010,
        LEVELING_PLACE = 60020,
        MAP_ID_SHEN_MO_DIAN = 62000,
        GUILD_BOSS_GOLD_MAP = 92001,
        GUILD_BOSS_WOOD_MAP = 92002,
        GUILD_BOSS_WATER_MAP = 92003,
        GUILD_BOSS_FIRE_MAP = 92004,
        GUILD_BOSS_EARTH_MAP = 92005,
        ZIFU_SELF = 96101,
        ZIFU_FIGHT = 96102,
        KingWar_Rank = 96201,
        KingWar_Finals = 96202,
        CROSS_TEAM_DUEL = 96203,
        Guild_Robber_MAP = 97100,
        ID_SURVIVE_DUNGEON = 97102,
        MAPID_DUNGEON_GIANT = 200001,
        GoldHit_MAP = 0;

    // Monster ids
    public const uint FirstFightMonsterId = 900001, WORLD_BOSS_MONSTER_ID = 910000, GUARD_BOSS_MONSTER_ID = 710091;

    // Role change keys
    public const byte
        ROLE_HP_CHANGE_KEY = 1,
        ROLE_HP_FULL_CHANGE_KEY = 2,
        ROLE_MP_CHANGE_KEY = 3,
        ROLE_MP_FULL_CHANGE_KEY = 4,
        ROLE_LV_CHANGE_KEY = 5,
        Role_BUFF_LIST_CHANGE_KEY = 6,
        RolePetChange = 7,
        RoleEquipIdChange = 8,
        ROLE_TITLE_LIST_CHANGE_KEY = 9,
        ROLE_VIP_CHANGE_KEY = 10,
        ROLE_FIGHTPOINT_CHANGE_KEY = 11,
        RoleFashionIdChange = 12,
        ROLE_PET_CURHP = 13,
        RoleWingChange = 14,
        CrystalShieldHpChange = 15,
        ROLE_UPDATE_GUARD_CHANGE = 16,
        ROLE_UPDATE_MOUNT = 17,
        NAME_COLOR_CHANGE = 19,
        ROLE_COLLECT = 20,
        ROLE_SCORE = 21,
        ROLE_REFINE = 22,
        ROLE_CHANGEPET = 23,
        ROLE_EVIL = 24,
        ROLE_ELFN = 25,
        ROLE_DANCER = 26,
        ROLE_ELFN_SKILL = 27,
        ROLE_MASK = 28;

    // Ways to revive
    public const byte ROLE_REVIVE_USE_DIAM = 1, ROLE_REVIVE_USE_ITEM = 2, ROLE_REVIVE_RETURN_CITY = 3, ROLE_REVIVE_NO_MONEY = 4;
}
