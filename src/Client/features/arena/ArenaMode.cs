namespace com.game.module.Arena;

/// <summary>The ladder of the arena.</summary>
[Unbuilt]
public sealed partial class ArenaMode : BaseMode<ArenaMode>
{
    public PlayerVo? vsPlayerAttr { get; set; }

    public void setChallenger(PlayerDisplay? display) { }

    public const int UPDATE_VSER_HP_MP = 1;
    public PlayerVo? baseVsPlayerAttr { get; set; }
    public ArenaVo myArenaVo { get; } = new();
    public bool IsGetNewRank { get; set; }
    public void UpdateMyBestRank(uint rank) => myArenaVo.bestRank = rank;
    public void ApplyArenaInfo() => AppNet.gameNet.send(Module_19.write_19_0());
}
