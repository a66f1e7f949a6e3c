namespace com.game.module.Adventure;

/// <summary>The fights of an adventure.</summary>
[Unbuilt]
public sealed partial class AdventureControl : BaseControl<AdventureControl>
{
    public void OnePetDeath(PetDisplay pet) { }
}
