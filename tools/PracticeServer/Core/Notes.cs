namespace Lanternvale.PracticeServer;

/// <summary>One object a feature, made when it is first asked for. Unlike <see cref="Records"/>, these are never saved.</summary>
internal sealed class Notes
{
    private readonly Dictionary<Type, object> _byType = [];

    public T Get<T>() where T : class, new() => (T)(_byType.GetValueOrDefault(typeof(T)) ?? (_byType[typeof(T)] = new T()));

    public void Remove<T>() => _byType.Remove(typeof(T));

    public void Clear() => _byType.Clear();
}
