namespace com.game.module.main;

/// <summary>The left side: the block with the tasks and the team, which takes turns with a column of buttons.</summary>
[InMain(MainPart.Left), InTemplate(MainView.Template, "left")]
public sealed partial class MainLeftView : BaseView<MainLeftView>
{
    private const int LastGuidedLevel = 15;
    private const float TaskAwayX = -190, ColumnX = -55, ColumnAwayX = -115;

    private readonly Pulse second = new();

    [Child("task/panel/btnTask")] public Toggle TogTask;
    [Child("container/btn_zongpai/hhhd")] public Sprite hhhd_zongpai;
    [Child("container/btn_personalZone/hhhd")] public Sprite hhhd_love;
    [Child] private SceneObject task;
    [Child] private Grid container;
    [Child("task/panel")] private SceneObject panel;
    [Child("task/btnLeft")] private Button btnLeft;
    [Child("task/panel/btnTeam")] private Toggle togTeam;

    private MenuButtons buttons = null!;
    private bool isOpen = true;

    protected override void Init()
    {
        buttons = new(MenuPlace.Left, container.Object);
        btnLeft.onClick = FunctionMenuSwitch;
        TogTask.OnChange.Add(ShowTab);
        OnSecondPress(TogTask, static () => UIGuideConst.openByUIGuideID2(UIGuideConst.UI_TASKVIEW_TAKEN));
        OnSecondPress(togTeam, static () => TeamView.Instance.OpenView(0));
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(TaskModel.Instance, TaskDataUpdate);
        WhileOpen.Listen(GuideModel.Instance, UpdateTaskGuideStatu, GuideModel.ShowGuideStatuUpdate);
        UpdateTaskGuideStatu();
        MainParts.Open(MainPart.Team);
        MainTeam.Instance.gameObject!.SetActive(!TogTask.Value);
        WhileOpen.After(0.2f, OpenTracker);
    }

    protected override void HandleBeforeCloseView() => MainParts.Close(MainPart.Team);

    public override void Update()
    {
        TaskNavigator.Instance.UpdateArrow();
        if (!second.IsDue()) return;
        if (buttons.Refresh()) container.Reposition();
        RedDots.Show(togTeam.Object, "tips");
    }

    public override void Clear()
    {
        TaskNavigator.Existing?.Clear();
        base.Clear();
    }

    public void FunctionMenuSwitch(SceneObject? go) => FunctionMenuSwitch(panel, ref isOpen, btnLeft.Object);

    public void Hide() => Offer(false);

    public void Show() => Offer(true);

    /// <summary>A guide is about to point at something: if it is in the tracker, that is not folded away and takes the team's place.</summary>
    internal void Reveal(SceneObject target)
    {
        if (TaskNavigator.Instance.gameObject is not { } tracker || !target.IsUnder(tracker)) return;
        if (!isOpen)
        {
            FunctionMenuSwitch(null);
            PositionTween.Begin(panel, 0, panel.Get<PositionTween>()!.To); // the guide points to where the target stands now
        }
        TogTask.Value = true;
    }

    /// <param name="active">The block comes and the buttons go; or the other way round.</param>
    public void SetActive(bool active)
    {
        Slide.Across(task, active, 0, TaskAwayX);
        Slide.Across(container.Object, !active, ColumnX, ColumnAwayX);
    }

    public void GongHuiOnClick(SceneObject? go) => buttons[MenuEntry.btn_zongpai].Click();

    public void PersonalZoneOnClick(SceneObject? go) => buttons[MenuEntry.btn_personalZone].Click();

    public void TaskDataUpdate(object sender, int code)
    {
        if (code == TaskModel.EventMainTaskStatuUpdate) UpdateTaskGuideStatu();
        else if (code == TaskModel.EventMainTaskAutoGuide) WhileOpen.After(0.6f, TaskNavigator.Instance.FollowMainTask);
    }

    /// <summary>New players get an arrow on the main task, unless something else is telling them what to do.</summary>
    public void UpdateTaskGuideStatu()
    {
        WhileOpen.Stop(ShowTaskGuide);
        if (GuideModel.Instance.IsShowGuide) TaskNavigator.Instance.ShowGuide(false);
        else if (TaskModel.Instance.CurrentMainTaskVo != null) WhileOpen.After(0.5f, ShowTaskGuide);
    }

    public void ShowTaskGuide()
    {
        if (MeVo.instance.Level <= LastGuidedLevel) TaskNavigator.Instance.ShowGuide(WelcomeView.Existing is not { IsOpened: true });
    }

    private void Offer(bool isOffered)
    {
        if (isOpen != isOffered) FunctionMenuSwitch(null);
        btnLeft.Object.SetActive(isOffered);
    }

    private void OpenTracker()
    {
        TaskNavigator.Instance.OpenView();
        ShowTab();
    }

    private void ShowTab()
    {
        if (!IsOpened) return;
        TaskNavigator.Instance.SetActive(TogTask.Value);
        MainTeam.Instance.gameObject?.SetActive(!TogTask.Value);
    }

    /// <summary>A tab that is chosen already leads on to its window.</summary>
    private static void OnSecondPress(Toggle tab, Action open) => tab.onPress = (_, isDown) =>
    {
        if (isDown && tab.Value) open();
    };
}
