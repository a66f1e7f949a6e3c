namespace com.game.module.JobDuel;

public enum JobDuelState : byte { none, ranking, rankingEnd, finalsShow, finalsBet, finalsCallIn, finalsing, finalsEnd }

/// <summary>The tournament within each calling: its phase and its qualifying. All its codes come with a parameter.</summary>
public sealed partial class JobDuelMode : BaseMode<JobDuelMode>
{
    public const int
        UPDATE_STATE = 1,
        UPDATE_QUALIFYINFO = 2,
        UPDATE_RANK = 3,
        UPDATE_MATCH_OK = 4,
        UPDATE_MOPUP = 5,
        UPDATE_MYSECTION = 6,
        UPDATE_VSTABE = 7,
        UPDATE_VSBET = 8,
        UPDATE_TOTAL_BET_TIMES = 9,
        UPDATE_VS_SCORE = 10,
        UPDATE_VS_RESULT = 11;

    public JobDuelState state { get; private set; }
    public Deadline stateEndTime { get; private set; }

    /// <summary>The last page of the ranking that has come; a panel sets 0 to begin anew.</summary>
    public byte Page { get; set; }
    public byte PageSum { get; private set; }

    /// <summary>Where that page begins.</summary>
    public int flashIndex { get; private set; }
    public List<PJobDuelRank> rankList { get; } = [];

    public JobDuelQualifyInfoMsg_102_2? MyInfo { get; private set; }
    public byte MySection { get; private set; }
    public byte mopUpState { get; private set; }
    public bool AutoMatchNext { get; set; }

    public bool IsMopup => mopUpState == 1;
    public bool isCanMopuo => mopUpState == 0;
    public bool IsStartJD => state == JobDuelState.ranking && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_JOBDUEL, false);

    public void OnState(JobDuelState state, uint countdown)
    {
        this.state = state;
        stateEndTime = Deadline.In(countdown, ClockKind.Real);
        ExperienceMode.Instance.Watch(UIGuideConst.UI_JOBDUEL, () => IsStartJD);
        ExperienceMode.Instance.Watch(UIGuideConst.UI_JOBDUEL_BET, () => IsShowBet);
        DataUpdateWithParam(UPDATE_STATE, (byte)state);
    }

    public void OnQualifyInfo(JobDuelQualifyInfoMsg_102_2 msg)
    {
        MyInfo = msg;
        mopUpState = msg.mopUpState;
        DataUpdateWithParam(UPDATE_QUALIFYINFO, msg);
    }

    public void OnRank(JobDuelQualifyRankMsg_102_3 msg)
    {
        if (msg.page < 2) rankList.Clear();
        Page = msg.page;
        PageSum = msg.sum;
        flashIndex = rankList.Count;
        rankList.AddRange(msg.list);
        DataUpdateWithParam(UPDATE_RANK, null);
    }

    public void OnMopup(byte mopUpState) => DataUpdateWithParam(UPDATE_MOPUP, this.mopUpState = mopUpState);

    public void OnSection(byte section) => DataUpdateWithParam(UPDATE_MYSECTION, MySection = section);

    public void UpdateRobot(List<PRobot> list) => PlayerRobotMgr.Instance.SetRobot(list, SetRobotAi);

    public void SetRobotAi(PlayerDisplay? enemyDisplay) => DuelFight.Wake(enemyDisplay);

    public void OnResult(JobDuelBattleResultMsg_102_7 msg)
    {
        DuelFight.Stop();
        JobDuelResultView.Instance.OpenView(msg);
        AutoMatchNext = true;
    }

    [At(EnterWild.JobDuel)]
    public void OnEnterCity()
    {
        if (!AutoMatchNext) return;
        JobDuelControl.Instance.GetQualifyInfo();
        Timers.After(1, MatchNext);
    }

    [Guide(UIGuideConst.UI_JOBDUEL), Guide(UIGuideConst.UI_JOBDUEL_BET)]
    private static void OpenForPhase()
    {
        if (Instance.state > JobDuelState.rankingEnd) JobDuelBetView.Instance.OpenView();
        else JobDuelView.Instance.OpenView();
    }

    /// <summary>Without the lobby the wish stays for a later return.</summary>
    private void MatchNext()
    {
        if (!AutoMatchNext || JobDuelView.Existing is not { IsOpened: true } lobby) return;
        AutoMatchNext = false;
        if (IsStartJD) lobby.ApplyMatch();
    }
}
