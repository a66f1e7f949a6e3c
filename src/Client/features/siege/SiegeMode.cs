namespace com.game.module.Siege;

public sealed partial class SiegeMode : BaseMode<SiegeMode>
{
    /// <summary>The guilds of the siege by side: 1 holds the castle, 2 storms it.</summary>
    public readonly Dictionary<byte, PGuildSiegeSiegeInfo> siegeList = [];
    [Unbuilt] public string? guildName { get; set; }
}
