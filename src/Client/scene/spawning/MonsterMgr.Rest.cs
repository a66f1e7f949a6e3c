namespace com.world.bases;

// Monsters that have gone rest with their bodies until the next one of their kind comes.
public sealed partial class MonsterMgr
{
    private const int StandIn = 900000;

    private readonly List<MonsterDisplay> _monCache = [];

    /// <summary>Puts a monster to rest. One whose body never came, or that only stood in for somebody, ends instead.</summary>
    public void AddMonCache(MonsterDisplay monster)
    {
        StopBirth(monster);
        monster.AddMonCacheDispose();
        if (!monster.GoBase.Exists) return;
        if (!monster.isCreatedModeSucced || monster.MonsterVo is not { } kind || kind.id == StandIn)
        {
            monster.GoBase.SetActive(false);
            monster.GoBase.Destroy();
            return;
        }
        _monCache.Add(monster);
        AssetManager.Instance.AddGCache(KeyOf(kind), monster.GoBase);
    }

    /// <summary>A rested monster that looks like this kind.</summary>
    public static MonsterDisplay? TryGetMonCache(SysMonsterVo row)
    {
        if (AssetManager.Instance.TryGetCache(KeyOf(row)) is not { } root) return null;
        var rested = Instance._monCache.Find(monster => monster.GoBase == root);
        if (rested == null)
        {
            root.Destroy();
            return null;
        }
        Instance._monCache.Remove(rested);
        rested.Controller?.ClearAlpha();
        return rested;
    }

    private static string KeyOf(SysMonsterVo kind) => $"mon_{kind.res}_{kind.print}";
}
