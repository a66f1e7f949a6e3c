namespace com.game.module.Guild;

/// <summary>A smaller number is a higher post.</summary>
public enum GuildPosition { President = 1, VicePresident, EliteMember, NormalMember, Trainee }

/// <summary>All that is known of guilds: the player's own with its services, and any other that has been asked about.</summary>
public sealed partial class GuildMode : ReminderMode<GuildMode>
{
    public const int LongestNotice = 120;

    public const int
        UPDATE_OTHERGUILD_LIST = 1,
        UPDATE_GUILD_INFO = 2,
        UPDATE_GUILD_MEMBERS = 3,
        UPDATE_LOG_LIST = 4,
        UPDATE_VERIFY_LIST = 5,
        UPDATE_GUILD_ID_CHANGED = 6,
        UPDATE_GUILD_LEVEL_UP = 7,
        UPDATE_FIND_GUILD = 9,
        UPDATE_GIFT_INFO = 10,
        UPDATE_CONTRIBUTION = 14,
        UPDATE_GUILD_SKILL_INFO = 15,
        UPDATE_GUILD_SKILL_LEARN = 16,
        UPDATE_DEVOTION = 17,
        UPDATE_QIFU = 18,
        UPDATE_Mail_Num = 20,
        UPDATE_ONEKEY_APPLY = 21,
        UPDATE_LUCK_DICE = 23,
        UPDATE_GUILD_MEMBERS2 = 24,
        UPDATE_DEPOT_ITEM = 25,
        UPDATE_DEPOT_AUCTION = 26,
        UPDATE_HIRING = 27,
        UPDATE_MEMBER_MANAGER = 28,
        UPDATE_DELETE_DEPOT_ITEM = 29,
        UPDATE_MTASK_INFO = 30,
        UPDATE_MTASK_SCORE = 31,
        UPDATE_GUILD_ANIMAL_INFO = 32,
        UPDATE_GUILD_DUNGE_GRAY = 33,
        UPDATE_GUILD_ROBBER_ISPOEN = 34,
        UPDATE_GUILD_DEVOTIONINFO = 38;

    /// <summary>The guild that the town keeps for newcomers. It has no notice of its own, and tells little of its members.</summary>
    public const uint SchoolId = 10000;

    private readonly Dictionary<uint, GuildBasicInfoMsg_31_6> guildInfoDic = [];

    public GuildOtherListMsg_31_8? GuildOtherList { get; private set; }
    public PGuildBase? findGuild { get; private set; }
    public List<PGuildBase> FindGuildList => findGuild == null ? [] : [findGuild];

    /// <summary>The guilds that the last application to many has reached.</summary>
    public List<uint>? ApplyGuidIds { get; private set; }

    public uint hiringCost { get; private set; }
    public byte hiringTimes { get; private set; }
    public uint mailRemainNum { get; set; }

    /// <summary>The record of the player's guild, once it has come.</summary>
    public GuildBasicInfoMsg_31_6? Own => GetGuildItem(Me.guildId);

    public static bool IsInSchool => Me.guildId == SchoolId;

    public static SysGuildLevelVo? LevelOf(PGuildBase guild) => BaseDataMgr.instance.GetDataById<SysGuildLevelVo>(guild.lvl);

    /// <summary>Plain words, not markup.</summary>
    public static string NoticeOf(PGuildBase guild) => guild.id == SchoolId ? Word("GuildInfoView_700") : guild.notice;

    public GuildBasicInfoMsg_31_6? GetGuildItem(uint guildId) => guildInfoDic.GetValueOrDefault(guildId);

    public bool CheckIsMaxLevel(uint level) => BaseDataMgr.instance.Find<SysGuildLevelVo>(level + 1) == null;

    public bool IsPosition(GuildPosition p) => Me.guildPosition == (byte)p;

    public bool CheckPresident() => IsPosition(GuildPosition.President);

    /// <summary>Whether the player manages the guild: its applications, its settings and its notice.</summary>
    public bool CheckPermission() => CheckPresident() || IsPosition(GuildPosition.VicePresident);

    public void NotifyGuildIdChanged()
    {
        VerifyList = null; // they have applied to the guild before
        NewApply(false);
        DataUpdate(UPDATE_GUILD_ID_CHANGED);
        TaskNavigator.Instance.updateGuildText(TaskModel.Instance.GetTaskVoByType(TaskType.Guild));
    }

    public void SetGuildItem(GuildBasicInfoMsg_31_6 m)
    {
        guildInfoDic[m.info.id] = m;
        DataUpdate(UPDATE_GUILD_INFO);
    }

    public void UpdateBuyFund(uint fund)
    {
        if (Own is not { } own) return;
        own.other.fund = fund;
        DataUpdate(UPDATE_GUILD_INFO);
    }

    public void UpdateGuildLevelUp(byte level)
    {
        Own?.info.lvl = level;
        DataUpdate(UPDATE_GUILD_LEVEL_UP);
    }

    public void UpdateHiringInfo(uint cost, byte times)
    {
        hiringCost = cost;
        hiringTimes = times;
    }

    public void UpdateHiringSuccess()
    {
        if (Own is { } own) own.other.fund -= Math.Min(hiringCost, own.other.fund);
        DataUpdate(UPDATE_HIRING);
    }

    public void SetOtherList(GuildOtherListMsg_31_8 m)
    {
        GuildOtherList = m;
        DataUpdate(UPDATE_OTHERGUILD_LIST);
    }

    public void GuildApplySucc(uint guildId) => DataUpdate(UPDATE_OTHERGUILD_LIST);

    public void NextPage()
    {
        if (GuildOtherList is { } others) others.page = others.sum = 2;
        DataUpdate(UPDATE_OTHERGUILD_LIST);
    }

    public void SetFindGuild(PGuildBase? g)
    {
        findGuild = g;
        DataUpdate(UPDATE_FIND_GUILD);
    }

    public void UpdateOnekeyApply(List<uint> ids)
    {
        ApplyGuidIds = ids;
        DataUpdate(UPDATE_ONEKEY_APPLY);
    }
}
