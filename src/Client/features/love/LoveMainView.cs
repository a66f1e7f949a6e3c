namespace com.game.module.Love;

/// <summary>The main screen of the lovers' home.</summary>
[Unbuilt]
public sealed partial class LoveMainView : BaseView<LoveMainView>
{
    public override void OpenView() => MapControl.Instance.TryCallLoadMapOk();
}
