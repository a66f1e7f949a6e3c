namespace com.game.Public.core;

/// <summary>What a re-login clears.</summary>
public interface IClear
{
    void Clear();

    /// <summary>Makes room for the next player's.</summary>
    void Vacate() { }
}

/// <summary>A single object that signing in again leaves as it is: it keeps nothing that one player did.</summary>
public interface ISurvivesRelogin;

/// <summary>
/// One object per class, made on first use; another player gets another one. Clearing only empties the place: whoever still holds the old
/// object keeps it, and the next use makes a new one.
/// </summary>
public abstract class Singleton<T> : IClear where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance => instance ?? Make();

    /// <summary>The present object, if there is one; asking makes none.</summary>
    public static T? Existing => instance;

    public virtual void Clear() => Vacate();

    public void Vacate()
    {
        Singletons.Remove(this);
        if (instance == this) instance = null;
    }

    private static T Make()
    {
        instance = new T();
        Singletons.Add(instance);
        return instance;
    }
}
