/*
 * Names code 5 for an update; UpdateMatchOK changes nothing.
 */
namespace com.game.module.TeamDuel;

[Unbuilt]
public sealed partial class CrossTeamDuelMode : BaseMode<CrossTeamDuelMode>
{
    public const int UPDATE_CTDCOIN = 5;
    public void UpdateMatchOK(byte type) { }
}
