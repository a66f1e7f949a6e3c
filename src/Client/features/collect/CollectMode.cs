namespace com.game.module.Collect;

public enum CollectType { Trap = 1, Monster = 2 }

public sealed partial class CollectMode : BaseMode<CollectMode>
{
    public const int TrapReached = 40, Interrupted = 41, MonsterReached = 42;

    /// <summary>What the player is gathering; 0 for nothing.</summary>
    public uint collectId { get; set; }

    public bool IsCollecting() => collectId != 0;

    /// <summary>Ends the gathering before its time.</summary>
    public void CollectOut(uint id) => DataUpdateWithParam(Interrupted, id);

    public void CollectOut() => CollectOut(CollectView.Instance.collectId);

    /// <summary>The player has come to something that can be gathered.</summary>
    public void CollectIn(DisplayVo vo, CollectType type)
    {
        if (!CollectView.Instance.IsOpened) CollectView.Instance.OpenView();
        DataUpdateWithParam(type == CollectType.Monster ? MonsterReached : TrapReached, vo);
    }
}
