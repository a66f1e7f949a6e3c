namespace com.game.module.GoldHit;

/// <summary>The game of hitting gold.</summary>
[Unbuilt]
public sealed partial class GoldHitMainView : BaseView<GoldHitMainView>
{
    public override void OpenView() { }
}
