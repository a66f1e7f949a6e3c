namespace com.game.Public.core;

/// <summary>
/// Callbacks in the order of their last adding, each held once. A walk over <see cref="Now"/> is not disturbed by
/// callbacks that come or go meanwhile: changes make a new array and leave the walked one alone.
/// </summary>
public sealed class Listeners<T> where T : Delegate
{
    public T[] Now { get; private set; } = [];

    public void Add(T listener) => Now = [.. Now.Where(other => !other.Equals(listener)), listener];

    public void Remove(T listener)
    {
        if (Array.IndexOf(Now, listener) >= 0) Now = [.. Now.Where(other => !other.Equals(listener))];
    }
}
