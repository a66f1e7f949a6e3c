namespace com.game.module.Collect;

public sealed partial class CollectMode : BaseMode<CollectMode>
{
    private const int Interrupted = 41;

    /// <summary>What the player is gathering; 0 for nothing.</summary>
    public uint collectId { get; set; }

    public bool IsCollecting() => collectId != 0;

    /// <summary>Ends the gathering before its time.</summary>
    public void CollectOut(uint id) => DataUpdateWithParam(Interrupted, id);
}
