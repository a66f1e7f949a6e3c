namespace com.game.Public.core;

/// <summary>A class that exists once; the object is made on first use and lives until it is cleared.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance => instance ??= new T();

    public virtual void Clear() => instance = null;
}
