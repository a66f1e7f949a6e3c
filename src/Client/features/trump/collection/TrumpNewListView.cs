/*
 * Three views of the treasure panels whose methods here have empty bodies, so calling them opens
 * and stops nothing.
 */
namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpNewListView : BaseView<TrumpNewListView>
{
    public void TryOpenView(int subType) { }
}

[Unbuilt]
public sealed partial class TrumpNewEvolveView : BaseView<TrumpNewEvolveView>
{
    public void OnStopAuto() { }
}

[Unbuilt]
public sealed partial class TrumpRebirthView : BaseView<TrumpRebirthView>
{
    public void OpenView(uint trumpId) { }
}
