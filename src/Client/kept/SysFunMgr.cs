namespace com.game.manager;

/// <summary>Whether a function may be used on a kind of map: every one may, everywhere.</summary>
public sealed class SysFunMgr
{
    public static readonly SysFunMgr instance = new();

    public bool operable(string sysFunId) => true;

    public bool operable(int mapType, string sysFunId) => true;
}
