using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Lanternvale.Roads;

/// <summary>
/// What the game remembers in singletons and class-wide fields, with all that they hold: each value that is not its type's first one, by the
/// way that leads to it. What has not been made yet reads like what is still empty.
/// </summary>
internal sealed partial class Memories
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>So much longer the first arrival takes, for which all is loaded.</summary>
    private const double Moment = 5;

    private readonly SortedDictionary<string, object> _values = new(StringComparer.Ordinal);
    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly Queue<(string Path, object Value)> _waiting = [];
    private readonly Func<string, bool> _isLeftOut;
    private readonly double _time = Clock.Time, _realTime = Clock.RealTime;

    /// <param name="isLeftOut">Tells by its path what is not looked at, nor what it holds.</param>
    public Memories(Func<string, bool> isLeftOut)
    {
        _isLeftOut = isLeftOut;
        foreach (var field in Snapshot.StaticFields) Note(NameOf(field), field.GetValue(null));
        while (_waiting.TryDequeue(out var next)) Enter(next.Path, next.Value);
    }

    /// <summary>What the other remembers differently.</summary>
    public IEnumerable<string> DifferencesFrom(Memories other) =>
        from path in _values.Keys.Union(other._values.Keys)
        let mine = _values.GetValueOrDefault(path)
        let others = other._values.GetValueOrDefault(path)
        where !Equals(mine, others) && !IsSameMoment(path, mine, others, other)
        select $"{path} is {mine ?? "empty"} instead of {others ?? "empty"}";

    /// <summary>By the server's clock, or by the one that has run since the program began.</summary>
    private bool IsSameMoment(string path, object? mine, object? others, Memories other)
    {
        if (mine is not IConvertible and not null || others is not IConvertible and not null || mine is string || others is string) return false;
        var later = Convert.ToDouble(mine) - Convert.ToDouble(others);
        return Times().IsMatch(path) && Math.Abs(later) < Moment
            || Math.Abs(later - (_time - other._time)) < Moment || Math.Abs(later - (_realTime - other._realTime)) < Moment;
    }

    private void Note(string path, object? value)
    {
        if (value == null || _isLeftOut(path)) return;
        switch (value)
        {
            case string or Type or Enum: Say(path, value); break;
            case Delegate heard: Say(path,
                string.Join(" + ", heard.GetInvocationList().Select(static one => $"{one.Method.DeclaringType?.Name}.{one.Method.Name}"))); break;
            case EngineObject thing:
                if (!thing.Exists) break;
                Say(path, $"a living {thing.GetType().Name}");
                if (thing is Component) _waiting.Enqueue((path, thing));
                break;
            case float number: Say(path, (double)number); break;
            case var _ when value.GetType().IsPrimitive: Say(path, value); break;
            default: _waiting.Enqueue((path, value)); break;
        }
    }

    private void Say(string path, object value)
    {
        if (value is not "" && !(value.GetType().IsValueType && value.Equals(Activator.CreateInstance(value.GetType())))) _values[path] = value;
    }

    private void Enter(string path, object value)
    {
        var type = value.GetType();
        if (!Snapshot.HoldsState(type) && !type.IsValueType || !type.IsValueType && !_seen.Add(value)) return;
        switch (value)
        {
            case IDictionary pairs:
                foreach (DictionaryEntry pair in pairs) Note($"{path}[{KeyOf(pair.Key)}]", pair.Value);
                break;
            case IEnumerable members when type.IsArray || type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true:
                var n = 0;
                foreach (var member in members) Note($"{path}[{n++}]", member);
                break;
            default:
                foreach (var field in Snapshot.WithBases(type).SelectMany(static at => at.GetFields(Declared | BindingFlags.Instance)))
                    Note($"{path}.{NameOf(field.Name)}", field.GetValue(value));
                break;
        }
    }

    [GeneratedRegex("time|cd|countdown|date|since|delay|moment", RegexOptions.IgnoreCase)]
    private static partial Regex Times();

    private static string KeyOf(object key) => key is IConvertible ? $"{key}" : key.GetType().Name;

    private static string NameOf(FieldInfo field) => field.DeclaringType is { IsGenericType: true } owner
        ? $"{owner.GetGenericArguments()[0].Name}.{NameOf(field.Name)}" : $"{field.DeclaringType!.Name}.{NameOf(field.Name)}";

    private static string NameOf(string field) => field.TrimStart('<').Split('>')[0];
}
