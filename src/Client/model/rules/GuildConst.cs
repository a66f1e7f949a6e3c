/*
 * Holds the fixed numbers of guilds: limits, codes for member actions and member types, and a
 * position on the map.
 */
namespace com.game.consts;

public class GuildConst
{
    public const int
        MAX_TRAINEE_NUM = 20,
        MAX_VICE_PRESIDENT_NUM = 3,
        MAX_HEALTH = 100,
        PER_PAGE_NUM = 10,
        MIN_AUTO_CHANGE_LEVEL = 48,
        MAX_DEPOT_ITEM_NUM = 48,
        STAR_MAZE_NPCID = 100134;
    /// <summary>
    /// Two separate series share these values: 1 is both MEMBER_OPER_PROMOTION and
    /// GUILD_MEMBER_TYPE_GIFT, so a number has meaning within its series alone.
    /// </summary>
    public const byte
        MEMBER_OPER_ASSIGN = 0,
        MEMBER_OPER_PROMOTION = 1,
        MEMBER_OPER_REDUCE = 2,
        MEMBER_OPER_KICK = 3,
        GUILD_MEMBER_TYPE_GIFT = 1,
        GUILD_MEMBER_TYPE_TEAMCOPY = 2,
        GUILD_MEMBER_TYPE_MARRY = 3;

    /// <summary>Where the guild's beast stands on its map.</summary>
    public const float GUILD_ANIMAL_POS_X = 33, GUILD_ANIMAL_POS_Y = 29;

    /// <summary>
    /// Unlike the constants above, these are fields of an instance: reading them takes an object,
    /// and they can be changed.
    /// </summary>
    public byte PRAY_TYPE1 = 1, PRAY_TYPE2 = 2, PRAY_TYPE3 = 3;
}
