/*
 * Takes a special task's data and does nothing with it.
 */
namespace com.game.module.Tasks;

[Unbuilt]
public sealed partial class TaskSpecialView : BaseView<TaskSpecialView>
{
    public void OpenView(SysSpecialTaskVo vo) { }
}
