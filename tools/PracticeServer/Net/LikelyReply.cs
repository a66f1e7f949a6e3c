using System.Collections;
using System.Reflection;

namespace Lanternvale.PracticeServer;

/// <summary>
/// Replies for features that the server does not know yet: the message of the request's own code, filled with values that
/// look likely for the names of its fields.
/// </summary>
public static class LikelyReply
{
    private static readonly string[] Names = ["Willow", "Bram", "Odette", "Tamsin", "Corin", "Maeve", "Pip", "Linnet"];

    public static object? To(string code) => Replies.To(code) is { } type ? Fill(type, depth: 0, index: 0) : null;

    private static object Fill(Type type, int depth, int index)
    {
        var value = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            field.SetValue(value, Value(field.FieldType, field.Name, depth, index));
        return value;
    }

    private static object Value(Type type, string name, int depth, int index)
    {
        if (type == typeof(string)) return name.Contains("ame") ? Names[index % Names.Length] : "";
        if (type == typeof(bool)) return false;
        if (type.IsPrimitive) return Convert.ChangeType(Number(name, index), type);
        return type.IsGenericType ? List(type, name, depth) : Fill(type, depth + 1, index);
    }

    private static int Number(string name, int index) => name.ToLowerInvariant() switch
    {
        "code" or "state" or "status" => 0,
        "job" => 1 + index % 3,
        "sex" => 1 + index % 2,
        var lower when lower.Contains("lvl") || lower.Contains("level") => 10 + index,
        var lower when lower.Contains("time") => 60,
        _ => 1 + index,
    };

    private static IList List(Type type, string name, int depth)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < 3 && depth < 2; i++) list.Add(Value(type.GetGenericArguments()[0], name, depth + 1, i));
        return list;
    }
}
