namespace com.game.module.Quiz;

/// <summary>The quiz: thirty questions with two answers each, given by standing in the right place.</summary>
public sealed partial class QuizMode : BaseMode<QuizMode>
{
    public const int
        UPDATE_INFO = 1,
        UPDATE_ACITIVITY_TIME = 2,
        READY_QUIZ = 3,
        UPDATE_ANSWER = 4,
        UPDATE_RESULT = 5,
        UPDATE_RANK = 6,
        UPDATE_FOLLOW = 7;
    public const int TOTAL = 30;
    public const uint Map = MapTypeConst.Guild_Quiz;
    public const byte Follows = 1;

    /// <summary>The marks on the map where each answer is given.</summary>
    public const int ZoneA = 20000, ZoneB = 20001;

    /// <summary>It is about to begin.</summary>
    public bool IsReady
    {
        get;
        private set
        {
            field = value;
            RefreshButton();
        }
    }

    public bool IsStart
    {
        get;
        private set
        {
            field = value;
            RefreshButton();
        }
    }

    public bool IsQuizState => IsReady || IsStart;

    public override bool ShowTips => IsQuizState && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_QUIZ, false);

    /// <summary>By the real clock: when the quiz begins, when the present question closes, and when all is over.</summary>
    public double StartTime { get; private set; }
    public double ShowTime { get; private set; }
    public double EndTime { get; private set; }

    public QuizQuizInfoMsg_46_1? QuizData { get; set; }
    public byte curQuizIndex { get; private set; }
    public int bingoNum { get; private set; }
    public int wrongNum { get; private set; }
    public int totalGold { get; private set; }

    /// <summary>Whether the last answer was right, and what it has brought.</summary>
    public bool Result { get; private set; }
    public uint Gold { get; private set; }

    public List<PQuizRank> rankList { get; private set; } = [];
    public uint myRank { get; private set; }

    /// <summary>Whether the player walks after those who know the answer.</summary>
    public byte followState { get; set; }

    public static void GoThere() => MapMode.Instance.changeScene(Map, toX: 5, toY: 1.5f);

    public void ReadyQuiz(QuizQuizPrepareMsg_46_10 message)
    {
        StartTime = Clock.WallTime + message.remainTime;
        IsReady = true;
        ResetScore();
        DataUpdate(READY_QUIZ);
        TryOpenQuizView();
        ExperienceMode.Instance.OpenActivityOpenHintView(UIGuideConst.UI_GUIDE_QUIZ, () => IsReady || IsStart);
    }

    /// <param name="time">For how many seconds it runs; 0 ends it.</param>
    public void SetIsStart(int time)
    {
        const double sameQuiz = 5; // whoever comes back to it is told again, and goes on counting
        var end = Clock.WallTime + time;
        if (time != 0 && Math.Abs(end - EndTime) > sameQuiz) ResetScore();
        IsStart = time != 0;
        IsReady = false;
        EndTime = end;
        DataUpdate(UPDATE_ACITIVITY_TIME);
        if (IsStart) TryOpenQuizView();
        else QuizFightView.Existing?.CloseView();
    }

    public void TryOpenQuizView()
    {
        if (IsQuizState && MapParser.Instance.MapId == Map && QuizFightView.Existing is not { IsOpened: true }) QuizFightView.Instance.OpenView();
    }

    public void UpdateQuizInfo(QuizQuizInfoMsg_46_1 message)
    {
        QuizData = message;
        ShowTime = Clock.WallTime + message.remainTime;
        curQuizIndex = message.index;
        CountMisses();
        DataUpdate(UPDATE_INFO);
    }

    public void Answer(bool result, uint gold)
    {
        Result = result;
        Gold = gold;
        if (result) bingoNum++; else wrongNum++;
        totalGold += (int)gold;
        curQuizIndex++;
        DataUpdate(UPDATE_ANSWER);
    }

    public void QuizResult(QuizQuizResultMsg_46_3 message)
    {
        bingoNum = message.bingoNum;
        totalGold = (int)message.gold;
        CountMisses();
        GoddessLightView.Instance.OpenView();
        DataUpdate(UPDATE_RESULT);
    }

    public void UpdateRank(QuizRankMsg_46_4 message)
    {
        rankList = message.list;
        myRank = message.pos;
        DataUpdate(UPDATE_RANK);
    }

    public void UpdateFollowState(QuizFollowMsg_46_5 message)
    {
        followState = message.state;
        DataUpdate(UPDATE_FOLLOW);
    }

    [At(Reconnecting.Quiz)]
    public void OnReConnect()
    {
        IsReady = false;
        IsStart = false;
    }

    [Guide(UIGuideConst.UI_GUIDE_QUIZ)]
    private static void Lead() => ExperienceMode.Instance.OpenExperieItem(UIGuideConst.UI_GUIDE_QUIZ);

    /// <summary>Every earlier question that was not answered right.</summary>
    private void CountMisses() => wrongNum = Math.Max(0, curQuizIndex - bingoNum - 1);

    private void ResetScore()
    {
        totalGold = 0;
        curQuizIndex = 0;
        bingoNum = 0;
        wrongNum = 0;
    }

    private void RefreshButton() => ExperienceMode.Instance.Watch(UIGuideConst.UI_GUIDE_QUIZ, () => ShowTips);
}
