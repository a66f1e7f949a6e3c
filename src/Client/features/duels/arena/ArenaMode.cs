namespace com.game.module.Arena;

/// <summary>The ladder of the arena; rank 1 is its top.</summary>
public sealed partial class ArenaMode : LadderMode<ArenaMode>
{
    public const int
        UPDATE_ARENA = 1,
        UPDATE_CHALLENGERLIST = 2,
        UPDATE_ARENA_RANK = 3,
        UPDATE_CHALLENG_TIMES = 4,
        UPDATE_CD = 5,
        UPDATE_MY_RANK = 6,
        UPDATE_VSER_HP_MP = 7,
        UPDATE_ARENA_RECORD = 8,
        UPDATE_MY_BEST_RANK = 9,
        UPDATE_RED_POINT = 10,
        UPDATE_HISTORY = 11;

    public ArenaVo myArenaVo { get; } = new();

    /// <summary>Until then the player rests from the last challenge.</summary>
    public Deadline CooledDown { get; private set { field = value; DataUpdate(UPDATE_RED_POINT); } }

    public List<ChallengerVo> challengerList { get; } = [];
    public List<RankVo>? rankList { get; private set; }
    public uint myRank => myArenaVo.rank;
    public bool IsGetNewBestRank { get; set; }
    public bool IsGetNewRank { get; set; }

    public bool ArenaRedPoint => CooledDown.IsOver && myArenaVo.challengeRemainTimes != 0;

    /// <summary>A row's key is the last rank of its band, and the last band has no end.</summary>
    public static SysFightReward? RewardOf(uint rank)
    {
        var bands = BaseDataMgr.instance.GetDataListByType<SysFightReward>();
        return bands.Find(band => band.unikey >= rank) ?? bands.LastOrDefault();
    }

    public void GetAwardByRank(uint rank, out long diamBind, out long arenaCoin) =>
        (diamBind, arenaCoin) = RewardOf(rank) is { } band ? (band.diam_reward, band.arena_reward) : (0, 0);

    public void ApplyArenaInfo() => Send(Module_19.write_19_0());

    public void ApplyRankInfo() => SendAndWait(Module_19.write_19_1());

    public void ApplyClearCD() => SendOnce(Module_19.write_19_3());

    public void ApplyAddTimes() => SendOnce(Module_19.write_19_4());

    public void GetChallengerInfoByPos(List<ushort> listPos) => Send(Module_19.write_19_12(listPos));

    /// <summary>Robots come without a name.</summary>
    public string GetChallengerName(byte sex, ulong roleId, string name)
    {
        if (roleId == MeVo.instance.Id || !string.IsNullOrEmpty(name)) return name;
        return RoleRandomNameMode.Instance.getRandomName(sex, roleId) is { Length: > 0 } invented ? invented : Word("ArenaMode_1100");
    }

    public string GetChallengerName(ChallengerVo vo) => GetChallengerName(vo.sex, vo.roleId, vo.name);

    public void UpdateMyArenaInfo(HeroesPanelMsg_19_0 info)
    {
        var mine = myArenaVo;
        mine.rank = info.pos;
        mine.challengeRemainTimes = info.restTimes;
        mine.cd = info.cd;
        CooledDown = Deadline.In(info.cd, ClockKind.Real);
        mine.win = info.win;
        mine.bestRank = info.best;
        mine.buyTimes = info.buyTimes;
        GetAwardByRank(mine.rank, out mine.awardDiamBind, out mine.awardArenaCoin);
        DataUpdate(UPDATE_ARENA);
    }

    public void UpdateRankList(List<PHeroes> best)
    {
        rankList = [.. best.Select(hero => new RankVo(hero.pos, GetChallengerName(hero.sex, hero.userid, hero.name), hero.lvl, hero.fightpoint))];
        DataUpdate(UPDATE_ARENA_RANK);
    }

    public void UpdateChallengerList(List<PHeroes> offered)
    {
        challengerList.Clear();
        challengerList.AddRange(offered.Select(static hero => new ChallengerVo(hero)).Order(new ICChallengerVo()));
        DataUpdate(UPDATE_CHALLENGERLIST);
    }

    public void UpdateChallengeTimes(ushort left)
    {
        myArenaVo.challengeRemainTimes = left;
        DataUpdate(UPDATE_CHALLENG_TIMES);
    }

    public void UpdateCD(uint cd)
    {
        myArenaVo.cd = cd;
        CooledDown = Deadline.In(cd, ClockKind.Real);
        DataUpdate(UPDATE_CD);
    }

    public void UpdateMyRank(byte result, ushort newRank, uint diamond, uint reward)
    {
        var mine = myArenaVo;
        IsGetNewBestRank = mine.bestRank > newRank;
        IsGetNewRank = mine.rank > newRank;
        DamageInfoView.curMyRank = mine.rank;
        mine.rank = newRank;
        mine.curDiamond = (ushort)diamond;
        mine.challengeResult = result;
        mine.reward = reward;
        if (IsGetNewBestRank) UpdateMyBestRank(newRank);
        GetAwardByRank(newRank, out mine.awardDiamBind, out mine.awardArenaCoin);
    }

    public void UpdateMyBestRank(uint rank)
    {
        myArenaVo.bestRank = rank;
        DataUpdate(UPDATE_MY_BEST_RANK);
    }
}
