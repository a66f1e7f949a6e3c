namespace com.game.module.Role;

[Unbuilt]
public sealed partial class RoleView : BaseView<RoleView>
{
    public void OpenHalidom() { }
}
