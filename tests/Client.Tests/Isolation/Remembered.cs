using System.Collections;
using System.Reflection;
using com.game;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Isolation;

/// <summary>A field with the value that it had, and what that value held: the items of a collection, the fields of an object of the game.</summary>
internal sealed class Remembered(FieldInfo field, object? owner)
{
    private const int Deep = 3;

    private object? _value;
    private object?[]? _items;
    private Remembered[] _inside = [];

    public static Remembered Of(FieldInfo field, object? owner, int depth = 0)
    {
        var value = field.GetValue(owner); // runs the class's own set-up, if nothing has yet
        return new(field, owner)
        {
            _value = value,
            _items = value is Array ? null : (value as IEnumerable)?.Cast<object?>().ToArray(),
            _inside = depth < Deep && IsGameObject(value) ? [.. InstanceFields(value!).Select(inner => Of(inner, value, depth + 1))] : [],
        };
    }

    public void Restore()
    {
        if (!field.IsInitOnly && !ReferenceEquals(field.GetValue(owner), _value)) field.SetValue(owner, _value);
        if (_items != null) RestoreItems();
        foreach (var inner in _inside) inner.Restore();
    }

    private void RestoreItems()
    {
        switch (_value)
        {
            case IDictionary map:
                if (map.Count == _items!.Length) return; // a value exchanged under a known key is rare enough
                map.Clear();
                foreach (var item in _items) Add(map, item!);
                break;
            case IList { IsReadOnly: false, IsFixedSize: false } list:
                if (list.Count == _items!.Length) return;
                list.Clear();
                foreach (var item in _items) list.Add(item);
                break;
            case not null when _items!.Length == 0:
                _value.GetType().GetMethod("Clear", Type.EmptyTypes)?.Invoke(_value, null);
                break;
        }
    }

    private static void Add(IDictionary map, object pair)
    {
        var type = pair.GetType();
        map.Add(type.GetProperty("Key")!.GetValue(pair)!, type.GetProperty("Value")!.GetValue(pair));
    }

    private static bool IsGameObject(object? value) =>
        value != null && value.GetType() is { IsClass: true } type && type.Assembly == typeof(Main).Assembly && value is not (Delegate or Component or Type)
        && type.Namespace != typeof(com.game.module.Hotfix.LuaRuntime).Namespace; // the runtime of the scripts keeps its own house

    private static IEnumerable<FieldInfo> InstanceFields(object value)
    {
        for (var type = value.GetType(); type != null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return field;
    }
}
