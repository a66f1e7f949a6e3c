/*
 * Builds protocol objects from random values and finds the first difference between two of them.
 * Of and Value call each other, so nested structures and lists are filled too, which requires that
 * no structure contains itself. All draws come from one Random, so values repeat only with the
 * same seed and the same order of calls.
 */
using System.Collections;

namespace Lanternvale.Tests;

/// <summary>Instances filled with values that use the full width of every field.</summary>
internal sealed class Samples(int seed)
{
    private readonly Random random = new(seed);

    public object Of(Type type)
    {
        object value = Activator.CreateInstance(type)!;
        // A field marked OneByte is a uint in memory but travels in one byte, so it gets 200,
        // which fits and still uses the top bit.
        foreach (var field in Catalogue.Fields(type))
            field.SetValue(value, field.IsDefined(typeof(OneByteAttribute), false) ? 200u : Value(field.FieldType));
        return value;
    }

    public object Value(Type type)
    {
        if (type.IsGenericType)
            return List(type);
        // The ranges shut out values that a narrower field could carry: UInt16 starts at 256,
        // UInt32 at 16777216, and UInt64 has its top bit set. The text holds a three-byte
        // character, so counting characters instead of bytes would show.
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Boolean => true,
            TypeCode.Byte => (byte)random.Next(1, 256),
            TypeCode.UInt16 => (ushort)random.Next(256, 65536),
            TypeCode.UInt32 => (uint)random.NextInt64(1 << 24, 1L << 32),
            TypeCode.UInt64 => (ulong)random.NextInt64() | 1ul << 63,
            TypeCode.String => $"谷 {random.Next()}",
            _ => Of(type),
        };
    }

    private IList List(Type type)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        // One to three entries, never none, since an empty list would leave the element type
        // untested.
        for (int i = random.Next(1, 4); i > 0; i--)
            list.Add(Value(type.GetGenericArguments()[0]));
        return list;
    }

    /// <summary>Where two values differ, such as "role.attr.hpCur"; none when every field is equal.</summary>
    public static string? Difference(object? left, object? right)
    {
        if (left is IList a && right is IList b)
            return a.Count != b.Count ? "[count]" : Enumerable.Range(0, a.Count).Select(i => Difference(a[i], b[i])).FirstOrDefault(d => d is not null);
        if (left is null || left is string || left.GetType().IsPrimitive)
            return Equals(left, right) ? null : $" {left} <> {right}";
        return Catalogue.Fields(left.GetType())
            .Select(field => (field.Name, Difference: Difference(field.GetValue(left), field.GetValue(right))))
            .Where(field => field.Difference is not null)
            .Select(field => $".{field.Name}{field.Difference}")
            .FirstOrDefault();
    }
}
