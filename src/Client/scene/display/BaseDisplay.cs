namespace com.world.bases;

/// <summary>An actor as it is seen. Records and rules ask this much of it.</summary>
public abstract partial class BaseDisplay
{
    public DisplayVo? Vo { get; protected set; }

    /// <summary>The root of all that is seen of the actor.</summary>
    public SceneObject GoBase { get; } = new("");

    public int Type => Vo?.Type ?? 0;

    public DisplayVo? GetVo() => Vo;

    public T? GetMeVoByType<T>() where T : DisplayVo => Vo as T;

    /// <summary>Shows the actor, or hides it while its record says so.</summary>
    public abstract void CheckHide();

    public abstract void ShowFootShadow(bool isShow);
}

/// <summary>An actor that moves, fights and can be hit.</summary>
public abstract partial class ActionDisplay : BaseDisplay;
