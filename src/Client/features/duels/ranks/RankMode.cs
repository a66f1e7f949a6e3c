namespace com.game.module.Ranks;

/// <summary>The last page of each ranking, and the contests of a new server. A page raises its rank type as the update code.</summary>
public sealed partial class RankMode : BaseMode<RankMode>
{
    public const int
        LEVEL = 1,
        FIGHT = 2,
        GOLD = 3,
        BATTLE = 4,
        CHARM = 5,
        COPY = 6,
        PET = 21,
        WIND = 22,
        MOUNT = 23,
        SPRITES = 24,
        SHENBING = 25,
        DANCER = 26,
        SPELLBOOK = 27,
        HUANLING = 28,
        GUILD = 31,
        LOVER = 32,
        FLOWER_SEND = 81,
        FLOWER_RECEIVE = 82,
        REDPACKET = 83,
        ROTTENEGGS = 84;

    public const int UPDATE_SERVER_ACTIVITY = 110, UPDATE_SERVER_ACTIVITY_GOAL = 111;

    /// <summary>This and a rank type make the id of its contest, under which its pages are asked for as well.</summary>
    public const int Contests = 20000;

    /// <summary>There are so many rank types at most.</summary>
    public const int Slots = 100;

    /// <summary>States of a contest, and of its goal.</summary>
    public const byte
        NotBegun = 0,
        Running = 1,
        Ended = 2,
        GoalOpen = 0,
        GoalMet = 1,
        GoalClaimed = 2;

    /// <summary>The contests of their own window, and those that the first week shows, in the server's order.</summary>
    public readonly OrderedDictionary<uint, PRankActivity> m_AcitivitysDic = [], m_AcitivitysDicSpecial = [];

    /// <summary>The contests of the first week, day by day.</summary>
    public readonly List<uint> specialArr = [20024, 20026, 20025, 20022, 20023, 20021, 20028];

    public PRankActivity LoverTopList = new();
    public bool m_IsShowHHHD = true;

    private readonly RankInfoMsg_20_1?[] rankInfoList = new RankInfoMsg_20_1?[Slots];

    /// <summary>The real time at which the contests came; their seconds count down from it.</summary>
    public float GetTime { get; private set; }
    public bool m_IsShowActivity { get; set; }
    public bool m_IsShowTopMarryActivity { get; set; }

    /// <summary>A goal in the contests' own window can be claimed.</summary>
    public bool ShowRankTips => _ShowRankTip ??= m_AcitivitysDic.Values.Any(CanClaim);

    private bool? _ShowRankTip;

    public static bool CanClaim(PRankActivity contest) => contest is { state: Running, goalState: GoalMet };

    public int SecondsLeft(PRankActivity contest) => (int)(GetTime + contest.restTime - Clock.WallTime);

    public RankInfoMsg_20_1? GetRankInfo(ushort type) => type is >= 1 and <= Slots ? rankInfoList[type - 1] : null;

    public void SetRankInfo(int type, RankInfoMsg_20_1 msg)
    {
        if (type is < 1 or > Slots) return;
        rankInfoList[type - 1] = msg;
        DataUpdate(type);
    }

    public void OpenServerActivity(RankOpenActivityMsg_20_2 msg)
    {
        const uint lovers = Contests + LOVER;
        GetTime = (float)Clock.WallTime;
        m_AcitivitysDic.Clear();
        m_AcitivitysDicSpecial.Clear();
        foreach (var contest in msg.list)
        {
            if (contest.rankType == lovers) LoverTopList = contest;
            else if (specialArr.Contains(contest.rankType) || !m_AcitivitysDic.TryAdd(contest.rankType, contest))
                m_AcitivitysDicSpecial.TryAdd(contest.rankType, contest);
        }
        m_IsShowActivity = m_AcitivitysDic.Count > 0;
        m_IsShowTopMarryActivity = msg.list.Find(static contest => contest.rankType == lovers) is { state: Running };
        _ShowRankTip = null;
        DataUpdate(UPDATE_SERVER_ACTIVITY);
    }

    public void TopListActivitiesRewardState(RankUpdateGoalStateMsg_20_3 msg) => SetGoal(msg.rankType, msg.goalState);

    public void TopListActivitiesRewardState(RankGetGoalRewardMsg_20_4 msg) => SetGoal(msg.rankType, GoalClaimed);

    public PRankActivity? ContestOf(uint id) => m_AcitivitysDic.GetValueOrDefault(id) ?? m_AcitivitysDicSpecial.GetValueOrDefault(id);

    [At(MainDot.OpeningRanks)]
    private bool HasNews() => ShowRankTips;

    private void SetGoal(uint id, byte state)
    {
        if (ContestOf(id) is not { } contest) return;
        contest.goalState = state;
        _ShowRankTip = null;
        if (!m_AcitivitysDic.ContainsKey(id)) DataUpdate(UPDATE_SERVER_ACTIVITY_GOAL);
        DataUpdateWithParam(UPDATE_SERVER_ACTIVITY_GOAL, id);
    }
}
