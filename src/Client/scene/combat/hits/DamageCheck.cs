namespace com.world.bases;

/// <summary>Works out who is hit.</summary>
public sealed partial class DamageCheck : Singleton<DamageCheck>
{
    /// <summary>The main screen shows whom the player hit last.</summary>
    public bool ShowOtherHead { get; set; }
}
