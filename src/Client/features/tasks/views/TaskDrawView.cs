/*
 * Takes the message of a task's drawn reward and does nothing with it.
 */
namespace com.game.module.Tasks;

[Unbuilt]
public sealed partial class TaskDrawView : BaseView<TaskDrawView>
{
    public void OpenView(TaskDrawRewardMsg_6_20 msg, bool isTest) { }
}
