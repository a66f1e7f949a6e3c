namespace com.game.module.Activities;

/// <summary>A timed activity has begun or ended.</summary>
public sealed record ExperienceActBtnUpdateEvent(int type, bool state);

/// <summary>The day's activities: which there are, how far the player is with each, and the liveness that they have brought.</summary>
public sealed partial class ExperienceMode : BaseMode<ExperienceMode>
{
    public const int
        UPDATE_EXPERIENCE_BTN_STATE = 1,
        UPDATE_LIVENESS = 2,
        UPDATE_REWARD = 3,
        UPDATE_MONEY = 4,
        UPDATE_RewardFindAllInfoMsgs = 5,
        UPDATE_RewardFindOneInfoMsgs = 6,
        UPDATE_RewardFindOneKeyAllPriceInfoMsgs = 7,
        UPDATE_RewardFindOneKeyAllInfoMsgs = 8,
        UPDATE_GODSTONE = 9,
        UPDATE_DAILYREWARD = 10,
        UPDATE_ERROR = 11;

    /// <summary>The type of a row that is open only while its feature says so.</summary>
    private const int Timed = 2;

    private const int OverComesLater = 100;

    /// <summary>Whether a timed activity runs, as its feature last said.</summary>
    public readonly Dictionary<int, bool> experienceState = [];

    /// <summary>How to ask the features that run only for those who have the level.</summary>
    private readonly Dictionary<int, Func<bool>> timed = [];

    public ushort CurLivenessValue { get; private set; }
    public Dictionary<uint, PLiveness> Infos { get; private set; } = [];

    /// <summary>The chests that have been claimed today, and the last of them.</summary>
    public Dictionary<ushort, byte> RewardInfo { get; private set; } = [];
    public ushort GetRewardId { get; private set; }

    /// <summary>What the tracker shows as the round of the day, and whether it has a task that asks for liveness.</summary>
    public SysDailyActivityVo? TaskDailyActivityVo { get; set; }
    public bool hasHuoyueTask { get; set; }

    /// <summary>The list as it was last built.</summary>
    public List<SysDailyActivityVo>? datas { get; private set; }

    /// <summary>Something brings liveness at the player's level.</summary>
    public bool IsOpen
    {
        get
        {
            foreach (var activity in Table)
                if (BringsLiveness(activity)) return true;
            return false;
        }
    }

    // The main screen asks each second, so the tables are listed once.
    private List<SysDailyActivityVo> Table => field ??= BaseDataMgr.instance.GetDataListByType<SysDailyActivityVo>();
    public List<SysLivenessVo> ls => field ??= BaseDataMgr.instance.GetDataListByType<SysLivenessVo>();

    /// <summary>The activities that the server has not switched off.</summary>
    public List<SysDailyActivityVo> GetActList() => datas = Table.FindAll(static activity => GameConfig.isFuncOpen(activity.id));

    /// <summary>It runs now, and the player has the level.</summary>
    public static bool CheckIsOpen(int id) => HasLevelFor(id) && Instance.experienceState.GetValueOrDefault(id);

    public static bool CheckIsOpen(SysDailyActivityVo vo) => vo.type == Timed ? CheckIsOpen(vo.id) : HasLevelFor(vo.id);

    public static bool HasLevelFor(int id) => MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel(id);

    /// <summary>For today the attempts are used up, or it brings no more liveness.</summary>
    public bool CheckIsEnd(SysDailyActivityVo vo) =>
        ProgressOf(vo) is { } done && (vo.limit > 0 && done.count >= vo.limit || vo.max > 0 && done.value >= vo.max);

    /// <summary>Done as often as its limit; without a limit, once the server has told of it.</summary>
    public static bool CheckIsOver(uint id) =>
        Instance.Infos.TryGetValue(id, out var done) && BaseDataMgr.instance.Find<SysDailyActivityVo>(id) is { } row && done.count >= row.limit;

    public PLiveness? ProgressOf(SysDailyActivityVo vo) => Infos.GetValueOrDefault((uint)vo.id);

    /// <summary>A timed feature tells that it has begun or ended; its button on the main screen follows.</summary>
    public void UpdateActBtn(int type, bool state)
    {
        experienceState[type] = state;
        DataUpdateWithParam(UPDATE_EXPERIENCE_BTN_STATE, new ExperienceActBtnUpdateEvent(type, state));
    }

    /// <summary>The same for a feature that wants a level. What is on when the player reaches that begins for him then.</summary>
    public void Watch(int type, Func<bool> isOn)
    {
        timed[type] = isOn;
        UpdateActBtn(type, isOn());
    }

    /// <summary>The order of the window's list: what can be done now stands first, what is finished last.</summary>
    public int SortCompare(SysDailyActivityVo l, SysDailyActivityVo r)
    {
        if (CheckIsEnd(l).CompareTo(CheckIsEnd(r)) is not 0 and var byEnd) return byEnd;
        if (CheckIsOpen(r.id).CompareTo(CheckIsOpen(l.id)) is not 0 and var byRunning) return byRunning;
        if (l.is_limit <= 1 && r.is_limit <= 1 && HourRank(l).CompareTo(HourRank(r)) is not 0 and var byHour) return byHour;
        if (!HasLevelFor(l.id) || !HasLevelFor(r.id)) return OpenLevelLimitManager.GetOpenLevel(l.id).CompareTo(OpenLevelLimitManager.GetOpenLevel(r.id));
        if ((r.info == "0").CompareTo(l.info == "0") is not 0 and var byAllDay) return byAllDay;
        return l.order.CompareTo(r.order);

        static int HourRank(SysDailyActivityVo vo) => vo.is_limit == 0 ? 1 : IsOngoing(vo) ? 0 : 2;
    }

    public int Sort(SysDailyActivityVo vo, SysDailyActivityVo vo1) => Check(vo) - Check(vo1);

    public int Check(SysDailyActivityVo vo) => vo.order + (CheckIsOver((uint)vo.id) ? OverComesLater : 0);

    /// <summary>Its button stands on the main screen, or would if it had one.</summary>
    public static bool IsOngoing(SysDailyActivityVo vo) => MainTopRightView.Existing is { gameObject: not null } bar && bar.Buttons.IsRunning(vo.id);

    private static bool BringsLiveness(SysDailyActivityVo vo) => vo.each != 0 && vo.level <= MeVo.instance.Level;
}
