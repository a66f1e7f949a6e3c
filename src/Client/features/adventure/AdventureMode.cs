namespace com.game.module.Adventure;

/// <summary>The chain of adventurers to be fought.</summary>
[Unbuilt]
public sealed partial class AdventureMode : BaseMode<AdventureMode>
{
    public PlayerVo? vsPlayerAttr { get; set; }
    public PlayerVo? baseVsPlayerAttr { get; set; }
    public List<PAdventureInfo>? SortActiveAdventures => null;
}
