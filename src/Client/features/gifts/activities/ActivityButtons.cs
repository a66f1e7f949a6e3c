namespace com.game.module.Activities;

/// <summary>The door to the window. While the bar is open it also brings the timed activities' buttons and takes them away.</summary>
internal sealed class ActivitiesButton() : FeatureButton(BarButton.btn_lilian)
{
    protected override bool IsWanted => ExperienceMode.Instance.IsOpen;

    [At(BarOpened.Activities)]
    private static void FollowTimedActivities() =>
        MainTopRightView.Instance.WhileOpen.Listen<ExperienceActBtnUpdateEvent>(ExperienceMode.Instance, ExperienceMode.UPDATE_EXPERIENCE_BTN_STATE, OnUpdate);

    private static void OnUpdate(ExperienceActBtnUpdateEvent activity)
    {
        MainTopRightView.Instance.UpdateExperienceActBtn(activity.type, activity.state);
        var flags = ExperienceMode.Instance.dailyXianshiLimitHhhds;
        if (flags.ContainsKey(activity.type)) flags[activity.type] = activity.state;
    }
}

/// <summary>The bubble stands ready for scripts; the foot does not show it by itself.</summary>
internal sealed class ActivitiesNotice() : NoticeButton(Notice.experienceTips)
{
    protected override bool IsWanted => false;

    protected override void Open()
    {
        ExperienceView.Instance.OpenView(ExperienceViewType.Stone);
        ExperienceMode.Instance.ShowQiPao = false;
    }
}
