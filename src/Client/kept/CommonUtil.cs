/*
 * Copies an object graph by reflection. Clone starts a map from originals to copies, compared by
 * reference, and Copy recurses through fields and array items with it. That map keeps shared
 * references shared in the copy and ends cycles.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace com.game.Public.core;

public static class CommonUtil
{
    /// <summary>
    /// A copy with copies of all that hangs on it. What is no plain data stays shared: objects of the engine, types and callbacks.
    /// </summary>
    public static T Clone<T>(T value) => (T)Copy(value, new(ReferenceEqualityComparer.Instance))!;

    private static object? Copy(object? value, Dictionary<object, object> known)
    {
        if (value is null or string or EngineObject or MemberInfo or Delegate || value.GetType().IsPrimitive || value.GetType().IsEnum) return value;
        if (known.TryGetValue(value, out var copy)) return copy;
        if (value is Array array)
        {
            var items = (Array)array.Clone();
            // Entered before the items are copied, so an array that contains itself finds its own
            // copy instead of recursing forever.
            known[value] = items;
            CopyItems(items, known);
            return items;
        }
        // No constructor runs, so a type needs no parameterless one; each field is filled below.
        copy = RuntimeHelpers.GetUninitializedObject(value.GetType());
        // A boxed struct has no lasting identity, so only reference types are remembered.
        if (!value.GetType().IsValueType) known[value] = copy;
        // Private fields of a base class are not listed for the derived type, hence the walk up.
        for (var type = value.GetType(); type != null; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                field.SetValue(copy, Copy(field.GetValue(value), known));
        return copy;
    }

    private static void CopyItems(Array items, Dictionary<object, object> known)
    {
        if (items.GetType().GetElementType()!.IsPrimitive) return;
        var place = new int[items.Rank];
        for (var i = 0; i < items.Length; i++)
        {
            var rest = i;
            // Turns the flat index into one index per rank, last rank fastest: in a 2x3 array, i =
            // 4 gives 4 / 3 = 1 rest 1, then 1 / 2 = 0 rest 1, so place is [1, 1].
            for (var rank = items.Rank - 1; rank >= 0; rank--) (rest, place[rank]) = Math.DivRem(rest, items.GetLength(rank));
            items.SetValue(Copy(items.GetValue(place), known), place);
        }
    }
}
