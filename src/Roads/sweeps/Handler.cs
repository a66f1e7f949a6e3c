/*
 * Finds the methods of a control that take a network message, and makes messages to try them with.
 * Of pairs a method with its message type by the number that ends both names, and ReadBy decides
 * where several types share that number. Empty, Refused and Unknown each build a new message; Hear
 * encodes it and calls the method with the bytes.
 */
using System.Collections;
using System.Reflection;
using System.Reflection.Emit;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

/// <summary>A control's method for one message, and the rude forms of that message.</summary>
internal sealed record Handler(string Code, MethodInfo Method, Type Message)
{
    /// <summary>"That is not possible just now."</summary>
    public const int Refusal = 2;

    private const int ListLength = 2, DeepestList = 2;

    /// <summary>
    /// The key is made of the last two parts of a type's name, so that a name ending in _10_40 is
    /// found by the method Fun_10_40.
    /// </summary>
    private static readonly ILookup<string, Type> Messages = typeof(BaseProto).Assembly.GetExportedTypes()
        .Where(static type => type.Namespace == "Proto" && type.GetMethod("getCode") != null).ToLookup(static type => string.Join('_', type.Name.Split('_')[^2..]));

    public static IEnumerable<Handler> Of(Type control) =>
        from method in control.GetMethods(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static)
        where method.Name.StartsWith("Fun_", StringComparison.Ordinal) && method.GetParameters() is [{ ParameterType.Name: nameof(INetData) }]
        let code = method.Name["Fun_".Length..]
        where Messages.Contains(code) && !Sweeps.IsSpared(code)
        select new Handler(code, method, Messages[code].Count() == 1 ? Messages[code].First() : ReadBy(method, Messages[code]));

    public bool CanBeRefused => Message.GetField("code") != null;

    public object Empty() => Activator.CreateInstance(Message)!;

    public object Refused() => With(Empty(), Refusal);

    /// <summary>Every list has entries, no id has a row, and all other numbers are 1.</summary>
    public object Unknown() => With(Strange(Message, "", depth: 0, index: 0), 0);

    /// <summary>Hands the message over as bytes, as the connection does.</summary>
    public void Hear(object message)
    {
        var bytes = ServerWriter.Encode(message).Data;
        var data = new NetData(bytes.Length);
        bytes.CopyTo(data.GetBuffer());
        // DoNotWrapExceptions lets the handler's own error reach the log instead of a
        // TargetInvocationException.
        try { Method.Invoke(Sweeps.Single(Method.ReflectedType!), BindingFlags.DoNotWrapExceptions, null, [data], null); }
        catch (Exception error) { Log.Exception(error, $"{Method.ReflectedType!.Name}.{Method.Name}"); }
    }

    private object With(object message, int code)
    {
        // Unknown needs the 0 here, because Strange has filled this field with 1 like other plain
        // numbers.
        if (Message.GetField("code") is { FieldType.IsPrimitive: true } field) field.SetValue(message, Convert.ChangeType(code, field.FieldType));
        return message;
    }

    /// <summary>
    /// A list hands its name and each entry's index down: numbers in a list called ids become 31890
    /// and 31891. Depth grows only through lists. Those at depth 0 to 2 get two entries and deeper
    /// ones stay empty, which ends a type that holds lists of itself.
    /// </summary>
    private static object Strange(Type type, string name, int depth, int index)
    {
        if (type == typeof(string)) return "Nobody";
        if (type.IsPrimitive)
            return Convert.ChangeType(!IsId(name) || type == typeof(bool) ? 1 : (type == typeof(byte) || type == typeof(sbyte) ? 120 : 31_890) + index, type);
        var value = Activator.CreateInstance(type)!;
        if (value is IList list)
            for (var i = 0; i < ListLength && depth <= DeepestList; i++) list.Add(Strange(type.GetGenericArguments()[0], name, depth + 1, i));
        else
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                field.SetValue(value, Strange(field.FieldType, field.Name, depth, index));
        return value;
    }

    private static bool IsId(string name) => name.ToLowerInvariant() is var lower
        && (lower.EndsWith("id") || lower.EndsWith("ids") || lower.EndsWith("idlist") || lower == "key");

    /// <summary>Of several messages with one number, the one that the method reads.</summary>
    private static Type ReadBy(MethodInfo method, IEnumerable<Type> messages)
    {
        const byte GenericMethods = 0x2B; // the table that the number of a call like Read<T> points into
        var code = method.GetMethodBody()!.GetILAsByteArray()!;
        // A call is one opcode byte and a four-byte token, lowest byte first, so 28 05 00 00 2B
        // holds the token 0x2B000005. Stopping four bytes early keeps at + 4 inside the body.
        var calls = Enumerable.Range(0, Math.Max(code.Length - 4, 0)).Where(at => code[at] == OpCodes.Call.Value && code[at + 4] == GenericMethods);
        // If no such call names one of the messages, the type with the most public fields is
        // taken.
        return calls.SelectMany(at => method.Module.ResolveMethod(BitConverter.ToInt32(code, at + 1))!.GetGenericArguments()).Intersect(messages).FirstOrDefault()
            ?? messages.MaxBy(static type => type.GetFields().Length)!;
    }
}
