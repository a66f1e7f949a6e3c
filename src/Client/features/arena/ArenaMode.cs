namespace com.game.module.Arena;

/// <summary>The ladder of the arena.</summary>
[Unbuilt]
public sealed partial class ArenaMode : BaseMode<ArenaMode>
{
    public PlayerVo? vsPlayerAttr { get; set; }

    public void setChallenger(PlayerDisplay? display) { }

    public const int UPDATE_VSER_HP_MP = 1;
    public PlayerVo? baseVsPlayerAttr { get; set; }
}
