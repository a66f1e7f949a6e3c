namespace com.world.bases;

/// <summary>The numbers that rise over actors are used again and again. With all of them in the air, the oldest begins anew.</summary>
public sealed class HeadInfoItemPool
{
    private const string PoolName = "HeadInfoItem";
    private const int Most = 15;

    private TemplatePool? _pool;

    public static HeadInfoItemPool Instance { get; } = new();

    public void Init(SceneObject template) => _pool = new(PoolName, template, prepared: Most, limit: Most);

    /// <summary>Nothing before the template has come.</summary>
    public HeadInfoItem? GetInfoItem() => SpawnHeadInfoItem()?.Object.GetOrAdd<HeadInfoItem>();

    public Transform? SpawnHeadInfoItem() => _pool is { Group.IsDestroyed: false } pool ? pool.Take().Transform : null;

    /// <summary>What rose on the last map does not go on over the next one.</summary>
    public void Clear() => _pool?.ReturnAll();

    public void DeSpawn(SceneObject item) => _pool?.Return(item);
}
