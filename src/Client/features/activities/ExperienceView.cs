namespace com.game.module.Activities;

[Unbuilt]
public sealed partial class ExperienceView : BaseView<ExperienceView>
{
    public void OpenView(ExperienceViewType type) { }
}

public enum ExperienceViewType { RCHD, XSHD, JJKQ, Week, WILDBOSS, FINDBACK, Award, Stone }
