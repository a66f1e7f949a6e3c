/*
 * Takes calls about the list of present tasks and the task effects on NPCs. The methods here have
 * empty bodies, so they may be called in any order, and showZhiXianTime accepts a null label or
 * task.
 */
namespace com.game.module.Tasks;

/// <summary>The list of present tasks on the main screen.</summary>
[Unbuilt]
public sealed partial class TaskNavigator : Singleton<TaskNavigator>
{
    public void OpenView() { }

    public void SetNpcTaskEffect(NpcDisplay npc) { }
    public void ShowGuide(bool value) { }
    public void UpdateNpcTaskEffect() { }
    public void showZhiXianTime(Label? txtTaskType, TaskVo? vo, bool isStop) { }
    public void Init(SceneObject obj) { }
    public void SetActive(bool isActive) { }
    public void OnClickTask(TaskType type) { }
}
