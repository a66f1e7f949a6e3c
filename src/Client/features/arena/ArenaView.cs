namespace com.game.module.Arena;

/// <summary>The arena's window.</summary>
[Unbuilt]
public sealed partial class ArenaView : BaseView<ArenaView>
{
    /// <summary>Until the window has its page of fame, that opens by itself.</summary>
    public void OpenFameView() => FameView.Instance.OpenView();
}
