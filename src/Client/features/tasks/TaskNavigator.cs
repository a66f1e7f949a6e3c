namespace com.game.module.Tasks;

/// <summary>The list of present tasks on the main screen.</summary>
[Unbuilt]
public sealed partial class TaskNavigator : Singleton<TaskNavigator>
{
    public void OpenView() { }

    public void SetNpcTaskEffect(NpcDisplay npc) { }
}
