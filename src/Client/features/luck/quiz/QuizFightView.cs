using System.Numerics;

namespace com.game.module.Quiz;

/// <summary>The question over the quiz's map. The other parts of the class hold the two zones and the ranking.</summary>
public sealed partial class QuizFightView : WindowView<QuizFightView>, IEndsWithMap
{
    private const byte A = 1, B = 2;

    /// <summary>The last seconds of a question are for showing its answer.</summary>
    private const int SecondsToTell = 5;

    [Child("question/label")] private SceneObject question;
    [Child("question/label/num")] private Label num;
    [Child("question/label/desc")] private Label desc;
    [Child("question/label/A")] private Button btnA;
    [Child("question/label/B")] private Button btnB;
    [Child("question/label/time")] private Label time;
    [Child("question/label/right")] private Label right;
    [Child("question/Countdown")] private Label Countdown;
    [Child] private Sprite IsOk;
    [Child("quit/btn_quit")] private Button btn_quit;

    private SysQuizVo? quizVo;

    /// <summary>The number of the last question that was answered.</summary>
    private int AnswerIndex;

    public override string url => "UI/Quiz/QuizFightView.assetbundle";
    public override bool IsCloseCantrol => false;

    private static QuizMode Mode => QuizMode.Instance;

    protected override void Init()
    {
        if (ChatView.Existing is { IsOpened: true } chat) chat.CloseView();
        HideMarks();
        btnA.onClick = _ => WalkTo(item20000);
        btnB.onClick = _ => WalkTo(item20001);
        btn_quit.onClick = _ => WhileOpen.Choose(
            Word("QuizFightView_100"), static () => CopyMode.Instance.ApplyQuitCopy(), Word("QuizFightView_200"), null, Word("QuizFightView_300"), takesEnter: true);
        InitRank();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowInfo, QuizMode.UPDATE_INFO);
        WhileOpen.Listen(Mode, ShowPreparation, QuizMode.READY_QUIZ);
        WhileOpen.Listen(Mode, ShowVerdict, QuizMode.UPDATE_ANSWER);
        WhileOpen.Listen(Mode, HideQuestion, QuizMode.UPDATE_RESULT);
        WhileOpen.Listen(Mode, ShowRank, QuizMode.UPDATE_RANK);
        WhileOpen.Listen(Mode, ShowFollowing, QuizMode.UPDATE_FOLLOW);
        WhileOpen.Listen(GoddessLightMode.Instance, ShowScore, GoddessLightMode.UPDATE_EXP);
    }

    protected override void HandleAfterOpenView()
    {
        PlaceZones();
        ShowInfo();
        ShowPreparation();
        ShowFollowing();
        MainParts.Close(MainPart.Head);
        MainLeftView.Instance.Hide();
        MainView.Instance.SetQuitBtnVisible(false);
        QuizControl.Instance.Send_46_4();
    }

    protected override void HandleBeforeCloseView()
    {
        Mode.QuizData = null;
        RemoveZones();
        MainParts.Open(MainPart.Head);
        MainLeftView.Instance.Show();
        if (MapParser.Instance.IsGuildMap) MainView.Instance.SetQuitBtnVisible(true);
    }

    private void ShowPreparation()
    {
        var start = new Deadline(ClockKind.Real, Mode.StartTime);
        if (start.IsOver) return;
        HideQuestion();
        Countdown.Object.SetActive(true);
        WhileOpen.CountDown(Countdown, start, static left => left + Word("QuizFightView_1700"), over: () => Countdown.Object.SetActive(false));
    }

    private void ShowInfo()
    {
        ShowScore();
        WhileOpen.Stop(ShowTimeLeft);
        var seconds = (int)(Mode.ShowTime - Clock.WallTime + 1e-3) - SecondsToTell;
        if (Mode.QuizData is not { } asked || seconds < 2 || (quizVo = BaseDataMgr.instance.GetDataById<SysQuizVo>(asked.id)) == null) return;
        num.Text = $"{asked.index}/{QuizMode.TOTAL}";
        desc.Text = $"{asked.index}. {quizVo.question}";
        btnA.FindChild("answer")!.Get<Label>()!.Text = $"A.  {quizVo.answer_1}";
        btnB.FindChild("answer")!.Get<Label>()!.Text = $"B.  {quizVo.answer_2}";
        question.SetActive(showAnswer = true);
        Countdown.Object.SetActive(false);
        HideMarks();
        WhileOpen.CountDown(ShowTimeLeft, Deadline.In(seconds, ClockKind.Real), over: Answer);
    }

    private void ShowTimeLeft(int left)
    {
        time.Text = left > 0 ? Word("QuizFightView_1400") + left : Word("QuizFightView_1600");
        right.Text = Word("QuizFightView_1500") + Mode.bingoNum;
    }

    private void HideQuestion()
    {
        question.SetActive(false);
        WhileOpen.Stop(ShowTimeLeft);
    }

    /// <summary>Only who stands in the right zone gives the right answer; from anywhere else it is the other one.</summary>
    private void Answer()
    {
        if (!CanTellZones || quizVo == null || !Mode.IsStart || Mode.ShowTime <= Clock.WallTime || !(AnswerIndex < Mode.QuizData?.index)) return;
        var isA = quizVo.bingo == A;
        QuizControl.Instance.QuizAnswer(StandsIn(isA ? item20000 : item20001) == isA ? A : B);
        AnswerIndex = Mode.QuizData.index;
        HideMarks();
    }

    private void HideMarks()
    {
        IsOk.Object.SetActive(false);
        foreach (var answer in (Button[])[btnA, btnB]) answer.FindChild("true")!.SetActive(false);
    }

    private void ShowVerdict()
    {
        if (quizVo == null) return;
        const float stamping = 0.3f;
        Tweens.Stop(IsOk.Object);
        IsOk.SpriteName = Mode.Result ? "yes2" : "no2";
        IsOk.Alpha = 1;
        Stamp(IsOk.Object, from: 10, to: 2, stamping);
        Stamp((quizVo.bingo == A ? btnA : btnB).FindChild("true")!, from: 4, to: 1, seconds: 1);
        WhileOpen.After(stamping, TellVerdict);

        static void Stamp(SceneObject mark, float from, float to, float seconds)
        {
            mark.SetActive(true);
            mark.Transform.LocalScale = new(from);
            Tweens.Scale(mark, new Vector3(to), seconds);
        }
    }

    private void TellVerdict()
    {
        Tweens.Alpha(IsOk.Object, 0, 0.5f);
        var verdict = Mode.Result ? $"[FED600]{Word("QuizFightView_900")}[-]" : $"[FF0001]{Word("QuizFightView_1000")}[-]";
        MessageManager.Show($"{Word("QuizFightView_800")}{verdict}{Word("QuizFightView_1100")}{Mode.Gold}");
    }
}
