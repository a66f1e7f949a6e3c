/*
 * Declares two calls whose bodies are empty, so making them sends nothing.
 */
namespace com.game.module.GuildSlay;

/// <summary>The guild's hunt.</summary>
[Unbuilt]
public sealed partial class GuildSlayControl : BaseControl<GuildSlayControl>
{
    public void GetInfo() { }

    public void GetBossHp() { }
}
