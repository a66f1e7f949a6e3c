namespace com.game.module.Copy;

/// <summary>Knows when an instance has been cleared.</summary>
[Unbuilt]
public sealed partial class CopyClearManager : Singleton<CopyClearManager>
{
    public bool HasOvered { get; private set; }
    public void addCopyClearData(CopyClearDataType type, uint value, ulong value2) { }
}

/// <summary>What is counted towards clearing an instance.</summary>
public enum CopyClearDataType { TYPE_KILL_MONSTER, TYPE_CONTINUE_CUT, TYPE_COLLECT_ITEM, TYPE_LIVE_TIME }
