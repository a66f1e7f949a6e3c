namespace com.game.module.Battle;

/// <summary>A panel that stands in for the main screen's task block during a fight, and folds and slides as that does.</summary>
public abstract class TaskSidePanel<T> : BattlePanel<T>, IFollowsMenu where T : TaskSidePanel<T>, new()
{
    private const float BeforeMainTask = 0.6f, HomeX = 85, AwayX = -160;

    private bool isOpen = true;

    /// <summary>The path of what slides out for the menu, what folds away, and the arrow that folds it.</summary>
    protected abstract (string Root, SceneObject Card, Button Arrow) Parts { get; }

    public void SetActive(bool active) => Slide(active, AwayX, HomeX, Parts.Root);

    public void FunctionMenuSwitch(SceneObject? go) => FunctionMenuSwitch(Parts.Card, ref isOpen, Parts.Arrow.Object);

    public void Hide() => Unfold(false);

    public void Show() => Unfold(true);

    protected override void Init() => Parts.Arrow.onClick = FunctionMenuSwitch;

    protected void FollowMainTaskWhileOpen() =>
        WhileOpen.Listen(TaskModel.Instance, () => WhileOpen.After(BeforeMainTask, TaskNavigator.Instance.FollowMainTask), TaskModel.EventMainTaskAutoGuide);

    private void Unfold(bool isShown)
    {
        if (isOpen != isShown) FunctionMenuSwitch(null);
        Parts.Arrow.SetActive(isShown);
    }
}
