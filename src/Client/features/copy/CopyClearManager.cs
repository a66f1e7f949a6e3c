namespace com.game.module.Copy;

/// <summary>Knows when an instance has been cleared.</summary>
[Unbuilt]
public sealed partial class CopyClearManager : Singleton<CopyClearManager>
{
    public bool HasOvered { get; private set; }
}
