namespace com.game.module.Collect;

/// <summary>The bar that fills while the player gathers.</summary>
[Unbuilt]
public sealed partial class CollectView : BaseView<CollectView>
{
    public bool IsShow { get; private set; }

    public uint collectId { get; set; }

    public override void OpenView() { }
}
