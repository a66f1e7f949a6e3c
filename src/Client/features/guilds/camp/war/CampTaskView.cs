/*
 * Runs the side panel on the camp war map, with the tasks and the state of the war on one page and
 * the rules on the other. Init hosts the two description views and wires the toggles; after
 * opening, the navigator gets its root and OpenPages follows a moment later. The toggles' delayed
 * steps read the value again when they run, so the last choice wins.
 */
namespace com.game.module.Camp;

/// <summary>The side panel in the kitchens: the camp's tasks with the state of the war, or its rules.</summary>
[InBattle(BattleNode.CampTask), InTemplate(BattleView.Template, "BattleView/campTask")]
public sealed partial class CampTaskView : TaskSidePanel<CampTaskView>
{
    /// <summary>
    /// Both description views append their own path to this, so the slash at the end is needed.
    /// </summary>
    public const string Pages = "BattleView/campTask/campTask/panel/";

    private const float Settles = 0.2f, PageTurn = 0.1f;
    private const int SecondsDown = 5;

    [Child("campTask/btnLeft")] private Button btnLeft;
    [Child("campTask/panel")] private SceneObject panel;
    [Child("campTask/panel/btnTask")] private Toggle togTask;
    [Child("campTask/panel/btnDesc")] private Toggle togDesc;
    [Child("campTask/panel/task")] private SceneObject task;
    [Child("campTask/panel/task/desc")] private SceneObject standing;
    [Child("campTask/panel/desc")] private SceneObject desc;

    protected override (string Root, SceneObject Card, Button Arrow) Parts => ("campTask", panel, btnLeft);
    protected override bool IsItsMap => MapParser.Instance.IsCampWarMap;

    public void Revive() => ReviveLine.GetUpIn(SecondsDown);

    public override void Clear()
    {
        TaskNavigator.Existing?.Clear();
        CampTaskNavigator.Existing?.Clear();
        base.Clear();
    }

    protected override void Init()
    {
        base.Init();
        // This view lies inside the task object, so hiding the tasks hides it as well without
        // closing it.
        CampTaskDescView.Instance.HostIn(standing);
        CampDescView.Instance.HostIn(desc);
        togTask.OnChange.Add(() => WhileOpen.After(PageTurn, ShowTasks));
        togDesc.OnChange.Add(() =>
        {
            // Opening waits for the page turn, closing does not.
            if (togDesc.Value) WhileOpen.After(PageTurn, ShowRules); else CampDescView.Instance.CloseView();
        });
    }

    protected override void HandleAfterOpenView()
    {
        CampTaskNavigator.Instance.Init(task); // each player who signs in has a new one
        togTask.Value = true;
        // The navigator must have its root by then, or its OpenView returns without doing
        // anything.
        WhileOpen.After(Settles, OpenPages);
        FollowMainTaskWhileOpen();
    }

    /// <summary>Both pages ask for the state of the war as long as they are open.</summary>
    protected override void HandleBeforeCloseView()
    {
        CampTaskDescView.Existing?.CloseView();
        CampDescView.Existing?.CloseView();
    }

    private void OpenPages()
    {
        CampTaskNavigator.Instance.OpenView();
        CampTaskDescView.Instance.OpenView();
        // The player may have turned to the rules during the wait, so the toggle decides whether
        // the tasks show.
        ShowTasks();
    }

    private void ShowTasks() => CampTaskNavigator.Instance.SetActive(togTask.Value);

    private void ShowRules()
    {
        if (togDesc.Value) CampDescView.Instance.OpenView();
    }
}
