namespace com.game.consts;

/// <summary>Kinds of buffs, how they last and how they end.</summary>
public static class BuffConst
{
    // Buffs of the elements; there are none yet
    public const int
        BUFF_ID_ELEM_FIRE = 0,
        BUFF_ID_ELEM_GOLD = 0,
        BUFF_ID_ELEM_WOOD = 0,
        BUFF_ID_ELEM_WATER = 0,
        BUFF_ID_ELEM_EARTH = 0;

    // Effect mount points
    public const int BUFF_EFFECT_POS_HEAD = 1, BUFF_EFFECT_POS_BODY = 2, BUFF_EFFECT_POS_FOOT = 3;

    // Milliseconds between two checks
    public const int BUFF_CHECK_INTERVAL = 500;

    // How a buff lasts
    public const int LASTTYPE_EXPIRE_TIME = 1, LASTTYPE_ONLINE = 2, LASTTYPE_CONSUME_VALUE = 3, LASTTYPE_EXPIRE_TIME_ALL = 4;

    // How a buff is cleared
    public const int
        SWEEPTYPE_REMAIN_COUNT = 1,
        SWEEPTYPE_EXPIRE_TIME = 2,
        SWEEPTYPE_ONLINE = 3,
        SWEEPTYPE_VALUE = 4,
        SWEEPTYPE_EXPIRE_TIME_ALL = 5;

    // Buff ids
    public const int
        SLEEP_BUFFID = 100007,
        HIDE_UFFID = 100010,
        SHIELDDEF_BUFFID = 100024,
        ShuiJingDun = 100055,
        BUFF_ID_WORLD_LVL_EXP = 999999;

    // Buff kinds
    public const int
        BUFF_TYPE_ATTR = 1,
        BUFF_TYPE_OVERLAP = 5,
        BUFF_TYPE_BEATTACK_SPREAD = 6,
        BUFF_TYPE_STREN = 11,
        BUFF_TYPE_REFINE = 12,
        BUFF_TYPE_MOUNT_STEP = 13,
        BUFF_TYPE_STRENSTONE = 14,
        BUFF_TYPE_CHANGE_CARD = 31,
        BUFF_TYPE_EXP_MEDICINE = 400100;
}
