namespace com.game.module.GemGame;

/// <summary>The camps' sliding puzzle. The server plays it; this is the last that it has told.</summary>
public sealed partial class GemRefineMode : BaseMode<GemRefineMode>
{
    /// <summary>With a parameter, <see cref="UPGEM_GAME_OVER"/> tells of a claimed reward instead.</summary>
    public const int
        UPGEM_RANK = 1,
        UPGEM_INFO = 2,
        UPGEM_GAME_OVER = 3,
        UPGEM_GET_REWART = 4,
        UPGEM_START = 5,
        UPGEM_CAMPSCORE = 7,
        UPGEM_MOVE_REFUSED = 8;

    /// <summary>The two rankings.</summary>
    public const byte Today = 0, Ever = 1;

    /// <summary>States of a reward; any other is claimed.</summary>
    public const byte NotReached = 0, Claimable = 1;

    private const uint EmptySlot = 1, Gems = 103000;

    public enum REWARDTYPE { SCORE = 1, GEM, RANK }

    public GemProduceRankInfoMsg_107_1? m_GemRank { get; private set; }
    public GemProduceGemInfoMsg_107_2? m_GemInfo { get; private set; }

    /// <summary>The game that a new one is to replace, until that has begun: the server tells of the new one before it agrees.</summary>
    public GemProduceGemInfoMsg_107_2? m_GemInfoCopy { get; set; }

    /// <summary>The board before the last move.</summary>
    public List<byte> TemGemList { get; private set; } = [];

    public static uint GetGemID(uint lvl) => lvl == 0 ? EmptySlot : Gems + lvl;

    public static List<SysGemRewardVo> GemRewardByType(REWARDTYPE t) => [.. RowsOf(t).OrderBy(static row => row.value)];

    public static SysGemRewardVo? GemRewardByIndex(byte t, uint Index) => RowsOf((REWARDTYPE)t).FirstOrDefault(row => row.value == Index);

    /// <summary>In the order of the table.</summary>
    public static IEnumerable<SysGemRewardVo> RowsOf(REWARDTYPE t) =>
        BaseDataMgr.instance.GetDataListByType<SysGemRewardVo>().Where(row => row.type == (uint)t);

    /// <summary>What a game had reached and not claimed is paid when it ends.</summary>
    public static void AnnounceUnclaimed(GemProduceGemInfoMsg_107_2? game)
    {
        if (game != null) Announce([.. Unclaimed(REWARDTYPE.SCORE, game.scoreReward), .. Unclaimed(REWARDTYPE.GEM, game.gemReward)]);

        static IEnumerable<SysGemRewardVo> Unclaimed(REWARDTYPE track, List<byte> states) =>
            GemRewardByType(track).Zip(states).Where(static pair => pair.Second == Claimable).Select(static pair => pair.First);
    }

    public static void Announce(List<SysGemRewardVo> rewards)
    {
        if (rewards.Count > 0) CommonNewItemsAlertView.Instance.Show(Rewards.Of(rewards.SelectMany(static row => row.look.Take(1))));
    }

    public void UpdateAllReward() => AnnounceUnclaimed(m_GemInfo);

    public void UpdateGemRank(GemProduceRankInfoMsg_107_1 msg)
    {
        m_GemRank = msg;
        DataUpdate(UPGEM_RANK);
    }

    public void UpdateGemInfo(GemProduceGemInfoMsg_107_2 msg)
    {
        m_GemInfo = msg;
        DataUpdate(UPGEM_INFO);
    }

    /// <summary>A script's board may announce what the last game has left, and clear it.</summary>
    public void UpdateStart()
    {
        DataUpdate(UPGEM_START);
        AnnounceUnclaimed(m_GemInfoCopy);
        m_GemInfoCopy = null;
    }

    public void UpdateGameOver(bool isOver)
    {
        if (isOver) DataUpdate(UPGEM_GAME_OVER);
    }

    public void UpdateGetReward(GemProduceGetRewardMsg_107_6 msg) => DataUpdateWithParam(UPGEM_GAME_OVER, msg);

    public void UpdateCampScore(GemProduceCampScoreMsg_107_7 msg) => DataUpdateWithParam(UPGEM_CAMPSCORE, msg);

    public void SendGameRankInfo(byte type) => Send(Module_107.write_107_1(type));

    public void SendGameInfo() => Send(Module_107.write_107_2());

    public void SendStart()
    {
        m_GemInfoCopy = m_GemInfo;
        SendOnce(Module_107.write_107_3());
    }

    public void SendBackout() => SendOnce(Module_107.write_107_4());

    /// <param name="dir">A <see cref="Swipe"/>.</param>
    public void SendMove(byte dir)
    {
        Send(Module_107.write_107_5(dir));
        TemGemList = m_GemInfo?.gemList ?? [];
    }

    /// <param name="index">The reward's threshold, not its place.</param>
    public void SendGetReward(byte t, ushort index) => Send(Module_107.write_107_6(t, index));

    public void SendCampScore() => Send(Module_107.write_107_7());

    public void Send2048Over()
    {
        var finished = m_GemInfo;
        Lifetimes.Player.Ask<GemProduceFinishMsg_107_8>(Module_107.write_107_8(), _ => AnnounceUnclaimed(finished));
    }
}
