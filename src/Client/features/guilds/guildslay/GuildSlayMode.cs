namespace com.game.module.GuildSlay;

/// <summary>The guild's hunt: one beast, which each member strikes by drawing links on a board. Every update comes with a parameter.</summary>
public sealed partial class GuildSlayMode : BaseMode<GuildSlayMode>
{
    public const int FreeRounds = 3;
    public const int
        UPDATE_STATE = 1,
        UPDATE_INFO = 2,
        UPDATE_HP = 3,
        UPDATE_MYRANK = 4,
        UPDATE_BATTLEINFO = 5,
        UPDATE_START = 6,
        UPDATE_RANK = 7,
        UPDATE_HURT = 8,
        UPDATE_PERSONALRANK = 9;

    private const byte Running = 1;

    public byte State { get; private set; }

    /// <summary>When that state ends, on the real clock.</summary>
    public double RestTime { get; private set; }

    /// <summary>When the round ends, on the server's.</summary>
    public int CountdownTime { get; private set; }

    /// <summary>The player's round. Its board is empty between two rounds.</summary>
    public GuildSlayBattleInfoMsg_98_6 Round { get; private set; } = new();

    /// <summary>Cheers bought for this round, each a tenth more harm.</summary>
    public int GuwuCount => Round.strenTimes;

    /// <summary>Chooses the price of one more round. No message tells it.</summary>
    public ushort BuyRoundTimes { get; set; }

    /// <summary>The player's day, without the round that runs.</summary>
    public GuildSlayInfoMsg_98_2 GuildSlayInfoMsg { get; private set; } = new();
    public GuildSlayMyRankInfoMsg_98_3? MyRank { get; private set; }
    public GuildSlayBossHpMsg_98_4? Beast { get; private set; }
    public bool BossIsLive => Beast is { hp: not 0 };

    public byte Page { get; set; }
    public byte PageSum { get; private set; }
    public List<PGuildSlayRank> rankList { get; } = [];

    /// <summary>The first row that the last page has brought.</summary>
    public int flashIndex { get; private set; }

    public byte Personal_Page { get; set; }
    public byte Personal_PageSum { get; private set; }
    public List<PGuildSlayPersonalRank> PersonalRankList { get; } = [];
    public int Personal_FlashIndex { get; private set; }

    public bool IsStart => MeVo.instance.guildId != 0 && State == Running;

    public void OnState(byte state, uint restTime)
    {
        State = state;
        RestTime = Clock.WallTime + restTime;
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_GUILD_SLAY, IsStart);
        DataUpdateWithParam(UPDATE_STATE, null);
    }

    public void OnInfo(GuildSlayInfoMsg_98_2 msg)
    {
        GuildSlayInfoMsg = msg;
        DataUpdateWithParam(UPDATE_INFO, null);
    }

    public void OnMyRank(GuildSlayMyRankInfoMsg_98_3 msg) => DataUpdateWithParam(UPDATE_MYRANK, MyRank = msg);

    /// <summary>A beast of which nothing is known is shown whole.</summary>
    public void OnBossHp(GuildSlayBossHpMsg_98_4 msg)
    {
        if (msg.hpFull == 0) msg.hp = msg.hpFull = 1;
        DataUpdateWithParam(UPDATE_HP, Beast = msg);
    }

    public void OnBattleInfo(GuildSlayBattleInfoMsg_98_6 msg)
    {
        CountdownTime = ServerTime.Instance.Timestamp + msg.attackTime;
        DataUpdateWithParam(UPDATE_BATTLEINFO, Round = msg);
    }

    public void OnHurt(GuildSlayAttackMsg_98_7 msg) => DataUpdateWithParam(UPDATE_HURT, msg);

    public void OnStart() => DataUpdateWithParam(UPDATE_START, null);

    public void OnRank(GuildSlayRankMsg_98_9 msg)
    {
        Page = msg.page;
        PageSum = msg.pageSum;
        flashIndex = AddPage(rankList, msg.page, msg.list);
        DataUpdateWithParam(UPDATE_RANK, null);
    }

    public void OnPersonalRank(GuildSlayPersonalRankMsg_98_12 msg)
    {
        Personal_Page = msg.page;
        Personal_PageSum = msg.pageSum;
        Personal_FlashIndex = AddPage(PersonalRankList, msg.page, msg.list);
        DataUpdateWithParam(UPDATE_PERSONALRANK, null);
    }

    /// <summary>A first page begins the list anew. Tells where the page's rows stand.</summary>
    private static int AddPage<T>(List<T> list, byte page, List<T> rows)
    {
        if (page < 2) list.Clear();
        list.AddRange(rows);
        return list.Count - rows.Count;
    }
}

internal sealed class GuildSlayButton() : FeatureButton(BarButton.btn_guildslay)
{
    protected internal override void Tick()
    {
        if (GuildSlayMode.Instance is { IsStart: true } hunt) CountDown(new(ClockKind.Real, hunt.RestTime), TimeUtil.GetTimeHhmmss);
    }
}
