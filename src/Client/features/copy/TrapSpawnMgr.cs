namespace com.game.module.Copy;

/// <summary>Lets traps appear by chance.</summary>
[Unbuilt]
public sealed partial class TrapSpawnMgr : Singleton<TrapSpawnMgr>
{
    /// <summary>The place is free again.</summary>
    public void ClearState(float x, float y) { }
}
