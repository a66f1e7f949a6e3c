namespace com.game.module.Arena;

/// <summary>The fights of the arena.</summary>
[Unbuilt]
public sealed partial class ArenaControl : BaseControl<ArenaControl>
{
    public void OnePetDeath(PetDisplay pet) { }
}
