/*
 * Holds a JSON value as one plain object whose runtime type decides what each member does. Parsing
 * copies a JsonDocument into a tree of these values, and writing walks the tree back through a
 * Utf8JsonWriter. Numbers are kept as long, ulong or double, so that large whole numbers and
 * fractions survive the round trip. Reading a missing key gives nothing, while using a value as
 * the wrong kind throws.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanternvale.Engine;

/// <summary>
/// A JSON value that can be read and built: <c>new Json { ["level"] = 5, ["name"] = "Ivo" }</c>. Objects keep the order of their keys,
/// whole numbers of 64 bits stay exact, and fractions keep their point: 5.0 is written "5.0".
/// </summary>
public sealed class Json : IEnumerable<Json>
{
    /// <summary>
    /// Letters beyond ASCII and signs such as &amp; and &lt; are written as they are, so the output
    /// must be escaped before it goes into HTML.
    /// </summary>
    private static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>
    /// The field is fixed but lists and objects can change, so a value placed in two parents shows
    /// its changes in both.
    /// </summary>
    private readonly object? _value; // none, bool, long, ulong, double, string, List<Json> or OrderedDictionary<string, Json>

    /// <summary>An empty object.</summary>
    public Json() => _value = new OrderedDictionary<string, Json>(StringComparer.Ordinal);

    private Json(object? value) => _value = value;

    /// <summary>
    /// The items are copied into a new list, so a later Add leaves the caller's collection alone.
    /// </summary>
    public static Json List(params IEnumerable<Json> items) => new(new List<Json>(items));

    public static Json Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        // The whole tree must be built here, because elements cannot be read once the document is
        // disposed.
        return From(document.RootElement);
    }

    /// <summary>Nothing when the text is no JSON.</summary>
    public static Json? TryParse(string? text)
    {
        if (string.IsNullOrEmpty(text)) return null;
        try { return Parse(text); }
        catch (Exception error) when (error is JsonException or InvalidOperationException) { return null; } // the second tells of half a character
    }

    /// <summary>
    /// A null string becomes a JSON null, not a missing value.
    /// </summary>
    public static implicit operator Json(string? value) => new((object?)value);
    public static implicit operator Json(bool value) => new(value);
    /// <summary>
    /// Widened to long, so that the switches on the value need no case for int.
    /// </summary>
    public static implicit operator Json(int value) => new((long)value);
    public static implicit operator Json(uint value) => new((long)value);
    public static implicit operator Json(long value) => new(value);
    public static implicit operator Json(ulong value) => new(value);
    public static implicit operator Json(double value) => new(value);

    public bool IsObject => _value is OrderedDictionary<string, Json>;
    public bool IsList => _value is List<Json>;

    /// <summary>A text as it is, a number or bool as it would be written, "" for nothing.</summary>
    public string Text => _value switch { string text => text, null => "", _ => ToString() };

    /// <summary>
    /// Throws on overflow instead of wrapping: 3000000000 fits Long but not Int.
    /// </summary>
    public int Int => checked((int)Long);

    /// <summary>
    /// Fractions are cut towards zero, 5.9 to 5, but the text "5.9" throws a FormatException. A
    /// bool, null, list or object is refused.
    /// </summary>
    public long Long => _value switch
    {
        long number => number,
        ulong number => checked((long)number),
        double number => checked((long)number),
        string text => long.Parse(text, System.Globalization.CultureInfo.InvariantCulture),
        _ => throw NotA("whole number"),
    };

    /// <summary>
    /// A stored ulong is returned directly, since those above long.MaxValue would overflow in Long;
    /// negative numbers throw.
    /// </summary>
    public ulong ULong => _value is ulong number ? number : checked((ulong)Long);

    /// <summary>
    /// Whole numbers beyond 2^53 may be rounded here. The last case leaves long to Long, which also
    /// refuses the other kinds.
    /// </summary>
    public double Number => _value switch
    {
        double number => number,
        ulong number => number,
        string text => double.Parse(text, System.Globalization.CultureInfo.InvariantCulture),
        _ => Long,
    };

    // ---- objects ----------------------------------------------------------------------------------------------

    public IEnumerable<string> Keys => Members.Keys;

    /// <summary>
    /// True for a key that holds a JSON null; the indexer then returns a value, not nothing.
    /// </summary>
    public bool Has(string key) => _value is OrderedDictionary<string, Json> members && members.ContainsKey(key);

    /// <summary>The value of a key, or nothing when it is missing or this is no object.</summary>
    public Json? this[string key]
    {
        get => (_value as OrderedDictionary<string, Json>)?.GetValueOrDefault(key);
        // Setting null keeps the key and writes it as null. Unlike reading, setting throws when
        // this is no object.
        set => Members[key] = value ?? new((object?)null);
    }

    // ---- lists ------------------------------------------------------------------------------------------------

    public int Count => _value switch { List<Json> items => items.Count, OrderedDictionary<string, Json> members => members.Count, _ => 0 };

    public Json this[int index] => Items[index];

    public void Add(Json item) => Items.Add(item);

    /// <summary>The items of a list, or the values of an object.</summary>
    public IEnumerator<Json> GetEnumerator() => IsObject ? Members.Values.GetEnumerator() : Items.GetEnumerator();

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString()
    {
        using var bytes = new MemoryStream();
        // The writer must be disposed before the bytes are read, as that flushes what it still
        // holds.
        using (var writer = new Utf8JsonWriter(bytes, Plain)) Write(writer);
        // The buffer may be longer than what was written, so the length sets the end.
        return Encoding.UTF8.GetString(bytes.GetBuffer(), 0, (int)bytes.Length);
    }

    private OrderedDictionary<string, Json> Members => _value as OrderedDictionary<string, Json> ?? throw NotA("object");

    /// <summary>
    /// Indexing, adding and enumerating come through here, so a plain number throws when enumerated
    /// although its Count is 0.
    /// </summary>
    private List<Json> Items => _value as List<Json> ?? throw NotA("list");

    /// <summary>
    /// A filled list or object is only called a structure, which keeps the message short; other
    /// values are written out.
    /// </summary>
    private InvalidOperationException NotA(string kind) => new($"this JSON value is no {kind}: {(Count > 0 ? "a structure" : ToString())}");

    /// <summary>
    /// The order of the number cases matters: long first, then ulong for 18446744073709551615, then
    /// double. 5.0 fails both whole-number tests because of its point and stays a double.
    /// </summary>
    private static Json From(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Object => FromObject(element),
        JsonValueKind.Array => new(element.EnumerateArray().Select(From).ToList()),
        JsonValueKind.String => element.GetString(),
        JsonValueKind.Number when element.TryGetInt64(out var number) => number,
        JsonValueKind.Number when element.TryGetUInt64(out var number) => number,
        JsonValueKind.Number => element.GetDouble(),
        JsonValueKind.True or JsonValueKind.False => element.GetBoolean(),
        _ => new((object?)null),
    };

    private static Json FromObject(JsonElement element)
    {
        var result = new Json();
        // Of duplicate names the last value wins, in the place of the first.
        foreach (var member in element.EnumerateObject()) result[member.Name] = From(member.Value);
        return result;
    }

    private void Write(Utf8JsonWriter writer)
    {
        switch (_value)
        {
            case null: writer.WriteNullValue(); break;
            case bool value: writer.WriteBooleanValue(value); break;
            case long number: writer.WriteNumberValue(number); break;
            case ulong number: writer.WriteNumberValue(number); break;
            // WriteNumberValue would write 5.0 as 5, which would be read back as a long. The limit
            // keeps to the 15 digits that this format gives exactly; 1e15 and above go to the next
            // case.
            case double number when number == Math.Floor(number) && Math.Abs(number) < 1e15:
                writer.WriteRawValue(number.ToString("0.0", System.Globalization.CultureInfo.InvariantCulture));
                break;
            // NaN and the infinities end up here, and the writer throws on them.
            case double number: writer.WriteNumberValue(number); break;
            case string text: writer.WriteStringValue(text); break;
            case List<Json> items:
                writer.WriteStartArray();
                foreach (var item in items) item.Write(writer);
                writer.WriteEndArray();
                break;
            // Only objects are left; a new kind of value without its own case would make Members
            // throw here.
            default:
                writer.WriteStartObject();
                foreach (var (key, member) in Members)
                {
                    writer.WritePropertyName(key);
                    member.Write(writer);
                }
                writer.WriteEndObject();
                break;
        }
    }
}
