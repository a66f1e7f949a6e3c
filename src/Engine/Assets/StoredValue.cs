/*
 * Writes component values and reads them back, guided by the declared type of the member. The
 * stream holds no type marks, so Read must choose the branch for a type that Write chose for its
 * value. Lists and plain classes or structs are taken apart recursively until strings, primitives,
 * enums or references remain. Parts of the template are stored by their number in TemplateParts,
 * assets by name.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lanternvale.Engine;

/// <summary>
/// The values of components in a bundle: numbers, texts, enums, colours, vectors, lists, references to parts of the
/// template and to assets of the same bundle, and small classes and records made of these.
/// </summary>
internal static class StoredValue
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Parts = new();

    public static void Write(object? value, Type type, BundleOutput to, TemplateParts parts)
    {
        // A reference type starts with a flag for null; a value type has none, and Read relies on
        // the same test.
        if (!type.IsValueType)
        {
            to.Write(value != null);
            if (value == null) return;
        }
        switch (value)
        {
            case string text: to.WriteName(text); return;
            // A transform is stored as the number of its object, and Read goes from the object
            // back to the transform.
            case Transform transform: to.Write7BitEncodedInt(Number(transform.Object)); return;
            case SceneObject or Component: to.Write7BitEncodedInt(Number((EngineObject)value)); return;
            case Asset asset: to.WriteName(asset.Name); return;
            case IList list:
                to.Write7BitEncodedInt(list.Count);
                foreach (var item in list) Write(item, ItemType(type), to, parts);
                return;
        }
        if (type.IsPrimitive || type.IsEnum) { WritePrimitive(value!, type, to); return; }
        // Fields follow one another without names, in the order PartsOf gives, so adding or moving
        // a field changes the form.
        foreach (var part in PartsOf(type)) Write(part.GetValue(value), part.FieldType, to, parts);

        // A reference to something outside the template has no number and stops the packing.
        int Number(EngineObject part) => parts.NumberOf(part) ?? throw new InvalidOperationException($"{part} is not part of the template that refers to it");
    }

    public static object? Read(Type type, BundleInput from, TemplateParts parts)
    {
        if (!type.IsValueType && !from.ReadBoolean()) return null;
        if (type == typeof(string)) return from.ReadName();
        if (type == typeof(Transform)) return ((SceneObject)parts[from.Read7BitEncodedInt()]).Transform;
        if (type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type)) return parts[from.Read7BitEncodedInt()];
        // Makes the asset now if it was not made yet; a name the bundle lacks gives null.
        if (typeof(Asset).IsAssignableFrom(type)) return from.Bundle.Get(from.ReadName());
        if (typeof(IList).IsAssignableFrom(type)) return ReadList(type, from, parts);
        if (type.IsPrimitive || type.IsEnum) return ReadPrimitive(type, from);
        var value = Create(type);
        foreach (var part in PartsOf(type)) part.SetValue(value, Read(part.FieldType, from, parts));
        return value;
    }

    /// <summary>
    /// Both int[] and List&lt;int&gt; give int.
    /// </summary>
    public static Type ItemType(Type list) => list.IsArray ? list.GetElementType()! : list.GetGenericArguments()[0];

    private static IList ReadList(Type type, BundleInput from, TemplateParts parts)
    {
        var count = from.Read7BitEncodedInt();
        var array = Array.CreateInstance(ItemType(type), count);
        for (var i = 0; i < count; i++) array.SetValue(Read(ItemType(type), from, parts), i);
        // A list type is built by its constructor that takes a collection, here the filled array.
        return type.IsArray ? array : (IList)Activator.CreateInstance(type, array)!;
    }

    private static void WritePrimitive(object value, Type type, BundleOutput to)
    {
        if (type == typeof(float)) to.Write((float)value);
        else if (type == typeof(double)) to.Write((double)value);
        else if (type == typeof(ulong)) to.Write((ulong)value);
        else to.Write7BitEncodedInt64(Convert.ToInt64(value));
    }

    private static object ReadPrimitive(Type type, BundleInput from)
    {
        if (type == typeof(float)) return from.ReadSingle();
        if (type == typeof(double)) return from.ReadDouble();
        if (type == typeof(ulong)) return from.ReadUInt64();
        var number = from.Read7BitEncodedInt64();
        // ChangeType cannot make an enum from a number. For the other types it checks the range,
        // so 300 for a byte throws instead of wrapping.
        return type.IsEnum ? Enum.ToObject(type, number) : Convert.ChangeType(number, type);
    }

    /// <summary>
    /// A record with only a primary constructor has no empty one, so it is made without running
    /// any; Read then fills its fields.
    /// </summary>
    private static object Create(Type type) =>
        type.IsValueType || type.GetConstructor(Type.EmptyTypes) != null ? Activator.CreateInstance(type)! : RuntimeHelpers.GetUninitializedObject(type);

    /// <summary>Everything that makes up a plain value lies in its instance fields, whatever its class shows of them.</summary>
    private static FieldInfo[] PartsOf(Type type) => Parts.GetOrAdd(type, static t =>
        [.. t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).OrderBy(f => f.MetadataToken)]);
}
