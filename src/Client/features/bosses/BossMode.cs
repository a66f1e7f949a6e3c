namespace com.game.module.WildBoss;

[Unbuilt]
public sealed partial class BossMode : BaseMode<BossMode>
{
    /// <summary>The fight against the world boss has ended.</summary>
    public bool IsOver { get; set; }
    public uint GuwuCount { get; set; }
}
