namespace Lanternvale.PracticeServer;

/// <summary>The message that has the same module and sub number as a request.</summary>
internal static class Replies
{
    private static readonly ILookup<string, Type> Messages = typeof(BaseProto).Assembly.GetExportedTypes()
        .Where(static type => type.Namespace == "Proto" && type.GetMethod("getCode") != null)
        .ToLookup(static type => string.Join('_', type.Name.Split('_')[^2..]));

    /// <summary>
    /// Empty but for its error code; none where the message has no such field. Of several messages with one number the longest is taken:
    /// whichever the client reads, it finds the code and enough zeros.
    /// </summary>
    public static object? Refusing(string request, ushort code) =>
        Messages[request].Where(static type => type.GetField("code") != null).Select(type => With(type, code))
            .MaxBy(static reply => ServerWriter.Encode(reply).Data.Length);

    private static object With(Type type, ushort code)
    {
        var (reply, field) = (Activator.CreateInstance(type)!, type.GetField("code")!);
        field.SetValue(reply, Convert.ChangeType(code, field.FieldType));
        return reply;
    }
}
