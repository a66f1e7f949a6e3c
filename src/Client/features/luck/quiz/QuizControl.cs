namespace com.game.module.Quiz;

public sealed partial class QuizControl : BaseControl<QuizControl>
{
    private static QuizMode Mode => QuizMode.Instance;

    /// <param name="answer">1 or 2.</param>
    public void QuizAnswer(byte answer) => Send(Module_46.write_46_2(answer));

    /// <summary>Asks for the ranking.</summary>
    public void Send_46_4() => Send(Module_46.write_46_4());

    /// <summary>Begins to follow the leader (1), or stops (0).</summary>
    public void Send_46_5(byte state) => Send(Module_46.write_46_5(state));

    private void Fun_46_1(INetData data) => Mode.UpdateQuizInfo(data.Read<QuizQuizInfoMsg_46_1>());

    private void Fun_46_2(INetData data)
    {
        var scored = data.Read<QuizQuizAnswerMsg_46_2>();
        Mode.Answer(scored.result, scored.gold);
    }

    private void Fun_46_3(INetData data) => Mode.QuizResult(data.Read<QuizQuizResultMsg_46_3>());

    private void Fun_46_4(INetData data) => Mode.UpdateRank(data.Read<QuizRankMsg_46_4>());

    private void Fun_46_5(INetData data) => Mode.UpdateFollowState(data.Read<QuizFollowMsg_46_5>());

    private void Fun_46_10(INetData data) => Mode.ReadyQuiz(data.Read<QuizQuizPrepareMsg_46_10>());

    private void Fun_46_11(INetData data) => Mode.SetIsStart(data.Read<QuizQuizStartMsg_46_11>().remainTime);

    private void Fun_46_12(INetData data) => Mode.SetIsStart(0);
}

internal sealed class QuizButton() : FeatureButton(BarButton.btn_act_49)
{
    protected override bool IsWanted => QuizMode.Instance.ShowTips;
}
