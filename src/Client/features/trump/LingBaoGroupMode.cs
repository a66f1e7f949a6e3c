namespace com.game.module.Trump;

/// <summary>The groups in which treasures fight.</summary>
[Unbuilt]
public sealed partial class LingBaoGroupMode : BaseMode<LingBaoGroupMode>
{
    public void clearTempVO() { }
    public List<List<TrumpVo?>> PetGroup { get; } = [];
    public int GetActiveTrumpSet() => 1;
}
