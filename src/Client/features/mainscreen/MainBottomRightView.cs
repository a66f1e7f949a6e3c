namespace com.game.module.main;

[Unbuilt]
public sealed partial class MainBottomRightView : BaseView<MainBottomRightView>
{
    public bool IsHideIcon { get; set; }

    public void reset() { }
}
