namespace com.game.module.Identify;

[Unbuilt]
public sealed partial class IdentifyMainView : BaseView<IdentifyMainView>
{
    public void OpenIdentifyView(IdentifyViewType type, uint id) { }

    public void OpenViewCompseFromBag() { }
}

public enum IdentifyViewType { first, again, compose }
