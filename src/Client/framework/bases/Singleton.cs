namespace com.game.Public.core;

/// <summary>What a re-login clears.</summary>
public interface IClear
{
    void Clear();
}

/// <summary>
/// One object per class, made on first use. Clearing only empties the place: whoever still holds the old object keeps it,
/// and the next use makes a new one.
/// </summary>
public abstract class Singleton<T> : IClear where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance => instance ??= new T();

    /// <summary>The present object, if there is one; asking makes none.</summary>
    public static T? Existing => instance;

    public virtual void Clear() => instance = null;
}
