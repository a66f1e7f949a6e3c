/*
 * Names the two tabs of the task window; OpenView acts on neither.
 */
namespace com.game.module.Tasks;

[Unbuilt]
public sealed partial class TaskView : BaseView<TaskView>
{
    public enum TaskTogView { taken, canTake }
    public void OpenView(TaskTogView type) { }
}
