namespace com.game.module.Tips;

/// <summary>Shows what the player has gained in attributes.</summary>
[Unbuilt]
public sealed partial class AttributeTipsView : BaseView<AttributeTipsView>
{
    public void UpdateMeAttribute() { }
}
