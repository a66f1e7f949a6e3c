namespace com.game.module.Welfare;

public enum StatusReward : byte { canNotGet, Get, hadGet }

public enum BindAcountAwardType { None, Not, Get }

/// <summary>The groups of the gift table. The server's own activities are told apart by the length of their ids.</summary>
public static class ActivityConstant
{
    public const int
        LOGIN_REWARD = 1000001,
        LEVEL_REWARD = 1000003,
        ONLINE_REWARD = 1000004,
        ZHANLI_REWARD = 1000005,
        BIND_REWARD = 1000006,
        GUILD_MTASK_REWARD = 1000007,
        FBINVITE_REWARD = 1000010,
        GIFT_DOWNLOAD = 1000048;

    public const int LOGIN_LIMIT_TIME = 1001, HOUR8_REWARD = 1002, RETURN_LANDING = 10000;
    public const int LOGIN_LIMIT_TIMElENGTH = 4, RETURN_LANDING_IDLENGTH = 5;

    /// <summary>A <see cref="StatusReward"/> as messages carry it.</summary>
    public const byte Claimable = (byte)StatusReward.Get, Claimed = (byte)StatusReward.hadGet;

    /// <summary>The kind of login activity whose one reward comes when a timer runs out.</summary>
    public const byte Timed = 2;

    /// <summary>The two rewards of a returning player's day.</summary>
    public const byte ForLogin = 1, ForPayment = 2;

    public static bool IsLoginActivity(long id) => Digits(id) == LOGIN_LIMIT_TIMElENGTH;

    public static bool IsReturnActivity(long id) => Digits(id) == RETURN_LANDING_IDLENGTH;

    public static List<SysGiftVo> Group(int id) => BaseDataMgr.instance.GetGiftListByID(id);

    private static int Digits(long id) => $"{id}".Length;
}
