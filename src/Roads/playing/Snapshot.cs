using System.Reflection;

namespace Lanternvale.Roads;

/// <summary>
/// The game keeps its state in singletons and class-wide fields. This remembers them, with all that they hold, and puts them back:
/// so one process plays many roads, each in a game as fresh as at the program's start.
/// </summary>
public sealed class Snapshot
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly List<(FieldInfo Field, object? Owner, object? Value)> _fields = [];
    private readonly List<(Array Array, Array Copy)> _arrays = [];
    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);

    public Snapshot()
    {
        foreach (var field in StaticFields) field.GetValue(null); // every class sets itself up before anything is remembered
        foreach (var field in StaticFields) Remember(field, null);
    }

    internal static FieldInfo[] StaticFields { get; } =
    [
        .. typeof(Main).Assembly.GetTypes().Where(static type => !type.ContainsGenericParameters && !type.Name.StartsWith('<'))
            .SelectMany(WithBases).Distinct().SelectMany(static type => type.GetFields(Declared | BindingFlags.Static)).Where(static field => !field.IsLiteral),
    ];

    public void Restore()
    {
        foreach (var (field, owner, value) in _fields)
            if (!ReferenceEquals(field.GetValue(owner), value)) field.SetValue(owner, value);
        foreach (var (array, copy) in _arrays) Array.Copy(copy, array, copy.Length);
    }

    private void Remember(FieldInfo field, object? owner)
    {
        var value = field.GetValue(owner);
        if (!(field.IsStatic && field.IsInitOnly)) _fields.Add((field, owner, value));
        Enter(value);
    }

    private void Enter(object? value)
    {
        if (value is null or Delegate or EngineObject or Enum || !HoldsState(value.GetType()) || !_seen.Add(value)) return;
        if (value is Array array)
        {
            _arrays.Add((array, (Array)array.Clone()));
            if (!array.GetType().GetElementType()!.IsPrimitive) foreach (var item in array) Enter(item);
            return;
        }
        foreach (var field in WithBases(value.GetType()).SelectMany(static type => type.GetFields(Declared | BindingFlags.Instance)))
            if (value is ValueType) Enter(field.GetValue(value)); else Remember(field, value);
    }

    internal static bool HoldsState(Type type) => type.IsArray || type.Assembly == typeof(Main).Assembly || type.Assembly == typeof(BaseProto).Assembly
        || type == typeof(CallbackList) || type.Namespace?.StartsWith("System.Collections", StringComparison.Ordinal) == true;

    /// <summary>Each feature has a place of its own in the generic base of the singletons.</summary>
    internal static IEnumerable<Type> WithBases(Type type)
    {
        for (var at = type; at != null && HoldsState(at); at = at.BaseType) yield return at;
    }
}
