namespace com.game.module.ResourceFight;

/// <summary>Fights for resources, and for what falls from the sky.</summary>
[Unbuilt]
public sealed partial class ResourceFightMode : BaseMode<ResourceFightMode>
{
    /// <summary>With a <see cref="PResourceRobItemState"/>.</summary>
    public const int UPDATE_ITEM_STATE = 2;

    public bool IsSkyDropItemOpen { get; set; }

    /// <summary>The player may gather another crystal.</summary>
    public bool HasCrystalCount() => false;
    public double Timer { get; set; }
    public int Times { get; set; }
    public void AutoMove() { }
    public bool CanCollectSkyDropItem() => false;
}
