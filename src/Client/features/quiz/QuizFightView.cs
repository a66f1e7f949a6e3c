namespace com.game.module.Quiz;

/// <summary>The questions of the quiz map.</summary>
[Unbuilt]
public sealed partial class QuizFightView : BaseView<QuizFightView>
{
    public override void OpenView() { }
}
