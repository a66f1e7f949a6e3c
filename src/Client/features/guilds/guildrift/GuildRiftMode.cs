namespace com.game.module.GuildRift;

/// <summary>The guild's rift: up to ten fights in a row against copies of other players, which this client plays and judges.</summary>
public sealed partial class GuildRiftMode : BaseMode<GuildRiftMode>
{
    public const int
        UPDATE_RIFT_INFO = 1,
        UPDATE_SELF_RANK = 2,
        UPDATE_SCORE = 3,
        UPDATE_GUILD_RANK = 4,
        UPDATE_ACT_CHANGE = 5;
    public const int MaxKillNum = 10;

    /// <summary>The fights of this visit, won or lost.</summary>
    public uint KillNum { get; private set; }

    /// <summary>The points of this visit.</summary>
    public uint Score { get; set; }

    /// <summary>0 while the rift is shut.</summary>
    public ushort RemainActTime { get; private set; }

    public GuildRiftInfoMsg_103_2? RiftInfo { get; private set; }
    public List<PGuildRiftRank>? SelfRanks { get; private set; }

    /// <summary>In these rows the score is the number of the guild's server.</summary>
    public List<PGuildRiftRank>? GuildRanks { get; private set; }

    public PlayerVo? vsPlayerAttr { get; set; } = new();
    public PlayerVo? baseVsPlayerAttr { get; private set; }
    public PlayerDisplay? challenger { get; private set; }

    /// <summary>The hero stands in the rift, so an opponent can come at once.</summary>
    public bool IsStarted { get; set; }

    /// <summary>The visit is over, and nothing more is reported.</summary>
    public bool IsBattleEnd { get; set; }

    public bool IsStart => RemainActTime != 0 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUILD_RIFT, false);

    public void UpdateActTime(ushort time)
    {
        RemainActTime = time;
        DataUpdate(UPDATE_ACT_CHANGE);
    }

    public void UpdateRiftInfo(GuildRiftInfoMsg_103_2 info)
    {
        RiftInfo = info;
        DataUpdate(UPDATE_RIFT_INFO);
    }

    public void UpdateSelfRank(List<PGuildRiftRank> list)
    {
        SelfRanks = list;
        DataUpdate(UPDATE_SELF_RANK);
    }

    public void UpdateGuildRank(List<PGuildRiftRank> list)
    {
        GuildRanks = list;
        DataUpdate(UPDATE_GUILD_RANK);
    }

    public void UpdateScore(uint score)
    {
        Score = score;
        DataUpdate(UPDATE_SCORE);
    }

    /// <summary>The next opponent. One who is early waits until the scene stands.</summary>
    public void UpdateVserAttr(PRobot robot)
    {
        setChallenger(null);
        vsPlayerAttr = RecordOf(robot);
        baseVsPlayerAttr = RecordOf(robot);
        PlayerRobotMgr.Instance.SetRobot([robot], SetRobotAi);
        if (IsStarted) PlayerRobotMgr.Instance.CreateRobot();
    }

    public void UpdateResult(GuildRiftResultMsg_103_7 result)
    {
        IsBattleEnd = true;
        setChallenger(null);
        GuildRiftResultView.Instance.OpenView(result, null);
    }

    public void CountdownArena()
    {
        challenger = null;
        IsStarted = true;
        KillNum = 0;
    }

    public void setChallenger(PlayerDisplay? display)
    {
        challenger?.Dispose();
        challenger = display;
        display?.Controller?.AiController?.SetAi(true);
    }

    public void SetRobotAi(PlayerDisplay? display)
    {
        if (display == null) return;
        MapParser.Instance.NeedSyn = false;
        display.Controller?.AiController?.SetAi(true);
        (display.GetVo() as PlayerVo)?.fightCamp = (byte)(MeVo.instance.fightCamp == 1 ? 2 : 1);
    }

    public void AddKillNum() => KillNum = Math.Min(KillNum + 1, MaxKillNum);

    [At(Opponents.GuildRift)]
    private static bool BeginVisit()
    {
        if (!MapParser.Instance.IsGuildRift) return false;
        ArenaMode.Existing?.setChallenger(null);
        ShenMoDianMode.Existing?.setChallenger(null);
        Instance.CountdownArena();
        return true;
    }

    private static PlayerVo RecordOf(PRobot robot)
    {
        var record = VoUtils.ToPlayerVo(robot)!;
        record.Id = uint.MaxValue;
        record.fightPoint = robot.fightpoint;
        record.Name = robot.name;
        record.fightCamp = (byte)(MeVo.instance.fightCamp + 2);
        return record;
    }
}

internal sealed class GuildRiftButton() : FeatureButton(BarButton.btn_act_guildrift)
{
    protected override bool IsWanted => GuildRiftMode.Instance.IsStart;
}
