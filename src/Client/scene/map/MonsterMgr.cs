namespace com.world.bases;

/// <summary>The monsters of the scene, and those that rest until another of their kind is needed.</summary>
public sealed partial class MonsterMgr : Singleton<MonsterMgr>
{
    /// <summary>A rested monster that looks like this kind.</summary>
    public static MonsterDisplay? TryGetMonCache(SysMonsterVo row) => null;
}
