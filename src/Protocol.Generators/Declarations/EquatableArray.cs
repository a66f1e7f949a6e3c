using System.Collections;

namespace Lanternvale.Protocol.Generators;

/// <summary>An array that equals another with the same items, so that unchanged declarations are not generated again.</summary>
internal sealed class EquatableArray<T>(IEnumerable<T> items) : IEquatable<EquatableArray<T>>, IReadOnlyList<T>
{
    private readonly T[] items = items.ToArray();

    public T this[int index] => items[index];
    public int Count => items.Length;

    public bool Equals(EquatableArray<T>? other) => other is not null && items.SequenceEqual(other.items);
    public override bool Equals(object? other) => Equals(other as EquatableArray<T>);
    public override int GetHashCode() => items.Aggregate(items.Length, (hash, item) => hash * 31 + (item?.GetHashCode() ?? 0));

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)items).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();
}
