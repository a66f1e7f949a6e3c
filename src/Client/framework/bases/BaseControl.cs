namespace com.game.Public.core;

/// <summary>
/// A feature's network control. It hears the server from the moment it is made: each of its methods named
/// <c>Fun_module_sub</c> gets the message of that number. The class is <c>partial</c> for that. The game makes it by itself when the first
/// connection stands, with a step of its own there if it must hear a message before others do.
/// </summary>
[At(FirstConnect.Others)]
public abstract class BaseControl<T> : Singleton<T> where T : BaseControl<T>, new()
{
    protected BaseControl() => NetListener();

    protected virtual void NetListener() => AddHandlers();

    /// <summary>Written by the generator.</summary>
    protected virtual void AddHandlers() { }
}

/// <summary>A handler that hears nothing until its control adds it with <see cref="Main.addCMD"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddedLaterAttribute : Attribute;
