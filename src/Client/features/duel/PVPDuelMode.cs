namespace com.game.module.Duel;

/// <summary>Duels that the server matches.</summary>
[Unbuilt]
public sealed partial class PVPDuelMode : BaseMode<PVPDuelMode>
{
    public PlayerVo? Enemy { get; set; }

    public bool IsVSRobot { get; set; }

    public void SetEnemy(PlayerDisplay display) { }
    public const int UPDATE_DRAGONCARD = 5;
    public uint DragonCard { get; set; }
}
