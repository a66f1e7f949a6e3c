/*
 * Holds players in a dictionary that starts empty and that others may change.
 */
namespace com.game.module.Melee;

[Unbuilt]
public sealed partial class LuanDouMiniMode : BaseMode<LuanDouMiniMode>
{
    public Dictionary<ulong, PlayerVo> playerVoMap { get; } = [];
}
