namespace com.game.module.main;

[Unbuilt]
public sealed partial class MainBottomLeftView : BaseView<MainBottomLeftView>
{
    public static bool RoleLocked { get; set; }
}
