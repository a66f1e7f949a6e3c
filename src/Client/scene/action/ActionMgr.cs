namespace com.world.bases;

/// <summary>Which action an actor plays.</summary>
public abstract partial class ActionMgr : Component
{
    /// <summary>One of <see cref="ActionState"/>.</summary>
    public int State { get; protected set; }

    /// <summary>Begins an action at once, whatever was going on.</summary>
    public abstract void SetImmediately(string actionName);
}

public static partial class ActionState
{
    public const int IDLE = 0, DEATH = 11, UIONLINEHOOK = 114;
}
