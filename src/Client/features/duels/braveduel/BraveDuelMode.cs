namespace com.game.module.BraveDuel;

/// <summary>One duel after another, with the wounds of the last. All its codes come with a parameter.</summary>
public sealed partial class BraveDuelMode : BaseMode<BraveDuelMode>
{
    public const int WinsAPrize = 3;
    public const int LongestStreak = 10;
    public const int UPDATE_INFO = 1, UPDATE_TIME = 2, UPDATE_MATCH_OK = 3, UPDATE_RANK = 4;

    private const int Feature = UIGuideConst.UI_BRAVE_DUEL;
    private const uint HealthItem = 1, ManaItem = 4;
    private const float LowHealth = 0.6f, LowMana = 0.2f, RestSeconds = 2;

    public BraveDuelInfoMsg_111_2? braveDuelInfo { get; private set; }
    public Deadline endTime { get; private set; }
    public string? EnemyName { get; private set; }
    public List<PBraveDuelRank> rankList { get; private set; } = [];

    /// <summary>The player wants each fight followed by the next, with items bought as they are needed.</summary>
    public bool AutoFight { get; set; }
    public bool AutoMatchNext { get; set; }

    public bool isStart => !endTime.IsOver && OpenLevelLimitManager.CheckOpenState(Feature, false);

    public int UsesOf(uint id) => (int)(braveDuelInfo?.goodsList.Find(used => used.key == id)?.val ?? 0);

    public void UpdateTime(ushort time)
    {
        endTime = Deadline.In(time, ClockKind.Real);
        TellHub();
        DataUpdateWithParam(UPDATE_TIME, endTime);
        if (!endTime.IsOver) ExperienceMode.Instance.OpenActivityOpenHintView(Feature, () => isStart);
    }

    [At(LevelGained.RunningActivities)]
    private void TellHub() =>
        ExperienceMode.Instance.DataUpdateWithParam(ExperienceMode.UPDATE_EXPERIENCE_BTN_STATE, new ExperienceActBtnUpdateEvent(Feature, isStart));

    public void OnInfo(BraveDuelInfoMsg_111_2 info) => DataUpdateWithParam(UPDATE_INFO, braveDuelInfo = info);

    public void UpdateRank(List<PBraveDuelRank> list) => DataUpdateWithParam(UPDATE_RANK, rankList = list);

    public void UpdateMathOk(BraveDuelMatchResultMsg_111_6 match)
    {
        EnemyName = match.name = DuelFight.NameOr(match.name);
        DataUpdateWithParam(UPDATE_MATCH_OK, match);
    }

    public void UpdateRobot(List<PRobot> list)
    {
        if (list is [{ name: "" } robot, ..]) robot.name = DuelFight.NameOr(EnemyName);
        PlayerRobotMgr.Instance.SetRobot(list, SetRobotAi);
    }

    public void SetRobotAi(PlayerDisplay? enemyDisplay) => DuelFight.Wake(enemyDisplay);

    public void UpdateResult(BraveDuelBattleResultMsg_111_8 result)
    {
        BraveDuelResultView.Instance.OpenView(result);
        AutoMatchNext = AutoFight;
    }

    /// <param name="check">Does nothing, without a word, unless a use is left and can be paid.</param>
    public void UseItem(uint id, bool check)
    {
        if (!check || CanUse(id)) BraveDuelControl.Instance.CallUse((byte)id);
    }

    [At(EnterCity.BraveDuel, EnterWild.BraveDuel)]
    public void OnEnterCity()
    {
        if (AutoMatchNext) Timers.After(RestSeconds, MatchNext);
    }

    private bool CanUse(uint id)
    {
        var (used, me) = (UsesOf(id), MeVo.instance);
        return BaseDataMgr.instance.GetDataById<SysBraveDuelItemVo>(id) is { } item && used < item.honor.Length
            && braveDuelInfo?.score >= item.honor[used] && me.diamond + me.bindingDiamond >= item.diam.ElementAtOrDefault(used);
    }

    /// <summary>The player may have closed the panel during the rest, and so said no.</summary>
    private void MatchNext()
    {
        AutoMatchNext &= isStart; // nothing is bought for a fight that does not come
        if (!AutoMatchNext) return;
        BraveDuelView.Instance.OpenView();
        if (!BraveDuelView.Instance.IsOpened) return;
        if ((float?)braveDuelInfo?.hp / MeVo.instance.Hp < LowHealth) UseItem(HealthItem, true);
        if ((float?)braveDuelInfo?.mp / MeVo.instance.Mp < LowMana) UseItem(ManaItem, true);
        BraveDuelControl.Instance.ApplyMatch(true);
    }
}
