/*
 * Converts a yaml node by the type of the field it is meant for: text, list or single value. Read
 * chooses the case and Items calls it again for each element, so lists may be nested. What does
 * not fit throws a YamlException with its place in the text, which TableFile turns into a problem.
 */
using System.Globalization;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Turns what stands in a table file into the value of a field.</summary>
internal static class YamlValue
{
    /// <summary>A text field may hold a list: [[1,2],[3,4]] needs no quotes.</summary>
    public static object Read(YamlNode node, Type type) => (node, type) switch
    {
        (YamlScalarNode text, _) when type == typeof(string) => text.Value ?? "",
        (YamlSequenceNode list, _) when type == typeof(string) => AsText(list),
        (YamlSequenceNode list, { IsArray: true }) => Items(list, type.GetElementType()!),
        (YamlScalarNode text, { IsArray: false }) => Plain(text, type),
        _ => throw new YamlException(node.Start, node.End, type.IsArray ? "a list is expected here" : "a single value is expected here"),
    };

    /// <summary>
    /// Writes the list anew without spaces, so [[1, 2], [3, 4]] becomes "[[1,2],[3,4]]", the form
    /// whose "[[" References looks for.
    /// </summary>
    private static string AsText(YamlNode node) =>
        node is YamlSequenceNode list ? $"[{string.Join(',', list.Select(AsText))}]" : ((YamlScalarNode)node).Value ?? "";

    private static Array Items(YamlSequenceNode list, Type type)
    {
        // 255 items pass and 256 are refused; inner lists are counted on their own.
        if (list.Children.Count > byte.MaxValue)
            throw new YamlException(list.Start, list.End, $"{list.Children.Count} items in one list; {byte.MaxValue} is the most");
        var items = Array.CreateInstance(type, list.Children.Count);
        foreach (var (place, item) in list.Index())
            items.SetValue(Read(item, type), place);
        return items;
    }

    private static object Plain(YamlScalarNode text, Type type)
    {
        try
        {
            // A missing value is read as empty text, which is no number and so ends in the error
            // below.
            return Convert.ChangeType(text.Value ?? "", type, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw new YamlException(text.Start, text.End, $"'{text.Value}' is no {Meaning(type)}");
        }
    }

    /// <summary>
    /// The limits are read from the type itself, so 300 for a byte is "no whole number from 0 to
    /// 255". A bool has no such fields and must be handled first.
    /// </summary>
    private static string Meaning(Type type) =>
        type == typeof(bool) ? "true or false" : $"whole number from {type.GetField("MinValue")!.GetValue(null)} to {type.GetField("MaxValue")!.GetValue(null)}";
}
