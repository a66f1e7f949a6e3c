/*
 * Keeps one PlayerVo for the rift, null until a caller sets it.
 */
namespace com.game.module.GuildRift;

/// <summary>The guild's rift.</summary>
[Unbuilt]
public sealed partial class GuildRiftMode : BaseMode<GuildRiftMode>
{
    public PlayerVo? vsPlayerAttr { get; set; }

    public void setChallenger(PlayerDisplay? display) { }
}
